namespace Fortress.Game;

/// <summary>A reward that the player claims, on whichever road it lies: what it is, and how the server is asked for it.</summary>
/// <param name="what">"coin", "gem", a stock of super cards such as "NormalSuperCards", a kind of chest, or the name of a flag or a sticker.</param>
public abstract class Claim(string what, int amount)
{
    public string What => what;
    public int Amount => amount;

    /// <summary>Called when the player has seen the reward, or that there is none.</summary>
    public Action? Ended { get; init; }

    public RarityRules? SuperCards => Tables.Upgrade.OfSuperCards(what);
    public Decoration? Decoration => Tables.Badges.Decorations.Find(what);
    public bool IsChest => ChestName.Read(what) is not null;

    /// <summary>Asks for a reward of its road.</summary>
    public abstract Request Request { get; }

    /// <summary>By which the server knows it.</summary>
    public abstract object Name { get; }

    /// <summary>The event by which the server agrees.</summary>
    public abstract string Answer { get; }

    /// <summary>Asks which rewards of the road have been taken.</summary>
    public abstract Question Question { get; }

    /// <summary>Whether the record of the road has it among those that were taken.</summary>
    public abstract bool IsTaken { get; set; }

    /// <summary>Lets the chest drop in. What it holds comes from the server by itself.</summary>
    public abstract void OpenChest();
}
