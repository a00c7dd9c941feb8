using System.Collections.Concurrent;
using System.Diagnostics;

namespace Fortress.Engine;

/// <summary>
/// The pictures that the scenes of a stage use. They are decoded on other threads, at the size that the window needs, and
/// handed to the graphics card a few in each frame, so that the game never stands still for them.
/// </summary>
public sealed class Textures
{
    const double MillisecondsPerFrame = 4;
    const int FramesToSettle = 15;

    /// <summary>For how many frames copies are kept that nobody sees.</summary>
    const int FramesOfCopies = 60;

    // Half of the processors are left to the scene that still plays.
    static readonly TaskScheduler Background =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler;

    readonly Dictionary<string, Texture> all = [];
    readonly HashSet<string> missing = [];
    readonly ConcurrentQueue<(Texture Texture, float Density, SKImage? Image)> decoded = new();
    float density;
    float lastNeeded;
    int framesOfSize;
    int framesDrawn;
    bool isWatched = true;
    bool wasDrawn = true;

    /// <summary>The picture of this name. It can be drawn at once and shows as soon as it has been decoded.</summary>
    public Texture this[string name]
    {
        get
        {
            if (!all.TryGetValue(name, out Texture? texture))
            {
                texture = all[name] = new Texture(name, PictureFile.Find(name));
                if (texture.File is null && missing.Add(name))
                    Console.Error.WriteLine($"There is no picture \"{name}\".");
                Decode(texture);
            }
            texture.IsUsed = true;
            return texture;
        }
    }

    /// <summary>Whether all that is on the stage can be drawn.</summary>
    public bool AreReady => !isWatched || (!HasNewcomers && AreDecoded);

    /// <summary>Whether one object and all that it holds can be drawn, whatever else is still on its way.</summary>
    public bool AreReadyFor(SceneObject one) => !isWatched || UsedBy(one).All(texture => texture.IsReady);

    /// <summary>Whether something has come onto the stage that hasn't asked for its pictures yet.</summary>
    internal bool HasNewcomers { get; set; }

    /// <summary>
    /// Whether all that was asked for can be drawn. Nothing is decoded, and nobody waits for it, while nobody looks: in a
    /// minimised window, or in a test without one.
    /// </summary>
    internal bool AreDecoded => !isWatched || all.Values.All(texture => texture.IsReady);

    /// <summary>Names of those that were ever asked for but never painted.</summary>
    public IReadOnlyCollection<string> Missing => missing;

    /// <summary>What the pictures take of the memory.</summary>
    public long Bytes => all.Values.Sum(texture => texture.Bytes);

    internal void BeginFrame()
    {
        isWatched = wasDrawn;
        wasDrawn = false;
    }

    /// <summary>Takes what has been decoded since the last frame was drawn.</summary>
    internal void BeginDrawing(SKCanvas canvas)
    {
        isWatched = wasDrawn = true;
        if (++framesDrawn % FramesOfCopies == 0)
        {
            foreach (Texture texture in all.Values)
                texture.ForgetCopies();
        }

        // Not before the window has kept its size for a moment: while its edge is pulled, pictures are stretched.
        float needed = Math.Min(canvas.TotalMatrix.ScaleX, 1);
        framesOfSize = needed == lastNeeded ? framesOfSize + 1 : 0;
        lastNeeded = needed;
        if (density != needed && (density == 0 || framesOfSize > FramesToSettle))
        {
            density = needed;
            foreach (Texture texture in all.Values)
                Decode(texture);
        }

        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < MillisecondsPerFrame && decoded.TryDequeue(out var one))
        {
            if (all.GetValueOrDefault(one.Texture.Name) == one.Texture && one.Texture.Density == one.Density)
                one.Texture.Take(OnCard(one.Image, canvas));
            else
                one.Image?.Dispose();
        }
    }

    /// <summary>Waits until all that was asked for can be drawn: for a picture that must be whole at once.</summary>
    internal void Finish(SKCanvas canvas)
    {
        for (BeginDrawing(canvas); !AreDecoded; BeginDrawing(canvas))
            Thread.Sleep(1);
    }

    /// <summary>Asks for what newcomers in this object are going to draw.</summary>
    internal void TakeNewcomers(SceneObject root)
    {
        if (HasNewcomers)
            root.PrepareAll(this);
        HasNewcomers = false;
    }

    /// <summary>Throws away what neither this object nor anything in it draws.</summary>
    internal void KeepOnly(SceneObject root)
    {
        foreach (Texture texture in all.Values.Except(UsedBy(root)).ToArray())
        {
            all.Remove(texture.Name);
            texture.Take(null);
        }
    }

    IEnumerable<Texture> UsedBy(SceneObject one)
    {
        foreach (Texture texture in all.Values)
            texture.IsUsed = false;
        one.PrepareAll(this);
        return all.Values.Where(texture => texture.IsUsed);
    }

    void Decode(Texture texture)
    {
        if (density == 0 || texture.File is not PictureFile file || texture.Density == density)
            return;
        float now = texture.Density = density;
        Task.Factory.StartNew(() => decoded.Enqueue((texture, now, Decode(file, now))), CancellationToken.None, TaskCreationOptions.None, Background);
    }

    static SKImage? Decode(PictureFile file, float density)
    {
        using SKCodec? codec = SKCodec.Create(file.Path);
        if (codec is not null)
        {
            SKImageInfo info = codec.Info.WithSize(codec.GetScaledDimensions(density)).WithColorType(SKImageInfo.PlatformColorType);
            if (info.AlphaType != SKAlphaType.Opaque)
                info.AlphaType = SKAlphaType.Premul;
            using var pixels = new SKBitmap(info);
            if (codec.GetPixels(info, pixels.GetPixels()) == SKCodecResult.Success)
            {
                pixels.SetImmutable();
                return SKImage.FromBitmap(pixels);
            }
        }
        Console.Error.WriteLine($"The picture {file.Path} can't be read.");
        return null;
    }

    static SKImage? OnCard(SKImage? image, SKCanvas canvas)
    {
        if (image is null || canvas.Context is not GRContext card)
            return image;
        using (image)
            return image.ToTextureImage(card, Texture.HasReductions(image));
    }
}
