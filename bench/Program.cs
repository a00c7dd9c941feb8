using Fortress.Bench;
using Fortress.Gallery;
using Fortress.Game;

const int Width = 540;

StartUp.Print();

var stage = new Stage();
Scenes.AddTo(stage, new World(Settings.Read(args)));
Moment[] moments = [.. Moment.All(stage)];
Strains.AddTo(stage);
using var window = new Window(stage, "Fortress", Width);
Console.WriteLine($"{Environment.NewLine}Frames at {Width} x {Width * 16 / 9}, drawn {(window.HasOpenGL ? "with OpenGL" : "by the processor")}");
Console.WriteLine($"{"",-28}{"ms",8}{"worst",8}{"bytes",10}{"worst",10}{"pictures",13}");
foreach (Moment moment in moments)
    Console.WriteLine($"{moment.Name,-28}{FrameCost.Of(moment, stage, window)}{stage.Textures.Bytes / 1e6,10:0} MB");

Console.WriteLine($"{Environment.NewLine}{"Pages from the tap on",-28}{"ms",8}{"worst",8}{"MB",8}");
foreach (string sample in Samples.Names)
{
    if (OpeningPage.Of(sample, stage, window) is { } cost)
        Console.WriteLine($"{sample,-28}{cost}");
}

Visits.Print(stage, window);
