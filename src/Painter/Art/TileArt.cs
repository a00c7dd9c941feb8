namespace Fortress.Painter.Art;

/// <summary>What happens to the chest in a slot.</summary>
public enum SlotState { Empty, Locked, Running, Ready }

/// <summary>Tiles for goods and rewards in the colours of a rarity; without one they are blue.</summary>
public static class TileArt
{
    /// <summary>Time is turquoise.</summary>
    static readonly Ink TimeInk = Down("#0F5E78", "#07203E");

    /// <summary>The lit ground of a tile. Frame it when its content is drawn.</summary>
    public static SKPath GoodsTile(this SKCanvas canvas, SKRect box, Rarity? rarity)
    {
        SKColor colour = rarity is null ? Hex("#3E64CC")
            : rarity == Rarity.Legend ? Hex("#A8741C")
            : rarity.Value.Colour.Mix(Hex("#1A2460"), .45f);
        SKPath tile = canvas.Plate(box, 30, Down(colour.Lighter(.18f), colour, colour.Darker(.55f)));
        using (canvas.Within(tile))
            canvas.Glow(box.MidX, box.Top + box.Height * .42f, box.Width * .6f, colour.Lighter(.4f), .6f);
        return tile;
    }

    /// <summary>The frame of such a tile.</summary>
    public static void GoodsFrame(this SKCanvas canvas, SKPath tile, Rarity? rarity) =>
        canvas.Metal(tile, rarity?.Metal ?? LapisMetal, 5, 0);

    /// <summary>A tile with something to choose; the chosen one shines.</summary>
    public static void ChoiceTile(this SKCanvas canvas, SKRect box, bool chosen)
    {
        if (chosen)
            canvas.Line(Round(box, 34), 34, GoldGlow, blur: 17);
        SKPath tile = canvas.Plate(box, 34, chosen ? Down("#6FB0FF", "#2F66D8", "#142C7C") : Down("#3A55A8", "#1C2C6C", "#101A46"));
        using (canvas.Within(tile))
            canvas.Rays(box.MidX, box.Top + box.Height * .4f, box.Height * .72f, 16, White, chosen ? .28f : .1f);
        canvas.Metal(tile, chosen ? GoldMetal : LapisMetal, chosen ? 7 : 4, 0);
    }

    /// <summary>The ground of one of the four chest slots.</summary>
    public static void ChestSlot(this SKCanvas canvas, SKRect box, SlotState state)
    {
        (Ink ink, SKColor[] frame) = state switch
        {
            SlotState.Ready => (Down("#F7C24A", "#A85A12"), GoldMetal),
            SlotState.Running => (Down("#2F8FA8", "#0B3350"), TurquoiseMetal),
            SlotState.Locked => (Down("#2C428F", "#111C50"), LapisMetal),
            _ => (Down("#18265F", "#0C1438"), LapisMetal),
        };
        SKPath slot = canvas.Plate(box, 26, ink, 58);
        canvas.Sunk(slot, 8, .45f, 8);
        canvas.Metal(slot, frame, 5, 0);
        if (state == SlotState.Ready)
        {
            using var clip = canvas.Within(Round(box.Grown(-4), 22));
            canvas.Rays(box.MidX, box.Top + 118, 240, 14, Hex("#FFF6C8"), .6f);
        }
        else if (state == SlotState.Empty)
        {
            canvas.FlatIcon("locked-chest", Centred(box.MidX, box.MidY - 8, 130, 120), Lapis3.Fade(.16f));
        }
    }

    /// <summary>The small page with the time that a lock still takes; its tip points down at the chest.</summary>
    public static void TimePage(this SKCanvas canvas, float x, float top)
    {
        SKPath page = Svg("M-112 0H112Q131 0 131 19V57Q131 76 112 76H18L0 94L-18 76H-112Q-131 76 -131 57V19Q-131 0 -112 0Z").Placed(x, top);
        canvas.Shadow(page, 8, 8);
        canvas.Solid(page, TimeInk, 7);
        canvas.TileWork(page, 40, Turquoise.Fade(.09f), 1.5f);
        canvas.Metal(page, TurquoiseMetal, 4.5f, 0);
    }

    /// <summary>The wide strip with the same time.</summary>
    public static void TimeStrip(this SKCanvas canvas, SKRect box)
    {
        SKPath strip = canvas.Plate(box, box.Height / 2, TimeInk, 52, 8);
        canvas.Sunk(strip, 6, .5f, 6);
        canvas.Metal(strip, TurquoiseMetal, 5, 0);
    }

    /// <summary>The same tile without anything on it.</summary>
    public static void ValueGround(this SKCanvas canvas, SKRect box, Ink ink)
    {
        SKPath tile = canvas.Plate(box, 26, ink, 58, 7);
        canvas.Line(tile, 2.5f, Lapis3.Fade(.45f));
    }
}
