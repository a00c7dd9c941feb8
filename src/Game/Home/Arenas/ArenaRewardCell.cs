/*
 * Shows one reward in a state derived from the player's cups and the server's record of what was
 * taken. The constructor builds the parts once, and Refresh sets their look from that state, so it
 * has to be called again after a claim. A tap either hands the reward to the callback or answers
 * with a small movement.
 */
namespace Fortress.Game;

/// <summary>A reward on the road through the arenas: ahead, to be claimed, or taken.</summary>
sealed class ArenaRewardCell : Button
{
    readonly ArenaReward reward;
    readonly MainData data;
    readonly Picture ground;
    readonly SceneObject content;
    readonly Picture picture;
    readonly Picture mark;
    bool wasClaimed;

    public ArenaRewardCell(ArenaReward reward, MainData data, Action<ArenaReward> claim)
    {
        (this.reward, this.data, Name) = (reward, data, reward.Name);
        ground = Add(new Picture("track/reward"));
        Size = ground.Size;
        content = Add(new SceneObject { Size = Size });
        bool chest = reward.Kind == "chest";
        picture = content.Add(new Picture(PictureOf.Reward(reward)));
        // The longer side becomes 118 or 92 and the other keeps its proportion: a coin picture of
        // 200 by 100 gets the scale .46 and ends as 92 by 46.
        float scale = (chest ? 118 : 92) / Math.Max(picture.Width, picture.Height);
        picture.Size = (picture.Width * scale, picture.Height * scale);
        picture.Middle = (Width / 2, chest ? Height / 2 : Height / 2 - 12);
        if (!chest)
            content.Add(new Text($"{reward.Amount}", TextStyle.Number(38, 4.5f) with { LeftToRight = true }) { At = (Width / 2, Height - 26) });
        picture.Add(new Awaiting(() => Server.Instance?.Errands.Has(reward.Name) == true, .42f));
        mark = Add(new Picture("marks/tick") { Active = false });
        Clicked = () =>
        {
            if (Waits)
                claim(reward);
            else if (IsClaimed)
                mark.Beat(1.4f);
            else
                this.Refuse();
        };
        // Set before the first Refresh, so that a reward taken earlier shows its tick at once. The
        // tick lands only when a claim came between two refreshes.
        wasClaimed = IsClaimed;
        Refresh();
    }

    /// <summary>Whether it can be claimed now.</summary>
    public bool Waits => IsReached && !IsClaimed;

    /// <summary>
    /// Without server data this counts as not claimed, whereas ArenaRewardPage.CanClaim then
    /// refuses, so a tap claims nothing.
    /// </summary>
    public bool IsClaimed => Server.UseArenaRewards_Data?.Bool(reward.Name) ?? false;

    bool IsReached => data.cup >= reward.Cups;

    public void Refresh()
    {
        ground.Texture = Waits ? "track/reward-ready" : "track/reward";
        picture.Grey = IsReached ? 0 : 1;
        content.Opacity = IsClaimed ? .45f : 1;
        mark.Active = IsClaimed || !IsReached;
        mark.Texture = IsClaimed ? "marks/tick" : "marks/padlock";
        mark.Size = IsClaimed ? (68, 68) : (42, 42);
        mark.Middle = IsClaimed ? (Width / 2, Height / 2) : (26, 26);
        if (IsClaimed && !wasClaimed)
            mark.Land();
        wasClaimed = IsClaimed;
    }

    /// <summary>
    /// Both grounds are named because Refresh can change one for the other while the cell is in
    /// use.
    /// </summary>
    protected override void Prepare(Textures textures) => _ = (textures["track/reward"], textures["track/reward-ready"]);
}
