namespace Fortress.Game;

/// <summary>What a card does in the server's words. Each side has a name of its own for it.</summary>
public sealed class CardAction : Reply
{
    public string? Name(Party side) => Text($"ActionAnim_{side}Card");

    protected internal override IEnumerable<Field> Families() =>
        Enum.GetValues<Party>().Select(side => Field.Text($"ActionAnim_{side}Card"));
}
