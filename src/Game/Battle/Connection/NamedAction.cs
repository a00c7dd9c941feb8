namespace Fortress.Game;

/// <summary>The name of the action that the server lets a card do. It stands under another key for each side.</summary>
public sealed class NamedAction : Reply
{
    public string? Name(Party side) => Text($"ActionAnim_{side}Card");

    protected internal override IEnumerable<Field> Families() =>
        Enum.GetValues<Party>().Select(side => Field.Text($"ActionAnim_{side}Card"));
}
