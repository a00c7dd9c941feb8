/*
 * Builds a button for each arena on a narrow rail and hands the number of a tapped one to the
 * callback. Arenas up to the current one look reached, and the current one carries a LevelStar
 * instead.
 */
namespace Fortress.Game;

/// <summary>All arenas in one look, beside the road. A tap on one leads there.</summary>
sealed class ArenaRail : SceneObject
{
    const float Step = 65.6f, FromFoot = 50;

    public ArenaRail(int current, Action<int> go)
    {
        Size = (104, 1670);
        Add(new Picture("track/rail") { Size = Size });
        foreach (Arena arena in Tables.Arenas.Arenas)
        {
            bool reached = arena.Number <= current;
            // Middle lies at 1620 for arena 1 and at 1554.4 for arena 2. A button is as tall as
            // the step, so neighbouring tap areas meet without a gap.
            var star = Add(new Button { Size = (104, Step), Middle = (52, Height - FromFoot - (arena.Number - 1) * Step), Clicked = () => go(arena.Number), Always = true });
            if (arena.Number == current)
            {
                star.Add(new LevelStar(44) { Middle = (52, Step / 2) }).Number.Value = $"{arena.Number}";
                continue;
            }
            star.Add(new Picture(reached ? "track/star-reached" : "track/star") { Middle = (52, Step / 2) });
            star.Add(new Text($"{arena.Number}", TextStyle.Number(26, 2.5f) with { Colour = reached ? SKColors.White : Palette.SecondText }) { At = (52, Step / 2) });
        }
    }
}
