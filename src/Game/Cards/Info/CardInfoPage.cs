/*
 * Builds the page of one card around the level that the constructor reads. Build adds the card
 * with its facts, then fills two tabs: the values with the way to the next level, and the hits of
 * the card's action. Level 0 brings chains, a seal and a plate for a missing card; the highest
 * level brings lights, a crown and its own plate; levels between bring the upgrade button. What
 * the upgrade does, and whether one is running, comes from outside through Upgrade and IsBusy.
 */
namespace Fortress.Game;

/// <summary>Everything about one card: who it is, what it can do, and what its next level takes.</summary>
public sealed class CardInfoPage : Page
{
    const float Left = 78, Right = 550, Centre = 540;

    readonly Card card;
    readonly Assets assets;
    /// <summary>
    /// Read once, like the lines. The page doesn't follow a later rise, so showing the new level
    /// takes a new page.
    /// </summary>
    readonly int level;
    readonly ShownValue[] lines;
    readonly SceneObject frame;

    public CardInfoPage(Card card, Assets assets)
    {
        (this.card, this.assets, level, lines) = (card, assets, assets.CardPageData.LevelOf(card), ShownValue.Of(card, assets));
        Add(new Picture("grounds/card") { Size = Size });
        // Holds everything except the background, so that Appear can scale the content while the
        // background keeps its size.
        frame = Add(new SceneObject { Size = Size });
    }

    /// <summary>What the upgrade button does.</summary>
    public required Action Upgrade { get; init; }

    /// <summary>Whether a card is on its way to the next level.</summary>
    public required Func<bool> IsBusy { get; init; }

    /// <summary>
    /// Null until Build has run, and it stays null at level 0 and at the highest level, where
    /// nothing can be upgraded.
    /// </summary>
    public UpgradeButton? UpgradeButton { get; private set; }

    /// <summary>New players let the card rise first, and nobody goes before it is known what has become of that.</summary>
    protected override bool MayClose => Server.PassedTutorial && !IsBusy();

    protected override void Build()
    {
        frame.Add(new Picture("panels/page") { At = (36, 96) });
        AddCard();
        // Both tabs are filled right away, and choosing one merely swaps which is active. The
        // introduction starts inactive to match the first tab.
        SceneObject info = frame.Add(new SceneObject()), introduction = frame.Add(new SceneObject { Active = false });
        frame.Add(new Tabs(940, 84, 16, [("info", Labels.Cards.Info), ("introduction", Labels.Cards.Introduction)])
        {
            At = (70, 880),
            // The first upgrade stays in sight.
            Enabled = Server.PassedTutorial,
            Changed = chosen => (info.Active, introduction.Active) = (chosen == 0, chosen == 1),
        });
        AddValues(info);
        AddBlows(introduction);
        foreach (float x in (float[])[60, 1020])
            frame.Add(new Picture("marks/stud") { Size = (52, 52), Middle = (x, 1812) });
        frame.Add(new Ribbon(card.NameFa, Tone.Red, 620, 116, 70) { Middle = (Centre, 128) });
        AddClose(frame, (92, 132));
    }

    /// <summary>
    /// The page fades in while its frame grows from .94 and swings slightly past full size before
    /// it settles.
    /// </summary>
    protected override void Appear()
    {
        (frame.Scale, Opacity) = (.94f, FirstOpacity);
        this.FadeTo(1, .14f);
        frame.ScaleTo(1, .22f, Ease.OutBack);
    }

