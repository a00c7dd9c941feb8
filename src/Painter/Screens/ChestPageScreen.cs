/*
 * Draws the page of one chest in three states, each over a home screen that suits it. The public
 * methods all call Page first: it paints the home screen handed to it, steps that back, draws
 * panel, chest and contents, and returns the height at which the caller puts its own buttons. Page
 * covers the whole picture, so nothing may be drawn before it.
 */
namespace Fortress.Painter.Screens;

/// <summary>What is in a chest, and how it opens: by waiting, or now for gems.</summary>
public static class ChestPageScreen
{
    /// <summary>A locked chest while no other one is opening.</summary>
    public static void Locked(SKCanvas canvas)
    {
        // The height has to hold the 874 that Page uses plus the button. With 1128 the panel runs
        // from 396 to 1524, the button starts at 1270 and ends at 1454, and 70 stay free.
        float y = canvas.Page(HomeChestsScreen.Resting, Rarity.Scarce, "98 - 75", "10 - 8", "×2", 1128);
        SKRect face = canvas.MainButton(Box(190, y, 700, 184), Tone.Green);
        canvas.Relief("padlock-open", Centred(face.Right - 112, face.MidY, 108, 108), Cream, 4);
        canvas.Write("باز کردن قفل", face.MidX - 62, face.MidY - 26, Title(74, 5) with { Colour = White, Edge = Tone.Green.Ink });
        canvas.Write("12 ساعت", face.MidX - 62, face.MidY + 42, Number(42, 3.5f) with { Edge = Tone.Green.Ink });
    }

    /// <summary>The chest whose time runs.</summary>
    public static void Opening(SKCanvas canvas)
    {
        // The time strip needs a taller panel: it runs from 322 to 1598, the strip starts at 1196
        // and the gem button ends at 1518. The empty marker leaves out the super card.
        float y = canvas.Page(HomeChestsScreen.Draw, Rarity.Epic, "85 - 68", "8-12", "", 1276);
        SKRect time = Box(100, y, 880, 120);
        canvas.TimeStrip(time);
        // Keeps the first three tones of the metal and ends in a dark one.
        canvas.Relief("sands-of-time", Centred(time.Right - 78, time.MidY, 78, 84), [.. TurquoiseMetal[..3], Night9]);
        canvas.Duration(time.MidX - 30, time.MidY, 72, White, 4, "2", "ساعت", "47", "دقیقه");
        canvas.GemButton(Box(110, y + 158, 860, 164), "17");
    }

    /// <summary>A locked chest while another one is opening.</summary>
    public static void OpenNow(SKCanvas canvas)
    {
        float y = canvas.Page(HomeChestsScreen.Draw, Rarity.Legend, "108 - 88", "11 - 8", "×2", 1108);
        canvas.GemButton(Box(110, y, 860, 164), "144");
    }

    /// <summary>Everything but the button. Returns where the rest begins.</summary>
    static float Page(this SKCanvas canvas, Action<SKCanvas> home, Rarity rarity, string coins, string cards, string marker, float height)
    {
        // The home screen comes as a delegate because the chests behind the page must match its
        // state: none running behind Locked, one running behind the other two.
        home(canvas);
        canvas.StepBack();
        // The panel is centred on 960, so extra height moves its top up by half. Everything inside
        // is measured from the top and moves along.
        SKRect box = Centred(540, 960, 984, height);
        canvas.Panel(box, 48, Down("#33509F", "#0E1642"), 8);
        float top = box.Top;
        canvas.PictureField(Box(68, top + 20, 944, 520), rarity, top + 300);
        canvas.Fill(Oval(540, top + 474, 300, 28), Night9.Fade(.45f), 14);
        canvas.Chest(540, top + 472, 388, rarity, ready: true);
        canvas.Twinkle(258, top + 210, 42, PaleGold);
        canvas.Twinkle(846, top + 300, 32, PaleGold);
        canvas.Ribbon(540, top + 22, 620, 116, $"صندوقچه {rarity.PersianName}", Tone.Purple, 66, TitleLetters);
        canvas.CloseButton(88, top + 40);

        canvas.Ribbon(540, top + 548, 520, 84, ArenaArt.NameOf(3), Tone.Blue, 48, TitleLetters);
        canvas.ArenaMedal(3, 808, top + 540, 68);

        // The heap is set 40 lower than the point Content hands over; TwoCards takes that point as
        // it is.
        canvas.Content(Box(548, top + 640, 432, 190), coins, "سکه", (x, y) => canvas.Heap(TreasureArt.Coin, x, y + 40, 2, 32, 1));
        SKRect second = Box(100, top + 640, 432, 190);
        canvas.Content(second, cards, "کارت", canvas.TwoCards);
        // An empty marker means that the chest holds no super card, and neither its picture nor
        // its number is drawn.
        if (marker.Length > 0)
        {
            canvas.SuperCard(second.Left + 50, second.Top + 18, 62, Rarity.Scarce);
            canvas.Write(marker, second.Left + 122, second.Top + 20, Number(52, 5) with { Colour = White, Edge = Hex("#560A28"), Letters = Hex("#FFFFFF", "#FFB0A8") });
        }
        // The tiles end at top + 830, which leaves 44 before the caller's button.
        return top + 874;
    }

    /// <summary>A range: the amount over its name, and its picture on the right.</summary>
    static void Content(this SKCanvas canvas, SKRect box, string range, string name, Action<float, float> picture)
    {
        // The picture is a callback that gets the point 92 from the right edge at middle height.
        // It runs after the glow, so the glow lies behind it, and before the texts, which stay on
        // top.
        SKPath tile = canvas.Plate(box, 32, Down("#3A55A8", "#141F58"), 58, 8);
        canvas.Metal(tile, LapisMetal, 4, 0);
        canvas.Glow(box.Right - 92, box.MidY, 110, Lapis3, .5f);
        picture(box.Right - 92, box.MidY);
        canvas.Write(range, box.Left + 136, box.MidY + 2, Number(54, 4) with { Letters = AmountLetters }, 236);
        canvas.Write(name, box.Left + 136, box.MidY + 56, Label(32, 2) with { Colour = PaleText });
    }

    /// <summary>Opens at once for gems.</summary>
    static void GemButton(this SKCanvas canvas, SKRect box, string price)
    {
        // Text and price pill are measured from the face that MainButton returns, not from the box
        // given to it.
        SKRect face = canvas.MainButton(box, Tone.Teal);
        canvas.Write("همین حالا باز کن", face.Right - 60, face.MidY, Title(66, 5) with { Align = Align.Right, Colour = White, Edge = Tone.Teal.Ink });
        SKRect pill = Box(face.Left + 30, face.MidY - 50, 270, 100);
        canvas.DarkPill(pill);
        canvas.Gem(pill.Right - 58, pill.MidY, 44);
        canvas.Write(price, pill.Left + 96, pill.MidY, Number(66, 4.5f) with { Colour = White, Edge = Tone.Teal.Ink });
    }
}
