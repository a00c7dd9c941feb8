namespace Fortress.Rules;

/// <summary>A card in its slot on the board.</summary>
public sealed class BattleCard
{
    /// <summary>"STRCard7"; null in an empty slot.</summary>
    public string? Id;
    public int Health, Power, Power1, Power2;
    /// <summary>Has struck already and waits for the others.</summary>
    public bool Used;
    public bool Exposed;
    /// <summary>Dead, and counted among the dead.</summary>
    public bool Killed;

    public BattleCard Copy() => (BattleCard)MemberwiseClone();

    /// <param name="stat">health or power.</param>
    public void Grow(string stat)
    {
        if (stat == "health")
            Health += Health * Power1 / 100;
        else
            Power += Power * Power1 / 100;
    }

    /// <summary>Gives a side all its cards back when each of those alive has struck. Who has no health left only needs a moment to die.</summary>
    public static void RestoreUsed(BattleCard[] cards)
    {
        if (cards.Any(card => card is { Used: false, Killed: false, Health: > 0 }))
            return;
        foreach (BattleCard card in cards)
            card.Used = false;
    }
}