    void AddCard()
    {
        Picture field = frame.Add(new Picture($"card-fields/{card.Code}") { At = (56, 116), Size = (968, 764), Clips = true });
        if (level == 0)
            AddChains(field);
        if (level == Levels.Highest)
        {
            frame.Add(new Picture("lights/warm") { Size = (920, 920), Middle = (Centre, 500), Opacity = .9f });
            frame.Add(new Picture("lights/rays") { Size = (1100, 1100), Middle = (Centre, 500), Opacity = .3f });
        }
        // 325 + 430 / 2 = 540, so the card is centred on the page. Without a level the face is
        // never given the collection and stays as its constructor made it.
        CardFace face = frame.Add(new CardFace(card, 430) { At = (325, 210) });
        if (level > 0)
        {
            face.Show(assets.CardPageData);
            // It stands beside the card.
            face.Level = "";
        }
        // A card at level 0 is described as one of level 1, which matches the level 1 values that
        // ShownValue gives for it.
        frame.Add(new Fact(Math.Max(1, level), assets.WordsOf(card.Deck).Text($"CLTFA_{Math.Max(1, level)}")!) { At = (890, 360) });
        frame.Add(new Fact("star", "gold", Labels.Cards.Kind, card.TypeFa) { At = (890, 590) });
        (string icon, string side) = card.Deck == Deck.BD ? ("attackDeck", Labels.Cards.Attack) : ("defenceDeck", Labels.Cards.Defence);
        frame.Add(new Fact(icon, card.Deck == Deck.BD ? "red" : "blue", Labels.Cards.Side, side) { At = (190, 360) });
        frame.Add(new Fact("gem", MetalOf(card.Rarity), Labels.Cards.Rarity, assets.CardPageData.Text($"{card.Rarity}Rank_Text")!) { At = (190, 590) });
        if (level == 0)
            frame.Add(new Picture("card-parts/seal") { Middle = (Centre, 800) });
        if (level == Levels.Highest)
            frame.Add(new Picture("marks/crown") { Size = (96, 64), Middle = (890, 276) });
    }

    /// <summary>They hold a card that is still to be found.</summary>
    static void AddChains(Picture field)
    {
        field.Tint = 0xFFC4C4D0;
        // The side is both direction and mirror: -1 puts a flipped chain at 484 - 270 = 214, and 1
        // puts an unflipped one at 754. 484 is half the width of the field.
        foreach (int side in (int[])[-1, 1])
            field.Add(new Picture("card-parts/chain") { Middle = (484 + side * 270, 704), ScaleX = side });
    }

    static string MetalOf(Rarity rarity) => rarity switch
    {
        Rarity.Normal => "slate",
        Rarity.Epic => "purple",
        Rarity.Scarce => "red",
        _ => "gold",
    };

    void AddValues(SceneObject tab)
    {
        tab.Add(new Text(card.DescFa, TextStyle.Running(36) with { Align = Align.Right }) { At = (96, 968), Size = (888, 150) });
        (float top, float height, float step) = lines.Length > 2 ? (1122, 128, 142) : (1136f, 148f, 0f);
        // Even lines go right and odd ones left, two to a row. One or two lines share a single
        // taller row, so a step of 0 does no harm there. With four lines the second row starts at
        // 1122 + 142 = 1264 and ends at 1392.
        for (int i = 0; i < lines.Length; i++)
            tab.Add(new ValueBox(lines[i], height) { At = (i % 2 == 0 ? Right : Left, top + i / 2 * step) });
        bool low = lines.Length > 2;
        if (level is 0 or Levels.Highest)
        {
            // Both plates are placed at 1336, which would cover a second row of values ending at
            // 1392. With more than two lines the plate is therefore made smaller and moved down.
            SceneObject plate = level == 0 ? AddMissing(tab) : AddHighest(tab);
            if (low)
                (plate.Scale, plate.Middle) = (.92f, (Centre, 1600));
        }
        else
            AddUpgrade(tab, low);
    }

    /// <summary>
    /// Needs a level from 1 to one below the highest, which AddValues ensures; otherwise there
    /// would be no next level to ask the costs for.
    /// </summary>
    void AddUpgrade(SceneObject tab, bool low)
    {
        int next = level + 1, have = assets.CardPageData[card, "cardAmount"], need = Levels.Copies(card.Rarity, next);
        Lack lack = assets.CardPageData.LackOf(card);
        float top = low ? 1440 : 1376;
        tab.Add(new Text(Labels.Cards.Copies, TextStyle.Label(36) with { Align = Align.Right }) { At = (984, top) });
        if (lack == Lack.Nothing)
            tab.Add(new Text(Labels.Cards.Ready, TextStyle.Title(40, 3) with { Align = Align.Left, Colour = Palette.Gain }) { At = (96, top) });
        // Green speaks for the copies alone. With enough copies but too few coins the bar is
        // green, yet the ready text above is absent because the lack is not Nothing.
        PaintedBar bar = tab.Add(new PaintedBar(have >= need ? Tone.Green : Tone.Blue, 912, low ? 56 : 64, 46) { At = (84, top + 32) });
        bar.Label.Value = $"{need}/{have}";
        // The cast keeps the fraction: 7 of 20 fills .35, where whole numbers would give 0.
        // Surplus copies, such as 30 of 20, are cut to a full bar.
        bar.Show(Math.Min(1, have / (float)need));
        // IsBusy is handed over as a function, so the button can ask for the present state rather
        // than keep the one from when it was built.
        UpgradeButton = tab.Add(new UpgradeButton(lack, Levels.Coins(next)) { IsBusy = IsBusy, At = (84, low ? 1560 : 1536) });
        UpgradeButton.Clicked = Upgrade;
        tab.Add(new Text(string.Format(Labels.Cards.Brings, next, Levels.Experience(next)), TextStyle.Running(32))
        {
            At = (96, UpgradeButton.Y + 176),
            Size = (888, 56),
        });
    }

