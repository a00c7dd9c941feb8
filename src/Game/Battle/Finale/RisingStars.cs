namespace Fortress.Game;

/// <summary>The stars of a victor: they rise one after the other from the name plate, and hover until their page takes them.</summary>
public sealed class RisingStars : SceneObject
{
    const float FlightSeconds = .55f, Apart = .3f, Side = 250;

    /// <summary>The first one on the right, as on the page that follows.</summary>
    static readonly (float X, float Y)[] Places = [(810, 620), (540, 500), (270, 620)];

    readonly List<SceneObject> risen = [];
    readonly SoundPlayer[] chimes;
    readonly Particles glitter;

    public RisingStars(Board board)
    {
        Size = board.Size;
        chimes = board.Sounds.Players("StarLands");
        glitter = Add(new Particles(Glitter));
    }

    public IReadOnlyList<SceneObject> Risen => risen;

    /// <summary>Takes its time even when there are fewer.</summary>
    public IEnumerable<Wait> Rise(int count)
    {
        for (int number = 0; number < Places.Length; number++)
        {
            if (number < count)
                Fly(number);
            yield return new Wait(Apart);
        }
    }

    void Fly(int number)
    {
        (float X, float Y) place = Places[number];
        Picture star = Add(new Picture("stars/won") { Size = (Side, Side), Middle = (366 - number * 66, 1844), Scale = .2f });
        risen.Add(star);
        star.Turn = 200;
        star.TurnTo(0, FlightSeconds, Ease.OutCubic);
        star.ScaleTo(1, FlightSeconds, Ease.OutBack);
        star.MoveTo(place.X - Side / 2, place.Y - Side / 2, FlightSeconds, Ease.OutCubic).Then(() => Arrive(number, place));
    }

    void Arrive(int number, (float, float) place)
    {
        chimes[number].Play();
        glitter.Middle = place;
        glitter.Burst(26);
    }

    /// <summary>Also flies where a medal lands.</summary>
    public static readonly Emitter Glitter = new("lights/glint")
    {
        Most = 90,
        Life = (.4f, 1),
        Speed = (200, 800),
        Air = 3,
        Size = (20, 56),
        Sizes = [1, .8f, 0],
        Colours = [0xFFFFF0B0],
        Blend = SKBlendMode.Plus,
    };
}
