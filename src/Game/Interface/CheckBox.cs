namespace Fortress.Game;

/// <summary>A box that the player ticks.</summary>
public sealed class CheckBox : Button
{
    readonly Picture tick;

    public CheckBox(bool isChecked = false)
    {
        Size = (54, 54);
        Add(new Picture("switches/box") { Size = Size });
        tick = Add(new Picture("switches/check") { At = (8, 6), Active = isChecked });
    }

    /// <summary>Called when the player has ticked it or taken the tick away.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsChecked
    {
        get => tick.Active;
        set
        {
            tick.Active = value;
            if (value)
                tick.Land(1.6f);
        }
    }

    protected override void Click(SKPoint at)
    {
        base.Click(at);
        if (!Enabled)
            return;
        IsChecked = !IsChecked;
        Changed?.Invoke(IsChecked);
    }
}
