namespace Fortress.Game;

/// <summary>Makes the motions of any card that acts on any other: it rises, strikes, and lies down again.</summary>
static class ActionClips
{
    /// <summary>How close a leaping card comes to its target: their edges touch.</summary>
    const float Touch = 300;

    const float WidestLean = 9;

    /// <summary>Seconds in which a card throws something.</summary>
    const float Throw = .08f;

    /// <summary>Back to the place on the table, from wherever the card is.</summary>
    public static readonly Clip Rest = LieDown(new Clip(ActionPlan.LyingDown), 0);

    /// <summary>The card rises; one that lies face down turns over.</summary>
    public static Clip Starter(BattleSlot slot) => BattleSlot.FaceUp(new Clip(ActionPlan.Rising), .4f)
        .At(0, $"{slot.Name}_StarterActionSound")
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
        SKPoint way = board.Facing(action.Side)[action.To - 1].Heart - slot.Heart;
        (float struck, float free) = (0, 0);
        foreach (Blow blow in plan.Blows)
        {
            AddEvents(clip, action, blow);
            // One move hits all cards that are hit in a row.
            if (blow.Time - struck > ActionPlan.DrawBack)
            {
                free = Strike(clip, way, free, blow.Time, action.Card);
                float lead = slot.HitSound.Clip?.RunUp ?? 0;
                clip.At(Math.Max(blow.Time - lead, 0), $"{action.Side}Card{action.From}Hit_Sound");
            }
            struck = blow.Time;
        }
        float back = plan.Seconds - ActionPlan.LyingDown;
        return LieDown(clip, back).At(back, nameof(ActionEffects.CardCoolsDown)).At(plan.LastBlow, end);
    }

    /// <summary>The event by which a card throws something at a slot, such as "Doctor_ProjectileEffect3".</summary>
    public static string Throws(Card card, int target) => $"{card.Name}_ProjectileEffect{target}";

    /// <summary>The event by which its blow bursts there, such as "Doctor_ToOPP3_EXPLS".</summary>
    public static string Bursts(Card card, int target) => $"{card.Name}_To{(card.Deck == Deck.BD ? Party.OPP : Party.PLY)}{target}_EXPLS";

    static void AddEvents(Clip clip, ActionName action, Blow blow)
    {
        clip.At(blow.Time, blow.Damage);
        foreach (int slot in blow.Reached)
        {
            if (!Manner.Of(action.Card).Leaps)
                clip.At(blow.Time - ActionPlan.FlightOf(action.Card), Throws(action.Card, slot));
            clip.At(blow.Time, Bursts(action.Card, slot));
        }
    }

    /// <summary>Draws back, then leaps at the target or throws something at it.</summary>
    /// <param name="free">When the card is free to move.</param>
    /// <returns>When it is free for the next blow.</returns>
    static float Strike(Clip clip, SKPoint way, float free, float time, Card card)
    {
        float length = way.Length;
        (float X, float Y) Along(float distance) => (way.X / length * distance, way.Y / length * distance);

        float start = time - ActionPlan.FlightOf(card), end = Manner.Of(card).Leaps ? time : start + Throw;
        float reach = Manner.Of(card).Leaps ? length - Touch : 34;
        float lean = Math.Clamp(way.X / 40, -WidestLean, WidestLean) * (way.Y < 0 ? 1 : -1);
        clip.Move(null, Along(free == 0 ? -38 : reach * .4f), Ease.OutQuad, free, start)
            .Move(null, Along(reach), Ease.InCubic, start, end)
            .Turn(null, -lean / 2, Ease.OutQuad, free, start)
            .Turn(null, lean, Ease.InCubic, start, end);
        return end;
    }

    static Clip LieDown(Clip clip, float start) => clip.On("Card")
        .Move(null, (0, 0), Ease.InOutQuad, start)
        .Turn(null, 0, Ease.InOutQuad, start)
        .Value(Raised.Rise, null, 0, Ease.InQuad, start);
}
