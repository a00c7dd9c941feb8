namespace Fortress.Game;

/// <summary>What a chest on the home screen may hold, and what can be done with it.</summary>
public abstract class ChestPage : PopUp
{
    protected const float ButtonsTop = 874;

    const float PanelWidth = 984;

    readonly ChestName? chest;

    /// <param name="place">Where the chest stands, counted from 0.</param>
    protected ChestPage(MainData data, int place, ChestPages pages, float height)
        : base(data.Chests[place].Kind?.NameFa ?? "", PanelWidth, height, "window", Tone.Purple)
    {
        (Data, Place, Buttons) = (data, place, pages.Buttons);
        chest = ChestName.Read(Chest.Ches);
    }

    protected MainData Data { get; }
    protected int Place { get; }
    protected ChestButton Buttons { get; }

    protected HomeChest Chest => Data.Chests[Place];

    /// <summary>How many scarce cards are in it at least, "x2"; nothing for chests without any.</summary>
    protected virtual string MarkerOf(ChestContents contents) => contents.Marker;

    protected override void Build()
    {
        Rarity rarity = chest?.Kind.Rarity ?? Rarity.Normal;
        Panel.Add(new Picture(PictureOf.Rarity("picture-fields", rarity)) { At = (20, 20), Size = (944, 520) });
        Panel.Add(new Chest(rarity, 388) { Middle = (PanelWidth / 2, 307), Pivot = (.5f, 1) }).Add(new Landing());
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(210, 210, 92), (798, 300, 70)])
            Panel.Add(new Picture("lights/glint") { Size = (size, size), Middle = (x, y), Tint = Palette.Gold }).Add(new Twinkle());
        if (chest?.Arena is int arena)
            AddContents(Tables.Arenas.Arenas[arena - 1], Tables.Chests.ContentsOf(chest.Kind.Kind, arena));
    }

    /// <summary>Says beside a clock why the chest stays closed. Under it, gems open the chest at once.</summary>
    /// <param name="price">How many of them.</param>
    protected void AddWait(Text reason, Func<int> price, Action open)
    {
        SceneObject strip = Panel.Add(new Picture("pills/time") { At = (52, ButtonsTop), Size = (880, 120) });
        strip.Add(new Picture("icons-pale/wait") { Size = (76, 76), Middle = (806, 60), Tint = Palette.Turquoise });
        strip.Add(reason);
        Panel.Add(new GemButton(Labels.Home.OpenNow, 860, 164, Data, price) { At = (62, 1032), Clicked = open });
    }

    void AddContents(Arena arena, ChestContents contents)
    {
        Panel.Add(new Ribbon(arena.NameFa, Tone.Blue, 520, 84, 46) { Middle = (PanelWidth / 2, 548) });
        Panel.Add(new Picture(PictureOf.Medal(arena.Number)) { Size = (136, 136), Middle = (760, 540) });
        // The larger number of a range is stored first: it is read last, from the right.
        Panel.Add(new ChestAmounts(contents.Coins, contents.Cards, TextStyle.Number(54, 4)) { At = (52, 640) });
        string marker = MarkerOf(contents);
        if (marker == "")
            return;
        Panel.Add(new Picture("super-cards/scarce") { Size = (62, 88), Middle = (92, 648), Turn = -8 });
        Panel.Add(new Text($"×{marker[1..]}", TextStyle.Number(52, 5) with { LeftToRight = true, Colour = Palette.Loss }) { Middle = (166, 644) });
    }

    /// <summary>Glints now and then.</summary>
    sealed class Twinkle : Component
    {
        protected override void Update()
        {
            float now = MathF.Sin((float)Stage.Clock.Now * 1.7f + Object.X);
            Object.Scale = .55f + .45f * now * now;
            Object.Opacity = now * now;
        }
    }

    /// <summary>The chest drops in last.</summary>
    sealed class Landing : Component
    {
        protected override void Started()
        {
            float feet = Object.Y;
            Object.Y -= 60;
            Object.MoveTo(Object.X, feet, .3f, Ease.OutBounce);
        }
    }
}
