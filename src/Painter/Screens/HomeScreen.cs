/*
 * Draws the home screen and lends its parts to other screens. Draw paints WithoutChests, four
 * slots in the states ready, running and locked, and then the menu. WithoutChests holds the
 * scenery, the player's bar, the season, the side buttons, the arena ribbon and the battle button;
 * HomeChestsScreen puts its own slots under it.
 */
namespace Fortress.Painter.Screens;

/// <summary>The home screen: arena, battle button, season and four chest slots.</summary>
public static class HomeScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.WithoutChests();
        canvas.ChestSlot(0, Rarity.Normal, SlotState.Ready);
        canvas.ChestSlot(1, Rarity.Epic, SlotState.Running);
        canvas.ChestSlot(2, Rarity.Scarce, SlotState.Locked, "12 ساعت");
        canvas.ChestSlot(3, Rarity.Legend, SlotState.Locked, "24 ساعت");
        canvas.Menu(1);
    }

    /// <summary>Everything above the chest slots.</summary>
    public static void WithoutChests(this SKCanvas canvas)
    {
        // The layers go from far to near: sky, park, ground. Each covers part of the one before.
        canvas.EveningSky(horizon: 930, sunY: 500, sunRadius: 236);
        canvas.PalacePark(938);
        canvas.HomeGround();
        // Darkens the sky behind the player's bar and the season, and fades out at 330. It must
        // come before both, or it would dim them too.
        canvas.Fill(Box(0, 0, 1080, 330), Down(Night9.Fade(.88f), Night9.Fade(.55f), Night9.Fade(0)));
        canvas.Sparks(Box(60, 420, 960, 700), 34, Hex("#FFD070"), 8, 1.2f, 4);

        canvas.Player();
        canvas.Season(Box(26, 186, 1028, 112));
        canvas.SideButtons();
        canvas.Ribbon(540, 1120, 520, 84, "زمین بازی 3: تالار ستون‌ها", Tone.Blue, 46);
        canvas.BattleButton();
    }

    static void Player(this SKCanvas canvas)
    {
        canvas.LevelStar(984, 86, 70, "14");
        // Aligned to the right, so 900 is where the name ends, next to the star, and a longer name
        // grows to the left.
        canvas.Write("شیر البرز", 900, 54, Number(44) with { Align = Align.Right });
        // 248 / 400 = .62; the fill and the text are given separately and have to agree.
        canvas.Bar(Box(640, 86, 262, 36), .62f, Tone.Blue, "248/400", 27);
        canvas.Counter(Box(26, 30, 250, 62), "385", TreasureArt.Gem);
        canvas.Counter(Box(300, 30, 300, 62), "12 450", TreasureArt.Coin);
        canvas.Counter(Box(300, 108, 300, 52), "540", TreasureArt.Cup, plus: false);

        // The strip comes first, as sticker and avatar lie on it, each 32 from one end and at its
        // middle height, 106 + 28 = 134.
        canvas.FlagStrip(Box(26, 106, 250, 56), Look.Decoration("SwordsManCard_Flag"));
        canvas.Sticker(58, 134, 26, Look.Decoration("SwordsManCard_FlagSticker"));
        canvas.Avatar(244, 134, 38, People.Avatars[1]);
    }

    static void Season(this SKCanvas canvas, SKRect box)
    {
        // Only the panel follows the box. All that stands on it has fixed coordinates, so moving
        // the season means moving those as well.
        canvas.Panel(box, 28, Down("#7A2FB0", "#2C0F5E"));
        canvas.Relief("ticket", Box(940, 200, 92, 84), Gold, 5);
        canvas.Write("بلیت فصل", 920, 211, Title(40) with { Align = Align.Right, Letters = AmountLetters });
        canvas.Write("12 روز مانده", 330, 213, Running(28, 1.5f) with { Align = Align.Left, Colour = VioletText });
        // 248 / 450 is about .55.
        canvas.Bar(Box(330, 242, 590, 38), .55f, Tone.Gold, "248/450", 28);
        canvas.Chest(236, 288, 104, Rarity.Epic);
        canvas.IconButton(Box(46, 206, 104, 70), Tone.Green, "check-mark");
        // Sits on the upper right corner of the button before it: 46 + 104 = 150, at height 206.
        canvas.NewsDot(150, 206, "2", 22);
    }

    static void SideButtons(this SKCanvas canvas)
    {
        (float X, float Y, Tone Tone, string Icon, string Name, string News)[] buttons =
        [
            (92, 400, Tone.Blue, "podium", "برترین‌ها", ""),
            (92, 576, Tone.Teal, "scroll-unfurled", "گزارش‌ها", "1"),
            (988, 400, Tone.Blue, "hamburger-menu", "منو", ""),
            (988, 576, Tone.Purple, "laurel-crown", "جایزه‌ی زمین‌ها", "3"),
        ];
        foreach ((float x, float y, Tone tone, string icon, string name, string news) in buttons)
        {
            canvas.IconButton(x, y, 58, tone, icon);
            // An empty text means no news, and the dot is left out.
            if (news.Length > 0)
                canvas.NewsDot(x - 48, y - 48, news);
            // Keeps the names on the right inside the picture: a text 188 wide around 988 would
            // end at 1082, past the width of 1080, but around 974 it ends at 1068.
            canvas.Write(name, Math.Min(x, 974), y + 86, Label(30, 3.5f), 188);
        }
    }

    public static void BattleButton(this SKCanvas canvas)
    {
        canvas.Glow(540, 1270, 420, Hex("#FFB030"), .55f);
        // The glow is already there and shines from behind. Sign and word are placed from the face
        // returned here, the sign to the right and the word to the left of its middle.
        SKRect face = canvas.MainButton(Box(270, 1186, 540, 168), Tone.Gold, studs: true);
        canvas.Relief("crossed-swords", Centred(face.MidX + 122, face.MidY, 109, 109), Cream, 3.5f);
        canvas.Write("نبرد", face.MidX - 73, face.MidY, Title(104, 4) with { Colour = White, Edge = Tone.Gold.Ink });
    }

    /// <summary>One of the four slots, counted from the right.</summary>
    static void ChestSlot(this SKCanvas canvas, int number, Rarity rarity, SlotState state, string duration = "")
    {
        // The same sum as Slot in HomeChestsScreen; both must change together if the slots of the
        // two screens are to match.
        SKRect box = Box(808 - number * 262, 1392, 246, 322);
        // Calls the overload that takes a box, which draws the slot itself; this method then fills
        // it.
        canvas.ChestSlot(box, state);
        // From here on the heights are fixed numbers while the widths follow the box, so a change
        // of the box's top does not move the contents.
        canvas.Write(rarity.PersianName, box.MidX, 1424, Number(32));
        // The chest stands higher where more has to fit below it: 1594 over chip and price, 1608
        // over a button, 1626 over the padlock line. Only a ready chest gets the last argument as
        // true.
        canvas.Chest(box.MidX, state switch { SlotState.Ready => 1608, SlotState.Running => 1594, _ => 1626 }, 174, rarity, state == SlotState.Ready);
        switch (state)
        {
            case SlotState.Ready:
                canvas.Button(Box(box.Left + 16, 1624, 214, 80), Tone.Green, "باز کن", 44);
                break;
            case SlotState.Running:
                canvas.PriceButton(Box(box.Left + 16, 1636, 214, 68), Tone.Teal, "17", TreasureArt.Gem, 38, 8, 20);
                // Ends at 1632, 4 above the price button.
                canvas.Chip(Box(box.Left + 36, 1590, 174, 42), "2:47:10", 27, Turquoise3, "stopwatch");
                break;
            // Every state other than ready and running lands here, and only here is the duration
            // used; the other two can leave it empty.
            default:
                canvas.FlatIcon("padlock", Box(box.Left + 180, 1652, 36, 40), LightGold, 3);
                canvas.Write(duration, box.Left + 104, 1672, Number(32, 2.5f));
                break;
        }
    }
}
