namespace Fortress.Game;

/// <summary>The window in which a player signs up or in. It stays where it is, while one step takes the place of the other.</summary>
public sealed class AccountWindow(AccountStep first) : PopUp(first.Way.Title, PanelSize.Width, PanelSize.Height, "window", middle: 945)
{
    const float Slide = 80, SlideSeconds = .18f;

    public static readonly (float Width, float Height) PanelSize = (984, 1290);

    readonly Picture picture = new("sign-in/letter") { Size = (400, 250), Middle = (492, 264) };
    readonly StepTrack track = new() { At = (0, 485) };
    SceneObject red = null!;

    public AccountStep Step { get; private set; } = first;

    protected override void Build()
    {
        Panel.Add(new Picture("picture-fields/blue") { At = (20, 20), Size = (944, 410) });
        Panel.Add(new Picture("lights/round") { Size = (700, 400), Middle = (492, 240), Tint = 0xFF9FE8FF, Blend = SKBlendMode.Plus, Opacity = .35f });
        Panel.Add(picture);
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(278, 156, 76), (718, 220, 56)])
            Panel.Add(new Picture("lights/glint") { Size = (size, size), Middle = (x, y), Tint = 0xFFFFF6D8 });
        foreach (float x in (float[])[24, PanelSize.Width - 24])
            Panel.Add(new Picture("marks/stud") { Size = (52, 52), Middle = (x, PanelSize.Height - 26) });
        Panel.Add(track);
        Panel.Add(Step);
        red = Find("Close")!;
        Arrange();
    }

    /// <summary>Goes on, or back, to another step.</summary>
    public void Show(AccountStep next)
    {
        bool isBack = next.Now < Step.Now;
        Step.Destroy();
        Step = Panel.Add(next);
        (next.Opacity, next.X) = (0, isBack ? Slide : -Slide);
        next.FadeTo(1, SlideSeconds);
        next.MoveTo(0, 0, SlideSeconds);
        Arrange();
    }

    /// <summary>The red button leaves the way that the player is on, which may take a question.</summary>
    protected override void Dismiss() => Step.Left?.Invoke();

    void Arrange()
    {
        Title!.Value = Step.Way.Title;
        picture.Texture = $"sign-in/{Step.Picture}";
        Step.Add(new Follower(this));
    }

    /// <summary>What the window shows around a step may change with it at any time.</summary>
    sealed class Follower(AccountWindow window) : Component
    {
        protected override void SwitchedOn() => Update();

        protected override void Update()
        {
            window.track.Show(window.Step.Way, window.Step.Now);
            window.red.Active = window.Step.Left is not null;
        }
    }
}
