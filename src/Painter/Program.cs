using Fortress.Painter;
using Fortress.Painter.Screens;

switch (args)
{
    case []:
        Album.Paint(Pictures.All);
        Album.RemoveOthers(Pictures.All);
        break;
    case ["screen", var name] when Sketch.All.FirstOrDefault(sketch => sketch.Name == name) is Sketch sketch:
        sketch.Save();
        break;
    case ["sheet", var start] when Pictures.Starting(start) is { Length: > 0 } pictures:
        ContactSheet.Save(start, pictures);
        break;
    case [var start] when Pictures.Starting(start) is { Length: > 0 } pictures:
        Album.Paint(pictures);
        break;
    default:
        Console.WriteLine($"""
            dotnet run                   paints every picture of the game into src/Game/Assets/pictures
            dotnet run -- cards/Z        only those whose names begin so
            dotnet run -- sheet buttons  puts finished pictures side by side, into artifacts/painter
            dotnet run -- screen home    draws how a whole screen should emblem, into artifacts/painter; there are:
                                         {string.Join(", ", Sketch.All.Select(sketch => sketch.Name))}
            """);
        return 1;
}
return 0;
