namespace Fortress.Painter.Art;

/// <summary>What the court says and shows to a new player.</summary>
public static class SpeechArt
{
    /// <summary>The paper that the words of a speaker stand on; its tip points at him on the right.</summary>
    public static void Bubble(this SKCanvas canvas, SKRect box)
    {
        SKPath bubble = Round(box, 54).Op(
            Polygon(box.Right - 8, box.Top + 120, box.Right + 62, box.Top + 166, box.Right - 8, box.Top + 204), SKPathOp.Union);
        canvas.Shadow(bubble, 16, 16);
        canvas.Solid(bubble, Down("#FFFDF4", "#FBEFD0", "#EBCF9A"), 14);
        canvas.TileWork(bubble, 72, Hex("#8F4E0C").Fade(.07f));
        canvas.Metal(bubble, GoldMetal, 6, 0);
    }

    /// <summary>The hand of somebody at court that taps on 0, 0, in a red sleeve with a golden hem.</summary>
    public static void Hand(this SKCanvas canvas)
    {
        SKRect hand = Box(-268, -252, 286, 286);
        canvas.Shadow(IconArt.Icon("pointing", hand), 26, 16, .6f);
        canvas.Relief("pointing", hand, Hex("#FFFFFF", "#FFF0D0", "#F0BE84", "#4E260A"), 7);

        using var arm = canvas.At(hand.Left + 34, hand.Top + 30, 1, -45);
        SKPath sleeve = Svg("M-104 0C-112 -60 -92 -110 -84 -132H84C92 -110 112 -60 104 0Z");
        canvas.Shadow(sleeve, 14, 12);
        canvas.Solid(sleeve, Down("#7A1230", "#D8344A", "#F2606A"), 13);
        canvas.TileWork(sleeve, 52, LightGold.Fade(.3f));
        SKPath hem = Round(Box(-118, -14, 236, 44), 20);
        canvas.Solid(hem, Metal(GoldMetal), 12);
        canvas.Rim(hem, 4, .9f, .5f);
        canvas.Gem(0, 8, 17, Jewel);
    }

    /// <summary>Night over the whole screen, but for the thing that is to be tapped.</summary>
    public static void NightAround(this SKCanvas canvas, SKRect target)
    {
        SKPath night = Rectangle(target.Grown(1900)).Op(Round(target, 84), SKPathOp.Difference);
        canvas.Fill(night, Night.Fade(.62f), 16);
    }
}
