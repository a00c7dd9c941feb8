/*
 * Paints the page before a battle in one pass, from back to front. Draw lays both grounds, lets
 * Player set out each side, and only then adds the blade, the star and the loading bar, so these
 * cover what is already there. Player measures all heights from top, so one layout serves both
 * halves.
 */
namespace Fortress.Painter.Screens;

/// <summary>Before a battle: the opponent above, the player below, and the loading bar.</summary>
public static class VersusScreen
{
    /// <summary>What one player shows of himself.</summary>
    sealed record Side(string Name, string Level, string Cups, Look Flag, Look Sticker, Look Cover, (string Name, int Tier)[] Badges);

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.OpponentGround();
        canvas.PlayerGround();

        // The two calls mirror each other: here the flag is at the left (190) and the covers at
        // the right (896), in the next call the other way round.
        canvas.Player(112, flagX: 190, coverX: 896, BattleArt.OpponentInk, new("آریوبرزن", "13", "528",
            Look.Decoration("SwordsManCard_Flag"),
            Look.Decoration("SwordsManCard_FlagSticker"),
            new Look("castle", Hex("#FFD9A0"), Hex("#8A2A44"), Hex("#34102A")),
            [("AllKilledCards_Badg", 2), ("YearsOfPlaying_Badg", 1), ("BattleWonWithMNTRCard_Badg", 3)]));
        canvas.Player(1124, flagX: 890, coverX: 184, BattleArt.PlayerInk, new("شیر البرز", "14", "540",
            Look.Decoration("KingPalace_Flag"),
            Look.Decoration("AssassinationToTheKingsLife_FlagSticker"),
            Look.Decoration("SwordsManCard_CoverCard"),
            [("AllWinnedGames_Badg", 3), ("AllSuccessfulDefense_Badg", 4), ("BattleWonWithDRCard_Badg", 2)]));

        canvas.Blade();
        canvas.Glow(540, 920, 360, Hex("#FFB23A"), .8f);
        canvas.VersusStar(540, 920);
        canvas.Sparks(Box(60, 760, 960, 320), 34, Shine, 9, 1.5f, 5.5f);
        canvas.Write("زمین بازی 3: تالار ستون‌ها", 1000, 1752, Title(38) with { Align = Align.Right, Colour = LightGold });
        canvas.Write("65٪", 80, 1752, Number(38) with { Align = Align.Left });
        // The fill of .65 and the written 65 above are separate values, so change them together.
        canvas.Bar(Box(80, 1788, 920, 44), .65f, Tone.Gold);
        canvas.Write("قبل از رفتن، قفل یه صندوقچه رو باز کن!", 540, 1872, Running(29, 2));
    }

    static void Player(this SKCanvas canvas, float top, float flagX, float coverX, Ink plateInk, Side side)
    {
        canvas.Flag(flagX, top + 36, 250, 520, side.Flag, side.Sticker);
        // coverX is the middle of the fan: 98 is half of 196, and 112 half of 224. The upright
        // cover comes last, to lie over the two tilted ones.
        canvas.CardCover(coverX - 98, top + 108, 196, side.Cover, -13);
        canvas.CardCover(coverX - 98, top + 108, 196, side.Cover, 13);
        canvas.CardCover(coverX - 112, top + 78, 224, side.Cover);

        canvas.LevelStar(540, top + 92, 86, side.Level);
        canvas.NamePlate(Box(346, top + 194, 388, 96), plateInk);
        canvas.Write(side.Name, 540, top + 242, Number(56, 4), 350);
        canvas.Counter(Box(410, top + 316, 260, 66), side.Cups, TreasureArt.Cup, plus: false);
        // The row runs from right to left in steps of 122: three badges stand at 662, 540 and 418,
        // centred on 540. Any other count leaves the row off centre.
        for (int i = 0; i < side.Badges.Length; i++)
            canvas.Badge(662 - i * 122, top + 462, 50, side.Badges[i].Name, side.Badges[i].Tier);
    }
}
