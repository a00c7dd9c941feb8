namespace Fortress.Game;

/// <summary>How much the player has of something: coins, gems or cups. It counts towards a new amount and beats.</summary>
public sealed class Counter : SceneObject
{
    Tween? count;
    int? amount;
    int shown;

    /// <param name="token">Which of the tokens lies on its right end, such as "coin".</param>
    /// <param name="more">What a tap does to get more; without it there is no plus sign.</param>
    public Counter(string token, float width, float height = 62, Action? more = null)
    {
        Size = (width, height);
        Add(new Picture("pills/counter") { Size = Size });
        Token = Add(new Picture($"tokens/{token}") { Size = (height * 1.12f, height * 1.12f), Middle = (width - height * .42f, height / 2) });
        float left = height * (more is null ? .35f : 1.02f);
        Label = Add(new Text("0", TextStyle.Number(height * .56f, 2.5f) with { LeftToRight = true })
        {
            At = (left, 0),
            Size = (width - height * 1.1f - left, height),
        });
        if (more is not null)
            Add(new PlusButton(Size) { Clicked = more });
    }

    /// <summary>The coin, gem or cup: where flying ones land.</summary>
    public Picture Token { get; }

    public Text Label { get; }

    /// <summary>The first is simply there. Setting another counts from what is shown to the new amount.</summary>
    public int Amount
    {
        get => amount ?? 0;
        set
        {
            if (amount == value)
                return;
            count?.Stop();
            if (Shown && amount is not null)
                CountTo(value);
            else
                Write(value);
            amount = value;
        }
    }

    /// <summary>Seconds that counting takes.</summary>
    public float Seconds { get; init; } = .6f;

    /// <summary>Called for each amount that is shown on the way.</summary>
    public Action? Counted { get; init; }

    void CountTo(int amount)
    {
        Token.Beat();
        count = this.Count(shown, amount, Seconds, now =>
        {
            if (now != shown)
                Counted?.Invoke();
            Write(now);
        }, Ease.OutCubic);
    }

    void Write(int amount)
    {
        shown = amount;
        Label.Value = $"{amount}";
    }

    /// <summary>The green plus sign at its left end; a tap anywhere on the counter means it.</summary>
    sealed class PlusButton : Button
    {
        public PlusButton((float Width, float Height) counter)
        {
            Size = counter;
            (float width, float height) = (counter.Height * .92f, counter.Height + 2);
            Add(new Picture("buttons/plus") { At = (-2, -1), Size = (width, height) });
            Pivot = (width / 2 / Width, .5f);
        }
    }
}
