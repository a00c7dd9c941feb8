namespace Fortress.Game;

/// <summary>The shield of the loser: arrows strike it, it cracks, and its halves fall apart.</summary>
public sealed class BrokenShield : SceneObject
{
    /// <summary>Where the arrows stick, how far they lean, and to which side they fall.</summary>
    static readonly (float X, float Y, float Turn, int Side)[] Arrows = [(105, 191, -38, -1), (372, 251, 34, 1), (152, 356, -62, -1)];

    const float Crack = .5f, Apart = 22;

    readonly Clip fall;
    readonly Particles chips;

    public BrokenShield()
    {
        Size = (462, 495);
        Middle = (540, 1078);
        Active = false;
        fall = new Clip(1.1f).At(Crack, nameof(Breaking.Break)).On("Whole").Hide(Crack);
        Add(new Picture("results/shield") { Name = "Whole", Size = Size });
        foreach ((string name, int side) in new[] { ("right", 1), ("left", -1) })
        {
            Add(new Picture($"results/shield-{name}") { Name = name, Size = Size, Pivot = (.5f, .97f), Active = false });
            fall.On(name).Show(Crack).Turn(0, 8 * side, Ease.OutBounce, Crack, Crack + .4f).Move((0, 0), (Apart * side, 8), Ease.OutBounce, Crack, Crack + .4f);
        }
        foreach ((int number, (float x, float y, float turn, int side)) in Arrows.Index())
        {
            Add(new Picture("results/arrow") { Name = $"Arrow{number}", Size = (53, 180), Pivot = (.5f, 1), Middle = (x, y), Turn = turn });
            (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
            float hit = .12f + number * .12f;
            fall.On($"Arrow{number}").Show(hit - .1f)
                .Move((900 * sin, -900 * cos), (0, 0), Ease.Linear, hit - .1f, hit).Move(null, (Apart * side, 8), Ease.OutBounce, Crack, Crack + .4f);
        }
        chips = Add(new Particles(Showers.Chips) { At = (200, 60), Size = (70, 380) });
        Add(new Breaking());
    }

    public void Fall()
    {
        Active = true;
        this.Play(fall);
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
