/*
 * Simulates and draws up to Most things of one Emitter kind, in arrays that the constructor
 * allocates once. The nested component calls Move on its updates: that ages and moves the living
 * ones, drops the dead, and lets Burst add new ones. Draw turns the living into sprites, matrices
 * and colours for one atlas call, or for DrawLights. The living fill the first Count slots of
 * their array, in no fixed order.
 */
namespace Fortress.Engine;

/// <summary>Small things that fly out of this object's box: all of one kind, drawn in one go.</summary>
public class Particles : SceneObject
{
    struct Particle
    {
        /// <summary>
        /// At is in this object's units, or in the canvas's when the kind stays behind. Turn and
        /// Spin are in radians, and Begin is the share of a round by which its frames are ahead.
        /// </summary>
        public SKPoint At, Speed;
        public float Age, Life, Size, Turn, Spin, Begin;
        public SKColor Colour;
    }

    readonly Emitter kind;
    readonly Particle[] living;
    readonly SKRect[] sprites;
    readonly SKRotationScaleMatrix[] places;
    readonly SKColor[] colours;
    readonly SKPaint paint;
    float due;
    /// <summary>
    /// How many places the last drawing filled: after 80 then and 50 now, entries 50 to 79 must be
    /// wiped.
    /// </summary>
    int drawn;

    public Particles(Emitter kind)
    {
        this.kind = kind;
        living = new Particle[kind.Most];
        sprites = new SKRect[kind.Most];
        places = new SKRotationScaleMatrix[kind.Most];
        colours = new SKColor[kind.Most];
        paint = new SKPaint { BlendMode = kind.Blend };
        Add(new Flight(this));
    }

    /// <summary>Whether new ones come all the time.</summary>
    public bool Runs { get; set; } = true;

    /// <summary>How many there are now.</summary>
    public int Count { get; private set; }

    /// <summary>Sends out many at once.</summary>
    public void Burst(int count)
    {
        // Only the place of birth goes through this matrix, not the speed, so turning the object
        // doesn't turn the direction. Whatever finds no room in the array is dropped, not sent
        // later.
        SKMatrix outward = kind.StayBehind ? MatrixToCanvas : SKMatrix.Identity;
        for (; count > 0 && Count < living.Length; count--)
            living[Count++] = Born(outward);
    }

    protected override void Prepare(Textures textures) => _ = textures[kind.Texture];

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (Count == 0 || Stage!.Textures[kind.Texture] is not { Image: SKImage image, File: PictureFile file })
            return;

        float width = (float)image.Width / kind.Frames;
        float unit = file.Pixels.Width / (file.Box.Width * width);
        for (int i = 0; i < Count; i++)
        {
            ref Particle one = ref living[i];
            float share = one.Age / one.Life;
            float scale = one.Size * Along(kind.Sizes, share) * unit;
            // With 4 frames, 1 round a second and Begin .5, an age of .25 gives frame 3, and .5
            // wraps round to frame 0.
            int frame = kind.Frames == 1 ? 0 : (int)((one.Age * kind.Rounds + one.Begin) * kind.Frames) % kind.Frames;
            sprites[i] = SKRect.Create(frame * width, 0, width, image.Height);
            places[i] = SKRotationScaleMatrix.Create(scale, one.Turn, one.At.X, one.At.Y, width / 2, image.Height / 2f);
            SKColor now = kind.Motley ? one.Colour : Along(kind.Colours, share);
            colours[i] = now.WithAlpha((byte)(now.Alpha * Along(kind.Opacities, share) * opacity));
        }
        // Skia draws the whole array: what has died since the last time shrinks to nothing.
        if (drawn > Count)
            Array.Clear(places, Count, drawn - Count);
        drawn = Count;

