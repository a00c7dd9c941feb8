namespace Fortress.Game;

/// <summary>Gives the player something to read while the game loads, and something else every eight seconds.</summary>
public sealed class TextHelperController : Component
{
    static readonly string[] Hints = ["HelpText_1", "HelpText_2", "HelpText_3"];

    public required MainData MainData { get; init; }
    public required Text Help_Text { get; init; }

    protected override void Started() => Run(ShowHelp());

    IEnumerable<Wait> ShowHelp()
    {
        while (true)
        {
            Help_Text.Value = MainData.Text(Random.Shared.GetItems(Hints, 1)[0])!;
            yield return Seconds(8);
        }
    }
}
