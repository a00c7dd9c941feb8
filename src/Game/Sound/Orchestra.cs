using MeltySynth;

namespace Fortress.Game.Sound;

/// <summary>The recorded instruments in Assets/band.sf2, by the names of the band.</summary>
static class Orchestra
{
    const int Program = 0xC0, Bend = 0xE0, Semitone = 4096;
    const int Strength = 100;

    // Notes are let go between two such parts.
    const int Part = 256;

    // Seconds until a note that slides has reached its pitch.
    const float Slide = .09f;

    static readonly SynthesizerSettings Settings = new(SoundClip.Rate) { EnableReverbAndChorus = false, MaximumPolyphony = 8 };

    static SoundFont Recorded => field ??= new(Path.Combine(AppContext.BaseDirectory, "Assets", "band.sf2"));

    /// <summary>
    /// Writes a note that is held for so many seconds and then dies away, and returns its length. Half a pitch is a quarter-tone.
    /// </summary>
    /// <param name="slide">So many semitones it comes from below.</param>
    public static int Play(string instrument, float pitch, float seconds, float slide, Span<float> note)
    {
        int key = (int)MathF.Round(pitch);
        // Clips may be made side by side, so each note has a player of its own.
        var player = new Synthesizer(Recorded, Settings);
        player.ProcessMidiMessage(0, Program, Recorded.Presets.First(preset => preset.Name == instrument).PatchNumber, 0);
        Tune(pitch - slide);
        player.NoteOn(0, key, Strength);

        Span<float> left = stackalloc float[Part], right = stackalloc float[Part];
        int length = 0;
        for (bool held = true; player.ActiveVoiceCount > 0 && length + Part <= note.Length; length += Part)
        {
            if (held && length >= seconds * SoundClip.Rate)
            {
                held = false;
                player.NoteOff(0, key);
            }
            float way = 1 - length / (Slide * SoundClip.Rate);
            if (slide > 0 && way > -.1f)
                Tune(pitch - slide * Math.Max(way, 0));
            player.Render(left, right);
            for (int i = 0; i < Part; i++)
                note[length + i] = left[i] + right[i];
        }
        return length;

        void Tune(float pitch)
        {
            int bend = 2 * Semitone + (int)((pitch - key) * Semitone);
            player.ProcessMidiMessage(0, Bend, bend & 127, bend >> 7);
        }
    }
}
