namespace Fortress.Game;

/// <summary>The front of a card in a battle: health in a bar at its foot, and up to three powers on its side.</summary>
public sealed class BattleCardFace : CardFace
{
    const int MostPowers = 3;
    const float LineHeight = 54;

    /// <summary>Letter sizes for numbers of one to four signs; longer ones keep the size that the text has.</summary>
    static readonly float[] HealthSizes = [46, 42, 36, 30], PowerSizes = [46, 42, 36, 28];

    /// <summary>0 lives, 1 is dead: grey and without values.</summary>
    public static readonly Property Death = Property.Of<BattleCardFace>(one => one.Grey, (one, death) =>
    {
        one.Grey = death;
        one.life.Opacity = 1 - death;
    });

    readonly SceneObject life;
    readonly PaintedBar bar;
    readonly Picture[] boxes;
    readonly Text[] powers;
    readonly Text[] markers;

    public BattleCardFace(Card card, float width) : base(card, width)
    {
        CastsShadow = false;
        life = Face.Add(new SceneObject { Size = Face.Size });
        bar = life.Add(new PaintedBar(Tone.Green, 228, 36) { At = (22, 370) });
        life.Add(new Picture("tokens/heart") { Size = (50, 50), Middle = (262, 386) });

        boxes = [.. Lines(line => life.Add(new Picture("card-parts/power")
        {
            Name = $"SpecBox{line + 1}",
            At = (-8, 256 - line * LineHeight),
        }))];
        powers = [.. Lines(line => boxes[line].Add(new Text("", TextStyle.Number(36, 2.5f) with { Colour = 0xFFFFEDB8 })
        {
            Name = $"Power{line}",
            At = (41, 0),
            Size = (66, 50),
        }))];
        // Attack cards never have a third power: their third marker belongs to the second one.
        markers = [.. Lines(marker => boxes[card.Deck == Deck.BD ? Math.Min(marker, 1) : marker].Add(
            new Text("", TextStyle.Number(42, 4) with { Colour = 0xFFFFB08A })
            {
                Name = $"Marker{marker}",
                At = (142, 25),
                Active = false,
            }))];
    }

    /// <summary>The health with which the bar is full.</summary>
    public int FullHealth { get; private set; } = 1;

    /// <summary>Shows a card and its values. Texts and markers that the card doesn't name stay as they were.</summary>
    /// <param name="fullHealth">What the card had before it was hit.</param>
    public void Show(Card card, BattleCard data, int fullHealth)
    {
        Card = card;
        FullHealth = Math.Max(1, fullHealth);
        bar.Show(data.Health / (float)FullHealth);
        WriteHealth(data.Health);

        foreach (PowerMarker marker in card.Battle.Markers)
        {
            markers[marker.Element].Active = marker.Picture != "hidden";
            if (markers[marker.Element].Active)
                markers[marker.Element].Value = marker.Picture.Replace('x', '×');
        }
        int[] values = [data.Power, data.Power1, data.Power2];
        for (int line = 0; line < MostPowers; line++)
        {
            boxes[line].Active = line < card.Battle.PowerLines;
            if (!boxes[line].Active)
                continue;
            boxes[line].Texture = $"card-parts/{ShownValue.SignOf(card, line)}";
            WritePower(line, values[line]);
        }
    }

    /// <summary>Lets the bar run to what is left.</summary>
    public void RunHealth(int health)
    {
        FullHealth = Math.Max(FullHealth, health);
        bar.RunTo(health / (float)FullHealth);
        WriteHealth(health);
    }

    /// <summary>Writes a power into its line, counted from below.</summary>
    public void WritePower(int line, int power) => Write(powers[line], power, PowerSizes);

    void WriteHealth(int health)
    {
        bar.Tone = Tone.OfHealth(health / (float)FullHealth);
        Write(bar.Label, health, HealthSizes);
    }

    static void Write(Text text, int value, float[] sizes)
    {
        text.Value = $"{value}";
        if (text.Value.Length <= sizes.Length)
            text.Style = text.Style with { Size = sizes[text.Value.Length - 1] };
    }

    static IEnumerable<T> Lines<T>(Func<int, T> make) => Enumerable.Range(0, MostPowers).Select(make);
}
