/*
 * Builds a button for one rarity's super cards and keeps its count and greyness current. The
 * constructor stacks pictures and texts, then adds a Stock component whose Update calls Show, so a
 * changed stock needs no call from outside.
 */
namespace Fortress.Game;

/// <summary>A kind of super cards, and how many of them the player has; grey without any.</summary>
sealed class SuperCardTile : Button
{
    readonly RarityRules kind;
    readonly Picture ground;
    readonly Picture card;
    readonly Text amount;

    public SuperCardTile(RarityRules kind)
    {
        this.kind = kind;
        Size = (500, 620);
        ground = Add(new Picture(PictureOf.Rarity("tiles", kind.Rarity)) { Size = Size });
        Add(new Picture("lights/few-rays") { Size = (470, 470), Middle = (250, 240), Opacity = .2f });
        card = Add(new Picture(PictureOf.Rarity("super-cards", kind.Rarity)) { Middle = (250, 238) });
        // Brings the card to a width of 268 whatever its picture's size: 536 gives a scale of .5.
        card.Scale = 268 / card.Width;
        Add(new Text(Labels.Of(kind.Rarity), TextStyle.Title(54, 5)) { At = (40, 446), Size = (420, 72) });
        amount = Add(new Picture("pills/counter") { Size = (340, 72), Middle = (250, 558) })
            .Add(new Text("", TextStyle.Number(46) with { Letters = Palette.TitleLetters }) { Size = (340, 72) });
        Add(new Stock());
    }

    void Show()
    {
        int stock = SuperCards.StockOf(kind);
        amount.Value = $"{kind.SuperCardCap}/{stock}";
        // Both pictures change together here, so the ground's value stands for both.
        if (ground.Grey != (stock > 0 ? 0 : 1))
            ground.Grey = card.Grey = stock > 0 ? 0 : 1;
    }

    sealed class Stock : Component
    {
        protected override void Update() => ((SuperCardTile)Object).Show();
    }
}
