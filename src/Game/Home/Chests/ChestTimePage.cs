namespace Fortress.Game;

/// <summary>The small page above a chest whose lock is opening. It grows out of its tip, and beats through the last minute.</summary>
public sealed class ChestTimePage : SceneObject
{
    const float InSeconds = .24f, OutSeconds = .12f;

    static readonly Ease Spring = Ease.OutBackBy(1.4f);

    public ChestTimePage(HomeChest place)
    {
        SceneObject page = Add(new Picture("slots/time"));
        Size = page.Size;
        Pivot = (.5f, 1.2f);
        Scale = 0;
        page.Add(new TimeText(37, TextStyle.Number(37, 2.5f)) { At = (14, 6), Size = (Width - 28, 58) }).Add(new Countdown(place));
    }

    /// <summary>Whether there is a time to show.</summary>
    public bool IsWanted
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (!Shown)
                Scale = value ? 1 : 0;
            else if (value)
                this.ScaleTo(1, InSeconds, Spring);
            else
                this.ScaleTo(0, OutSeconds, Ease.InQuad);
        }
    }
}
