namespace Fortress.Game;

/// <summary>How far the cards of the offers are.</summary>
public static class LVLBar_DayliOffers
{
    /// <summary>Copies of cards have been added.</summary>
    public static bool Update_DayliOfferValue;
}
