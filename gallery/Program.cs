/*
 * Turns the command line into a sample on a stage, then saves a picture of it or opens a window.
 * Words before the first option name the sample and fill its constructor; an unknown name prints
 * the choices and returns 1.
 */
using System.Globalization;
using Fortress.Gallery;

string[] words = [.. args.TakeWhile(word => !word.StartsWith("--"))];
if (words is ["Sounds", string scene])
{
    Soundings.Print(scene, Settings.Read(args)["Folder"]);
    return 0;
}
if (words is [] || Samples.Find(words[0], words[1..]) is not { } make)
{
    Console.WriteLine($"Which one? {string.Join(", ", Samples.Calls)}");
    return 1;
}

Settings settings = Settings.Read(args);
var stage = new Stage();
Samples.Show(make, stage);
if (settings["Picture"] is { Length: > 0 } file)
    TakePicture(file);
else
    Open();
return 0;

void TakePicture(string file)
{
    // Another sample is made just to read its Moment; it never reaches the stage.
    stage.Pass(Number("After") ?? make().Moment);
    using SKImage picture = Number("Strip") is { } seconds ? stage.Strip(seconds) : stage.Picture();
    picture.Save(file);
}

// Null when missing or empty; other text must be a number with a decimal point, or Parse throws.
float? Number(string name) => settings[name] is { Length: > 0 } text ? float.Parse(text, CultureInfo.InvariantCulture) : null;

void Open()
{
    using var window = new Window(stage, words[0]);
    using var speakers = new Speakers(stage.Mixer);
    Reload.Stage = stage;
    window.Run();
}
