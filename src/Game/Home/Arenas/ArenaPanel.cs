/*
 * Builds an arena's panel from the player's cups: picture, name and range above, a bar and the
 * reward cells below. The constructor lays it all out once, so lock, bar and cup marks keep the
 * state of that moment; Refresh renews only the cells and the tick. Cells, marks and stretches of
 * the bar share the index of their reward, and the bar needs the rewards in rising order of cups.
 */
namespace Fortress.Game;

/// <summary>An arena in its golden window, and the road of cups below it with four rewards, from the right.</summary>
sealed class ArenaPanel : SceneObject
{
    const float RoadY = 392, CellStep = 223;

    readonly ArenaRewardCell[] cells;
    readonly Picture tick;

    public ArenaPanel(Arena arena, MainData data, Action<ArenaReward> claim)
    {
        bool locked = data.cup < arena.CupsFrom, current = data.Arena == arena;
        Picture ground = Add(new Picture(current ? "track/arena-now" : locked ? "track/arena-locked" : "track/arena"));
        Size = ground.Size;
        Add(new Picture($"arenas-wide/{arena.Number:00}") { At = (12, 12), Grey = locked ? 1 : 0 });
        Add(new Ribbon(arena.NameFa, locked ? Tone.Slate : Tone.Blue, 560, 78, 46) { Middle = (Width / 2, 322) });
        Add(new LevelStar(54) { Middle = (Width - 72, 72) }).Number.Value = $"{arena.Number}";
        if (locked)
            Add(new Picture("marks/padlock") { Middle = (Width - 170, 90) });
        Add(new Chip($"{arena.CupsFrom} تا {arena.CupsTo}", 196, 52, locked ? Palette.SecondText : Palette.Gold) { At = (34, 34) });
        tick = Add(new Picture("marks/tick") { Size = (72, 72), Middle = (284, 60), Active = false });

        ArenaReward[] rewards = [.. Tables.ArenaRewards.Rewards.Where(reward => reward.Arena == arena.Number)];
        // With four rewards these are Width less 128, 351, 574 and 797, so the first lies
        // rightmost.
        float[] places = [.. rewards.Select((_, i) => Width - 128 - i * CellStep)];
        AddRoad(data.cup, arena.CupsFrom, rewards, places);
        cells = [.. rewards.Select((reward, i) => Add(new ArenaRewardCell(reward, data, claim) { At = (places[i] - 104, RoadY + 30) }))];
        for (int i = 0; i < rewards.Length; i++)
        {
            bool reached = data.cup >= rewards[i].Cups;
            Add(new Picture(reached ? "track/cups-reached" : "track/cups") { Middle = (places[i], RoadY) });
            Add(new Text($"{rewards[i].Cups}", TextStyle.Number(30) with { Colour = SKColors.White }) { At = (places[i], RoadY) });
        }
        Refresh();
    }

    /// <summary>Whether one of its rewards can be claimed now.</summary>
    public bool Waits => cells.Any(cell => cell.Waits);

    /// <summary>Whether all of them have been taken.</summary>
    public bool IsComplete => tick.Active;

    /// <summary>Shows what has been claimed since.</summary>
    public void Refresh()
    {
        foreach (ArenaRewardCell cell in cells)
            cell.Refresh();
        // The tick is also the memory that the arena is complete: once it is on, Refresh ends
        // here, so it lands a single time.
        if (tick.Active || !cells.All(cell => cell.IsClaimed))
            return;
        tick.Active = true;
        tick.Land();
    }

    /// <summary>Golden as far as the player has come.</summary>
    void AddRoad(int cups, int from, ArenaReward[] rewards, float[] places)
    {
        float length = Width - 40, reached = 0;
        (float x, int at) = (length, from);
        for (int i = 0; i < rewards.Length && cups > at; i++)
        {
            float next = places[i] - 20;
            // Positions run down from the right end, so the filled length is what lies to the
            // right of the point reached. The first stretch is 108 long: between 100 cups and a
            // reward at 200, 150 cups fill 54. The divisor can't be zero, as this branch needs
            // cups above the stretch's start and below the reward's.
            reached = length - (cups >= rewards[i].Cups ? next : x + (next - x) * (cups - at) / (rewards[i].Cups - at));
            (x, at) = (next, rewards[i].Cups);
        }
        // Past the last reward the rest of the bar fills too. This needs at least one reward in
        // the arena.
        if (cups > rewards[^1].Cups)
            reached = length;
        Add(new PaintedBar(Tone.Gold, length, 20) { At = (20, RoadY - 10) }).Show(reached / length);
    }
}
