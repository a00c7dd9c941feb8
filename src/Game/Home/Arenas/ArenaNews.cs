namespace Fortress.Game;

/// <summary>Tells on the button of the road through the arenas how many rewards wait there.</summary>
public sealed class ArenaNews(ArenaRewardPage arenas, MainData data) : Component
{
    (int, UseArenaRewards_Class?, bool, Claim?)? counted;

    protected override void Update()
    {
        var now = (data.cup, Server.UseArenaRewards_Data, arenas.Arena_Page.Shown, arenas.Claims.Awaited);
        if (now == counted)
            return;
        counted = now;
        ((IconButton)Object).News.Count = arenas.Waiting;
    }
}
