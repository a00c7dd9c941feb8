/*
 * Keeps the state of a switch in IsOn and draws it through Slide, which moves the knob and fades
 * the lit picture together. A tap runs through Click and Switch, which also calls Changed; setting
 * IsOn directly doesn't.
 */
namespace Fortress.Game;

/// <summary>A switch between off and on; on lies on the left.</summary>
public sealed class Toggle : Button
{
    const float SlideSeconds = .14f;

    readonly Picture on;
    readonly Picture knob;

    public Toggle(bool isOn = false)
    {
        Size = (104, 50);
        Add(new Picture("switches/off") { Size = Size });
        on = Add(new Picture("switches/on") { Size = Size });
        knob = Add(new Picture("switches/knob") { Y = -1 });
        IsOn = isOn;
        // The setter returns early for false, the field's default, so the knob must be placed
        // here.
        Slide(IsOn ? 1 : 0);
    }

    /// <summary>Called when the player has switched it.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (Shown)
                this.Tween(value ? 0 : 1, value ? 1 : 0, SlideSeconds, Slide);
            else
                Slide(value ? 1 : 0);
        }
    }

    /// <summary>What a tap does.</summary>
    public void Switch()
    {
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    }

    protected override void Click(SKPoint at)
    {
        base.Click(at);
        if (Enabled)
            Switch();
    }

    void Slide(float share)
    {
        on.Opacity = share;
        // Share 1 gives X = 0, the left end; share 0 puts the knob against the right edge.
        knob.X = (Width - knob.Width) * (1 - share);
    }
}