        int state = canvas.Save();
        // These places are already the canvas's, so the object's own matrix has to be cancelled,
        // or it would count twice.
        if (kind.StayBehind && MatrixToCanvas.TryInvert(out SKMatrix inward))
            canvas.Concat(inward);
        // A paint with a shader lends it only its alpha, so the colour must be in the image
        // itself; that works for a single colour.
        if (canvas.Context is null && kind is { Blend: SKBlendMode.Plus, Frames: 1, Colours: [SKColor colour] })
            DrawLights(canvas, Stage.Textures[kind.Texture].LightIn(colour));
        else
            canvas.DrawAtlas(image, sprites, places, colours, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.RestoreToCount(state);
    }

    /// <summary>One by one, which takes a processor a third of the time.</summary>
    void DrawLights(SKCanvas canvas, SKImage light)
    {
        using SKShader shader = light.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        using var one = new SKPaint { Shader = shader };
        SKMatrix all = canvas.TotalMatrix;
        for (int i = 0; i < Count; i++)
        {
            canvas.SetMatrix(all.PreConcat(places[i].ToMatrix()));
            one.Color = colours[i];
            canvas.DrawRect(0, 0, light.Width, light.Height, one);
        }
    }

    void Move(float seconds)
    {
        // Slowing by a power makes two half steps brake as much as one whole step.
        float air = MathF.Exp(-kind.Air * seconds);
        for (int i = 0; i < Count; i++)
        {
            ref Particle one = ref living[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                // The last living one fills the gap, and stepping back makes the loop visit it
                // too: if 2 of 5 dies, number 4 moves to 2 and is aged next.
                living[i--] = living[--Count];
                continue;
            }
            one.Speed = new SKPoint(one.Speed.X * air + kind.Gravity.X * seconds, one.Speed.Y * air + kind.Gravity.Y * seconds);
            one.At += new SKPoint(one.Speed.X * seconds, one.Speed.Y * seconds);
            one.Turn += one.Spin * seconds;
        }

        // Carries the fraction from step to step: at 30 a second, a step of .05 gives 1.5, so one
        // is born and .5 waits. Those born here first move in the next step.
        due = Runs ? due + kind.PerSecond * seconds : 0;
        if (due >= 1)
            Burst((int)due);
        due %= 1;
    }

    Particle Born(SKMatrix outward)
    {
        (float sin, float cos) = MathF.SinCos(ByLot(kind.Direction) * MathF.PI / 180);
        float speed = ByLot(kind.Speed);
        return new Particle
        {
            At = outward.MapPoint(ByLot((0, Width)), ByLot((0, Height))),
            Speed = new SKPoint(cos * speed, sin * speed),
            Life = ByLot(kind.Life),
            Size = ByLot(kind.Size),
            Turn = kind.Spin == default ? 0 : ByLot((0, MathF.Tau)),
            Spin = ByLot(kind.Spin) * MathF.PI / 180,
            Begin = ByLot((0, 1)),
            Colour = kind.Colours[Random.Shared.Next(kind.Colours.Length)],
        };
    }

    static float ByLot((float From, float To) range) => range.From + (range.To - range.From) * Random.Shared.NextSingle();

    static float Along(float[] values, float share)
    {
        (int before, int after, float between) = Place(values.Length, share);
        return values[before] + (values[after] - values[before]) * between;
    }

    static SKColor Along(SKColor[] values, float share)
    {
        (int before, int after, float between) = Place(values.Length, share);
        (SKColor a, SKColor b) = (values[before], values[after]);
        byte Mix(byte from, byte to) => (byte)(from + (to - from) * between);
        return new SKColor(Mix(a.Red, b.Red), Mix(a.Green, b.Green), Mix(a.Blue, b.Blue), Mix(a.Alpha, b.Alpha));
    }

    static (int Before, int After, float Between) Place(int count, float share)
    {
        // Three values at a share of .75 give 1.5: halfway between the second and the third. The
        // cap on the later index keeps a single value, or a share of 1, inside the array; an empty
        // array isn't allowed.
        float at = share * (count - 1);
        int before = (int)at;
        return (before, Math.Min(before + 1, count - 1), at - before);
    }

    sealed class Flight(Particles particles) : Component
    {
        protected override void SwitchedOn() => particles.Count = 0;

        protected internal override void Update() => particles.Move(Stage.Clock.SlowDelta);
    }
}
