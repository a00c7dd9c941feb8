/*
 * Paints a card grid with one card opened in a pop-up. Draw and DrawLocked differ in the index
 * they give to Page, which finds the place of that card through X and Y and passes its record to
 * PopUp. An Owned record without a Level stands for a card the player lacks, and this one test
 * decides greyness, the line below the card, the panel's height and the second button.
 */
namespace Fortress.Painter.Screens;

/// <summary>The card grid with the pop-up of one card: an owned one can be used, every one can be looked at.</summary>
public static class CardPopUpScreen
{
    const float Width = 218;
    /// <summary>
    /// Cards keep the proportion 300 to 424, so 218 wide gives about 308.1 high.
    /// </summary>
    const float Height = Width * 424 / 300;

    /// <summary>
    /// Level is null for a card that is not owned. Have and Need may stay 0 for an owned one, as
    /// with the card at level 18, and are then passed on as 0 of 0.
    /// </summary>
    sealed record Owned(string Code, string? Level = null, int Have = 0, int Need = 0);

    /// <summary>The first cards in the order of the table.</summary>
    static readonly Owned[] Grid =
    [
        new("ECHD", "6", 84, 120), new("HRP", "5", 26, 40), new("SRN", "7", 460, 450), new("STR", "4", 18, 40),
        new("GRGN", "3", 9, 20), new("ZUS", "8", 52, 160), new("RMSO", "5", 61, 150), new("MUM", "18"),
        new("MTD"), new("PNX", "2", 11, 10), new("IRATH"), new("PRGIRL", "3", 6, 15),
    ];

    /// <summary>The pop-up of an owned card.</summary>
    public static void Draw(SKCanvas canvas) => canvas.Page(5);

    /// <summary>The pop-up of a card that is not owned.</summary>
    public static void DrawLocked(SKCanvas canvas) => canvas.Page(8);

    /// <summary>
    /// The index must point into Grid: 5 is an owned card and 8 one without a level, so reordering
    /// Grid changes what the two pictures show.
    /// </summary>
    static void Page(this SKCanvas canvas, int open)
    {
        canvas.PageGround("#1D2E78", "#0D1540");
        canvas.Deck();
        for (int i = 0; i < Grid.Length; i++)
            canvas.GridCard(X(i), Y(i), Grid[i]);
        canvas.Menu(0);
        // Comes after the grid and menu so that its shade falls on them, and before the top bar
        // and room menu, which are painted over it.
        canvas.PopUp(X(open), Y(open), Grid[open]);
        canvas.TopBar();
        canvas.RoomMenu(collection: false);
    }

    /// <summary>
    /// Four columns from right to left: index 0 is at 827 and index 3 at 35, which leaves 35 free
    /// at both sides.
    /// </summary>
    static float X(int i) => 827 - i % 4 * 264;

    /// <summary>
    /// The integer division gives the row, so index 8 is in row 2 at 632 + 2 * 362 = 1356.
    /// </summary>
    static float Y(int i) => 632 + i / 4 * 362;

    static void Deck(this SKCanvas canvas)
    {
        canvas.Panel(Box(16, 342, 1048, 256), 26, Down("#3A6AE0", "#16307E"));
        canvas.Tab(Box(546, 256, 500, 90), "ارتش حمله", true, "crossed-swords");
        canvas.Tab(Box(34, 256, 500, 90), "نگهبانان قلعه", false, "checked-shield");
        (string Code, string Level)[] deck = [("ZUS", "8"), ("FRDG", "9"), ("MGCN", "8"), ("SAMR", "7"), ("SRN", "7"), ("ECHD", "6")];
        // Cards 155 wide at steps of 171 leave gaps of 16, running leftwards from x 886 to 31.
        for (int i = 0; i < deck.Length; i++)
            canvas.Card(886 - i * 171, 360, 155, deck[i].Code, new() { Level = deck[i].Level });
    }

    static void GridCard(this SKCanvas canvas, float x, float y, Owned card)
    {
        canvas.Card(x, y, Width, card.Code, new() { Level = card.Level, Grey = card.Level is null });
        canvas.Below(x, y + Height + 6, Width, card);
    }

    static void Below(this SKCanvas canvas, float x, float y, float width, Owned card)
    {
        if (card.Level is null)
            canvas.Chip(Box(x + 6, y + 2, width - 12, 32), "به دست نیامده", 21, SecondText, "padlock");
        else
            canvas.Copies(x, y, width, card.Have, card.Need);
    }

    /// <summary>The panel keeps 16 from the edges of the screen and opens upwards where the menu is near.</summary>
    static void PopUp(this SKCanvas canvas, float x, float y, Owned card)
    {
        bool owned = card.Level is not null;
        canvas.Fill(Box(0, 606, 1080, 1106), Down(Night9.Fade(0), Night9.Fade(.45f), Night9.Fade(.45f)).At(0, .05f, 1));
        // The owned panel is 98 taller, exactly the distance between the two buttons, so about 31
        // stays free below the last button in both cases.
        float height = Height + (owned ? 356 : 258);
        // Index 8 wants x 781 and y 1300 but gets 754 and about 1134: the panel is 310 wide and
        // must end by 1064, and its bottom may not pass 1700. Index 5 fits as it is, at 517, 938.
        SKRect panel = Box(Math.Clamp(x - 46, 16, 754), Math.Min(y - 56, 1700 - height), Width + 92, height);
        canvas.Line(Round(panel, 36), 30, GoldGlow.Fade(.5f), blur: 15);
        canvas.Panel(panel, 36, Down("#5A8AF5", "#1C3488"), 6);
        using (canvas.Within(Round(panel, 36)))
            canvas.Rays(panel.MidX, panel.Top + 190, 420, 16, White, .16f);

        float width = Width + 36;
        float left = panel.MidX - width / 2;
        canvas.Card(left, panel.Top + 26, width, card.Code, new() { Level = card.Level, Grey = !owned });
        // The card is enlarged to 254 wide here, so its height is worked out anew; the line below
        // it and the buttons hang from this value.
        float below = panel.Top + 26 + width * 424 / 300 + 8;
        canvas.Below(left, below, width, card);
        canvas.Button(Box(left - 8, below + 54, width + 16, 88), Tone.Blue, "اطلاعات", 50, "info");
        if (owned)
            canvas.Button(Box(left - 8, below + 152, width + 16, 88), Tone.Green, "استفاده", 50, "check-mark");
    }
}
