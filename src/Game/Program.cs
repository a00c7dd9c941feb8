using System.Diagnostics;
using System.Globalization;
using Fortress.Game;
using Fortress.LocalServer;

// The game goes on when the terminal stands still from which it was started, or is gone.
Console.SetError(new Printer(Console.Error));
AppDomain.CurrentDomain.UnhandledException += (_, problem) =>
{
    // The player can do something about these two: no window, and settings or files that can't be used.
    string message = problem.ExceptionObject is NoWindowException or InvalidDataException
        ? ((Exception)problem.ExceptionObject).Message
        : $"Fortress had to stop because of an error in the game.{Environment.NewLine}{problem.ExceptionObject}";
    Console.Error.WriteLine(message);
    // Few players have a terminal, and nobody sits in front of a game that takes a picture.
    if (!args.Contains("--Picture", StringComparer.OrdinalIgnoreCase))
        SystemBox.Show("Fortress", message);
    Environment.Exit(1);
};

// Opened in an archive, or taken out of its folder, the program is alone.
if (!Directory.Exists(Path.Combine(AppContext.BaseDirectory, "Assets")))
    throw new InvalidDataException("Fortress needs the files that came with it. Unpack the whole folder, and start the game there.");

CommandLine.Check(args, [.. Settings.Names, "Picture", "After", "Scene"]);
Settings settings = Settings.Read(args);
if (OpenGame.ComesForward(settings.DataFolder, keepsPlayers: settings.Server_URL == ""))
    return;
_ = Task.Run(Fonts.WarmUp);
var stage = new Stage();
stage.Scenes[nameof(FirstPicture)] = () => new FirstPicture();
using var window = new Window(stage, "Fortress") { Bars = Night.Paint };
using (SKBitmap icon = SKBitmap.Decode(Path.Combine(AppContext.BaseDirectory, "Assets", "pictures", "brand", "icon.webp")))
    window.SetIcon(icon);

using var speakers = new Speakers(stage.Mixer);
using var ending = new CancellationTokenSource();
Task listening = Task.CompletedTask;
World? world = null;
stage.Load(nameof(FirstPicture));
if (settings["Picture"] is { Length: > 0 } file)
    TakePicture(file, settings["After"] is { Length: > 0 } frames ? int.Parse(frames, CultureInfo.InvariantCulture) : 30);
window.FrameShown += number =>
{
    if (number == 1)
        Begin();
};
window.Run();
// A new start must not find this game still listening, and leave it to that one.
ending.Cancel();
listening.Wait();
world?.End();
if (ScenesLoadController.Restart_App_in_Android)
    Restart.Now();

// The first picture is seen at once; all that takes longer happens behind it.
void Begin()
{
    listening = OpenGame.Listen(settings.DataFolder, ComeForward, ending.Token);
    world = new World(settings);
    world.Connect(stage);
    Scenes.AddTo(stage, world);
    stage.Load(settings["Scene"] is { Length: > 0 } scene ? scene : Scenes.Home);
}

Task ComeForward()
{
    var coming = new Task(window.ComeForward);
    stage.Post(coming.RunSynchronously);
    return coming;
}

// For those who build the game: says how long the start took, saves what the window shows after some frames, and ends,
// with an error if there was nothing to see.
void TakePicture(string file, int frames) => window.FrameShown += number =>
{
    if (number == 1)
        Console.WriteLine($"First frame after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");
    if (number != frames)
        return;
    using SKImage picture = window.Picture();
    picture.Save(file);
    if (picture.IsBlank())
        throw new InvalidOperationException("The window shows nothing.");
    stage.End();
};
