namespace Fortress.Game;

/// <summary>Copies of a card out of a chest, laid beside those that the player has. Without a card it says why there is none.</summary>
sealed class RevealedCard : SceneObject
{
    const float CardWidth = 480, CountSeconds = .9f;

    readonly WonCard won;
    readonly Action<RevealSound> sounds;
    readonly Copies? copies;

    public RevealedCard(WonCard won, Action<RevealSound> sounds)
    {
        (this.won, this.sounds) = (won, sounds);
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        if (won.Card is not Card card)
        {
            Add(new Picture("card-covers/unknown") { Size = (CardWidth, CardWidth * 424 / 300), At = (300, 236), Turn = -3, Grey = 1 });
            Add(new Text(Labels.Home.NoMoreCopies, TextStyle.Label(48, 4)) { At = (90, 1000), Size = (900, 120), Wraps = true });
            return;
        }

        Add(new Ribbon(Tables.Upgrade.Of(card.Rarity).LabelFa, ToneOf(card.Rarity), 640, 124, 72) { Middle = (540, 110) });
        Add(new CardFace(card, CardWidth) { At = (300, 236), Turn = -3, Level = $"{Math.Max(1, won.Level)}" });
        Add(new Text($"×{won.Won}", TextStyle.Number(150, 9) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (868, 876) });
        copies = Add(new Copies(540, 76) { At = (270, 1010) });
        ShowCopies(won.Held);
        Add(new Counting());
    }

    static Tone ToneOf(Rarity rarity) => rarity switch
    {
        Rarity.Normal => Tone.Blue,
        Rarity.Epic => Tone.Purple,
        _ => Tone.Red,
    };

    void ShowCopies(int held) => copies!.Show(held, Levels.CopiesAfter(won.Card!.Rarity, Math.Max(1, won.Level)));

    IEnumerable<Wait> Count()
    {
        yield return new Wait(.45f);
        int last = won.Held;
        this.Count(won.Held, won.Held + won.Won, CountSeconds, now =>
        {
            if (now == last)
                return;
            last = now;
            ShowCopies(now);
            sounds(RevealSound.Card);
        }, Ease.OutCubic);
    }

    sealed class Counting : Component
    {
        protected override void Started() => Run(((RevealedCard)Object).Count());
    }
}
