namespace Fortress.Game;

/// <summary>The window in which a player signs up or in. It stays where it is, while one step takes the place of the other.</summary>
public sealed class AccountWindow(AccountStep first) : PopUp(first.Way.Title, PanelSize.Width, PanelSize.Height, "window", middle: 945)
{
    const float Slide = 80, SlideSeconds = .18f;

    public static readonly (float Width, float Height) PanelSize = (984, 1290);

    readonly Picture picture = new("sign-in/letter") { Size = (400, 250), Middle = (492, 264) };
    readonly Picture light = new("lights/round") { Size = (760, 400), Middle = (492, 240) };
    readonly StepTrack track = new() { At = (0, 485) };
    SceneObject red = null!;

    public AccountStep Step { get; private set; } = first;

    protected override void Build()
    {
        Panel.Add(new Picture("picture-fields/blue") { At = (20, 20), Size = (944, 410) });
        Panel.Add(light);
        Panel.Add(picture);
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(278, 156, 76), (718, 220, 56)])
            Panel.Add(new Picture("lights/glint") { Size = (size, size), Middle = (x, y), Tint = 0xFFFFF6D8 });
        AddStuds();
        Panel.Add(track);
        Panel.Add(Step);
        red = Find("Close")!;
        Panel.Add(new Follower(this));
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
    }

    /// <summary>The red button leaves the way that the player is on, which may take a question.</summary>
    protected override void Dismiss() => Step.Left?.Invoke();

    /// <summary>What stands around the step goes by it.</summary>
    void Follow()
    {
        Title!.Value = Step.Way.Title;
        picture.Texture = Step.Picture;
        (light.Tint, light.Opacity) = Step.Picture == "sign-in/letter" ? (0xFFBFF2FF, .4f) : (0xFFFFD48A, .7f);
        track.Show(Step.Way, Step.Now);
        red.Active = Step.Left is not null;
    }

    sealed class Follower(AccountWindow window) : Component
    {
        protected override void SwitchedOn() => window.Follow();

        protected override void Update() => window.Follow();
    }
}
