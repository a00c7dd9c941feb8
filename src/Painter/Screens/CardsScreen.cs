/*
 * Paints the card room from back to front: ground, deck, category pills, the grid of cards, the
 * menu, the pop-up of one card and the top bar. Each call covers what lies beneath it, so the
 * order in Draw is the order of the layers. The grid and the pop-up read the same Grid entries,
 * and the pop-up sits exactly over the cell of its card.
 */
namespace Fortress.Painter.Screens;

/// <summary>The deck and all cards, with the pop-up of one card open.</summary>
public static class CardsScreen
{
    const float GridWidth = 218;
    /// <summary>
    /// About 308. The multiplication comes first and keeps the sum in floats; 424 / 300 on its own
    /// would be a whole-number division and give 1.
    /// </summary>
    const float GridHeight = GridWidth * 424 / 300;

    /// <summary>A card of the grid; without a level it is not owned.</summary>
    sealed record Owned(string Code, string? Level = null, int Have = 0, int Need = 0);

    /// <summary>
    /// The index is the place in the grid, and index 5 is also the card of the pop-up, so a new
    /// order changes both.
    /// </summary>
    static readonly Owned[] Grid =
    [
        new("HRP", "5", 3, 8), new("ECHD", "6", 24, 20), new("NRS", "4", 9, 15), new("WTOL", "3", 4, 10),
        new("PLC", "5", 31, 25), new("WOM", "8", 44, 60), new("DVL"), new("DCT"),
        new("JGLR", "2", 1, 4), new("SNFL"), new("MSK"), new("MUM", "18"),
    ];

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#1D2E78", "#0D1540");
        canvas.Deck();
        canvas.Categories();
        // Cells run from right to left, four in a row. Card 5 has column 1 and row 1: 827 - 264 =
        // 563 and 622 + 364 = 986.
        for (int i = 0; i < Grid.Length; i++)
            canvas.GridCard(827 - i % 4 * 264, 622 + i / 4 * 364, Grid[i]);
        canvas.Menu(0);
        // These are the coordinates of cell 5, written out by hand; they must follow when the grid
        // moves.
        canvas.PopUp(563, 986, Grid[5]);
        canvas.TopBar();
    }

    static void Deck(this SKCanvas canvas)
    {
        canvas.Panel(Box(16, 246, 1048, 256), 26, Down("#3A6AE0", "#16307E"));
        canvas.Tab(Box(546, 160, 500, 90), "ارتش حمله", true, "crossed-swords");
        canvas.Tab(Box(34, 160, 500, 90), "نگهبانان قلعه", false, "checked-shield");
        (string Code, string Level)[] deck = [("ZUS", "8"), ("FRDG", "9"), ("MGCN", "8"), ("SAMR", "7"), ("SRN", "6"), ("ELG", "7")];
        for (int i = 0; i < deck.Length; i++)
            canvas.Card(886 - i * 171, 264, 155, deck[i].Code, new() { Level = deck[i].Level });
    }

    static void Categories(this SKCanvas canvas)
    {
        (string Icon, string Name)[] categories =
            [("poker-hand", "کارت‌ها"), ("card-pickup", "اَبَرکارت"), ("achievement", "نشان‌ها"), ("knight-banner", "پرچم‌ها")];
        for (int i = 0; i < categories.Length; i++)
        {
            // Pills step left by 266 and are 250 wide, which leaves gaps of 16 and puts the fourth
            // at 16.
            SKRect box = Box(814 - i * 266, 524, 250, 74);
            bool chosen = i == 0;
            canvas.ChoicePill(box, chosen);
            canvas.Relief(categories[i].Icon, Box(box.Right - 68, box.Top + 14, 46, 46), chosen ? Cream : PaleBlue, 3);
            canvas.Write(categories[i].Name, box.MidX - 26, box.MidY,
                Title(35) with { Colour = chosen ? White : PaleText, Edge = chosen ? GoldInk : Night9 });
        }
        canvas.NewsDot(566, 530, "2", 20);
    }

    static void GridCard(this SKCanvas canvas, float x, float y, Owned card)
    {
        // A missing level decides both the grey card here and the padlock chip below, which takes
        // the place of the count of copies.
        canvas.Card(x, y, GridWidth, card.Code, new() { Level = card.Level, Grey = card.Level is null });
        float below = y + GridHeight + 6;
        if (card.Level is null)
            canvas.Chip(Box(x + 6, below + 2, GridWidth - 12, 32), "به دست نیامده", 21, SecondText, "padlock");
        else
            canvas.Copies(x, below, GridWidth, card.Have, card.Need);
    }

    /// <summary>Only the grid gets darker; the deck stays lit, as the card can go there.</summary>
    static void PopUp(this SKCanvas canvas, float x, float y, Owned card)
    {
        // The shade starts clear at 596 and reaches full strength after 5% of 1116, at about 652,
        // so no hard edge shows under the pills.
        canvas.Fill(Box(0, 596, 1080, 1116), Down(Night9.Fade(0), Night9.Fade(.3f), Night9.Fade(.3f)).At(0, .05f, 1));
        canvas.Panel(Box(x - 34, y - 40, GridWidth + 68, GridHeight + 292), 34, Down("#4C79E8", "#182C78"));
        // Twenty wider and ten further left than the cell, so the larger card keeps the cell's
        // middle.
        canvas.Card(x - 10, y - 20, GridWidth + 20, card.Code, new() { Level = card.Level });
        canvas.Copies(x - 4, y + GridHeight + 20, GridWidth + 8, card.Have, card.Need);
        canvas.Button(Box(x - 12, y + GridHeight + 68, GridWidth + 24, 80), Tone.Blue, "اطلاعات", 46, "info");
        canvas.Button(Box(x - 12, y + GridHeight + 158, GridWidth + 24, 80), Tone.Green, "استفاده", 46, "check-mark");
    }
}
