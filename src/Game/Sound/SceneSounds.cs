namespace Fortress.Game.Sound;

/// <summary>Everything that a scene lets you hear: the players of its sounds, by the names of the sound table.</summary>
/// <param name="music">The piece whose notes all jingles take, where the scene has several.</param>
public sealed class SceneSounds(string scene, string? music = null) : SceneObject
{
    const float MusicFade = .6f, JingleFade = .2f;

    readonly SoundClip[] clips = [.. SoundTable.Clips(scene, music)];

    /// <summary>The clip of this name, or null if there is none.</summary>
    public SoundClip? Clip(string name) => Array.Find(clips, clip => clip.Name == name);

    /// <summary>A new player for the clip of this name.</summary>
    public SoundPlayer Player(string name) =>
        Player(Clip(name) ?? throw new ArgumentException($"The scene \"{scene}\" has no sound \"{name}\".", nameof(name)));

    /// <summary>New players for a whole list of clips, in the order of their numbers.</summary>
    public SoundPlayer[] Players(string name) => [.. clips.Where(clip => clip.Name.StartsWith(name + " ")).Select(Player)];

    SoundPlayer Player(SoundClip clip) => Add(new SoundPlayer
    {
        Clip = clip,
        FadeOut = clip.IsMusic ? MusicFade : JingleFade,
    });
}
