namespace Fortress.Game;

/// <summary>
/// The player's flag with its sticker, and the three badges worn below it. What was chosen hangs beside them: a flag or a sticker is tried
/// on at once, a badge looks for its place.
/// </summary>
public sealed class CustomisePage : Page
{
    const float PlaceStep = 326, PlaceY = 1406, ArrowY = 1176, FlySeconds = .26f;

    readonly string chosen;
    readonly string?[] worn;
    readonly Place[] places;
    readonly Flag flag;
    readonly SceneObject sample;

    /// <param name="chosen">A flag, a sticker, or the tier of a badge.</param>
    public CustomisePage(UserClass player, string chosen)
    {
        this.chosen = chosen;
        worn = [player.Badg1, player.Badg2, player.Badg3];
        places = [.. worn.Select((badge, number) => new Place(badge)
        {
            Middle = (866 - number * PlaceStep, PlaceY),
            Enabled = IsBadge,
            Clicked = () => Tap(number),
        })];
        flag = new Flag(HasPlaces ? 400 : 460, IsFlag ? chosen : player.Flag, IsFlag || IsBadge ? player.FlagStiker : chosen)
        {
            At = (HasPlaces ? 548 : 500, 230),
            Pivot = (.5f, 0),
        };
        sample = IsBadge ? new Badge(300, chosen) : new DecorationPicture(chosen, 350);
    }

    /// <summary>Called with the place of the badge, counted from 0; -1 for flags and stickers.</summary>
    public required Action<int> Save { get; init; }

    /// <summary>Whether the server is being asked to keep it.</summary>
    public required Func<bool> IsBusy { get; init; }

    /// <summary>Where the chosen badge is to be worn.</summary>
    public int Chosen { get; private set; } = -1;

    /// <summary>Where no badge is to be placed, only those are seen that are worn. Without any, all else comes nearer.</summary>
    bool HasPlaces => IsBadge || worn.Any(badge => badge is not null);

    bool IsFlag => chosen.EndsWith("_Flag");
    bool IsBadge => Tables.Badges.Tiers.ContainsKey(chosen);

    protected override void Build()
    {
        float near = HasPlaces ? 1 : 1.25f;
        Add(new Picture("grounds/choice") { Size = (Width * near, Height * near), X = Width * (1 - near) / 2 });
        Add(new Picture("lights/warm") { Size = (1200, 1200), Middle = (724, 560), Blend = SKBlendMode.Plus, Opacity = .3f });
        Add(flag);
        AddChosen();
        if (HasPlaces)
            Add(new Picture("panels/strip") { At = (28, 1216), Size = (1024, 384) });
        foreach (Place place in places.Where((_, number) => IsBadge || worn[number] is not null))
            Add(place);
        if (IsBadge)
            Run(Invite());
        string title = IsBadge ? Labels.Cards.ReplaceBadge : IsFlag ? Labels.Cards.CustomiseFlag : Labels.Cards.CustomiseSticker;
        Add(new Ribbon(title, Tone.Red, 720, 112, IsBadge ? 50 : 58) { Middle = (584, 96) });
        AddClose(this, (84, 92));
        Add(new SaveRow(1024) { At = (28, 1722), Save = () => Save(Chosen), Cancel = Close, MaySave = () => Chosen >= 0 || !IsBadge, IsBusy = IsBusy });
    }

    protected override void Appear()
    {
        base.Appear();
        if (IsBadge)
            return;
        flag.HangUp(4);
        UISoundEffectController_CardScenes.PutOn_Play = true;
    }

    void AddChosen()
    {
        Add(new Picture("tiles/choice-chosen") { Size = (350, 430), At = (70, 350) });
        sample.Middle = (245, 562);
        Add(sample);
    }

    /// <summary>A second tap on the same place takes the badge back.</summary>
    void Tap(int number)
    {
        if (IsBusy())
            return;
        if (number == Chosen)
            TakeBack();
        else
            Put(number);
    }

    void TakeBack()
    {
        Chosen = -1;
        for (int place = 0; place < places.Length; place++)
            places[place].Show(worn[place], isNew: false);
        Run(Invite());
    }

    /// <summary>The badge stands in one place at a time; all others show what they held before, but never the same badge again.</summary>
    public void Put(int number)
    {
        Chosen = number;
        for (int place = 0; place < places.Length; place++)
            places[place].Show(place == number || worn[place] == chosen ? null : worn[place], isNew: false);
        Badge flying = Add(new Badge(300, chosen) { Middle = sample.Middle });
        flying.ScaleTo(.76f, FlySeconds);
        flying.MoveTo(places[number].X + places[number].Width / 2 - 150, PlaceY - 150, FlySeconds, Ease.InOutCubic).Then(() =>
        {
            flying.Destroy();
            if (Chosen != number)
                return;
            places[number].Show(chosen, isNew: true);
            places[number].Beat(1.12f, .25f);
            UISoundEffectController_CardScenes.PutOn_Play = true;
        });
    }

    /// <summary>As long as no place is chosen, an arrow bobs above each of them.</summary>
    IEnumerable<Wait> Invite()
    {
        Picture[] arrows = [.. places.Select(place => Add(new Picture("deck/arrow") { Size = (100, 176), Middle = (place.Middle.X, ArrowY) }))];
        while (Chosen < 0)
        {
            foreach (Picture arrow in arrows)
                arrow.MoveTo(arrow.X, ArrowY - 88 + 22, .45f, Ease.InOutQuad).Then(() => arrow.MoveTo(arrow.X, ArrowY - 88, .45f, Ease.InOutQuad));
            yield return Wait.Until(() => Chosen >= 0, atMost: .95f);
        }
        foreach (Picture arrow in arrows)
            arrow.FadeTo(0, .12f).Then(arrow.Destroy);
    }

    /// <summary>One of the three places for badges.</summary>
    sealed class Place : Button
    {
        readonly Picture light;
        readonly Badge badge;
        readonly Picture tick;

        public Place(string? worn)
        {
            Size = (300, 300);
            light = Add(new Picture("lights/warm") { Size = (460, 460), Middle = (150, 150), Opacity = 0 });
            badge = Add(new Badge(244, worn) { Middle = (150, 146) });
            tick = Add(new Picture("marks/tick") { Size = (88, 88), Middle = (44, 52), Active = false });
        }

        public void Show(string? tier, bool isNew)
        {
            badge.Tier = tier;
            tick.Active = isNew;
            light.Opacity = isNew ? .9f : 0;
        }
    }
}
