/*
 * Builds the title, a grid of hidden tiles and the button in the constructor; the coins take the
 * first tile and the cards follow in the haul's order. Once started, a component runs a routine
 * that brings the title, the tiles one by one and then the button. Finish can cut in at any time:
 * it switches everything on, and the routine runs on but passes over what is already active.
 */
namespace Fortress.Game;

/// <summary>All that a chest held on one page, with the button that closes it.</summary>
sealed class AllRewards : SceneObject
{
    const float TileHeight = 330, Step = 356, SecondsApart = .12f;

    readonly SceneObject[] tiles;
    readonly ContinueButton button;
    readonly Ribbon title;

    public AllRewards(Haul haul, Action close)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        title = Add(new Ribbon(Labels.Home.ChestRewards, Tone.Red, 760, 120, 66) { Middle = (540, 748), Opacity = 0 });
        // The coins need a tile too: three cards make four tiles in two columns, and a fourth card
        // brings the third column.
        int columns = haul.Cards.Length > 3 ? 3 : 2;
        (float width, float gap) = columns == 2 ? (460, 56) : (322, 22);
        tiles =
        [
            .. new[] { Coins(haul.Coins, width) }.Concat(haul.Cards.Select(won => CardTile(won, width))).Select((tile, number) =>
            {
                // Tiles run from right to left, with full rows centred. In two columns a row is 2
                // * 516 - 56 = 976 wide, so tile 0 starts 28 right of the centre, tile 1 starts
                // 488 left of it, and tile 2 begins the next row.
                float row = columns * (width + gap) - gap;
                tile.At = ((Width + row) / 2 - width - number % columns * (width + gap), 880 + number / columns * Step);
                tile.Active = false;
                return Add(tile);
            }),
        ];
        button = Add(new ContinueButton(1650) { Clicked = close });
        Add(new Laying());
    }

    /// <summary>Shows at once what is still to come.</summary>
    public void Finish()
    {
        foreach (SceneObject tile in tiles)
            tile.Active = true;
        button.Active = true;
    }

    static SceneObject Coins(int amount, float width)
    {
        SceneObject tile = new Picture("tiles/legend") { Size = (width, TileHeight) };
        tile.Add(new Picture("rewards/coins") { Size = (260, 172), Middle = (width * .58f, 116) });
        Describe(tile, $"+{amount}", Labels.Shop.CoinsIn);
        return tile;
    }

    static SceneObject CardTile(WonCard won, float width)
    {
        SceneObject tile = new Picture(won.Card is null ? "tiles/plain" : PictureOf.Rarity("tiles", won.Card.Rarity)) { Size = (width, TileHeight) };
        // The window is 246 high and clips, so the lower part of the 305 high cover is cut off
        // above the strip with the name.
        SceneObject window = tile.Add(new SceneObject { At = (12, 12), Size = (width - 24, TileHeight - 84), Clips = true });
        SceneObject face = window.Add<SceneObject>(won.Card is null
            ? new Picture("card-covers/unknown") { Size = (216, 305), Grey = 1 }
            : new CardFace(won.Card, 216) { CastsShadow = false });
        // With the window's inset of 12 and half the face's width, 108, this centres the face at
        // .58 of the tile's width, like the coins.
        face.At = (width * .58f - 120, 10);
        Describe(tile, $"×{won.Won}", won.Card?.NameFa ?? Labels.Home.NoMoreCopies);
        return tile;
    }

    static void Describe(SceneObject tile, string amount, string name)
    {
        tile.Add(new Picture("pills/dark") { At = (8, TileHeight - 76), Size = (tile.Width - 16, 68) });
        tile.Add(new Text(name, TextStyle.Label(34)) { At = (20, TileHeight - 76), Size = (tile.Width - 40, 66) });
        tile.Add(new Text(amount, TextStyle.Number(64, 5) with { Align = Align.Left, LeftToRight = true }) { At = (22, TileHeight - 118) });
    }

    IEnumerable<Wait> Lay()
    {
        yield return new Wait(.2f);
        title.FadeTo(1, .1f);
        title.Land(1.3f);
        yield return new Wait(.1f);
        foreach (SceneObject tile in tiles)
        {
            // A tile that Finish has shown must not land a second time.
            if (!tile.Active)
            {
                tile.Active = true;
                tile.Land(.5f, .3f);
            }
            yield return new Wait(SecondsApart);
        }
        if (!button.Active)
            button.Come();
    }

    sealed class Laying : Component
    {
        protected override void Started() => Run(((AllRewards)Object).Lay());
    }
}
