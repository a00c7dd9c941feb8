/*
 * Picks the painter's job from the arguments: none repaints the whole set, one repaints the
 * pictures whose names begin with it, and "sheet" with a beginning hands the matches to the
 * contact sheet.
 */
using Fortress.Painter;

switch (args)
{
    case []:
        Album.Paint(Pictures.All);
        Album.RemoveOthers(Pictures.All);
        MacIcon.Paint();
        break;
    // A beginning that matches no picture fails the guard and ends at the help text with exit code
    // 1.
    case ["sheet", var start] when Pictures.Starting(start) is { Length: > 0 } pictures:
        ContactSheet.Save(start, pictures);
        break;
    case [var start] when Pictures.Starting(start) is { Length: > 0 } pictures:
        Album.Paint(pictures);
        break;
    default:
        Console.WriteLine("""
            dotnet run                   paints every picture of the game into src/Game/Assets/pictures
            dotnet run -- cards/Z        only those whose names begin so
            dotnet run -- sheet buttons  puts finished pictures side by side, into artifacts/painter
            """);
        return 1;
}
return 0;
