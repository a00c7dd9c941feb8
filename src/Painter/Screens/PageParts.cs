namespace Fortress.Painter.Screens;

/// <summary>What the pages above the home screen and before the game share.</summary>
public static class PageParts
{
    static readonly SKColor[] Warning = Hex("#FFE6DE", "#FF8A70", "#E0402E", "#060A20");

    /// <summary>Whatever lies behind a page steps back into the night.</summary>
    public static void StepBack(this SKCanvas canvas, float alpha = .66f) => canvas.Fill(GroundArt.Screen, Night9.Fade(alpha));

    /// <summary>Several lines around a point.</summary>
    public static void Lines(this SKCanvas canvas, float x, float y, float step, TextStyle style, params string[] lines)
    {
        for (int i = 0; i < lines.Length; i++)
            canvas.Write(lines[i], x, y + (i - (lines.Length - 1) / 2f) * step, style);
    }

    /// <summary>A time of numbers and their units, in reading order; the units are smaller.</summary>
    public static void Duration(this SKCanvas canvas, float x, float y, float size, SKColor colour, float outline, params string[] parts)
    {
        TextStyle Style(int i) => (i % 2 == 0 ? Number(size, outline) : Label(size * .68f, outline * .8f)) with { Colour = colour, Align = Align.Right };
        float Gap(int i) => i == parts.Length - 1 ? 0 : size * (i % 2 == 0 ? .14f : .3f);

        float right = x + parts.Select((part, i) => Lettering.Width(part, Style(i)) + Gap(i)).Sum() / 2;
        for (int i = 0; i < parts.Length; i++)
        {
            canvas.Write(parts[i], right, y, Style(i));
            right -= Lettering.Width(parts[i], Style(i)) + Gap(i);
        }
    }

    /// <summary>A message of what went wrong, with its sign on the right.</summary>
    public static void ErrorLine(this SKCanvas canvas, float y, string text, float size = 36)
    {
        float width = canvas.Write(text, 518, y, Label(size, 2) with { Colour = Hex("#FFB8A8") }, 850);
        canvas.Relief("hazard-sign", Box(532 + width / 2, y - 22, 44, 42), Warning, 3);
    }

    /// <summary>A message above the page, under its sign; the first button says yes.</summary>
    public static void Message(this SKCanvas canvas, string icon, SKColor[] ramp, string[] lines, params (string Text, Tone Tone)[] buttons)
    {
        SKRect box = Centred(540, 940, 900, 424 + lines.Length * 70);
        canvas.Panel(box, 44, Down("#33509F", "#0E1642"), 7);
        canvas.Glow(540, box.Top, 260, Shine, .5f);
        canvas.Sign(540, box.Top + 4, 116, Down("#0C1540", "#2F52B8"));
        canvas.Relief(icon, Centred(540, box.Top + 2, 104, 104), ramp, 4.5f);

        canvas.Lines(540, box.Top + 156 + lines.Length * 35, 70, Label(48) with { Colour = Text }, lines);
        float width = buttons.Length == 1 ? 440 : 396;
        float right = 540 + (buttons.Length * (width + 28) - 28) / 2;
        for (int i = 0; i < buttons.Length; i++)
            canvas.Button(Box(right - width - i * (width + 28), box.Bottom - 186, width, 132), buttons[i].Tone, buttons[i].Text, 60, lip: 14, radius: 36);
        canvas.Stud(box.Left + 22, box.Bottom - 24, 24);
        canvas.Stud(box.Right - 22, box.Bottom - 24, 24);
    }
}
