namespace Fortress.Game.Sound;

/// <summary>Everything that a scene lets you hear: the players of its sounds, by the names of the sound table.</summary>
/// <param name="music">The piece whose notes all jingles take, where the scene has several.</param>
public sealed class SceneSounds(string scene, string? music = null) : SceneObject
{
    const float MusicFade = .6f, JingleFade = .2f;

    readonly SoundClip[] clips = SoundTable.Clips(scene, music);
    readonly Dictionary<string, Rotation> served = [];

    /// <summary>
    /// Plays the clip of this name if somebody has raised the flag, and lowers that. Several clips of one name take turns. Called in each
    /// frame, the first of which makes the clips ready.
    /// </summary>
    /// <param name="isSeen">What happens where nobody sees it is not heard either.</param>
    public void Serve(ref bool flag, string clip, bool isSeen = true)
    {
        Rotation sounds = Served(clip);
        if (flag && isSeen)
            sounds.Play();
        flag = false;
    }

    /// <summary>Where each rarity has a clip of its own, the flag tells which one is asked for.</summary>
    public void Serve(ref Rarity? flag, string clip)
    {
        SoundPlayer[] sounds = Served(clip).Players;
        if (flag is Rarity rarity)
            sounds[(int)rarity].Play();
        flag = null;
    }

    /// <summary>Each place on the battlefield has a flag and a clip of its own, and is heard from where it lies.</summary>
    public void Serve(bool[] flags, string clip)
    {
        SoundPlayer[] sounds = Served(clip).Players;
        for (int place = 0; place < flags.Length; place++)
        {
            if (!flags[place])
                continue;
            flags[place] = false;
            sounds[place].Side = Board.HeardFrom(place + 1);
            sounds[place].Play();
        }
    }

    /// <summary>Lets what was served under this name die away.</summary>
    public void Hush(string clip) => Array.ForEach(Served(clip).Players, player => player.Stop());

    Rotation Served(string clip) => served.TryGetValue(clip, out Rotation? sounds) ? sounds
        : served[clip] = new(Stage!.Clock, Clip(clip) is null ? Players(clip) : [Player(clip)]);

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
