using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>Remembers on this machine which badges the player has seen, and tells how many have been earned since.</summary>
public sealed class BadgeNews(string folder) : Component
{
    /// <summary>Badges that the player has earned and not seen yet, as far as the card room has told.</summary>
    public static int Count;

    readonly string path = Path.Combine(folder, "badges.qntr");
    readonly HashSet<string> fresh = [];
    Badgs_Class? compared;
    bool hasChanged;

    public required NewsDot Dot { get; init; }

    /// <summary>Whose badges these are. The id itself would let anybody look into the player's card room.</summary>
    static string Owner => Secrets.Fingerprint(Server.Instance?.Quintar_ID ?? "");

    /// <summary>Their names.</summary>
    public IReadOnlySet<string> New => fresh;

    protected override void Update()
    {
        if (Server_Card_Scenes.BadgsClass != compared)
            Compare(Server_Card_Scenes.BadgsClass!);
        if (Dot.Count != fresh.Count)
            Count = Dot.Count = fresh.Count;
    }

    protected override void SwitchedOff() => Write();

    protected override void Quit() => Write();

    /// <summary>The player has seen it.</summary>
    public void See(string badge) => hasChanged |= fresh.Remove(badge);

    /// <summary>What a player has already who comes to this machine for the first time is nothing new.</summary>
    void Compare(Badgs_Class record)
    {
        // A new record would forget what the player has seen since the last one.
        Write();
        compared = record;
        string[] file = (SafeFile.Read(path) ?? "").Split('\n');
        // There once was the id itself.
        bool isFirst = file[0] != Owner && file[0] != Server.Instance?.Quintar_ID;
        hasChanged = file[0] != Owner;
        fresh.Clear();
        if (!isFirst)
            fresh.UnionWith(Earned(record).Where(one => !file.Contains(one.Tier)).Select(one => one.Badge));
    }

    void Write()
    {
        if (!Take(ref hasChanged))
            return;
        IEnumerable<string> seen = Earned(compared!).Where(one => !fresh.Contains(one.Badge)).Select(one => one.Tier);
        SafeFile.Write(path, string.Join('\n', [Owner, .. seen]));
    }

    static IEnumerable<(string Badge, string Tier)> Earned(Badgs_Class record) =>
        from tier in Tables.Badges.Tiers
        where tier.Value.Step > 0 && record.Text(tier.Value.Badge) == tier.Key
        select (tier.Value.Badge, tier.Key);
}
