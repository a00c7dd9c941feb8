namespace Fortress.Game;

/// <summary>Something for sale on its stand: the thing before its light, a dark band that says what it is, and the price at the foot.</summary>
public abstract class Stand : Ware
{
    protected const float Side = 16, FootHeight = 84, BandHeight = 62;

    /// <param name="ground">Which of the stands it is.</param>
    /// <param name="band">Where the dark band lies.</param>
    protected Stand(string ground, float band)
    {
        Band = band;
        Ground = Add(new Picture($"shop/{ground}"));
        Size = Ground.Size;
        Goods = Add(new SceneObject { Size = (Width, band) });
        Add(new Picture("pills/dark") { At = (10, band), Size = (Width - 20, BandHeight) });
    }

    protected Picture Ground { get; }

    protected float Band { get; }

    /// <summary>A picture that stands on the band.</summary>
    protected void AddPicture(string picture, float width, float foot = 6)
    {
        Picture thing = Goods.Add(new Picture(picture));
        thing.Size = (width, width * thing.Height / thing.Width);
        thing.At = ((Width - width) / 2, Band - foot - thing.Height);
    }

    /// <param name="left">Room for something else beside it.</param>
    protected void AddName(string name, float y, float left = 0) =>
        Add(new Text(name, TextStyle.Number(36, 3)) { At = (24 + left, y), Size = (Width - 48 - left, BandHeight - 3) });

    /// <summary>Coins or gems that one gets, on the band.</summary>
    protected void AddAmount(int amount, string token)
    {
        Text number = Add(new Text($"{amount}", TextStyle.Number(50, 4) with { Letters = Palette.AmountLetters, LeftToRight = true })
        {
            At = (Width / 2 - 28, Band + 29),
        });
        Add(new Picture($"tokens/{token}") { Size = (52, 52), Middle = (number.X + number.Extent.Right + 36, Band + 30) });
    }

    protected void AddPrice(int price, string token, bool enabled = true) =>
        Add(new PriceButton($"{price}", token, Width - 2 * Side, FootHeight, 50)
        {
            At = (Side, Height - Side - FootHeight),
            Enabled = enabled,
            Clicked = Tap,
            Refused = Tap,
        });

    protected void AddGift(string word, bool enabled = true) =>
        Add(new TextButton(word, Tone.Green, Width - 2 * Side, FootHeight, 52)
        {
            At = (Side, Height - Side - FootHeight),
            Enabled = enabled,
            Clicked = Tap,
            Refused = Tap,
        });

    /// <summary>A tap on its button means the whole.</summary>
    protected void Tap() => Clicked?.Invoke();
}