    static SceneObject AddMissing(SceneObject tab)
    {
        SceneObject box = tab.Add(new Picture("tiles/value-dark") { At = (Left, 1336), Size = (924, 408) });
        // Two tilted cards stand 118 to either side of the middle, 462, and the upright one
        // between them is added last and sits 20 higher.
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(-118, -14), (118, 14), (0, 0)])
            box.Add(new Picture("card-parts/unknown") { Size = (144, 204), Middle = (462 + x, turn == 0 ? 140 : 160), Turn = turn });
        box.Add(new Text(Labels.Cards.NotOwned, TextStyle.Title(64, 5)) { At = (40, 280), Size = (844, 90) });
        return box;
    }

    static SceneObject AddHighest(SceneObject tab)
    {
        SceneObject plate = tab.Add(new Picture("panels/triumph") { At = (Left, 1336) });
        plate.Add(new Picture("marks/laurels") { Size = (340, 256), Middle = (462, 154) });
        plate.Add(new LevelStar(78) { Middle = (462, 140) }).Number.Value = $"{Levels.Highest}";
        PaintedBar bar = plate.Add(new PaintedBar(Tone.Gold, 804, 76, 52) { At = (60, 292) });
        bar.Label.Value = Labels.Cards.HighestOnPage;
        bar.Show(1);
        return plate;
    }

    /// <summary>Whom the card hits, how often, and with which of its values.</summary>
    void AddBlows(SceneObject tab)
    {
        tab.Add(new Text(card.DescFa, TextStyle.Label(44)) { At = (96, 1000), Size = (888, 190) });
        float y = 1230;
        // Hits that land in the same place with the same power become one row, in the order in
        // which they first occur. Two rowMates hits of equal power give four blows, hence one row
        // with "×4".
        foreach (IGrouping<(string Place, int Power), (string, int)> blows in card.Action.Hits.SelectMany(BlowsOf).GroupBy(blow => blow))
        {
            SceneObject row = tab.Add(new Picture("tiles/value-dark") { At = (Left, y), Size = (924, 128) });
            row.Add(new Picture($"tokens/{ShownValue.SignOf(card, blows.Key.Power)}") { Size = (78, 78), Middle = (852, 64) });
            row.Add(new Text(Labels.Cards.Blow(blows.Key.Place), TextStyle.Label(42) with { Align = Align.Right }) { At = (200, 0), Size = (580, 128) });
            row.Add(new Text($"×{blows.Count()}", TextStyle.Number(60, 4) with { Align = Align.Left, LeftToRight = true }) { At = (40, 0), Size = (150, 128) });
            y += 146;
        }
    }

    /// <summary>Where a hit lands that is aimed at the middle of the first row, and the number of the power that counts there.</summary>
    static IEnumerable<(string Place, int Power)> BlowsOf(Hit hit)
    {
        // The first row is slots 1 to 3 and the aim is its middle. A hit on rowMates therefore
        // counts twice, once for each neighbour. For other hits, slot 2 keeps the place of the
        // hit, slots 1 and 3 become rowMates, and anything above 3 becomes otherRow.
        const int Aim = 2, LastOfRow = 3;
        var damage = new Damage(hit.Damage.TrimEnd('_'), 1, Aim, Party.PLY);
        return hit.Place == "rowMates"
            ? Enumerable.Repeat((hit.Place, damage.PowerFor(Aim)), 2)
            : Places.Reached(hit.Damage, Aim).Select(slot =>
                (slot == Aim ? hit.Place : slot <= LastOfRow ? "rowMates" : "otherRow", damage.PowerFor(slot)));
    }
}
