using System.Globalization;

namespace Fortress.Painter.Art;

/// <summary>Where a reward of a track stands.</summary>
public enum Claim { Locked, Ready, Claimed }

/// <summary>The rewards of the season and of the arenas.</summary>
public static class RewardArt
{
    static readonly Dictionary<string, string> DecorationNames = new()
    {
        ["KingPalace_Flag"] = "پرچم کاخ پادشاه",
        ["MissileLaunch_Flag"] = "پرچم پرتاب موشک",
        ["AssassinationToTheKingsLife_FlagSticker"] = "استیکر تاج",
        ["GrunvelMissile_FlagSticker"] = "استیکر موشک",
    };

    public static string WordFor(Rarity rarity) => ((string[])["عادی", "حماسی", "کمیاب", "افسانه‌ای"])[(int)rarity];

    /// <summary>What the player reads under the picture.</summary>
    public static string NameOf(Reward reward) => reward.Kind switch
    {
        RewardKind.Coins => "سکه",
        RewardKind.Gems => "الماس",
        RewardKind.SuperCards => $"اَبَر کارت {WordFor(reward.Rarity!.Value)}",
        RewardKind.Chest => $"صندوقچه {WordFor(reward.Rarity!.Value)}",
        _ => DecorationNames[reward.Decoration],
    };

    /// <summary>The amount in groups of three digits; single things show none.</summary>
    public static string AmountOf(Reward reward) => reward.Kind is RewardKind.Coins or RewardKind.Gems or RewardKind.SuperCards
        ? reward.Amount.ToString("#,0", CultureInfo.InvariantCulture).Replace(',', ' ')
        : "";

    /// <summary>The picture of a reward, about as high as its size.</summary>
    public static void RewardPicture(this SKCanvas canvas, Reward reward, float x, float y, float size)
    {
        switch (reward.Kind)
        {
            case RewardKind.Coins:
                canvas.Coin(x - size * .28f, y + size * .12f, size * .34f);
                canvas.Coin(x + size * .28f, y + size * .12f, size * .34f);
                canvas.Coin(x, y - size * .12f, size * .4f);
                break;
            case RewardKind.Gems:
                canvas.Gem(x, y, size * .52f);
                break;
            case RewardKind.SuperCards:
                canvas.SuperCard(x, y, size * .78f, reward.Rarity!.Value);
                break;
            case RewardKind.Chest:
                canvas.Chest(x, y + size * .54f, size * 1.12f, reward.Rarity!.Value, ready: reward.Rarity == Rarity.Legend);
                break;
            case RewardKind.Flag:
                canvas.Flag(x, y - size * .52f, size * .66f, size * 1.06f, Emblem.Decoration(reward.Decoration));
                break;
            case RewardKind.Sticker:
                canvas.Sticker(x, y, size * .52f, Emblem.Decoration(reward.Decoration));
                break;
        }
    }

    /// <summary>The ground of a reward: blue for everybody, purple with the ticket; it shines while it can be claimed.</summary>
    public static SKPath RewardGround(this SKCanvas canvas, SKRect box, Claim claim, bool ticket, float lightX)
    {
        SKPath cell = Round(box, 27);
        SKColor[] colours = (claim == Claim.Ready, ticket) switch
        {
            (true, true) => Hex("#D79BFF", "#8A3FE0", "#43138A"),
            (true, false) => Hex("#8FC6FF", "#3A7BEA", "#173C9A"),
            (false, true) => Hex("#8A4BD8", "#4A1E96", "#230A52"),
            (false, false) => Hex("#3F66D0", "#22408F", "#111E54"),
        };
        if (claim == Claim.Ready)
            canvas.Line(cell, 30, GoldGlow, blur: 15);
        else
            canvas.Shadow(cell, 9, 9);
        canvas.Solid(cell, Down(colours));
        canvas.TileWork(cell, 58, White.Fade(.08f));
        using (canvas.Within(cell))
        {
            if (claim == Claim.Ready)
                canvas.Rays(lightX, box.MidY, box.Width, 18, White, .3f, .1f);
            canvas.Glow(lightX, box.MidY, 130, colours[0].Lighter(.3f), claim == Claim.Locked ? .25f : .6f);
        }
        return cell;
    }

    /// <summary>The frame of a reward, and the veil over one that cannot be claimed now.</summary>
    public static void RewardFrame(this SKCanvas canvas, SKPath cell, Claim claim, bool ticket)
    {
        if (claim != Claim.Ready)
            canvas.Fill(cell, Night.Fade(claim == Claim.Claimed ? .5f : .2f));
        canvas.Metal(cell, claim == Claim.Ready ? GoldMetal : ticket ? VioletMetal : LapisMetal, claim == Claim.Ready ? 6 : 4, 0);
    }
}
