using System.Diagnostics;
using System.Reflection;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests;

/// <summary>
/// The real game against a real server of its own, without a window. Its time runs as fast as the machine can; the statics of the
/// game begin anew, so tests that use it share one <c>[Collection(nameof(GameRun))]</c>.
/// </summary>
sealed class GameRun : IDisposable
{
    const float FrameTime = 1 / 60f;
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    readonly DirectoryInfo folder;
    readonly bool isHomeOwn;
    readonly List<string> log = [];
    readonly GameClock clock;

    GameRun(DirectoryInfo? home, Action<Player> prepare, Version? oldestVersion, Namespace? battle)
    {
        folder = home ?? Scratch.Folder();
        isHomeOwn = home is null;
        clock = new GameClock(Stage.Clock);
        Statics.Reset();
        Server = GameServer.Start(new()
        {
            DataFolder = folder.FullName,
            Clock = clock,
            Spaces = [Namespaces.Root, battle ?? Namespaces.Battle, Namespaces.Ping],
            Prepare = prepare,
            OldestVersion = oldestVersion ?? new(1, 0),
            Log = Note,
            SendMail = (_, text) => Note(text),
        }).Result;
    }

    public Stage Stage { get; } = new();
    public GameServer Server { get; }
    public World World { get; private set; } = null!;

    /// <summary>Starts the game in an empty home, or in one that several runs share.</summary>
    /// <param name="prepare">Gives a new player something on the way.</param>
    /// <param name="battle">Another server for battles.</param>
    /// <param name="overheard">Listens to what game and server say.</param>
    public static GameRun Start(
        Action<Player>? prepare = null, DirectoryInfo? home = null, Version? oldestVersion = null, Namespace? battle = null,
        Overheard? overheard = null)
    {
        var run = new GameRun(home, prepare ?? (_ => { }), oldestVersion, battle);
        run.World = new World(new Fortress.Game.Settings("", new Dictionary<string, string>
        {
            ["FORTRESS_Server_URL"] = overheard?.StandBefore(run.Server.Address) ?? run.Server.Address,
            ["FORTRESS_ClientToken"] = "fortress-client",
            ["FORTRESS_VS_APP"] = "1.0",
            ["FORTRESS_DataFolder"] = run.folder.FullName,
            ["FORTRESS_key"] = Convert.ToBase64String(new byte[32]),
            ["FORTRESS_iv"] = Convert.ToBase64String(new byte[16]),
        }, []));
        Scenes.AddTo(run.Stage, run.World);
        run.World.Connect(run.Stage);
        run.Stage.Load(Scenes.Home);
        return run;
    }

    /// <summary>Where this run keeps its files.</summary>
    public DirectoryInfo Home => folder;

    /// <summary>Lets frames pass until something has come true.</summary>
    public void Until(Func<bool> happened, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(happened))] string what = "")
    {
        long start = Stopwatch.GetTimestamp();
        while (!happened())
        {
            if (Stopwatch.GetElapsedTime(start) > Patience)
                throw new TimeoutException($"It never came true that {what}. The server said:\n{string.Join('\n', Log)}");
            Frame();
        }
    }

    /// <summary>Lets so many seconds of game time pass.</summary>
    public void Pass(float seconds)
    {
        for (double end = Stage.Clock.Now + seconds; !Stage.Clock.HasReached(end);)
            Frame();
    }

    /// <summary>The game may be fast, but never so fast that the server has no time to answer.</summary>
    void Frame()
    {
        Stage.Frame(FrameTime);
        clock.Ring();
        Thread.Sleep(1);
        Task.Run(() => { }).Wait();
    }

    /// <summary>Whether the player can read these words now.</summary>
    public bool Reads(string words) => Find(Stage.Scene, words) is not null;

    /// <summary>Waits for a button with these words that nothing covers, and taps where they stand.</summary>
    public void Tap(string words)
    {
        Until(() => Find(Stage.Scene, words) is Text text && IsFree(text), $"\"{words}\" could be tapped");
        Pass(.5f);
        Tap(Find(Stage.Scene, words)!);
    }

    /// <summary>Taps on the middle of an object, or on what lies above it.</summary>
    public void Tap(SceneObject one)
    {
        SKPoint at = MiddleOf(one);
        Stage.Hand.Down(at.X, at.Y);
        Stage.Hand.Up(at.X, at.Y);
    }

    static SKPoint MiddleOf(SceneObject one) => one.MatrixToCanvas.MapPoint(one.Width / 2, one.Height / 2);

    bool IsFree(SceneObject one)
    {
        SKPoint at = MiddleOf(one);
        Control? touched = Stage.Hand.ControlAt(at);
        for (SceneObject? around = one; around is not null; around = around.Parent)
        {
            if (around == touched)
                return true;
        }
        return false;
    }

    static Text? Find(SceneObject? one, string words) => one switch
    {
        null or { Active: false } => null,
        Text text when text.Value == words => text,
        _ => one.Children.Select(child => Find(child, words)).FirstOrDefault(found => found is not null),
    };

    public string[] Log
    {
        get
        {
            lock (log)
                return [.. log];
        }
    }

    void Note(string line)
    {
        lock (log)
            log.Add(line);
    }

    public void Dispose()
    {
        Stage.Quit();
        Server.DisposeAsync().AsTask().Wait();
        if (isHomeOwn)
            folder.Delete(recursive: true);
    }
}

/// <summary>Puts every static field of the game back to what it held when the program began.</summary>
static class Statics
{
    static readonly (FieldInfo Field, object? First)[] All =
    [
        .. from type in typeof(World).Assembly.GetTypes()
           where !type.ContainsGenericParameters
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where !field.IsInitOnly && !field.IsLiteral && !field.Name.StartsWith('<')
           select (field, Copy(field.GetValue(null))),
    ];

    public static void Reset()
    {
        foreach ((FieldInfo field, object? first) in All)
            field.SetValue(null, Copy(first));
    }

    /// <summary>What all those hold that are plain values.</summary>
    public static string[] Describe() =>
    [
        .. from type in typeof(World).Assembly.GetTypes()
           where !type.ContainsGenericParameters
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
           let value = field.GetValue(null)
           where value is bool or int or string or bool[] or string[] && !field.IsLiteral
           select $"{type.Name}.{field.Name} = {(value is Array all ? string.Join(' ', all.Cast<object>()) : value)}",
    ];

    static object? Copy(object? value) => value is Array array ? array.Clone() : value;
}
