/*
 * Builds the pop-up for one chest of the shop: its picture, the arena, the amounts of coins and
 * cards, a row of boxes for the rarer cards, and the button that runs Buy. Build looks the amounts
 * up by chest type and arena and hands each rarity above zero to AddRare, which fills one box. The
 * page itself buys nothing.
 */
namespace Fortress.Game;

/// <summary>What a chest of the shop holds where the player fights, and its price.</summary>
public sealed class ShopChestPage(ShopChest chest, int arena, int gems) : PopUp(chest.NameFa, PanelWidth, 1480, "window", Tone.Purple, middle: 974)
{
    const float PanelWidth = 984, Centre = PanelWidth / 2;

    /// <summary>What the button does.</summary>
    public required Action Buy { get; init; }

    protected override void Build()
    {
        Panel.Add(new Picture($"picture-fields/{chest.Look}") { At = (20, 20), Size = (944, 600) });
        Panel.Add(new Picture("lights/warm") { Size = (820, 820), Middle = (Centre, 330), Opacity = .7f });
        Picture picture = Panel.Add(new Picture($"chests-large/{chest.Look}") { Size = (460, 391), Pivot = (.5f, 1) });
        picture.Middle = (Centre, 556);
        Panel.Add(new Ribbon(Labels.Arena(arena), Tone.Blue, 520, 84, 46) { Middle = (Centre, 622) });
        Panel.Add(new Picture(PictureOf.Medal(arena)) { Size = (136, 136), Middle = (760, 614) });

        ShopChestContents contents = Tables.Chests.ShopContentsOf(chest.Type, arena);
        Panel.Add(new ChestAmounts($"{contents.Coins}", $"{contents.Cards}", TextStyle.Number(72, 5)) { At = (52, 712) });
        (Rarity Rarity, int Amount)[] rare = [(Rarity.Epic, contents.Epic), (Rarity.Scarce, contents.Scarce), (Rarity.Legend, contents.Legend)];
        // Rarities of which there are none get no box. At least one must be left, since the next
        // line divides by their number.
        rare = [.. rare.Where(kind => kind.Amount > 0)];
        float width = (880 - 16 * (rare.Length - 1)) / rare.Length;
        // Boxes run from right to left, 16 apart, with the first of the list rightmost: two are
        // 432 wide and stand at 500 and 52, three are 282 wide and stand at 650, 352 and 54.
        foreach ((int place, (Rarity rarity, int amount)) in rare.Index())
            AddRare(932 - width - place * (width + 16), width, rarity, amount);

        Panel.Add(new BuyButton(chest.Gems, "gem", gems) { At = (192, 1228), Clicked = Buy });
    }

    /// <summary>
    /// Centres words and card together in the box: a width of 432 leaves 60 at each side, while 282
    /// shrinks the card to 112.8 and the words to 137.2 and leaves 16.
    /// </summary>
    void AddRare(float x, float width, Rarity rarity, int amount)
    {
        SceneObject box = Panel.Add(new Picture(PictureOf.Rarity("tiles", rarity)) { At = (x, 926), Size = (width, 246) });
        // Three of them have less room than two.
        float cardWidth = Math.Min(132, width * .4f), words = Math.Min(180, width - cardWidth - 32), left = (width - words - cardWidth) / 2;
        box.Add(new Picture($"shop/card-{PictureOf.NameOf(rarity)}")
        {
            Size = (cardWidth, cardWidth * 187 / 132),
            Middle = (left + words + cardWidth / 2, 120),
            Turn = 5,
        });
        box.Add(new Text($"×{amount}", TextStyle.Number(Math.Min(80, words / 2), 6) with { Letters = Palette.AmountLetters, LeftToRight = true }) { At = (left - 4, 50), Size = (words, 90) });
        box.Add(new Text(Labels.Of(rarity), TextStyle.Label(Math.Min(34, words * .22f), 3)) { At = (left - 4, 142), Size = (words, 50) });
    }
}
