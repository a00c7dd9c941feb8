namespace Fortress.Painter.Art;

/// <summary>
/// The 25 arenas, put together from the parts of <see cref="Place"/>. A new one is a method and its name in the table.
/// </summary>
static partial class Places
{
    static readonly Action<Place>[] All =
    [
        MountOfMyths, FootOfDamavand, HallOfColumns, DragonValley, MidnightClinic,
        DustTown, BlackCastle, WoodenForest, GodfathersAlley, NeonCity,
        LostCircus, ForestAmbush, FullMoonNight, QuarterOfFire, UndergroundRing,
        CursedFarm, PixelWorld, PiratesBay, SunflowerGarden, HauntedManor,
        WizardsTower, BoneYard, HallOfMirrors, ForbiddenLaboratory, ThroneOfTheKing,
    ];

    /// <summary>Paints an arena around the middle of its horizon.</summary>
    /// <param name="burning">False where the game lights the fires itself.</param>
    public static void ArenaPlace(this SKCanvas canvas, int arena, bool burning = true) =>
        All[arena - 1](new Place(canvas) { Burning = burning });

    /// <summary>The same thing on both sides.</summary>
    static void Pair(float aside, Action<float> thing)
    {
        thing(-aside);
        thing(aside);
    }

    /// <summary>The same thing again and again, on both sides from near the middle to the edge.</summary>
    static void Rows(float first, float step, Action<float> thing)
    {
        for (float aside = first; aside < 1300; aside += step)
            Pair(aside, thing);
    }
}
