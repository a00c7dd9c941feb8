namespace Fortress.Game;

/// <summary>A solid button: its face sinks under the finger, with all that lies on it, and turns to slate when it does nothing.</summary>
public abstract class PaintedButton : Button
{
    readonly string folder;
    readonly float lip;
    readonly Picture body;
    (Tone, bool) shown;

    /// <param name="folder">Of its pictures.</param>
    /// <param name="lip">How much of its height the edge below the face takes.</param>
    protected PaintedButton(string folder, Tone tone, float width, float height, float lip)
    {
        this.folder = folder;
        this.lip = height * lip;
        Size = (width, height);
        Tone = tone;
        body = Add(new Picture($"{folder}/{tone.Name}") { Size = Size });
        Face = Add(new SceneObject { Size = (width, height - this.lip) });
    }

    public Tone Tone { get; set; }

    /// <summary>What lies on it.</summary>
    protected SceneObject Face { get; }

    /// <summary>Puts text and icon in the middle of the face, in the ink of the tone that is shown.</summary>
    protected virtual void Arrange(Tone tone)
    {
    }

    /// <summary>What is only in the way of a second click stays still.</summary>
    protected override void TouchedTooSoon()
    {
        if (Costs)
            this.Shake();
    }

    protected override void Prepare(Textures textures)
    {
        foreach (string tone in (string[])[Tone.Name, Tone.Slate.Name])
            _ = (textures[$"{folder}/{tone}"], textures[$"{folder}/{tone}-pressed"]);
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        Tone tone = Enabled ? Tone : Tone.Slate;
        if (shown != (tone, IsPressed))
        {
            shown = (tone, IsPressed);
            body.Texture = $"{folder}/{tone.Name}{(IsPressed ? "-pressed" : "")}";
            Face.Y = IsPressed ? lip * .75f : 0;
        }
        Arrange(tone);
    }
}
