/*
 * Lays out texts and input fields from top to bottom, with y as the running height that Build and
 * its helpers share. Row and Field move y on themselves, while Boxed leaves that to Build, so the
 * order of the calls decides where everything lands. Frame outlines the room given to a boxed text
 * or a field, which makes it visible when the content doesn't keep to it.
 */
namespace Fortress.Gallery;

/// <summary>What texts and input fields can do: numbers, tags, other letters, boxes that are too small, carets.</summary>
public sealed class Writing : Sample
{
    const string Long = "کد تأیید صحت ایمیل به <color=blue>ali.7@mail.com</color> <br>فرستاده شده است. برای ادامه، این کد را وارد کنید.";

    float y = 90;

    protected override void Build()
    {
        Add(new Picture("grounds/cards"));
        Row(TextStyle.Title(132, 7) with { Letters = Palette.TitleLetters }, "پیروزی", "نبرد");
        Row(TextStyle.Title(46), "زمین بازی 3: تالار ستون‌ها", "جایزه", "خانه");
        Row(TextStyle.Number(44), "200.1", "20/7", "2:47:10", "+42", "-175", "×2", "1 234 567");
        Row(TextStyle.Number(44) with { Pictures = ["icons/gem"] }, "<sprite=0>18", "<color=red><size=30>x1</size></color> 145", "قیمت 200.1 سکه");
        Row(TextStyle.Number(44) with { AsTyped = true }, "شیر البرز 34", "Lion_42", "Лев 龍 🦁", "<br>");
        // The last text piles six combining accents on one letter, then adds a right-to-left
        // override and a control character.
        Row(TextStyle.Running(34), "12 روز مانده", "با Ali 12 سکه", "a\u0301\u0301\u0301\u0301\u0301\u0301 \u202Eabc\u0007");
        // Only the name goes through AsTyped here, not the sentence around it, unlike the row
        // above, whose style covers whole texts.
        Row(TextStyle.Running(34), [.. new[] { "sardar 7 a", "علی 7", "7 <br>" }.Select(name => $"اسم {Persian.AsTyped(name)} آزاده")]);

        Boxed(Long, TextStyle.Running(36), 500, 260, wraps: true);
        // The same text as before in little more than half the height, at the same y because Boxed
        // doesn't move it.
        Boxed(Long, TextStyle.Running(36), 500, 140, wraps: true, x: 40);
        y += 290;
        Boxed(Long + Long, TextStyle.Running(36) with { Align = Align.Right }, 500, 140, wraps: true);
        Boxed("نام نه چندان بلند", TextStyle.Number(40), 240, 60, x: 300);
        Boxed("نام خیلی خیلی خیلی بلند برای کارت", TextStyle.Number(40), 240, 60, x: 40);
        y += 180;

        Field("", x: 560);
        Field("شیر البرز", x: 40).Add(new Writer());
        Field("a.very.long.address@mail.example.com", x: 560);
        Field("secret", x: 40).Password = true;
    }

    /// <summary>Several texts beside each other, from the right.</summary>
    void Row(TextStyle style, params string[] texts)
    {
        float x = 1040;
        // Extent.Left counts from the text's own position and is negative for right-aligned text:
        // one 100 wide at 1040 puts the next at 1040 - 100 - 44 = 896.
        foreach (string text in texts)
            x += Add(new Text(text, style with { Align = Align.Right }) { At = (x, y) }).Extent.Left - 44;
        // A style of size 44 moves y by 33 + 56 = 89.
        y += style.Size * .75f + 56;
    }

    void Boxed(string text, TextStyle style, float width, float height, bool wraps = false, float x = 560)
    {
        Add(new Frame { At = (x, y), Size = (width, height) });
        Add(new Text(text, style) { At = (x, y), Size = (width, height), Wraps = wraps });
    }

    InputField Field(string text, float x)
    {
        Add(new Frame { At = (x, y), Size = (480, 80) });
        InputField field = Add(new InputField(TextStyle.Label(40, 0) with { Align = Align.Right })
        {
            At = (x + 20, y),
            Size = (440, 80),
            Value = text,
            Placeholder = "نام تازه",
        });
        // Only a field in the left column ends the row, so the right one of a pair has to be added
        // first.
        if (x < 500)
            y += 110;
        return field;
    }

    sealed class Frame : SceneObject
    {
        readonly SKPaint paint = new() { Color = Palette.Turquoise, IsStroke = true };

        protected override void Draw(SKCanvas canvas, float opacity) => canvas.DrawRect(Box, paint);
    }

    sealed class Writer : Component
    {
        protected override void Started()
        {
            ((InputField)Object).Focus();
            // Keys are pressed on the stage's keyboard and name no field, hence the Focus before
            // them.
            Stage.Keyboard.Press(new KeyPress(Key.Left));
            Stage.Keyboard.Press(new KeyPress(Key.Right, Shift: true));
        }
    }
}
