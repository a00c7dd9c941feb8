/*
 * Presents one kind of super cards: a fan of three pictures, a plate with the rarity, one with the
 * stock, and a button that leads on through Use. The stock is read while the page is built, for
 * the plate and for the button alike.
 */
namespace Fortress.Game;

/// <summary>One kind of super cards: what they are good for, and how many there are.</summary>
sealed class SuperCardPage(RarityRules kind) : PopUp(Labels.Cards.SuperCard, 940, 1340, ribbon: Tone.Purple, middle: 970)
{
    /// <summary>Leads to the cards of this kind.</summary>
    public required Action Use { get; init; }

    protected override void Build()
    {
        SceneObject field = Panel.Add(new Picture(PictureOf.Rarity("picture-fields", kind.Rarity)) { At = (48, 100), Size = (844, 640) });
        // The upright card comes last so that it lies over the two tilted ones. It is also wider,
        // 330 against 297, and sits 16 higher.
        foreach ((float x, float turn, float width) in (ReadOnlySpan<(float, float, float)>)[(-119, -13, 297), (119, 13, 297), (0, 0, 330)])
        {
            Picture card = field.Add(new Picture(PictureOf.Rarity("super-cards", kind.Rarity)) { Middle = (422 + x, turn == 0 ? 306 : 322), Turn = turn });
            card.Scale = width / card.Width;
        }
        AddPlate(482, Labels.Of(kind.Rarity));
        SceneObject stock = AddPlate(48, $"{kind.SuperCardCap}/{SuperCards.StockOf(kind)}");
        Panel.Add(new Text(Labels.Cards.AboutSuperCards, TextStyle.Running(40, 2)) { At = (40, 916), Size = (860, 130) });
        // Without stock the button is disabled, and a tap makes the stock plate refuse, which
        // points to the number that is to blame.
        Panel.Add(new MainButton(Labels.Cards.Use, Tone.Green, 600, 170, 98)
        {
            At = (170, 1102),
            Enabled = SuperCards.StockOf(kind) > 0,
            Clicked = Use,
            Refused = stock.Refuse,
        });
    }

    /// <summary>
    /// Returns the plate so that the caller can let it answer a refused tap.
    /// </summary>
    SceneObject AddPlate(float x, string text)
    {
        SceneObject plate = Panel.Add(new Picture("tiles/value") { At = (x, 778), Size = (410, 116) });
        plate.Add(new Text(text, TextStyle.Number(66, 5) with { Letters = Palette.TitleLetters }) { At = (20, 0), Size = (370, 116) });
        return plate;
    }
}
