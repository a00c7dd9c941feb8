using System.Diagnostics;
using System.Reflection;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests;

/// <summary>
/// The real game and its real server in one process, without a window and without a network. Their time runs as fast as the machine can,
/// and always alike. The statics of the game begin anew, so tests that use it share one <c>[Collection(nameof(GameRun))]</c>.
/// </summary>
sealed class GameRun : IDisposable
{
    const float FrameTime = 1 / 60f;

    /// <summary>Seconds of game time after which nobody waits any longer.</summary>
    const float Patience = 300;

    readonly DirectoryInfo folder;
    readonly bool isHomeOwn;

    GameRun(DirectoryInfo? home, Action<Player> prepare, Version? oldestVersion, Namespace? battle)
    {
        Statics.Reset();
        folder = home ?? Scratch.Folder();
        isHomeOwn = home is null;
        Clock = new GameClock(Stage.Clock);
        Server = GameServer.StartHere(new()
        {
            DataFolder = folder.FullName,
            Clock = Clock,
            Chance = new Random(1),
            Spaces = [.. Namespaces.All.Select(space => space.Name == battle?.Name ? battle : space)],
            Prepare = player =>
            {
                // Who has no name of his own is asked for one when the tutorial is over.
                player.Name = "Sohrab";
                prepare(player);
            },
            OldestVersion = oldestVersion ?? new(1, 0),
            Log = Log.Add,
            SendMail = (_, text) => Log.Add(text),
        });
        World = new World(new Fortress.Game.Settings("", new Dictionary<string, string>
        {
            ["FORTRESS_Server_URL"] = "http://localhost",
            ["FORTRESS_VS_APP"] = "1.0",
            ["FORTRESS_DataFolder"] = folder.FullName,
            ["FORTRESS_key"] = Convert.ToBase64String(new byte[32]),
            ["FORTRESS_iv"] = Convert.ToBase64String(new byte[16]),
        }, []))
        {
            Lines = (address, _) => Wires.Connect(Server, new Uri(address).AbsolutePath),
        };
    }

    public Stage Stage { get; } = new();
    public GameServer Server { get; }
    public World World { get; }

    /// <summary>All that game and server have to do with each other.</summary>
    public Wires Wires { get; } = new();

    /// <summary>The server still answers, but does nothing by itself.</summary>
    public bool ServerSleeps { get; set; }

    /// <summary>What the server has noted, and the mails that it has sent.</summary>
    public List<string> Log { get; } = [];

    /// <summary>Starts the game in an empty home, or in one that several runs share.</summary>
    /// <param name="prepare">Gives a new player something on the way.</param>
    /// <param name="battle">Another server for battles.</param>
    public static GameRun Start(
        Action<Player>? prepare = null, DirectoryInfo? home = null, Version? oldestVersion = null, Namespace? battle = null)
    {
        var run = new GameRun(home, prepare ?? (_ => { }), oldestVersion, battle);
        Scenes.AddTo(run.Stage, run.World);
        run.World.Connect(run.Stage);
        run.Stage.Load(Scenes.Home);
        return run;
    }

    /// <summary>Starts the game and comes home as a guest who knows how to play.</summary>
    public static GameRun StartAtHome(Action<Player>? prepare = null, DirectoryInfo? home = null, Namespace? battle = null)
    {
        GameRun run = Start(player =>
        {
            player.SkipTutorial();
            prepare?.Invoke(player);
        }, home, battle: battle);
        run.Tap(Labels.Account.Guest);
        run.Until(() => Fortress.Game.Server.IsLoad && Fortress.Game.Server.BD_Full_List is not null);
        return run;
    }

    /// <summary>The server's clock.</summary>
    public GameClock Clock { get; }

    public DateTimeOffset Now => Clock.GetUtcNow();

    /// <summary>Where this run keeps its files.</summary>
    public DirectoryInfo Home => folder;

    /// <summary>Lets frames pass until something has come true.</summary>
    public void Until(Func<bool> happened, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(happened))] string what = "")
    {
        double end = Stage.Clock.Now + Patience;
        while (!happened())
        {
            if (Stage.Clock.HasReached(end))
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

    /// <summary>Hours pass in one frame, as if the machine had slept.</summary>
    public void Sleep(float hours)
    {
        Stage.Frame(hours * 3600);
        Clock.Ring();
    }

    void Frame()
    {
        Stage.Frame(FrameTime);
        if (!ServerSleeps)
            Clock.Ring();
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

    /// <summary>Whether these words can be read and nothing covers them.</summary>
    public bool IsFree(string words) => Find(Stage.Scene, words) is Text text && IsFree(text);

    static SKPoint MiddleOf(SceneObject one) => one.MatrixToCanvas.MapPoint(one.Width / 2, one.Height / 2);

    public bool IsFree(SceneObject one)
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

    public static Text? Find(SceneObject? one, string words) => one switch
    {
        null or { Active: false } => null,
        Text text when text.Value == words || (text as TimeText)?.Time == words => text,
        _ => one.Children.Select(child => Find(child, words)).FirstOrDefault(found => found is not null),
    };

    public void Dispose()
    {
        Stage.Quit();
        Server.DisposeAsync().AsTask().Wait();
        if (isHomeOwn)
            folder.Delete(recursive: true);
        // Whatever a test is about: all that the player came across was painted.
        Assert.Empty(Stage.Textures.Missing);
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
           where !field.IsLiteral && (!field.IsInitOnly || field.FieldType.IsArray)
           where !field.Name.StartsWith('<') || field.Name.EndsWith("k__BackingField")
           select (field, Copy(field.GetValue(null))),
    ];

    public static void Reset()
    {
        foreach ((FieldInfo field, object? first) in All)
        {
            if (field.IsInitOnly)
                ((Array)first!).CopyTo((Array)field.GetValue(null)!, 0);
            else
                field.SetValue(null, Copy(first));
        }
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

    static object? Copy(object? value) => value switch
    {
        Array array => array.Clone(),
        SideActions => new SideActions(),
        _ => value,
    };
}
