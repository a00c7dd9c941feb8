/*
 * Lays out the widgets of the game on one page of 1080 by 1920, so that a single picture shows
 * them side by side. Build goes down the page: it adds the ground first, then captions and groups
 * of widgets, whose positions are fixed numbers. Rows are filled from right to left, as the
 * Persian captions read. The values shown are made up and come from no game data.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Gallery;

/// <summary>The whole interface kit on one page, in all its states.</summary>
public sealed class Sheet : Scene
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
        Caption("پنجره و کادر نوشتن", 1682);
    }

    /// <summary>
    /// The text is aligned to the right, so 1050 is where it ends, not where it begins.
    /// </summary>
    void Caption(string text, float y) =>
        Add(new Text(text, TextStyle.Title(30, 0) with { Colour = Palette.Gold, Align = Align.Right }) { At = (1050, y) });

    void Cards()
    {
        (string Code, string Level)[] cards =
        [
            ("ELG", "3"), ("ECHD", "7"), ("SAMR", "12"), ("MGCN", "18"),
            ("PGSS", "3"), ("GR", "7"), ("CDSW", "12"), ("GRGN", "18"),
        ];
        for (int i = 0; i < cards.Length; i++)
        {
            // Four cards to a row, from the right: card 5 stands in the second column of the
            // second row, at 558 and 400. The class is named with Rules because Cards is a method
            // here.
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
        for (int i = 0; i < buttons.Length; i++)
        {
            (Tone tone, string text) = buttons[i];
            // A step of 171 for buttons 158 wide leaves 13 between them; the sixth begins at 29,
            // still on the page.
            Add(new TextButton(text, tone, 158, 76, 38) { At = (884 - i * 171, 782) });
            Add(new HeldButton(text, tone) { At = (884 - i * 171, 872) });
        }
        // The third row has its middle at 1000, as 962 and half of 76 make. The smaller icons
        // start at 964 for that reason, and the switches to their left share the line.
        Add(new TextButton("ارتقاء", Tone.Gold, 158, 76, 38) { At = (884, 962), Enabled = false });
        Add(new IconButton("settings", Tone.Blue, 72) { At = (764, 964) });
        Add(IconButton.Close(72)).At = (672, 964);
        Add(new IconButton("leaderboard", Tone.Purple, 72) { At = (580, 964) }).News.Count = 3;
    }

    /// <summary>A button with a finger on it.</summary>
    sealed class HeldButton : TextButton
    {
        /// <summary>
        /// No hand touches this page, so a component presses the button instead.
        /// </summary>
        public HeldButton(string text, Tone tone) : base(text, tone, 158, 76, 38) => Add(new Finger());

        sealed class Finger : Component
        {
            /// <summary>
            /// Pressing has to wait until the button has started. Nothing here lets go again, so it
            /// stays down for the picture.
            /// </summary>
            protected override void Started() => ((HeldButton)Object).PointerDown(default);
        }
    }

    void Switches()
    {
        Add(new Toggle(isOn: true) { At = (440, 976) });
        Add(new Toggle { At = (320, 976) });
        Add(new CheckBox(isChecked: true) { At = (238, 974) });
        Add(new NewsDot(26, 5) { Middle = (186, 1000) });
        // Add hands back what it was given, which lets the number be set in the same line.
        Add(new LevelStar(46) { Middle = (96, 1000) }).Number.Value = "14";
    }

    void Bars()
    {
        (Tone Tone, float Share, string Text, float X, float Y)[] bars =
        [
            (Tone.Green, .7f, "20/14", 726, 1100), (Tone.Red, .35f, "210", 726, 1154),
            (Tone.Gold, .55f, "450/248", 380, 1100), (Tone.Blue, .62f, "400/248", 380, 1154),
        ];
        foreach ((Tone tone, float share, string text, float x, float y) in bars)
        {
            var bar = Add(new PaintedBar(tone, 320, 40, 30) { At = (x, y) });
            bar.Label.Value = text;
            // Show sets the bar at once, where RunTo would let it run there over some frames.
            bar.Show(share);
        }
        Add(new Counter("coin", 310, 52, () => { }) { At = (34, 1096), Amount = 12450 });
        Add(new Counter("gem", 200, 46, () => { }) { At = (34, 1160), Amount = 385 });
        Add(new Counter("cup", 110, 46) { At = (250, 1160), Amount = 540 });
    }

    void Chests()
    {
        // Indexed by the number of the rarity, so the order must be that of the enum, and a
        // further rarity needs a title here.
        string[] titles = ["عادی", "حماسی", "کمیاب", "افسانه‌ای"];
        foreach (Rarity rarity in Enum.GetValues<Rarity>())
        {
            // Marks the middle of a chest: half of its width of 190 is taken off for the left
            // edge. The steps of 258 lead from 920 down to 146.
            float x = 920 - (int)rarity * 258;
            Add(new Chest(rarity, 190) { At = (x - 95, 1440 - 161) });
            Add(new Text(titles[(int)rarity], TextStyle.Number(30) with { Colour = Palette.Of(rarity) }) { At = (x, 1466) });
        }
    }
}
