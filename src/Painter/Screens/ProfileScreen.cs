/*
 * Paints one fixed player's page in three layers: the field with flag, avatar and badges, a line
 * of three totals, and two columns of battle figures. Player fills the field, and Column is called
 * once for attack on the right and once for defence on the left. Title and close button are drawn
 * last, above the rest. The values are ready texts and aren't added up from each other.
 */
namespace Fortress.Painter.Screens;

/// <summary>A player: flag, badges and what was won in attack and defence.</summary>
public static class ProfileScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#223A92", "#0C143E");
        canvas.Player(Box(28, 168, 1024, 560));

        Ink ink = Down("#3A4F9C", "#141F58");
        // Three tiles 336 wide with gaps of 8 fill the line from 28 to 1052, the same edges as the
        // player's field above.
        canvas.ValueTile(Box(716, 752, 336, 140), "laurels-trophy", "همه‌ی پیروزی‌ها", "318", Bone, ink);
        canvas.ValueTile(Box(372, 752, 336, 140), "poker-hand", "کارت‌های پیداشده", "64", Bone, ink);
        canvas.ValueTile(Box(28, 752, 336, 140), "trophy", "بیشترین جام", "584", Bone, ink);

        canvas.Column(548, "حمله", "crossed-swords", attack: true,
        [
            ("laurels", "حمله‌های موفق", "205"), ("stars-stack", "بُرد سه‌ستاره", "88"),
            ("round-star", "ستاره‌های حمله", "476"), ("death-skull", "کارت‌های شکست‌خورده", "1 042"),
        ]);
        canvas.Column(28, "دفاع", "checked-shield", attack: false,
        [
            ("castle", "دفاع‌های موفق", "113"), ("stars-stack", "دفاع سه‌ستاره", "41"),
            ("round-star", "ستاره‌های دفاع", "259"), ("death-skull", "مهاجم‌های شکست‌خورده", "687"),
        ]);
        canvas.PageTitle("پروفایل", 92, 460, 104, 62);
        canvas.CloseButton();
    }

    static void Player(this SKCanvas canvas, SKRect box)
    {
        // The box reaches just the ground. Everything after it has coordinates of its own, so
        // moving the box alone would leave the content behind.
        canvas.PlayerField(box);
        canvas.Flag(196, 222, 236, 470, Emblem.Decoration("KingPalace_Flag"), Emblem.Decoration("AssassinationToTheKingsLife_FlagSticker"));
        canvas.Avatar(880, 376, 128, People.Avatars[1]);
        // The star sits on the lower rim of the avatar and has to be drawn after it.
        canvas.LevelStar(880, 520, 62, "14");
        canvas.Write("شیر البرز", 716, 286, Number(70, 5) with { Align = Align.Right, Letters = NobleLetters }, 330);
        canvas.Counter(Box(420, 354, 296, 72), "540", TreasureArt.Cup, plus: false);
        canvas.Badge(664, 540, 62, "AllWinnedGames_Badg", 3);
        canvas.Badge(528, 540, 62, "AllSuccessfulDefense_Badg", 4);
        canvas.Badge(392, 540, 62, "BattleWonWithDRCard_Badg", 2);
    }

    /// <summary>
    /// The flag attack picks the ground, the ribbon and the colours of the tiles; title, icon and
    /// values come from the caller.
    /// </summary>
    static void Column(this SKCanvas canvas, float left, string title, string icon, bool attack,
        (string Icon, string Name, string Value)[] values)
    {
        SKRect box = Box(left, 948, 504, 900);
        canvas.ValueColumn(box, attack);
        canvas.Ribbon(box.MidX, 954, 330, 78, title, attack ? Tone.Red : Tone.Blue, 50);
        canvas.Relief(icon, Box(box.MidX + 82, 922, 52, 54), Cream);
        for (int i = 0; i < values.Length; i++)
        {
            // Tiles of 182 follow each other at 202. The fourth ends at 1018 + 606 + 182 = 1806,
            // inside the column's end at 1848; a fifth would run to 2008 and out of it.
            canvas.ValueTile(Box(left + 20, 1018 + i * 202, 464, 182), values[i].Icon, values[i].Name, values[i].Value,
                attack ? Ember : Ice, Down(Night.Fade(.52f), Night.Fade(.38f)));
        }
    }
}
