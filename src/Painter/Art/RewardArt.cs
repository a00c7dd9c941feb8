namespace Fortress.Painter.Art;

/// <summary>Where a reward of a track stands.</summary>
public enum Claim { Locked, Ready, Claimed }

/// <summary>The grounds of rewards, of the season and of the arenas.</summary>
public static class RewardArt
{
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
