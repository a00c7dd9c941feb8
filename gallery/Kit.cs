/*
 * Lays the controls of the interface out on one scene at fixed coordinates, in rows from top to
 * bottom. Build alternates a caption with the method that draws the row under it, and the two
 * share nothing but the numbers, so moving a row means changing both the caption's height and the
 * positions in its method. Columns are counted from the right edge, as the texts read. States that
 * need a finger or a focused field come from small components, which act once their object has
 * started.
 */
namespace Fortress.Gallery;

/// <summary>The whole interface kit on one page, in all its states.</summary>
public sealed class Kit : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/cards"));
        Caption("قاب کارت: حمله و دفاع در چهار کمیابی", 34);
        Cards();
        Caption("دکمه‌ها: عادی، فشرده، خاموش", 748);
        Buttons();
        Switches();
        Caption("نوارها و شمارنده‌ها", 1066);
        Bars();
        Caption("صندوقچه‌ها", 1236);
        Chests();
        Caption("نشان‌ها", 1510);
        Badges();
        Caption("پنجره و کادر نوشتن", 1682);
        CoinPopUp(550, 1714);
        NamePopUp(34, 1714);
    }

    /// <summary>
    /// The width is estimated from the number of characters, and the middle moves left by half of
    /// it, so every caption ends at 1050 on the right. Ten characters give a width of 170 and a
    /// middle at 965, and 965 + 85 is 1050 again.
    /// </summary>
    void Caption(string text, float y) =>
        Add(new Chip(text, text.Length * 13 + 40, 46, Palette.Gold) { Middle = (1050 - text.Length * 6.5f - 20, y) });

    void Cards()
    {
        (string Code, string Level)[] cards =
        [
            ("ELG", "3"), ("ECHD", "7"), ("SAMR", "12"), ("MGCN", "18"),
            ("PGSS", "3"), ("GR", "7"), ("CDSW", "12"), ("GRGN", "18"),
        ];
        // Four cards to a row, the first on the right. Card 5 has the remainder 1 and the whole
        // quotient 1, so it lies at (558, 400), second from the right in the lower row.
        for (int i = 0; i < cards.Length; i++)
        {
            // Each code must be one that Find knows, because the result is used without a check
            // for null.
            var card = Add(new CardFace(Rules.Cards.Find(cards[i].Code)!, 222) { At = (820 - i % 4 * 262, 70 + i / 4 * 330), Level = cards[i].Level });
            var values = card.Face.Add(new CardValues());
            (values.Health.Value, values.Power.Value) = ("820", "145");
        }
    }

    void Buttons()
    {
        (Tone Tone, string Text)[] buttons =
        [
            (Tone.Gold, "نبرد"), (Tone.Green, "ارتقاء"), (Tone.Blue, "اطلاعات"),
            (Tone.Red, "لغو"), (Tone.Purple, "جایزه"), (Tone.Teal, "خرید"),
        ];
        // A step of 171 leaves 13 between buttons 158 wide, and puts the sixth at 29. The held
        // twin lies straight below, so a seventh tone would leave the left edge.
        for (int i = 0; i < buttons.Length; i++)
        {
            (Tone tone, string text) = buttons[i];
            Add(new TextButton(text, tone, 158, 76, 38) { At = (884 - i * 171, 782) });
            Add(new HeldButton(text, tone) { At = (884 - i * 171, 872) });
        }
        Add(new TextButton("ارتقاء", Tone.Gold, 158, 76, 38) { At = (884, 962), Enabled = false });
        Add(new IconButton("settings", Tone.Blue, 72) { At = (764, 964) });
        Add(new IconButton("close", Tone.Red, 72)).At = (672, 964);
        Add(new IconButton("leaderboard", Tone.Purple, 72) { At = (580, 964) }).News.Count = 3;
    }

    /// <summary>A button with a finger on it.</summary>
    sealed class HeldButton : TextButton
    {
        /// <summary>
        /// The press is left to a component, so that it comes when the button has started and not
        /// while it is still being constructed.
        /// </summary>
        public HeldButton(string text, Tone tone) : base(text, tone, 158, 76, 38) => Add(new Finger());

        sealed class Finger : Component
        {
            /// <summary>
            /// No release follows, which keeps the button in its pressed look. The cast holds
            /// because only the constructor of HeldButton adds a Finger.
            /// </summary>
            protected override void Started() => ((HeldButton)Object).PointerDown(default);
        }
    }

    void Switches()
    {
        Add(new Toggle(isOn: true) { At = (440, 976) });
        Add(new Toggle { At = (320, 976) });
        Add(new NewsDot(26, 5) { Middle = (186, 1000) });
        Add(new LevelStar(46) { Middle = (96, 1000) }).Number.Value = "14";
    }

    void Bars()
    {
        (Tone Tone, float Share, string Text, float X, float Y)[] bars =
        [
            (Tone.Green, .7f, "20/14", 726, 1100), (Tone.Red, .35f, "210", 726, 1154),
            (Tone.Gold, .55f, "450/248", 380, 1100), (Tone.Blue, .62f, "400/248", 380, 1154),
        ];
        // Share and label are given separately and must be kept in step by hand: 14 of 20 is .7,
        // and 248 of 400 is .62.
        foreach ((Tone tone, float share, string text, float x, float y) in bars)
        {
            var bar = Add(new PaintedBar(tone, 320, 40, 30) { At = (x, y) });
            bar.Label.Value = text;
            bar.Show(share);
        }
        Add(new Counter("coin", 310, 52, () => { }) { At = (34, 1096), Amount = 12450 });
        Add(new Counter("gem", 200, 46, () => { }) { At = (34, 1160), Amount = 385 });
        Add(new Counter("cup", 110, 46) { At = (250, 1160), Amount = 540 });
    }

    void Chests()
    {
        // Indexed by the number of the rarity, so the order must follow the enum, and a further
        // rarity needs a title here.
        string[] titles = ["عادی", "حماسی", "کمیاب", "افسانه‌ای"];
        foreach (Rarity rarity in Enum.GetValues<Rarity>())
        {
            // The middle of the column, from 920 down to 146. The chest is 190 wide and so starts
            // 95 further left, while the title takes x itself.
            float x = 920 - (int)rarity * 258;
            Add(new Chest(rarity, 190) { At = (x - 95, 1440 - 161) });
            Add(new Text(titles[(int)rarity], TextStyle.Number(30) with { Colour = Palette.Of(rarity) }) { At = (x, 1466) });
        }
    }

    void Badges()
    {
        string[] tiers =
        [
            "OneYearOfPlaying_Badg", "AllKilledCards_Badg2", "AllOpenedChests_Badg3", "BattleWonWithMNTRCard_Badg4", "AllCardsEarned_Badg5",
            "BattleWonWithBOXRCard_Badg0", "BattleWonWithFRDGCard_Badg3",
        ];
        // Seven badges reach from 990 down to 150, which leaves just enough room for the small one
        // without a name at 56.
        for (int i = 0; i < tiers.Length; i++)
            Add(new Badge(98, tiers[i]) { Middle = (990 - i * 140, 1588) });
        Add(new Badge(60) { Middle = (56, 1588) });
    }

    void CoinPopUp(float x, float y)
    {
        // What is added to the box is placed from the box's own corner, so x and y move the whole
        // window.
        SceneObject box = Add(new Picture("panels/box-purple") { At = (x, y), Size = (500, 190) });
        box.Add(new Picture("tokens/coin") { Size = (68, 68), Middle = (436, 54) });
        box.Add(new Text("سکه کافی نداری!", TextStyle.Title(42) with { Align = Align.Right }) { At = (386, 40) });
        box.Add(new Text("بقیه‌اش رو با الماس می‌دی؟", TextStyle.Running(28) with { Align = Align.Right, Colour = 0xFFE5CCFF }) { At = (386, 80) });
        box.Add(new PriceButton("25", "gem", 206, 64, 38) { At = (260, 114) });
        box.Add(new TextButton("لغو", Tone.Red, 206, 64, 34) { At = (34, 114) });
    }

    void NamePopUp(float x, float y)
    {
        SceneObject box = Add(new Picture("panels/box") { At = (x, y), Size = (486, 190) });
        box.Add(new Ribbon("تغییر نام", Tone.Red, 300, 54, 34) { Middle = (243, 8) });
        var name = box.Add(new InputBox(426, 62, 34) { At = (30, 48) });
        name.Input.Value = "شیر البرز";
        name.Add(new Writer());
        box.Add(new TextButton("ذخیره", Tone.Green, 206, 58, 32) { At = (250, 122) });
        box.Add(new TextButton("لغو", Tone.Red, 206, 58, 32) { At = (30, 122) });
    }

    /// <summary>Has tapped on the field that it belongs to.</summary>
    sealed class Writer : Component
    {
        /// <summary>
        /// Belongs on an InputBox only; on another object the cast throws.
        /// </summary>
        protected override void Started() => ((InputBox)Object).Input.Focus();
    }
}
