namespace Fortress.Game;

/// <summary>The light around the cards that can act, around the chosen attacker, and around its targets.</summary>
public sealed class LightAroundCards(Board board) : Component
{
    static readonly SKColor Attacker = 0xFFFFC23A, Target = 0xFFFF4A3A, Usable = 0xFF8CFF6A;

    /// <summary>Light the cards that can act.</summary>
    public static bool ActiveLight_Origins;

    /// <summary>This card has been chosen to attack; light it and its targets.</summary>
    public static readonly bool[] ActiveLight_OriginsSelected = new bool[6];

    /// <summary>A target was chosen before the turn has begun: the others go out, and the attacker waits.</summary>
    public static bool ActiveLight_Destination;

    /// <summary>The chosen attacker was dropped.</summary>
    public static bool CancelAction_OriginSelected;

    /// <summary>Put all lights out.</summary>
    public static bool NotActiveLightAllCards;

    BattleSlot? chosen;

    protected override void Started()
    {
        ActiveLight_Origins = ActiveLight_Destination = CancelAction_OriginSelected = NotActiveLightAllCards = false;
        Array.Clear(ActiveLight_OriginsSelected);
        Run(LightFirst());
    }

    IEnumerable<Wait> LightFirst()
    {
        yield return Seconds(.3f);
        LightUsable();
    }

    protected override void Update()
    {
        if (Take(ref NotActiveLightAllCards))
        {
            Light(board.Opponent, null);
            Choose(null);
        }
        if (Take(ref CancelAction_OriginSelected))
        {
            Light(board.Opponent, null);
            Choose(null);
            LightUsable();
        }
        if (Take(ref ActiveLight_Origins) && chosen is null)
            LightUsable();
        for (int i = 0; i < ActiveLight_OriginsSelected.Length; i++)
        {
            if (!Take(ref ActiveLight_OriginsSelected[i]))
                continue;
            Choose(board.Player[i]);
            Light(board.Opponent, Target);
        }
        if (Take(ref ActiveLight_Destination))
            Light(board.Opponent, null);
    }

    /// <summary>Only the chosen attacker is lit, and hovers.</summary>
    void Choose(BattleSlot? attacker)
    {
        Light(board.Player, null);
        if (chosen != attacker)
            chosen?.Hover(false);
        chosen = attacker;
        if (attacker is null)
            return;
        attacker.Light = Attacker;
        attacker.Hover(true);
    }

    void LightUsable() => Light(board.Player.Where(slot => slot.Data is { Used: false, Health: > 0 }), Usable);

    static void Light(IEnumerable<BattleSlot> slots, SKColor? colour)
    {
        foreach (BattleSlot slot in slots)
            slot.Light = colour;
    }
}
