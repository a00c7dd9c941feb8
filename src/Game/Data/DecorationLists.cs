namespace Fortress.Game;

/// <summary>The decorations of one kind that a player owns, in a hundred places filled from the first.</summary>
public abstract class DecorationList : Reply
{
    /// <summary>How the record names a place, before its number.</summary>
    protected abstract string Place { get; }

    /// <summary>The decoration in a place, 1 to 100.</summary>
    public string? this[int number] => Text(Place + number);

    public IEnumerable<string> Owned =>
        Enumerable.Range(1, 100).Select(number => this[number]).TakeWhile(name => name is not null)!;

    protected internal override IEnumerable<Field> Families() =>
        Enumerable.Range(1, 100).Select(number => Field.Text(Place + number));
}

public sealed class CoverCard_Class : DecorationList
{
    protected override string Place => "CardCover_";
}

public sealed class Flag_Class : DecorationList
{
    protected override string Place => "Flag_";
}

public sealed class Flag_Sticker_Class : DecorationList
{
    protected override string Place => "FlagStiker_";
}
