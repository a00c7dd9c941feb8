namespace Fortress.Game;

/// <summary>What a tap on a card does: its pop-up opens over its place, and that of any other card closes.</summary>
public sealed class Click_Cards : Component
{
    const float Edge = 16, Lowest = 1700, NightSeconds = .12f;

    public required CardGrid Grid { get; init; }
    public required CardPageData CardPageData { get; init; }
    public required Action<Card> Info { get; init; }
    public required Action<Card> Use { get; init; }

    SceneObject night = null!;
    float position;

    /// <summary>At most one is open.</summary>
    public CardPopUp? PopUp { get; private set; }

    protected override void Created() => night = Object.Add(new Scrim { At = Grid.At, Size = Grid.Size, Opacity = 0 });

    /// <summary>The list slips away under the pop-up.</summary>
    protected override void Update()
    {
        if (PopUp is not null && Math.Abs(Grid.Position - position) > 1)
            Close();
    }

    public void Tap(GridCard slot)
    {
        if (!Answers(slot.Card) || PopUp?.Card == slot.Card)
            return;
        Close();
        position = Grid.Position;
        PopUp = new CardPopUp(slot.Card, CardPageData);
        SKRect box = Object.BoxOf(slot);
        PopUp.At = (Math.Clamp(box.Left - 46, Edge, Stage.CanvasWidth - Edge - PopUp.Width),
            Math.Clamp(box.Top - 56, Grid.Y - 30, Lowest - PopUp.Height));
        Lead(PopUp.InfoButton, Info, isLesson: step => step is >= 23 and <= 25);
        Lead(PopUp.UseButton, Use, isLesson: step => step is >= 7 and <= 9);
        night.FadeTo(.7f, NightSeconds);
        Object.Add(PopUp);

        // New players do what they are shown.
        void Lead(Button? button, Action<Card> open, Func<int, bool> isLesson) => button?.Clicked = () =>
        {
            if (TapRules.Leads(isLesson(Server.TutorialStep)))
                open(slot.Card);
            else
                button.Shake();
        };
    }

    /// <summary>A card of the deck is shown at its place among all cards.</summary>
    public void Find(Card card)
    {
        if (!Answers(card))
            return;
        GridCard slot = Grid.Slots[card.Index];
        Grid.ScrollTo(slot, seconds: .25f, into: 80);
        Run(TapWhenThere());

        IEnumerable<Wait> TapWhenThere()
        {
            yield return Seconds(.3f);
            Tap(slot);
        }
    }

    public void Close()
    {
        if (PopUp is not CardPopUp old)
            return;
        PopUp = null;
        night.FadeTo(0, NightSeconds);
        old.FadeTo(0, NightSeconds).Then(old.Destroy);
    }

    /// <summary>New players first learn from one card.</summary>
    static bool Answers(Card card) => TapRules.Leads(inLesson: card == Cards.All[0]);
}
