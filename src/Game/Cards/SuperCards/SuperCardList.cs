/*
 * Lists the cards of kind.Order in two columns and reports a tap through Chosen. Build works out
 * an Addition for each card, and its Target decides by Added alone whether it is live, with a bar,
 * or grey, with a reason. Title and tiles take their numbers when they are made, so a page that is
 * already built doesn't follow later changes of the stock or the collection.
 */
namespace Fortress.Game;

/// <summary>All cards that a kind of super cards can go into. Those that take nothing now are grey, and say why.</summary>
sealed class SuperCardList(RarityRules kind, CardPageData collection)
    : FullPage(string.Format(Labels.Cards.OwnSuperCards, SuperCards.StockOf(kind)), "season", "purple", Tone.Purple)
{
    /// <summary>Called with the card that was tapped.</summary>
    public required Action<Card> Chosen { get; init; }

    protected override void Build()
    {
        ScrollView list = Content.Add(new ScrollView { At = (0, 190), Size = (Stage.CanvasWidth, Stage.CanvasHeight - 190), Margin = 30 });
        // row counts cards, not lines: even ones go to the right column, odd ones to the left.
        // Card 3 lies at x 552 - 524 = 28 and y 46 + 226 = 272. Every code in the order has to be
        // known to Cards.
        foreach ((int row, string code) in kind.Order.Index())
        {
            Card card = Cards.Find(code)!;
            Target target = list.Content.Add(new Target(Addition.For(card, kind, collection)) { At = (552 - row % 2 * 524, 46 + row / 2 * 226) });
            target.Clicked = () => Chosen(card);
        }
    }

    /// <summary>A card of the list with its copies, or why it takes none.</summary>
    sealed class Target : Button
    {
        public Target(Addition to)
        {
            bool takes = to.Added > 0;
            Size = (500, 206);
            Enabled = takes;
            // Only what is added to tile pales with it. The bar and the reason are added to the
            // button itself and stay fully visible.
            SceneObject tile = Add(new SceneObject { Size = Size, Opacity = takes ? 1 : .62f });
            tile.Add(new Picture(takes ? PictureOf.Rarity("tiles", to.Kind.Rarity) : "tiles/plain") { Size = Size, Grey = takes ? 0 : .7f });
            tile.Add(new Picture($"cards-small/{to.Card.Code}") { At = (328, 20), Size = (152, 166), Grey = takes ? 0 : 1 });
            if (to.Level > 0)
                tile.Add(new LevelStar(32) { Middle = (474, 32), Grey = takes ? 0 : 1 }).Number.Value = $"{to.Level}";
            tile.Add(new Text(to.Card.NameFa, TextStyle.Number(38) with { Align = Align.Right, Colour = takes ? SKColors.White : Palette.SecondText }) { At = (30, 26), Size = (274, 72) });
            if (takes)
                AddBar(to);
            else
                AddReason(to.Level);
        }

        /// <summary>Pale where the super cards would bring it.</summary>
        void AddBar(Addition to)
        {
            PaintedBar bar = Add(new PaintedBar(Tone.Blue, 252, 46, 36) { At = (50, 122) });
            bar.Label.Value = $"{to.Need}/{to.Held}";
            // The casts keep the division from cutting to whole numbers: 20 held, 10 added and 50
            // needed give .4 and .6. Need must not be 0.
            bar.Show(to.Held / (float)to.Need, rest: (to.Held + to.Added) / (float)to.Need);
            Add(new Picture("bars/arrow-blue") { Middle = (44, 145) });
        }

        void AddReason(int level)
        {
            // Goes by the level alone: 0 isn't owned, Highest can't rise, and any level between
            // counts as ready. SuperCardPage disables its Use button when the stock is empty.
            Chip reason = Add(level switch
            {
                0 => new Chip(Labels.Cards.NotOwned, 276, 50, Palette.SecondText, "lock"),
                Levels.Highest => new Chip(Labels.Cards.HighestInList, 276, 50, Palette.Gold),
                _ => new Chip(Labels.Cards.Ready, 276, 50, Palette.Gain),
            });
            reason.At = (28, 120);
            // A tap that the disabled tile refuses is passed on to the chip that names the reason.
            Refused = reason.Refuse;
        }
    }
}
