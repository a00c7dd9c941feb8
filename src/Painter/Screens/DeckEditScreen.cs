/*
 * Shows a card on its way into a deck of six, for attack, for a new player and for defence. The
 * three public methods paint the hall and hand colours, cards and the index of the wanted place to
 * Page. Page draws the field, the five other cards, the target place, the chosen card above and
 * the arrow between them. X and Y turn an index into a place for both cards and arrow.
 */
namespace Fortress.Painter.Screens;

/// <summary>The chosen card looks for its place among the six of a deck.</summary>
public static class DeckEditScreen
{
    const float Width = 264;
    /// <summary>
    /// About 373, the same proportion of 424 to 300 as in the card grid.
    /// </summary>
    const float Height = Width * 424 / 300;

    /// <summary>The army that attacks, in red.</summary>
    public static void DrawAttack(SKCanvas canvas)
    {
        canvas.Hall(540, 470, "#FFA65A", "#CF3A3E", "#6A1238", "#2A0A2C");
        canvas.Page("ارتش حمله", Tone.Red, new("crossed-swords", Hex("#FFE3A8"), Hex("#D8344A"), Hex("#7A0F2A")), ("WOM", "8"),
            [("ZUS", "8"), ("FRDG", "9"), ("MGCN", "8"), ("SAMR", "7"), ("SRN", "7"), ("ECHD", "6")], 1,
            Down("#8F2A44", "#4A1236", "#220A28"), "جای تازه‌ی این کارت کجاست؟");
    }

    /// <summary>A new player's first place is still empty.</summary>
    public static void DrawEmpty(SKCanvas canvas)
    {
        canvas.Hall(540, 470, "#FFA65A", "#CF3A3E", "#6A1238", "#2A0A2C");
        // The empty code marks a place without a card. It stands at index 0, which is also the
        // target, because only Target knows how to draw an empty place; the loop in Page hands its
        // entries straight to Card.
        canvas.Page("ارتش حمله", Tone.Red, new("crossed-swords", Hex("#FFE3A8"), Hex("#D8344A"), Hex("#7A0F2A")), ("ECHD", "1"),
            [("", ""), ("HRP", "1"), ("SRN", "1"), ("ZUS", "1"), ("AFT", "1"), ("CRBS", "1")], 0,
            Down("#8F2A44", "#4A1236", "#220A28"), "جای تازه‌ی این کارت کجاست؟");
    }

    /// <summary>The guards of the castle, in blue.</summary>
    public static void DrawDefence(SKCanvas canvas)
    {
        canvas.Hall(540, 470, "#8FE6FF", "#2A7BD8", "#143A8E", "#0A1A50");
        canvas.Page("نگهبانان قلعه", Tone.Blue, new("checked-shield", Hex("#FFE3A8"), Hex("#2F7BE8"), Hex("#10307E")), ("PNX", "5"),
            [("STR", "4"), ("GRGN", "3"), ("SPX", "6"), ("MNTR", "8"), ("CHMR", "5"), ("PGSS", "7")], 0,
            Down("#2A6AC0", "#143A86", "#0A1A4C"), "جای تازه‌ی این کارت کجاست؟");
    }

