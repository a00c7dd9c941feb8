/*
 * Fills one page with interface parts in states that strain them: ten-digit amounts, a three-digit
 * news count, a long label on a small button. Build sets the background and the top bar, then
 * leaves each band of the page to a method of its own. Everything stands at fixed coordinates and
 * the methods share no state, so moving one band only means keeping clear of the next: cards start
 * at 170, buttons at 1090, bars at 1668.
 */
namespace Fortress.Gallery;

/// <summary>What the sheet has no room for: grey cards, large and priced buttons, long texts and big numbers.</summary>
public sealed class States : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/cards"));
        var top = Add(new TopBar(() => { }, () => { }));
        (top.Level.Number.Value, top.Coins.Amount, top.Gems.Amount) = ("108", 1234567890, 98765432);
        // The label and the filled part are set separately and have to agree by hand: 248 of 400
        // is .62.
        top.Experience.Label.Value = "400/248";
        top.Experience.Show(.62f);

        CardStates();
        Buttons();
        Bars();
        Add(new Menu(1, new ScenesLoadController())).News(0).Count = 120;
    }

    void CardStates()
    {
        string[] codes = ["ZUS", "GRGN", "MGCN", "DR"];
        // Runs from right to left in steps of 262. Grey becomes 0, 1/3, 2/3 and 1; a whole 3
        // instead of 3f would give 0, 0, 0, 1.
        for (int i = 0; i < codes.Length; i++)
            Add(new CardFace(Cards.Find(codes[i])!, 230) { At = (806 - i * 262, 170), Grey = i / 3f });
        Add(new CardFace(Cards.All[3], 155) { At = (900, 540), Level = "9" });
        Add(new CardFace(Cards.All[60], 430) { At = (40, 540), Level = "18" }).Face.Add(new CardValues());
        // The second number is in turn below the first, above it, and zero.
        Add(new Copies(218) { At = (500, 560) }).Show(25, 10);
        Add(new Copies(218) { At = (500, 620) }).Show(3, 20);
        Add(new Copies(218) { At = (500, 680) }).Show(3, 0);
        Add(new Chip("2:47:10", 200, icon: "clock") { At = (500, 740) });
        Add(new Chip("400 - 800", 200, colour: Palette.Gold) { At = (720, 740) });
        Add(new Tabs(560, 92, 12, [("info", "اطلاعات"), ("introduction", "معرفی")]) { At = (490, 800) }).News(1).Count = 2;
        Add(new Ribbon("زمین بازی ۳: تالار ستون‌ها", Tone.Blue, 460, 84) { At = (540, 984) });
    }

    void Buttons()
    {
        Add(new MainButton("نبرد", Tone.Gold, 540, 168, 104, "icons/battle") { At = (510, 1090) });
        Add(new MainButton("ادامه", Tone.Green, 400, 160, 92) { At = (40, 1190) });
        Add(new TextButton("ارتقاء", Tone.Green, 340, 148, 62, "icons/upgrade") { At = (700, 1300) });
        Add(new PriceButton("1 250", "coin", 300, 100, 50) { At = (380, 1370) });
        Add(new PriceButton("25", "gem", 206, 64, 38) { At = (40, 1390) });
        Add(new TextButton("یک نوشته‌ی بسیار دراز برای یک دکمه‌ی کوچک", Tone.Blue, 300, 80, 40) { At = (740, 1480) });
        Add(new TextButton("خرید همه‌ی بسته‌ها", Tone.Purple, 300, 80, 40, "icons/gift") { At = (420, 1490) });
        Add(new IconButton("menu", Tone.Blue, 116, "منو") { At = (40, 1480) });
        Add(new IconButton("reports", Tone.Teal, 116, "گزارش‌ها") { At = (220, 1480) }).News.Count = 12;
    }

    void Bars()
    {
        for (int i = 0; i < 3; i++)
        {
            // The three bars stand at x 740, 420 and 100 and show 0, .02 and .04.
            var bar = Add(new PaintedBar(Tone.Gold, 300, 56) { At = (740 - i * 320, 1668) });
            bar.Show(i * .02f);
            bar.Label.Value = "1 234 567/7 654 321";
        }
    }
}
