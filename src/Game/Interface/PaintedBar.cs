namespace Fortress.Game;

/// <summary>A bar that fills from the right, with words in its middle and light where it ends.</summary>
public class PaintedBar : Bar
{
    readonly Picture well;
    readonly Picture rest;
    readonly Picture filling;
    readonly Picture light;

    /// <param name="size">Of the letters; fitting the height when not given.</param>
    public PaintedBar(Tone tone, float width, float height = 40, float size = 0)
    {
        Size = (width, height);
        well = Add(new Picture("bars/well"));
        rest = Add(new Picture("bars/ghost"));
        filling = Add(new Picture("bars/gold"));
        light = Add(new Picture("lights/round") { Size = (height * 1.6f, height * 1.6f), Blend = SKBlendMode.Plus, Opacity = .35f });
        Label = Add(new Text("", TextStyle.Number(size > 0 ? size : height * .78f, 3.5f)));
        Tone = tone;
    }

    public Text Label { get; }

    public Tone Tone
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            filling.Texture = $"bars/{value.Name}";
            light.Tint = value.Glow;
        }
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        well.Size = Size;
        (Label.X, Label.Size) = (Height / 3, (Width - Height / 1.5f, Height));
        Fill(filling, Value);
        Fill(rest, Rest > Value ? Rest : 0);
        light.Active = filling.Active;
        light.Middle = (filling.X + Height / 2, Height / 2);
    }

    /// <summary>Even the smallest share shows as a round drop.</summary>
    void Fill(Picture part, float share)
    {
        part.Active = share > 0;
        part.Size = (Math.Max(Height, Width * Math.Min(1, share)), Height);
        part.X = Width - part.Width;
    }
}
