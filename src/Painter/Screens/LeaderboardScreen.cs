/*
 * Paints a ranking of ten fixed players from top to bottom. Draw picks a look for each place,
 * hands it to Row and moves y on by the height of that look plus a gap. Row sets medal or number,
 * avatar, name and cups from the box it gets back, and leaves the name with its ticket to Name.
 * Header, tabs and fade come after the rows, so that they lie over them.
 */
namespace Fortress.Painter.Screens;

/// <summary>The best players: the first three in metals of their own, the player's row in turquoise.</summary>
public static class LeaderboardScreen
{
    sealed record Place(string Name, string Cups, int Avatar, bool Ticket);

    static readonly RowLook[] Winners = [RowLook.First, RowLook.Second, RowLook.Third];

    /// <summary>Medal, avatar and name of the winners, and of everybody else.</summary>
    static readonly (float Medal, float Avatar, float Name)[] Sizes = [(84, 72, 58), (70, 62, 52), (64, 58, 52), (0, 46, 44)];

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#223A92", "#0C143E");
        Place[] places =
        [
            new("آریوبرزن", "4 960", 1, true), new("سایه‌باز", "4 912", 3, false), new("تیرانداز", "4 864", 2, true),
            new("ماه‌پیشونی", "4 816", 3, false), new("Shadow", "4 768", 1, true), new("شیر البرز", "4 720", 2, true),
            new("شیردل", "4 672", 1, false), new("رعدوبرق", "4 624", 2, false), new("Nima_77", "4 576", 3, false),
            new("گردباد", "4 528", 1, true),
        ];
        float y = 352;
        for (int i = 0; i < places.Length; i++)
        {
            // The first three take their look from the index, whoever they are. Below them the
            // player's row is found by comparing the name, so the text here must match the entry
            // in places.
            RowLook emblem = i < Winners.Length ? Winners[i] : places[i].Name == "شیر البرز" ? RowLook.Player : RowLook.Other;
            canvas.Row(y, i + 1, places[i], emblem);
            y += emblem.Height + (i < 2 ? 24 : i == 2 ? 28 : 16);
        }
        canvas.HeaderBand("برترین‌ها", 312);
        canvas.TwoTabs(214, "زمین من", "همه", false, "castle", "podium");
        canvas.FadeOut(1780);
    }

    /// <summary>
    /// Places from the fourth on share the last entry of Sizes: number 7 gives Min(7, 4) - 1 = 3.
    /// The medal size of 0 there marks a row that shows its plain number instead of a medal.
    /// </summary>
    static void Row(this SKCanvas canvas, float y, int number, Place place, RowLook emblem)
    {
        (float medal, float avatar, float name) = Sizes[Math.Min(number, Sizes.Length) - 1];
        bool winner = medal > 0;
        SKRect box = canvas.Row(540 - emblem.Width / 2, y, emblem);
        if (winner)
            canvas.PlaceMedal(box.Right - 104, box.MidY, medal, number);
        else
            canvas.Write($"{number}", box.Right - 76, box.MidY, Number(52, 3.5f) with { Colour = emblem == RowLook.Player ? White : PaleText });

        float avatarX = box.Right - (winner ? 300 : 186);
        canvas.Avatar(avatarX, box.MidY, avatar, People.Avatars[place.Avatar - 1], emblem.Metal);
        canvas.Name(avatarX - avatar - 26, box.MidY, place, name);
        SKRect cups = winner ? Centred(box.Left + 154, box.MidY, 252, 72) : Centred(box.Left + 139, box.MidY, 222, 60);
        canvas.Counter(cups, place.Cups, TreasureArt.Cup, plus: false);
    }

    /// <summary>Owners of the season ticket have a golden name.</summary>
    static void Name(this SKCanvas canvas, float right, float y, Place place, float size)
    {
        // The name ends at its right edge and grows to the left, so the width that Write returns
        // tells where the ticket can stand beside it.
        float width = canvas.Write(place.Name, right, y, Number(size, 4) with
        {
            Align = Align.Right,
            Letters = place.Ticket ? NobleLetters : null,
            AsTyped = true,
        }, 330);
        if (place.Ticket)
            canvas.Relief("ticket", Centred(right - width - 40, y, 48, 44), GoldMetal, 3.5f);
    }
}
