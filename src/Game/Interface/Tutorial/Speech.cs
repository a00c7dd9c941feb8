namespace Fortress.Game;

/// <summary>Somebody of the court speaks to the player: the general from the left, everybody else from the right.</summary>
public sealed class Speech : SceneObject
{
    const float Face = 412, BubbleWidth = 640, Margin = 60;

    readonly SceneObject speaker;
    readonly SceneObject bubble;

    /// <param name="dims">Whether everything else steps back into the dark, and waits there for the end of the speech.</param>
    public Speech(Bubble words, bool dims = true)
    {
        bool left = words.Speaker == "general";
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        if (dims)
            Add(new Control { Size = Size }).Add(new Scrim { Size = Size });
        bubble = Add(new SceneObject { Size = (BubbleWidth, 300), At = (left ? 404 : 36, 640), Pivot = (left ? 0 : 1, .5f) });
        bubble.Add(new Picture("speech/bubble") { Size = bubble.Size, ScaleX = left ? -1 : 1 });
        int lines = words.Text.Split("<br>").Length;
        bubble.Add(new Text(words.Text, TextStyle.Title(lines > 2 ? 50 : 58, 0) with { Colour = 0xFF3A1C4E })
        {
            At = (left ? 60 : 30, 12),
            Size = (BubbleWidth - 90, 270),
        });
        speaker = Add(new Picture($"speakers/{words.Speaker}") { Size = (Face, Face), Middle = (left ? 238 : 842, 780) });
        Next = Add(new TextButton(Labels.Home.Next, Tone.Green, 280, 124, 62) { At = (left ? 728 : 72, 906), Active = false });
        Add(new Entrance(left));
    }

    /// <summary>Moves below what the player should tap.</summary>
    public void MakeRoomFor(SceneObject target)
    {
        SKRect box = this.BoxOf(target);
        float top = bubble.Y - Margin, bottom = speaker.Y + Face + Margin;
        if (box.Bottom > top && box.Top < bottom)
            Y += box.Bottom - top;
    }

    /// <summary>Leads on where the player has only been told something.</summary>
    public TextButton Next { get; }

    sealed class Entrance(bool left) : Component
    {
        protected override void Started()
        {
            var speech = (Speech)Object;
            float x = speech.speaker.X;
            speech.speaker.X += left ? -500 : 500;
            speech.speaker.MoveTo(x, speech.speaker.Y, .32f, Ease.OutBack);
            speech.bubble.Scale = 0;
            speech.bubble.Tween(Property.Scale, (1.05f, 1.05f), .3f).After(.25f).Then(() => speech.bubble.ScaleTo(1, .15f));
        }
    }
}
