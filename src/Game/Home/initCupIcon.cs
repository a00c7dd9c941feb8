namespace Fortress.Game;

/// <summary>The player's cups and the medal of their arena. What a battle has won or lost counts from here on.</summary>
public sealed class initCupIcon : Component
{
    public required MainData MainData { get; init; }
    public required Counter Cups { get; init; }
    public required Picture Cupicon { get; init; }

    int? CupValue_Saved;

    protected override void Update()
    {
        if (MainData.DataReceived && MainData.cup != CupValue_Saved)
            init_CupIcon();
        if (MainData.TakeNewCup())
            Server.DSJson1?.cup = MainData.cup;
    }

    void init_CupIcon()
    {
        CupValue_Saved = Cups.Amount = MainData.cup;
        if (MainData.Arena is Arena arena && PictureOf.Medal(arena.Number) is string medal && medal != Cupicon.Texture)
        {
            Cupicon.Texture = medal;
            Cupicon.Land();
        }
        Server.Load3 = true;
    }
}
