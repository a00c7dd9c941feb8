namespace Fortress.Game;

/// <summary>The front of a card in a battle: health in a bar at its foot, and up to three powers on its side.</summary>
public sealed class BattleCardFace : CardFace
{
    const int MostPowers = 3;
    const float LineHeight = 54;

    /// <summary>0 lives, 1 is dead: grey and without values.</summary>
    public static readonly Property Death = Property.Of<BattleCardFace>(one => one.Grey, (one, death) =>
    {
        one.Grey = death;
        one.values.Opacity = 1 - death;
    });

    readonly SceneObject values;
    readonly PaintedBar bar;
    readonly Picture[] boxes;
    readonly Text[] markers;
    int fullHealth = 1;

    public BattleCardFace(Card card, float width) : base(card, width)
    {
        CastsShadow = false;
        values = Face.Add(new SceneObject { Size = Face.Size });
        bar = values.Add(new PaintedBar(Tone.Green, 228, 36) { At = (22, 370) });
        values.Add(new Picture("tokens/heart") { Size = (50, 50), Middle = (262, 386) });

        boxes = [.. Lines(line => values.Add(new Picture("card-parts/power") { At = (-8, 256 - line * LineHeight) }))];
        Powers = [.. Lines(line => boxes[line].Add(new Text("", TextStyle.Number(36, 2.5f) with { Colour = 0xFFFFEDB8 })
        {
            At = (41, 0),
            Size = (66, 50),
        }))];
        // Attack cards never have a third power: their third marker belongs to the second one.
        markers = [.. Lines(marker => boxes[card.Deck == Deck.BD ? Math.Min(marker, 1) : marker].Add(
            new Text("", TextStyle.Number(34, 3.5f) with { Colour = 0xFFFF8A7A }) { At = (140, 25), Active = false }))];
    }

    /// <summary>The texts of the powers, from below.</summary>
    public Text[] Powers { get; }

    /// <summary>Shows a card and its values. Texts and markers that the card doesn't name stay as they were.</summary>
    public void Show(Card card, BattleCard data)
    {
        Card = card;
        Level = $"{card.LevelOf(data.Id)}";
        fullHealth = Math.Max(1, data.Health);
        bar.Show(data.Health / (float)fullHealth);
        Write(data.Health);

        foreach (PowerMarker marker in card.Battle.Markers)
        {
            markers[marker.Element].Active = marker.Picture != "hidden";
            if (markers[marker.Element].Active)
                markers[marker.Element].Value = marker.Picture.Replace('x', '×');
        }
        int[] powers = [data.Power, data.Power1, data.Power2];
        for (int line = 0; line < MostPowers; line++)
        {
            boxes[line].Active = line < card.Battle.PowerLines;
            if (boxes[line].Active)
                Powers[line].Value = $"{powers[line]}";
        }
    }

    /// <summary>Lets the bar run to what is left.</summary>
    public void RunHealth(int health)
    {
        fullHealth = Math.Max(fullHealth, health);
        bar.RunTo(health / (float)fullHealth);
        Write(health);
    }

    void Write(int health)
    {
        bar.Tone = Tone.OfHealth(health / (float)fullHealth);
        bar.Label.Value = $"{health}";
    }

    static IEnumerable<T> Lines<T>(Func<int, T> make) => Enumerable.Range(0, MostPowers).Select(make);
}
