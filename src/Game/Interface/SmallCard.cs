namespace Fortress.Game;

/// <summary>A card in a list of many, with its level at its foot.</summary>
sealed class SmallCard : SceneObject
{
    public SmallCard(Card card, int level)
    {
        Size = (138, 126);
        Add(new Picture($"cards-small/{card.Code}"));
        Add(new Chip($"{Labels.Cards.Level} {level}", 104, 38, SKColors.White) { At = (17, 90) });
    }
}
