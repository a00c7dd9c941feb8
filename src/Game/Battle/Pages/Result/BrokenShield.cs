/*
 * Plays one clip in which three arrows hit a shield in turn and the shield then gives way to two
 * halves. The constructor builds the parts and, through AddHalf and AddArrow, writes their tracks
 * into the shared clip, which finds each part by its Name. Fall switches the shield on and starts
 * the clip; at Crack the clip calls Breaking, which throws chips and shakes the parent.
 */
namespace Fortress.Game;

/// <summary>The shield of the loser: arrows strike it, it cracks, and its halves fall apart.</summary>
public sealed class BrokenShield : SceneObject
{
    /// <summary>Where the arrows stick, how far they lean, and to which side they fall.</summary>
    static readonly (float X, float Y, float Turn, int Side)[] Arrows = [(105, 191, -38, -1), (372, 251, 34, 1), (152, 356, -62, -1)];

    const float Crack = .5f, Apart = 22, FallSeconds = .4f;

    readonly Clip fall = new Clip(1.1f).At(Crack, nameof(Breaking.Break)).On("Whole").Hide(Crack);
    readonly Particles chips;
    readonly SoundPlayer breaking;

    public BrokenShield(SoundPlayer breaking)
    {
        this.breaking = breaking;
        Size = (462, 495);
        Middle = (540, 985);
        Scale = 1.15f;
        Active = false;
        Add(new Picture("results/shield") { Name = "Whole", Size = Size });
        AddHalf("right", 1);
        AddHalf("left", -1);
        // The hits come at .12, .24 and .36 seconds, so the last arrow sticks before the crack at
        // .5; a fifth would come too late.
        for (int i = 0; i < Arrows.Length; i++)
            AddArrow($"Arrow{i}", Arrows[i], hit: .12f * (i + 1));
        chips = Add(new Particles(Showers.Chips) { At = (200, 60), Size = (70, 380) });
        Add(new Breaking());
    }

    void AddHalf(string name, int side)
    {
        Add(new Picture($"results/shield-{name}") { Name = name, Size = Size, Pivot = (.5f, .97f), Active = false });
        fall.On(name).Show(Crack)
            .Turn(0, 8 * side, Ease.OutBounce, Crack, Crack + FallSeconds)
            .Move((0, 0), (Apart * side, 8), Ease.OutBounce, Crack, Crack + FallSeconds);
    }

    void AddArrow(string name, (float X, float Y, float Turn, int Side) place, float hit)
    {
        const float Way = 900, FlightSeconds = .1f;
        Add(new Picture("results/arrow") { Name = name, Size = (53, 180), Pivot = (.5f, 1), Middle = (place.X, place.Y), Turn = place.Turn });
        (float sin, float cos) = MathF.SinCos(place.Turn * MathF.PI / 180);
        // Offsets count from the arrow's place. At a lean of -38 degrees it starts about 554 left
        // and 709 above and flies along its own shaft; from Crack on it moves as far as the half
        // on its side.
        fall.On(name).Show(hit - FlightSeconds)
            .Move((Way * sin, -Way * cos), (0, 0), Ease.Linear, hit - FlightSeconds, hit)
            .Move(null, (Apart * place.Side, 8), Ease.OutBounce, Crack, Crack + FallSeconds);
    }

    public void Fall()
    {
        Active = true;
        this.Play(fall);
        breaking.Play();
    }

    sealed class Breaking : Component
    {
        public void Break()
        {
            ((BrokenShield)Object).chips.Burst(30);
            Object.Parent!.Shake(14, .3f);
        }
    }
}
