/*
 * Paints the things a player picks or owns: flags, sashes, wax seals, card backs, portraits and
 * super cards. Cloth shapes are drawn in a space of 100 x 100 and stretched to the size asked for,
 * while cards and portraits scale the canvas and then work in fixed units. Flag calls Sticker and
 * Rod, Sash shares Rod, and both card backs go through Cover. Each method paints from back to
 * front, so the order of its calls decides what covers what. Clips are held by using blocks, so
 * that they end before the metal edges and icons are drawn.
 */
namespace Fortress.Painter.Art;

/// <summary>What players choose for themselves: flag, sticker, card cover and avatar.</summary>
public static class FlagArt
{
    /// <summary>
    /// In the units of a card 300 wide, mirrored about x = 150. CardCover and SuperCard both use
    /// it, so a change shows on both.
    /// </summary>
    static readonly SKPath CoverInside = Svg("M150 18.75C172 31 210 35 250 35C280 35 285 49 285 58V372C285 398 284 395 256 395"
        + "C210 395 172 397 150 406C128 397 90 395 44 395C16 395 15 398 15 372V58C15 49 20 35 50 35C90 35 128 31 150 18.75Z");

    /// <summary>Where the sticker sits on a flag, as a share of its height, and its radius as a share of the width.</summary>
    const float StickerHeight = .67f, StickerRadius = .235f;

    /// <summary>A flag hanging from its rod at y. Where it has no sticker, a star keeps the place.</summary>
    public static void Flag(this SKCanvas canvas, float x, float y, float width, float height, Emblem flag, Emblem? sticker = null)
    {
        // x is the middle of the cloth and y its top. A flag of 200 x 300 ends at y + 258 at its
        // sides and at y + 300 at its point.
        SKPath cloth = Svg("M-50 0H50V86L0 100L-50 86Z").Placed(x, y, width / 100, height / 100);
        canvas.Shadow(cloth, 16, 16);
        canvas.Solid(cloth, Down(flag.Light.Darker(.25f), flag.Light, flag.Light.Mix(flag.Dark, .5f), flag.Dark).At(0, .16f, .6f, 1), 10);
        canvas.TileWork(cloth, width * .3f, PaleGold.Fade(.17f));
        // The clip holds pattern, folds and shadow inside the pointed foot; they are drawn as
        // shapes that would pass it.
        using (canvas.Within(cloth))
        {
            SKPath pattern = Svg(flag.Pattern).Placed(x, y, width / 100, height / 100);
            canvas.Fill(pattern, flag.Light.Lighter(.32f).Fade(.6f));
            canvas.Line(pattern, 3, LightGold.Fade(.7f));
            // Four equal strips, each dark at both sides and light in the middle, so that two dark
            // edges meet where folds touch. A width of 200 gives strips of 50 from x - 100.
            for (int fold = 0; fold < 4; fold++)
            {
                canvas.Fill(Box(x - width / 2 + width * fold / 4, y, width / 4, height),
                    Across(Night.Fade(.26f), White.Fade(.1f), Night.Fade(.26f)));
            }
            // The rod's shadow on the cloth is 34 deep whatever the size of the flag.
            canvas.Fill(Box(x - width / 2, y, width, 34), Down(Night.Fade(.6f), Night.Fade(0)));
        }
        // The path is left open, so the braid follows sides and point but not the top, where the
        // rod lies.
        canvas.Line(Svg("M-43 0V82L0 95L43 82V0").Placed(x, y, width / 100, height / 100), 3.5f, Down(LightGold, DeepGold, DarkGold));
        canvas.Metal(cloth, GoldMetal, 4.5f, 0);

        float icon = width * .62f;
        // The last value stays at 1.5 for flags narrower than 75.
        canvas.Relief(flag.Icon, Centred(x, y + height * .34f, icon, icon),
            IconArt.ReliefIn(flag.Tint), Math.Max(1.5f, width * .02f));
        // The sticker comes after the icon because they can overlap: on 200 x 300 the icon's box
        // ends at y + 164, and the seal begins at about y + 152.
        if (sticker is null)
            canvas.MetalStar(x, y + height * StickerHeight, width * .1f, GoldMetal, .7f);
        else
            canvas.Sticker(x, y + height * StickerHeight, width * StickerRadius, sticker);
        // The rod comes last and hides the upper edge of the cloth.
        canvas.Rod(x, y, width);
    }

