namespace Fortress.Game;

/// <summary>The rail between both sides: whose turn it is, which one, and a clock that presses when time runs out.</summary>
public sealed class TurnClock : SceneObject
{
    const int PressingSeconds = 5;

    static readonly SKColor Own = 0xFFD8FFB0, Others = 0xFFFFC0A8;

    readonly GameSceneData data;
    readonly Picture glow;
    readonly Picture ring;
    readonly Picture swords;
    readonly Text turn;

    public TurnClock(GameSceneData data, SoundPlayer tick)
    {
        this.data = data;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture("battle/rail") { Y = 904 });
        SceneObject count = Add(new SceneObject());
        glow = Add(new Picture("lights/fire") { Size = (1500, 460), Middle = (540, 940), Blend = SKBlendMode.Plus, Opacity = 0 });
        Add(new Overtime(data, count));
        Add(new Picture("battle/clock") { Middle = (540, 940) });
        ring = Add(new Picture("battle/ring-green") { Middle = (540, 940), FillFrom = Side.Clock });
        swords = Add(new Picture("icons/battle") { Size = (92, 92), Middle = (540, 940) });
        Text_TurnTime = Add(new Text("", TextStyle.Number(84, 4) with { Colour = SKColors.White }) { Size = (120, 100), Middle = (540, 940) });
        turn = Add(new Text("", TextStyle.Title(50, 4)) { At = (812, 940) });
        Text_TurnNumber = count.Add(new Text("", TextStyle.Number(40)) { At = (186, 940) });
        count.Add(new Picture("icons/wait") { Size = (52, 52), Middle = (262, 940) });
        Add(new Hands(this, tick));
    }

    /// <summary>Seconds; switched off while somebody acts.</summary>
    public Text Text_TurnTime { get; }
    public Text Text_TurnNumber { get; }

    /// <summary>Between two turns the ring fills up for the one that comes.</summary>
    void Wind(float share)
    {
        ring.Active = share > 0;
        ring.Fill = share;
        ring.Texture = data.Turn ? "battle/ring-gold" : "battle/ring-green";
    }

    /// <param name="isOwn">Whether the rail says that it is the player's turn.</param>
    void Show(float left, bool isOwn)
    {
        bool presses = left <= PressingSeconds && Text_TurnTime.Active;
        turn.Value = isOwn ? Labels.Game.YourTurn : Labels.Game.EnemyTurn;
        turn.Colour = isOwn ? Own : Others;
        swords.Active = !Text_TurnTime.Active;
        ring.Active = Text_TurnTime.Active;
        ring.Fill = left / TurnController.TurnSeconds;
        ring.Texture = presses ? "battle/ring-red" : data.Turn ? "battle/ring-green" : "battle/ring-gold";
        glow.Opacity = presses ? .35f + .5f * (left - MathF.Floor(left)) : 0;
    }

    sealed class Hands(TurnClock clock, SoundPlayer tick) : Component
    {
        int beaten;
        float waited;

        bool IsBetweenTurns => !clock.Text_TurnTime.Active && clock.data is { ActioninPlaying: false, ItsEndGame: false };

        protected override void Update()
        {
            float left = Math.Max(0, TurnController.Main_TurnTime);
            waited = IsBetweenTurns ? waited + Stage.Clock.Delta : 0;
            // The rail names the next side while the banner hides it. After the last turn it goes on showing that.
            bool isNext = waited > ActionPlan.Aftermath + ActionPlan.Announcement / 2 && !clock.data.EndsBy(clock.data.TurnNumber + 1);
            clock.Show(left, isOwn: clock.data.Turn != isNext);
            if (IsBetweenTurns)
                clock.Wind(waited / (ActionPlan.Aftermath + ActionPlan.Announcement));
            int second = (int)left;
            if (second == beaten)
                return;
            beaten = second;
            if (!clock.data.Turn || second >= PressingSeconds)
                return;
            clock.Text_TurnTime.Beat(1.35f, .3f);
            tick.Play();
        }
    }
}
