/*
 * Shows a speaker's picture beside a bubble of words, which pops open once, when the Opening
 * component starts.
 */
namespace Fortress.Game;

/// <summary>Somebody of the court speaks to the player.</summary>
public sealed class Speech : SceneObject
{
    const float Pulse = 1.05f, PulseSeconds = .3f;

    readonly SceneObject bubble;

    public Speech(Bubble words)
    {
        Size = (1000, 320);
        // The pivot on the right edge, next to the speaker, makes the bubble grow out from his
        // side.
        bubble = Add(new SceneObject { Size = (760, 250), At = (0, 36), Pivot = (1, .5f) });
        bubble.Add(new Picture("panels/box") { Size = bubble.Size });
        bubble.Add(new Text(words.Text, TextStyle.Label(44)) { At = (36, 20), Size = (640, 210), Wraps = true });
        Add(new Picture($"speakers/{words.Speaker}") { Size = (300, 300), At = (700, 0) });
        Add(new Opening());
    }

    sealed class Opening : Component
    {
        protected override void Started()
        {
            SceneObject bubble = ((Speech)Object).bubble;
            bubble.Scale = .3f;
            // Overshoots to 1.05 in .3 s, then settles at 1 in .15 s.
            bubble.ScaleTo(Pulse, PulseSeconds).Then(() => bubble.ScaleTo(1, PulseSeconds / 2));
        }
    }
}