    /// <summary>The cloth beside a player's flag on which badges are worn.</summary>
    public static void Sash(this SKCanvas canvas, float x, float y, float width, float height)
    {
        // Built like the cloth of a flag, but its foot is notched: the middle ends at 93 percent,
        // the corners at 100.
        SKPath cloth = Svg("M-50 0H50V100L0 93L-50 100Z").Placed(x, y, width / 100, height / 100);
        canvas.Shadow(cloth, 16, 16);
        canvas.Solid(cloth, Down("#2A1A5C", "#4A2F96", "#2E1C6A", "#160D3C").At(0, .16f, .6f, 1), 10);
        canvas.TileWork(cloth, 74, PaleGold.Fade(.13f));
        using (canvas.Within(cloth))
        {
            for (int fold = 0; fold < 3; fold++)
                canvas.Fill(Box(x - width / 2 + width * fold / 3, y, width / 3, height), Across(Night.Fade(.24f), White.Fade(.1f), Night.Fade(.24f)));
            canvas.Fill(Box(x - width / 2, y, width, 34), Down(Night.Fade(.6f), Night.Fade(0)));
        }
        canvas.Line(Svg("M-42 0V92L0 87L42 92V0").Placed(x, y, width / 100, height / 100), 3.5f, Down(LightGold, DeepGold, DarkGold));
        canvas.Metal(cloth, GoldMetal, 4.5f, 0);
        canvas.Rod(x, y, width);
    }

    /// <summary>A flag as a narrow strip of cloth, its icon in the middle.</summary>
    public static void FlagStrip(this SKCanvas canvas, SKRect box, Emblem flag)
    {
        SKPath strip = Round(box, 14);
        canvas.Solid(strip, Down(flag.Light, flag.Dark), 6);
        canvas.TileWork(strip, 40, PaleGold.Fade(.18f), 1.6f);
        canvas.Metal(strip, GoldMetal, 3, 0);
        // The icon keeps 6 free above and below, so the strip must be higher than 12.
        canvas.Relief(flag.Icon, Centred(box.MidX, box.MidY, 60, box.Height - 12), IconArt.ReliefIn(flag.Tint), 3);
    }

    /// <summary>A wax seal with a wavy edge.</summary>
    public static void Sticker(this SKCanvas canvas, float x, float y, float radius, Emblem emblem)
    {
        // 144 points for 12 waves are 12 points to a wave; many more waves would need more points
        // to stay round. With a radius of 100 the edge swings between 95.5 and 104.5.
        SKPath wax = Polygon(Enumerable.Range(0, 144).Select(i => MathF.Tau * i / 144)
            .Select(angle => OnCircle(x, y, radius * (1 + .045f * MathF.Cos(angle * 12)), angle)));
        canvas.Shadow(wax, radius * .1f, radius * .12f, .7f);
        canvas.Solid(wax, Down(emblem.Light.Lighter(.35f), emblem.Light, emblem.Light.Mix(emblem.Dark, .6f)), radius * .12f);
        canvas.Rim(wax, radius * .07f, .75f, .5f, radius * .02f);

        // Everything in the seal is a share of its radius, so it keeps its look at any size.
        SKPath field = Circle(x, y, radius * .76f);
        canvas.Well(field, Down(emblem.Light.Mix(emblem.Dark, .75f), emblem.Light.Mix(emblem.Dark, .15f)), radius * .09f);
        canvas.Line(field, radius * .035f, emblem.Light.Lighter(.5f).Fade(.6f));
        canvas.Relief(emblem.Icon, Centred(x, y, radius, radius), IconArt.ReliefIn(emblem.Tint), radius * .06f);
    }

    /// <summary>The back of a card.</summary>
    public static void CardCover(this SKCanvas canvas, float x, float y, float width, Emblem emblem, float degrees = 0)
    {
        // x and y are the upper left corner, unlike in SuperCard, which takes the centre. The card
        // turns about the middle of its foot, and its shadow turns with it.
        using var place = canvas.At(x, y, width / 300);
        canvas.RotateDegrees(degrees, 150, 424);
        canvas.Shadow(CardArt.Attack.Outer, 14, 14);
        canvas.Cover(CardArt.Attack.Outer, CoverInside, emblem);
    }

    /// <summary>The back of a defence card on the battle board, which draws its own shadows.</summary>
    public static void DefenceCover(this SKCanvas canvas, Emblem emblem) => canvas.Cover(CardArt.Defence.Outer, CardArt.Defence.Inner, emblem);

