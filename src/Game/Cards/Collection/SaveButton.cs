namespace Fortress.Game;

/// <summary>Keeps what was chosen. It is grey while there is nothing to keep, and while the server is asked.</summary>
sealed class SaveButton : TextButton
{
    public SaveButton(float width, float size) : base(Labels.Cards.Save, Tone.Green, width, 150, size) => Add(new Watch());

    public required Func<bool> MaySave { get; init; }

    sealed class Watch : Component
    {
        protected override void Update() => ((SaveButton)Object).Enabled = ((SaveButton)Object).MaySave();
    }
}
