namespace Fortress.Game;

/// <summary>Makes the motions of any card that acts on any other: it rises, strikes, and lies down again.</summary>
static class ActionClips
{
    const float Rising = .45f;

    /// <summary>Seconds in which the card draws back before it strikes, and until it strikes the same target again.</summary>
    const float DrawBack = .17f, Again = .24f;

    /// <summary>Seconds between cards that are hit by the same blow.</summary>
    const float Ripple = .06f;

    /// <summary>Seconds in which all look at what has happened, and in which the card lies down.</summary>
    const float Pause = .12f, LyingDown = .32f;

    /// <summary>How close a leaping card comes to its target: their edges touch.</summary>
    const float Touch = 300;

    const float WidestLean = 9;

    /// <summary>Back to the place on the table, from wherever the card is.</summary>
    public static readonly Clip Rest = LieDown(new Clip(LyingDown), 0);

    /// <summary>The card rises; one that lies face down turns over.</summary>
    public static Clip Starter(BattleSlot slot) => new Clip(Rising)
        .At(0, $"{slot.Name}_StarterActionSound")
        .On("Sides").Swing(null, 0, Ease.InOutQuad, end: .4f)
        .On("Card").Value(Raised.Rise, null, 1, Ease.OutBack, end: .32f)
        .At(Rising, $"StartActionPlaying_{slot.Side}");

    /// <summary>The action of this name. One that no card knows ends at once, so that the battle goes on.</summary>
    public static Clip Action(string name, BattleSlot slot, Board board)
    {
        string end = $"EndActionPlaying_{slot.Side}";
        if (ActionName.Parse(name) is not ActionName action)
            return new Clip(LyingDown).At(LyingDown, end);

        Look look = Look.Of(action.Card);
        Blow[] blows = [.. Blows(action, DrawBack + look.Seconds)];
        float last = blows[^1].Time + Pause;
        var clip = new Clip(last + LyingDown);
        foreach (Blow blow in blows)
            AddEvents(clip, action, blow, look);

        SKPoint way = board[Other(action.Side), action.To].Heart - slot.Heart;
        clip.On("Card");
        foreach (float time in blows.Select(blow => blow.Time).Where((time, i) => i == 0 || time - blows[i - 1].Time > Ripple * 1.5f))
            Strike(clip, way, time, look);
        return LieDown(clip, last).At(clip.Seconds, end);
    }

    /// <summary>One blow on one card.</summary>
    /// <param name="Reached">The slots on which it is seen.</param>
    readonly record struct Blow(float Time, string Damage, int[] Reached);

    static IEnumerable<Blow> Blows(ActionName action, float time)
    {
        var struck = new HashSet<int>();
        foreach (Hit hit in action.Card.Action.Hits)
        {
            if (hit.Place == "self")
            {
                yield return new Blow(time, $"{hit.Damage}_Card{action.From}_{action.Side}", []);
                continue;
            }
            foreach (int slot in Places.Of(hit.Place, action.To, action.From))
            {
                if (!struck.Add(slot))
                    time += Again;
                else if (struck.Count > 1)
                    time += Ripple;
                yield return new Blow(time, $"{hit.Damage.TrimEnd('_')}_HitCard{action.From}toCard{slot}_{action.Side}", Reached(hit.Damage, slot));
            }
        }
    }

    static int[] Reached(string damage, int slot) => damage switch
    {
        "Damage1_5" or "GangBS" => [.. Enumerable.Range(1, 6).OrderBy(one => one != slot)],
        "Damage1_2" => [slot, .. Places.Of("rowMates", slot, 0)],
        _ => [slot],
    };

    static void AddEvents(Clip clip, ActionName action, Blow blow, Look look)
    {
        clip.At(blow.Time, blow.Damage);
        if (blow.Reached.Length > 0)
            clip.At(blow.Time, $"{action.Side}Card{action.From}Hit_Sound");
        foreach (int slot in blow.Reached)
        {
            if (!look.Leaps)
                clip.At(blow.Time - look.Seconds, $"{action.Card.Name}_ProjectileEffect{slot}");
            clip.At(blow.Time, $"{action.Card.Name}_To{Other(action.Side)}{slot}_EXPLS");
        }
    }

    /// <summary>Draws back, then leaps at the target or throws something at it.</summary>
    static void Strike(Clip clip, SKPoint way, float time, Look look)
    {
        float length = way.Length;
        (float X, float Y) Along(float distance) => (way.X / length * distance, way.Y / length * distance);

        float start = time - look.Seconds;
        float lean = Math.Clamp(way.X / 40, -WidestLean, WidestLean) * (way.Y < 0 ? 1 : -1);
        (float reach, float seconds) = look.Leaps ? (length - Touch, look.Seconds) : (34, .08f);
        clip.Move(null, Along(-38), Ease.OutQuad, Math.Max(0, start - DrawBack), start)
            .Move(null, Along(reach), Ease.InCubic, start, start + seconds)
            .Turn(null, -lean / 2, Ease.OutQuad, Math.Max(0, start - DrawBack), start)
            .Turn(null, lean, Ease.InCubic, start, start + seconds);
    }

    static Clip LieDown(Clip clip, float start) => clip.On("Card")
        .Move(null, (0, 0), Ease.InOutQuad, start)
        .Turn(null, 0, Ease.InOutQuad, start)
        .Value(Raised.Rise, null, 0, Ease.InQuad, start);

    static Party Other(Party side) => side == Party.PLY ? Party.OPP : Party.PLY;
}
