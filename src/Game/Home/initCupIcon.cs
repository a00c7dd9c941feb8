namespace Fortress.Game;

/// <summary>The player's cups and the medal of their arena. What a battle has won or lost counts from here on.</summary>
public sealed class initCupIcon : Component
{
    public required MainData MainData { get; init; }
    public required Counter Cups { get; init; }
    public required ArenaMedal Cupicon { get; init; }
    public required SceneObject LoadPage { get; init; }

    /// <summary>As far as this run of the game has seen the player come. Who falls back and rises again has seen the arena before.</summary>
    static int? highestArena;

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
        if (MainData.Arena is Arena arena)
        {
            Cupicon.Arena = arena.Number;
            if (arena.Number > highestArena)
                Run(Celebrate());
            highestArena = Math.Max(arena.Number, highestArena ?? 0);
        }
        Server.Load3 = true;
    }

    /// <summary>As soon as the player can see it.</summary>
    IEnumerable<Wait> Celebrate()
    {
        Cupicon.Active = false;
        yield return Wait.Until(() => !LoadPage.Shown);
        Cupicon.Active = true;
        Cupicon.Come();
    }
}
