namespace Fortress.Game;

/// <summary>Somebody of the court speaks to the player: the general from the left, everybody else from the right.</summary>
public sealed class Speech : SceneObject
{
    const float Face = 412, BubbleWidth = 640, Margin = 60, Aside = 500;

    readonly SceneObject speaker;
    readonly SceneObject bubble;
    readonly string name;
    readonly float place;

    /// <param name="isThere">Whether who speaks has stood there already, and only says something else.</param>
    public Speech(Bubble words, bool isThere = false)
    {
        name = words.Speaker;
        bool left = name == "general";
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        bubble = Add(new SceneObject { Size = (BubbleWidth, 300), At = (left ? 404 : 36, 640), Pivot = (left ? 0 : 1, .5f), Scale = 0 });
        bubble.Add(new Picture("speech/bubble") { Size = bubble.Size, ScaleX = left ? -1 : 1 });
        int lines = words.Text.Split("<br>").Length;
        bubble.Add(new Text(words.Text, TextStyle.Title(lines > 2 ? 50 : 58, 0) with { Colour = 0xFF3A1C4E })
        {
            At = (left ? 60 : 30, 12),
            Size = (BubbleWidth - 90, 270),
        });
        speaker = Add(new Picture($"speakers/{name}") { Size = (Face, Face), Middle = (left ? 238 : 842, 780) });
        place = speaker.X;
        if (!isThere)
            speaker.X = Outside;
        Next = Add(new TextButton(Labels.Home.Next, Tone.Green, 280, 124, 62) { At = (left ? 728 : 72, 906), Active = false });
        Add(new Entrance());
    }

    /// <summary>Moves below what the player should tap.</summary>
    public void MakeRoomFor(SceneObject target)
    {
        SKRect box = this.BoxOf(target);
        float top = bubble.Y - Margin, bottom = speaker.Y + Face + Margin;
        if (box.Bottom > top && box.Top < bottom)
            Y += box.Bottom - top;
    }

    /// <summary>Whether all of it can be read.</summary>
    public bool IsSaid { get; private set; }

    /// <summary>Leads on where the player has only been told something.</summary>
    public TextButton Next { get; }

    /// <summary>Falls silent. Returns whether who speaks now is also the next to speak, and stays.</summary>
    public bool End(string? next)
    {
        Next.Active = false;
        bubble.ScaleTo(0, .12f, Ease.InQuad);
        if (next == name)
            return true;
        Name = "Leaving";
        speaker.MoveTo(Outside, speaker.Y, .25f, Ease.InQuad).Then(Destroy);
        return false;
    }

    float Outside => place + (name == "general" ? -Aside : Aside);

    /// <summary>Nobody speaks before he can be seen.</summary>
    sealed class Entrance : Component
    {
        protected override void Started() => Run(Enter());

        IEnumerable<Wait> Enter()
        {
            yield return Wait.Until(() => Stage.Textures.AreReady, atMost: .5f);
            var speech = (Speech)Object;
            if (speech.speaker.X != speech.place)
            {
                speech.speaker.MoveTo(speech.place, speech.speaker.Y, .32f, Ease.OutBack);
                yield return Seconds(.25f);
            }
            yield return Wait.For(speech.bubble.ScaleTo(1.05f, .3f));
            speech.IsSaid = true;
            speech.bubble.ScaleTo(1, .15f);
        }
    }
}