    /// <summary>
    /// The ornament is laid out around 150, 212, the middle of a card of 300 x 424. Both outlines
    /// passed in must fit that space, since nothing here adapts to them.
    /// </summary>
    static void Cover(this SKCanvas canvas, SKPath outer, SKPath inside, Emblem emblem)
    {
        canvas.CardFrame(outer, inside, GoldMetal, Down(emblem.Light.Lighter(.12f), emblem.Light, emblem.Dark), 56);
        using (canvas.Within(inside))
        {
            canvas.Glow(150, 212, 190, emblem.Light.Lighter(.3f), .6f);
            canvas.Rays(150, 212, 300, 16, emblem.Tint.Lighter(.2f), .2f);
        }

        // The well's star is 20 smaller in radius than the metal one, which leaves a golden border
        // around it.
        canvas.MetalStar(150, 212, 112, GoldMetal, .76f);
        canvas.Well(Star(150, 212, 92, .76f), Down(emblem.Dark, emblem.Light), 8);
        canvas.Relief(emblem.Icon, Centred(150, 212, 116, 116), IconArt.ReliefIn(emblem.Tint), 5);
        canvas.Solid(Star(150, 62, 17, .7f), Metal(GoldMetal), 4);
        canvas.Solid(Star(150, 362, 17, .7f), Metal(GoldMetal), 4);
        // The corner stars lie 108 beside and 146 above or below the centre.
        foreach ((float cornerX, float cornerY) in ((float, float)[])[(42, 66), (258, 66), (42, 358), (258, 358)])
            canvas.Solid(Star(cornerX, cornerY, 12, .7f, points: 4), Down(GoldMetal[0], GoldMetal[2]), 4);
    }

    /// <summary>A round portrait; the metal of its ring shows the place in lists.</summary>
    public static void Avatar(this SKCanvas canvas, float x, float y, float radius, Person person, SKColor[]? ring = null)
    {
        using var place = canvas.At(x, y, radius / 100);
        canvas.MetalDisc(0, 0, 100, ring ?? GoldMetal);
        // The disc has a radius of 100, so the ring is 14 wide. The same circle later bounds the
        // lower half of the portrait; a new radius also moves the line where the shoulders are
        // cut.
        SKPath field = Circle(0, 0, 86);
        canvas.Fill(field, Around(0, -20, 108, person.Light.Lighter(.35f), person.Light, person.Dark));
        using (canvas.Within(field))
            canvas.Rays(0, 0, 110, 12, White, .24f);
        canvas.Sunk(field, 8, .5f, 7);
        canvas.Line(field, 4, Night.Fade(.8f));

        // The ring holds the shoulders, but not what rises above it.
        using (canvas.Within(field.Op(Rectangle(Box(-150, -150, 300, 150)), SKPathOp.Union)))
        using (canvas.At(0, 7, .84f))
            canvas.Portrait(person);
    }

    /// <summary>A super card of a rarity: its frame with a jewel, and no name.</summary>
    public static void SuperCard(this SKCanvas canvas, float x, float y, float width, Rarity rarity)
    {
        // Half of the card's height is 212 units, which at a scale of width / 300 is width * 424 /
        // 600. Subtracting it turns the centre into the corner where drawing starts.
        using var place = canvas.At(x - width / 2, y - width * 424 / 600, width / 300);
        canvas.Shadow(CardArt.Attack.Outer, 12, 12);
        canvas.CardFrame(CardArt.Attack.Outer, CoverInside, rarity.Metal,
            Down(rarity.Enamel.Lighter(.35f), rarity.Colour.Mix(rarity.Enamel, .55f), rarity.Enamel.Darker(.3f)), 70);
        using (canvas.Within(CoverInside))
            canvas.Rays(150, 205, 320, 14, rarity.Colour.Lighter(.4f), .55f, .1f);
        canvas.Glow(150, 205, 150, rarity.Colour, .6f);
        canvas.Gem(150, 205, 92, rarity.Colour);
    }

    static void Rod(this SKCanvas canvas, float x, float y, float width)
    {
        // The rod is 22 thick from a width of 220 on and thinner below. A width of 200 gives 20:
        // the rod ends 22 beyond the cloth, and the studs are centred 26 beyond it.
        float height = Math.Min(22, width * .1f);
        SKPath rod = Round(Centred(x, y, width + height * 2.2f, height), height / 2);
        canvas.Shadow(rod, 5, 5);
        canvas.Solid(rod, Metal(GoldMetal), 7);
        canvas.Rim(rod, 3, .9f, .4f);
        canvas.Stud(x - width / 2 - height * 1.3f, y, height);
        canvas.Stud(x + width / 2 + height * 1.3f, y, height);
    }
}