    /// <summary>
    /// The target is an index into the deck and must lie within it. The card named there is the one
    /// to be replaced.
    /// </summary>
    static void Page(this SKCanvas canvas, string title, Tone tone, Look banner, (string Code, string Level) chosen,
        (string Code, string Level)[] deck, int target, Ink field, string question)
    {
        canvas.Sunbeams(540, 470, 1500, 24, Sunlight, .65f, .05f);
        canvas.Haze(540, 470, 420, Shine, .55f);
        canvas.Sparks(Box(60, 180, 960, 560), 50, GoldGlow, 5, 1.8f, 6);
        canvas.Flag(184, 214, 216, 430, banner);
        canvas.Flag(896, 214, 216, 430, banner);

        SKPath places = canvas.Plate(Box(36, 842, 1008, 964), 52, field, 84, 16);
        canvas.Sunk(places, 10, .5f, 10);
        canvas.Metal(places, Gold, 8, 0);
        canvas.Stud(62, 1780, 26);
        canvas.Stud(1018, 1780, 26);

        // The target is left out here and drawn after the loop, so its glow and star lie over the
        // neighbours.
        for (int i = 0; i < deck.Length; i++)
        {
            if (i != target)
                canvas.Card(X(i), Y(i), Width, deck[i].Code, new() { Level = deck[i].Level });
        }
        canvas.Target(X(target), Y(target), deck[target]);

        canvas.Fill(Oval(540, 716, 210, 26), Night9.Fade(.5f), 14);
        canvas.Card(368, 214, 344, chosen.Code, new() { Level = chosen.Level, Lifted = true, Glow = Hex("#FFD24A") });
        // The arrow ends at the middle of the target, and its bend grows with the distance from
        // the page's middle. Target 1 has x = 540, so it falls straight down; target 0 has x =
        // 870, aside = 330, and the points lie at about 659, 853 and 870.
        float x = X(target) + Width / 2;
        float aside = x - 540;
        canvas.Flight(new(540 + aside * .36f, 706), new(540 + aside * .95f, 700), new(x, Y(target) + 16), 62);

        canvas.PageTitle(title, tone);
        canvas.CloseButton();
        canvas.Write(question, 540, 1862, Title(48, 4) with { Colour = Hex("#FFF3C8") });
    }

    /// <summary>
    /// Columns from right to left: 738, 408, 78.
    /// </summary>
    static float X(int i) => 738 - i % 3 * 330;

    /// <summary>
    /// The whole-number division gives the row: 0 to 2 stand at 908, 3 to 5 at 1358.
    /// </summary>
    static float Y(int i) => 908 + i / 3 * 450;

    static void PageTitle(this SKCanvas canvas, string title, Tone tone) =>
        canvas.Ribbon(540, 96, 600, 112, title, tone, 66, TitleLetters);

    /// <summary>The place under the finger: its card sinks and makes room, and the sign of change lies on it.</summary>
    static void Target(this SKCanvas canvas, float x, float y, (string Code, string Level) card)
    {
        (float middleX, float middleY) = (x + Width / 2, y + Height / 2);
        canvas.Glow(middleX, middleY, 330, GoldGlow, .55f);
        // An empty place has nothing to swap, so it returns before the star with the exchange
        // sign.
        if (card.Code == "")
        {
            canvas.EmptyPlace(x, y);
            return;
        }
        // Sixteen narrower and eight further in, so the card shrinks around its middle column, and
        // 20 lower, so it seems to sink.
        using (canvas.Leaning(-5, middleX, middleY))
            canvas.Card(x + 8, y + 20, Width - 16, card.Code, new() { Level = card.Level, Glow = Hex("#8CFF6A") });
        // Star, well and sign share one centre, 22 below the normal lower edge of the card, and
        // get smaller from layer to layer.
        canvas.MetalStar(middleX, y + Height + 22, 54, Gold, .86f);
        canvas.Well(Circle(middleX, y + Height + 22, 39), Down(Tone.Green.Lip, Tone.Green.Bottom), 5);
        canvas.Relief("card-exchange", Centred(middleX, y + Height + 22, 52, 52), Cream, 3);
    }

    /// <summary>A place without a card: its outline sunk into the field.</summary>
    static void EmptyPlace(this SKCanvas canvas, float x, float y)
    {
        // The outline is drawn for a width of 300, so 264 / 300 scales it by .88 to the size of
        // the cards.
        SKPath outline = CardArt.Attack.Outer.Placed(x, y, Width / 300);
        // The wide blurred line goes first; the well then covers its inner half and leaves a glow
        // around the edge.
        canvas.Line(outline, 26, Hex("#8CFF6A").Fade(.8f), blur: 13);
        canvas.Well(outline, Down("#1A0820", "#5A1A3C"), 12, outline: 8);
        canvas.Line(outline, 5, "#8CFF6A");
        canvas.FlatIcon("crossed-swords", Centred(x + Width / 2, y + Height / 2, 130, 130), Hex("#FFC8B0").Fade(.3f));
    }
}
