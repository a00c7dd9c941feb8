namespace Fortress.Game;

/// <summary>Shows the player's cards anew whenever one of them has changed.</summary>
public sealed class CardsSliderController(CardGrid grid) : Component
{
    /// <summary>Asks to show all cards anew.</summary>
    public static bool Start_InitSlider;

    public required CardPageData CardPageData { get; init; }
    public required MainData MainData { get; init; }

    /// <summary>Called when all cards are shown.</summary>
    public required Action Built { get; init; }

    /// <summary>What is known from earlier stands there from the first frame on.</summary>
    protected override void Started() => Start_InitSlider = true;

    protected override void Update()
    {
        for (int i = 0; i < grid.Slots.Length; i++)
            Start_InitSlider |= HasChanged(grid.Slots[i].Card, ref MainData.SVNMLV[i], ref MainData.SVCdAmo[i]);
        if (!Take(ref Start_InitSlider))
            return;
        foreach (GridCard slot in grid.Slots)
            slot.Show(CardPageData);
        Built();
    }

    bool HasChanged(Card card, ref string? id, ref float copies)
    {
        string? newId = CardPageData.Text(card.Key);
        float newCopies = CardPageData.Int(card.AmountKey);
        if (id == newId && copies == newCopies)
            return false;
        (id, copies) = (newId, newCopies);
        return true;
    }
}
