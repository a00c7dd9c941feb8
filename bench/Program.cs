/*
 * Measures what the game costs and prints it as tables. Words before the first argument with "--"
 * name one sample and its values, and then only that is opened and measured. Otherwise start-up,
 * the frames of each moment, memory after visits and the opening of pages follow one another, the
 * last three on one stage and in one window.
 */
using Fortress.Bench;
using Fortress.Gallery;
using Fortress.Game;

const int Width = 540;

string[] words = [.. args.TakeWhile(word => !word.StartsWith("--"))];
var stage = new Stage();
if (words is [string name, ..])
{
    PrintOne(Samples.Find(name, words[1..]) ?? throw new ArgumentException($"There is no sample \"{name}\"."));
    return;
}
StartUp.Print();

Scenes.AddTo(stage, new World(Settings.Read(["--DataFolder", Samples.Folder, .. args])));
// Has to be a finished array before Strains.AddTo: Moment.All reads the stage's scene names
// lazily, and would otherwise list each strain twice, once as a scene at rest.
Moment[] moments = [.. Moment.All(stage)];
Strains.AddTo(stage);
using var window = new Window(stage, "Fortress", Width);
Console.WriteLine($"{Environment.NewLine}Frames at {Width} x {Width * 16 / 9}, drawn {(window.HasOpenGL ? "with OpenGL" : "by the processor")}");
Console.WriteLine($"{"",-28}{"ms",8}{"worst",8}{"bytes",10}{"worst",10}{"pictures",13}");
foreach (Moment moment in moments)
    Console.WriteLine($"{moment.Name,-28}{FrameCost.Of(moment, stage, window)}{stage.Textures.Bytes / 1e6,10:0} MB");

Visits.Print(stage, window);

Console.WriteLine($"{Environment.NewLine}{"Pages from the tap on",-28}{"ms",8}{"worst",8}{"MB",8}{"at rest",9}");
World world = Samples.Furnish(stage);
foreach (string sample in Samples.Names)
{
    if (OpeningPage.Of(Samples.Find(sample)!, world, stage, window) is { } cost)
        Console.WriteLine($"{sample,-28}{cost}");
}

void PrintOne(Func<Sample> make)
{
    using var window = new Window(stage, words[0], Width);
    World world = Samples.Furnish(stage);
    Console.WriteLine($"{"",-28}{"ms",8}{"worst",8}{"MB",8}{"at rest",9}");
    if (OpeningPage.Of(make, world, stage, window) is { } cost)
        Console.WriteLine($"{"From the tap on",-28}{cost}");
    // FrameCost loads its scene by name, so the sample is entered under its own.
    stage.Scenes[words[0]] = () => make().In(world);
    Console.WriteLine($"{"",-28}{"ms",8}{"worst",8}{"bytes",10}{"worst",10}");
    Console.WriteLine($"{"A frame at rest",-28}{FrameCost.Of(new Moment(words[0], words[0]), stage, window)}");
}
