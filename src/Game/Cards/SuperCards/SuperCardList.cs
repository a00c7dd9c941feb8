namespace Fortress.Game;

/// <summary>All cards that a kind of super cards can go into. Those that take nothing now are grey.</summary>
sealed class SuperCardList(RarityRules kind, CardPageData collection)
    : FullPage(string.Format(Labels.Cards.AddSuperCards, SuperCards.StockOf(kind)), "season", "purple", Tone.Purple)
{
    /// <summary>Called with the card that was tapped.</summary>
    public required Action<Card> Chosen { get; init; }

    protected override void Build()
    {
        ScrollView list = Content.Add(new ScrollView { At = (0, 190), Size = (Stage.CanvasWidth, Stage.CanvasHeight - 190), Margin = 30 });
        foreach ((int row, string code) in kind.Order.Index())
        {
            Card card = Cards.Find(code)!;
            Target target = list.Content.Add(new Target(Addition.For(card, kind, collection)) { At = (552 - row % 2 * 524, 46 + row / 2 * 226) });
            target.Clicked = () => Chosen(card);
        }
    }

    /// <summary>A card of the list with its copies.</summary>
    sealed class Target : Button
    {
        public Target(Addition to)
        {
            bool takes = to.Added > 0;
            Size = (500, 206);
            Enabled = takes;
            Add(new Picture(takes ? PictureOf.Rarity("tiles", to.Kind.Rarity) : "tiles/plain") { Size = Size, Grey = takes ? 0 : .7f });
            Add(new Picture($"cards-small/{to.Card.Code}") { At = (328, 20), Size = (152, 166), Grey = takes ? 0 : 1 });
            Add(new LevelStar(32) { Middle = (474, 32), Grey = takes ? 0 : 1 }).Number.Value = $"{to.Level}";
            Add(new Text(to.Card.NameFa, TextStyle.Number(38) with { Align = Align.Right, Colour = takes ? SKColors.White : Palette.SecondText }) { At = (30, 26), Size = (274, 72) });
            PaintedBar bar = Add(new PaintedBar(takes ? Tone.Blue : Tone.Slate, 252, 46, 36) { At = (50, 122) });
            (string text, float share) = to.Level switch
            {
                0 => ("0/0", 0f),
                Levels.Highest => (Labels.Cards.LastLevel, 1f),
                _ => ($"{to.Need}/{to.Held}", Math.Min(1, to.Held / (float)to.Need)),
            };
            bar.Label.Value = text;
            bar.Show(share);
            Add(new Picture(takes ? "bars/arrow-blue" : "bars/arrow-slate") { Middle = (44, 145) });
            Opacity = takes ? 1 : .62f;
        }
    }
}
