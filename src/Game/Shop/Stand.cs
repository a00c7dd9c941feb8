namespace Fortress.Game;

/// <summary>Something for sale on its stand: the thing before its light, a dark band that says what it is, and the price at the foot.</summary>
public abstract class Stand : Button
{
    protected const float Side = 16, FootHeight = 84, BandHeight = 62;

    Hourglass? hourglass;

    /// <param name="ground">Which of the stands it is.</param>
    /// <param name="band">Where the dark band lies.</param>
    protected Stand(string ground, float band)
    {
        Band = band;
        Ground = Add(new Picture($"shop/{ground}"));
        Size = Ground.Size;
        Goods = Add(new SceneObject { Size = Size });
        Add(new Picture("pills/dark") { At = (10, band), Size = (Width - 20, BandHeight) });
    }

    protected Picture Ground { get; }

    /// <summary>What is sold.</summary>
    protected SceneObject Goods { get; }

    protected float Band { get; }

    /// <summary>It has been ordered and isn't here yet.</summary>
    public bool IsAwaited
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            hourglass ??= Add(new Hourglass { Middle = (Width / 2, Band / 2) });
            hourglass.Show(value);
            Goods.FadeTo(value ? .5f : 1, value ? .6f : .1f, Ease.InCubic);
        }
    }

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
        Text number = Add(new Text(Counter.Group(amount), TextStyle.Number(50, 4) with { Letters = Palette.AmountLetters, LeftToRight = true })
        {
            At = (Width / 2 - 28, Band + 29),
        });
        Add(new Picture($"tokens/{token}") { Size = (52, 52), Middle = (number.X + number.Extent.Right + 36, Band + 30) });
    }

    protected void AddPrice(int price, string token, bool enabled = true) =>
        Add(new PriceButton(Counter.Group(price), token, Width - 2 * Side, FootHeight, 50)
        {
            At = (Side, Height - Side - FootHeight),
            Enabled = enabled,
            Clicked = Tap,
            Refused = Tap,
        });

    protected void AddGift(string word) =>
        Add(new TextButton(word, Tone.Green, Width - 2 * Side, FootHeight, 52) { At = (Side, Height - Side - FootHeight), Clicked = Tap });

    /// <summary>A tap on its button means the whole.</summary>
    protected void Tap() => Clicked?.Invoke();
}
