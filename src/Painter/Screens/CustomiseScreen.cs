/*
 * Paints the page where a player picks decorations: a stage with the preview above, tabs below it,
 * three flags to choose from, a description and two buttons. Preview comes first because it lays
 * the stage on which title and close button stand. The chosen flag and the one in use are separate
 * states, each with its own mark.
 */
namespace Fortress.Painter.Screens;

/// <summary>Choosing flag, sticker, card cover and badges, with a preview of all of them.</summary>
public static class CustomiseScreen
{
    /// <summary>
    /// Shared by the preview and the chosen tile, so both show the same flag. The names written on
    /// the page are separate texts and have to be changed with it.
    /// </summary>
    static readonly Emblem Palace = Emblem.Decoration("KingPalace_Flag");

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.Preview();
        canvas.PageTitle("پرچم و نشان", 92, 500, 104, 58);
        canvas.CloseButton();

        (string Name, string Icon)[] kinds =
            [("پرچم", "knight-banner"), ("استیکر", "wax-seal"), ("روکش", "card-random"), ("نشان", "achievement")];
        // Tabs go from right to left, 264 apart; the first is the open one.
        for (int i = 0; i < kinds.Length; i++)
            canvas.Tab(Box(814 - i * 264, 880, 252, 92), kinds[i].Name, i == 0, kinds[i].Icon);
        canvas.GoldLine(972);

        // The three tiles are 344 apart and 324 wide, which leaves gaps of 20.
        canvas.Choice(Box(716, 1012, 324, 420), Palace, "کاخ پادشاه", chosen: true);
        canvas.Choice(Box(372, 1012, 324, 420), Emblem.Decoration("SwordsManCard_Flag"), "شمشیرزن", inUse: true);
        canvas.Choice(Box(28, 1012, 324, 420), Emblem.Decoration("MissileLaunch_Flag"), "پرتاب موشک");

        canvas.Panel(Box(28, 1468, 1024, 176), 36);
        canvas.Write("پرچم کاخ پادشاه", 1008, 1520, Title(46) with { Align = Align.Right, Colour = LightGold });
        canvas.WriteLines("بالای بلندترین برج کاخ تکون می‌خورد؛ حالا مال توئه.", Box(68, 1556, 940, 80),
            Running(35) with { Colour = BodyText });
        canvas.Button(Box(396, 1700, 656, 150), Tone.Green, "ذخیره", 84, "check-mark", 16, 38);
        canvas.Button(Box(28, 1700, 340, 150), Tone.Red, "لغو", 76, lip: 16, radius: 38);
    }

    static void Preview(this SKCanvas canvas)
    {
        canvas.ChoiceStage();
        canvas.Flag(776, 214, 336, 570, Palace, Emblem.Decoration("AssassinationToTheKingsLife_FlagSticker"));
        canvas.CardCover(174, 236, 300, Emblem.Decoration("SwordsManCard_CoverCard"), -6);
        // The shelf spans 84 to 554, so its middle is 319, where the second badge stands; the
        // others are 149 to either side.
        SKPath shelf = canvas.Plate(Box(84, 704, 470, 150), 40, Down("#2C428F", "#0F1740"), 58);
        canvas.Metal(shelf, GoldMetal, 5, 0);
        canvas.Badge(468, 773, 48, "AllWinnedGames_Badg", 3);
        canvas.Badge(319, 773, 48, "AllSuccessfulDefense_Badg", 4);
        canvas.Badge(170, 773, 48, "BattleWonWithDRCard_Badg", 2);
    }

    /// <summary>
    /// Chosen lights the tile and the letters, inUse adds the tick. A flag may have either, both or
    /// neither.
    /// </summary>
    static void Choice(this SKCanvas canvas, SKRect box, Emblem flag, string name, bool chosen = false, bool inUse = false)
    {
        canvas.ChoiceTile(box, chosen);
        canvas.Flag(box.MidX, box.Top + 48, 176, 276, flag);
        canvas.Write(name, box.MidX, box.Bottom - 44, Number(38, 3.5f) with { Letters = chosen ? AmountLetters : null }, 290);
        if (inUse)
            canvas.Tick(box.Left + 40, box.Top + 40, 32);
    }
}
