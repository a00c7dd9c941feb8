namespace Fortress.Game;

/// <summary>A flag, a sticker or a card cover, and what is told of it.</summary>
public sealed class DecorationPage(string name) : PopUp(Texts.TitleOf(name), PanelWidth, 1346, "window", Tone.Purple)
{
    const float PanelWidth = 920, Centre = PanelWidth / 2, FieldHeight = 770;

    static readonly Decorations_Data Texts = new();

    readonly DecorationPicture picture = new(name, 560) { Middle = (Centre, 460), Pivot = (.5f, 0) };

    /// <summary>Flags and stickers are tried on first.</summary>
    public required Action Use { get; init; }

    /// <summary>A card cover is worn at once.</summary>
    public required Action Save { get; init; }

    /// <summary>Whether the server is being asked to keep it.</summary>
    public required Func<bool> IsBusy { get; init; }

    protected override void Build()
    {
        DecorationKind kind = DecorationKind.Of(name);
        Panel.Add(new Picture("picture-fields/epic") { At = (24, 24), Size = (PanelWidth - 48, FieldHeight) });
        Panel.Add(new Picture("lights/warm") { Size = (900, 900), Middle = (Centre, 440), Blend = SKBlendMode.Plus, Opacity = .4f });
        Panel.Add(picture);
        Panel.Add(new Chip(kind.Caption, 250, 60, Palette.Gold, kind.Icon) { At = (Centre - 125, 90) });
        Panel.Add(new Text(Texts.CommentOn(name), TextStyle.Label(46)) { At = (60, FieldHeight + 52), Size = (PanelWidth - 120, 190), Wraps = true });
        if (kind == DecorationKind.Covers)
            Panel.Add(new SaveRow(816) { At = (52, 1126), Save = Save, Cancel = Close, IsBusy = IsBusy });
        else
            Panel.Add(new MainButton(Labels.Cards.Use, Tone.Green, 560, 164, 88) { At = (Centre - 280, 1118), Clicked = Use });
        AddStuds();
    }

    protected override void Appear()
    {
        base.Appear();
        picture.HangUp();
    }
}
