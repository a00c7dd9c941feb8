namespace Fortress.Game;

/// <summary>Makes the motions of any card that acts on any other: it rises, strikes, and lies down again.</summary>
static class ActionClips
{
    /// <summary>How close a leaping card comes to its target: their edges touch.</summary>
    const float Touch = 300;

    const float WidestLean = 9;

    /// <summary>Back to the place on the table, from wherever the card is.</summary>
    public static readonly Clip Rest = LieDown(new Clip(ActionPlan.LyingDown), 0);

    /// <summary>The card rises; one that lies face down turns over.</summary>
    public static Clip Starter(BattleSlot slot) => new Clip(ActionPlan.Rising)
        .At(0, $"{slot.Name}_StarterActionSound")
        .On("Sides").Swing(null, 0, Ease.InOutQuad, end: .4f)
        .On("Card").Value(Raised.Rise, null, 1, Ease.OutBack, end: .32f)
        .At(ActionPlan.Rising, $"StartActionPlaying_{slot.Side}");

    /// <summary>The action of this name. One that no card knows ends at once, so that the battle goes on.</summary>
    public static Clip Action(string name, BattleSlot slot, Board board)
    {
        string end = $"EndActionPlaying_{slot.Side}";
        if (ActionName.Parse(name) is not ActionName action)
            return new Clip(ActionPlan.LyingDown).At(ActionPlan.LyingDown, end);

        ActionPlan plan = ActionPlan.Of(action);
        Clip clip = new Clip(plan.Seconds).On("Card");
        SKPoint way = board[Other(action.Side), action.To].Heart - slot.Heart;
        float struck = 0;
        foreach (Blow blow in plan.Blows)
        {
            AddEvents(clip, action, blow);
            // One move hits all cards that are hit in a row.
            if (blow.Time - struck > ActionPlan.DrawBack)
                Strike(clip, way, blow.Time, action.Card);
            struck = blow.Time;
        }
        return LieDown(clip, plan.Seconds - ActionPlan.LyingDown).At(plan.Seconds, end);
    }

    static void AddEvents(Clip clip, ActionName action, Blow blow)
    {
        clip.At(blow.Time, blow.Damage);
        if (blow.Reached.Length > 0)
            clip.At(blow.Time, $"{action.Side}Card{action.From}Hit_Sound");
        foreach (int slot in blow.Reached)
        {
            if (!Look.Of(action.Card).Leaps)
                clip.At(blow.Time - ActionPlan.FlightOf(action.Card), $"{action.Card.Name}_ProjectileEffect{slot}");
            clip.At(blow.Time, $"{action.Card.Name}_To{Other(action.Side)}{slot}_EXPLS");
        }
    }

    /// <summary>Draws back, then leaps at the target or throws something at it.</summary>
    static void Strike(Clip clip, SKPoint way, float time, Card card)
    {
        float length = way.Length;
        (float X, float Y) Along(float distance) => (way.X / length * distance, way.Y / length * distance);

        float flight = ActionPlan.FlightOf(card), start = time - flight, before = Math.Max(0, start - ActionPlan.DrawBack);
        float lean = Math.Clamp(way.X / 40, -WidestLean, WidestLean) * (way.Y < 0 ? 1 : -1);
        (float reach, float seconds) = Look.Of(card).Leaps ? (length - Touch, flight) : (34, .08f);
        clip.Move(null, Along(-38), Ease.OutQuad, before, start)
            .Move(null, Along(reach), Ease.InCubic, start, start + seconds)
            .Turn(null, -lean / 2, Ease.OutQuad, before, start)
            .Turn(null, lean, Ease.InCubic, start, start + seconds);
    }

    static Clip LieDown(Clip clip, float start) => clip.On("Card")
        .Move(null, (0, 0), Ease.InOutQuad, start)
        .Turn(null, 0, Ease.InOutQuad, start)
        .Value(Raised.Rise, null, 0, Ease.InQuad, start);

    static Party Other(Party side) => side == Party.PLY ? Party.OPP : Party.PLY;
}
