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

    /// <summary>Lets the chest drop in. What it holds comes from the server by itself.</summary>
    public abstract void OpenChest();

    /// <summary>Asks the server for the reward.</summary>
    public abstract void Ask();

    /// <summary>Whether the server has agreed; null as long as it hasn't said anything.</summary>
    public abstract bool? Word { get; }

    /// <summary>Forgets that word, to listen for the next.</summary>
    public abstract void ForgetWord();

    /// <summary>Asks the server which rewards of the road have been taken.</summary>
    public abstract void AskHowThingsStand();

    /// <summary>In which the server tells that. What it tells anew is another one.</summary>
    public abstract KeyedRecord? Record { get; }

    /// <summary>Whether the record has it among those that were taken.</summary>
    public abstract bool IsTaken { get; set; }
}
