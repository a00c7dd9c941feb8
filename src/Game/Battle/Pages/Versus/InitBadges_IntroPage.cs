namespace Fortress.Game;

/// <summary>Pins on the badges of both players, one after the other.</summary>
public sealed class InitBadges_IntroPage(GameSceneData GameSceneData, VersusPage page) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool Init_BadgIcon;

    protected override void Started() => Init_BadgIcon = false;

    protected override void Update()
    {
        if (Take(ref Init_BadgIcon))
            Run(InitBadges());
    }

    IEnumerable<Wait> InitBadges()
    {
        string?[] names = [.. GameSceneData.Player.Badges, .. GameSceneData.Opponent.Badges];
        Badge[] badges = [.. page.Player.Badges, .. page.Opponent.Badges];
        for (int i = 0; i < badges.Length; i++)
            badges[i].Tier = Worn(names[i]);
        for (int i = 0; i < badges.Length; i++)
        {
            yield return Seconds(.1f);
            badges[i].Active = names[i] is not null;
            badges[i].Land(1.8f);
            yield return Seconds(.05f);
        }
        Server_Game_Scene.Start_Game[5] = true;
    }

    /// <summary>In a battle nobody sees that a badge is still to be earned: it looks like its first step.</summary>
    public static string? Worn(string? name) =>
        Tables.Badges.Tiers.TryGetValue(name ?? "", out (string Badge, int Step) tier) && tier.Step == 0
            ? Tables.Badges.Tiers.First(one => one.Value == (tier.Badge, 1)).Key
            : name;
}
