using Fortress.Game;

var stage = new Stage();
stage.Scenes["FirstPicture"] = () => new FirstPicture();

string? Option(string name) => Array.IndexOf(args, "--" + name) is int at and >= 0 && at + 1 < args.Length ? args[at + 1] : null;

using var window = new Window(stage, "Fortress");
window.SetIcon(SKBitmap.Decode(Path.Combine(AppContext.BaseDirectory, "Assets", "icon.png")));
stage.Load(Option("scene") ?? "FirstPicture");

// For those who build the game: a picture of the window after some frames, then the end.
if (Option("picture") is string file)
{
    int last = int.Parse(Option("after") ?? "30");
    window.FrameShown += number =>
    {
        if (number != last)
            return;
        using SKImage picture = window.Picture();
        picture.Save(file);
        window.Close();
    };
}
window.Run();
