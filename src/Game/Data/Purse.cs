namespace Fortress.Game;

/// <summary>
/// What the player can spend, and the level that this has led to: the one balance of the game. Records that show it read it here under
/// the same names, so whoever pays pays everywhere at once. Coins that still fly and counters that still run are no part of it.
/// </summary>
public sealed class Purse : KeyedRecord
{
    public int coin { get => Int(); private set => Put(value); }
    public int gem { get => Int(); private set => Put(value); }
    public int level { get => Int(); private set => Put(value); }
    public float levelRate { get => Float(); private set => Put(value); }
    public float levelRateEnd { get => Float(); private set => Put(value); }

    public bool Holds(int coins = 0, int gems = 0) => coin >= coins && gem >= gems;

    /// <summary>Takes what something costs. What the server has agreed to is paid in any case, but nobody gets into debt.</summary>
    public void Pay(int coins = 0, int gems = 0) => (coin, gem) = (Math.Max(0, coin - coins), Math.Max(0, gem - gems));

    public void Add(int coins = 0, int gems = 0) => (coin, gem) = (coin + coins, gem + gems);

    /// <summary>Adds gems that are a gift.</summary>
    public void Give(int gems)
    {
        Add(gems: gems);
        given += gems;
    }

    /// <summary>Adds experience, which may bring new levels.</summary>
    public void Learn(int experience)
    {
        (level, levelRate) = Tables.Player.Rise(level, levelRate + experience);
        levelRateEnd = Tables.Player.ExperienceToLeave.ElementAtOrDefault(level - 1);
    }

    /// <summary>The server's newest word on it. Another one is another record.</summary>
    internal KeyedRecord? Told { get; private set; }

    /// <summary>Gifts of which the server hasn't told. Not every server keeps books of these.</summary>
    int given;

    /// <summary>Takes the server's word, whichever connection brings it: the newest one holds. That record shows the purse from now on.</summary>
    public void Hear(KeyedRecord told)
    {
        int gems = gem;
        CopyFrom(told);
        if (gem == gems - given)
            gem = gems;
        else
            given = 0;
        told.Source = this;
        Told = told;
    }
}
