namespace Fortress.Game;

/// <summary>Keeps what was chosen, or lets it be. While the server is asked, an hourglass takes the place of both buttons.</summary>
sealed class SaveRow : SceneObject
{
    const float Tallness = 150, Gap = 24;

    readonly TextButton save, cancel;

    public SaveRow(float width)
    {
        Size = (width, Tallness);
        float third = width / 3;
        SceneObject buttons = Add(new SceneObject { Size = Size });
        save = buttons.Add(new TextButton(Labels.Cards.Save, Tone.Green, width - third - Gap, Tallness, 82) { X = third + Gap, Clicked = () => Save!() });
        cancel = buttons.Add(new TextButton(Labels.Cards.Cancel, Tone.Red, third, Tallness, 72) { Clicked = () => Cancel!(), Always = true });
        buttons.Add(new Awaiting(() => IsBusy!()));
        Add(new Watch());
    }

    public required Action Save { get; init; }
    public required Action Cancel { get; init; }

    /// <summary>Whether something is chosen.</summary>
    public Func<bool> MaySave { get; init; } = () => true;

    /// <summary>Whether the server is being asked to keep it.</summary>
    public required Func<bool> IsBusy { get; init; }

    sealed class Watch : Component
    {
        protected override void Update()
        {
            var row = (SaveRow)Object;
            (row.save.Enabled, row.cancel.Enabled) = (!row.IsBusy() && row.MaySave(), !row.IsBusy());
        }
    }
}
