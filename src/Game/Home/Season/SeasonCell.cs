namespace Fortress.Game;

/// <summary>A reward of the season: ahead, to be claimed, waiting for the ticket, or taken.</summary>
public sealed class SeasonCell : Button
{
    const float Inside = 14, ButtonHeight = 76;

    readonly SeasonReward reward;
    userSeason season;
    readonly Picture ground;
    readonly SceneObject content;
    readonly Picture picture;
    readonly Text amount, name;
    readonly Picture mark;
    readonly string look;

    /// <summary>Where its button lies. Few rewards ever have one.</summary>
    readonly SceneObject foot;
    TextButton? button;

    public SeasonCell(SeasonReward reward, userSeason season)
    {
        (this.reward, this.season, Name) = (reward, season, $"Reward{reward.Number}");
        look = $"season/{(reward.NeedsTicket ? "ticket" : "free")}{(IsGreat(reward.Step) ? "-great" : "")}";
        ground = Add(new Picture(look));
        Size = ground.Size;
        content = Add(new SceneObject { Size = Size });
        (float pictureRoom, float tallest) = IsGreat(reward.Step) ? (190f, 184f) : (150f, 118f);
        // What is won lies on the outer side, its words towards the road.
        float middle = reward.NeedsTicket ? Inside + pictureRoom / 2 : Width - Inside - pictureRoom / 2;
        float words = reward.NeedsTicket ? Inside + pictureRoom : Inside + 26;
        float room = Width - pictureRoom - 2 * Inside - 26;
        picture = content.Add(new Picture(PictureOf.Reward(reward)).Fit(pictureRoom * .92f, tallest));
        picture.Middle = (middle, Height / 2);
        float size = IsGreat(reward.Step) ? 68 : 56;
        amount = content.Add(new Text(AmountOf(reward), TextStyle.Number(size, 4.5f) with { Letters = Palette.AmountLetters, LeftToRight = true }) { X = words, Size = (room, size * 1.2f) });
        name = content.Add(new Text(NameOf(reward), TextStyle.Label(amount.Value.Length > 0 ? 31 : IsGreat(reward.Step) ? 42 : 38, 3)) { X = words, Width = room });
        foot = Add(new SceneObject { Size = (Math.Min(room, 224), ButtonHeight) });
        foot.X = words + (room - foot.Width) / 2;
        foot.Add(new Awaiting(() => IsAwaited, .42f));
        mark = Add(new Picture("marks/tick") { Active = false });
        Clicked = Tap;
        Refresh(season);
    }

    /// <summary>What a tap does as long as the reward waits.</summary>
    public required Action<SeasonReward> Claim { get; init; }

    /// <summary>The player has claimed it, and it isn't here yet.</summary>
    public bool IsAwaited
    {
        get;
        set
        {
            field = value;
            Refresh(season);
        }
    }

    bool IsClaimed => season.IsReceived(reward.Number);
    bool IsReached => season.UserScore >= Tables.Season.ScoreFor(reward.Number);
    bool IsReady => season.IsWaiting(reward.Number) && !IsAwaited;
    bool LacksTicket => reward.NeedsTicket && !season.QuintarTicket;

    /// <summary>The rewards of every fifth step are greater than the others.</summary>
    public static bool IsGreat(int step) => step % 5 == 0;

    /// <summary>Shows how it stands in this record.</summary>
    public void Refresh(userSeason now)
    {
        season = now;
        bool ready = season.IsWaiting(reward.Number);
        if (IsReady)
            button ??= foot.Add(MakeButton());
        button?.Active = IsReady;
        ground.Texture = ready && !LacksTicket ? $"{look}-ready" : look;
        content.Opacity = IsClaimed ? .38f : 1;
        // A grey reward tempts nobody: what is still ahead only lies in the dusk.
        picture.Tint = IsReached ? SKColors.White : 0xFF8E8EA8;
        Arrange(ready ? ButtonHeight + 4 : 0);

        mark.Active = !ready;
        mark.Texture = IsClaimed ? "marks/tick" : "marks/padlock";
        mark.Size = IsClaimed ? (66, 66) : (40, 40);
        mark.Middle = IsClaimed ? (picture.X + picture.Width / 2, Height / 2) : (reward.NeedsTicket ? Width - 34 : 34, 34);
    }

    TextButton MakeButton() => LacksTicket
        ? new TextButton(Labels.Season.Ticket, Tone.Gold, foot.Width, ButtonHeight, 42, "icons/season") { Clicked = Tap }
        : new TextButton(Labels.Season.Claim, Tone.Green, foot.Width, ButtonHeight, 46) { Clicked = Tap };

    /// <summary>Puts amount, name and button in the middle of the cell.</summary>
    /// <param name="room">For the button.</param>
    void Arrange(float room)
    {
        bool counts = amount.Value.Length > 0, tall = room == 0 || IsGreat(reward.Step);
        name.Active = !counts || room == 0;
        // A single thing has a name of two lines, where there is room: what it is, and which one.
        name.Value = counts || !tall ? NameOf(reward) : string.Join("<br>", NameOf(reward).Split(' ', 2));
        float first = counts ? amount.Height : 0, second = !name.Active ? 0 : counts ? 42 : tall ? 104 : 50;
        amount.Y = (Height - first - second - room) / 2;
        (name.Y, name.Height) = (amount.Y + first, second);
        foot.Y = name.Y + second + 2;
    }

    /// <summary>The player has seen what it was: now it is ticked off.</summary>
    public void Settle()
    {
        Refresh(season);
        if (!IsClaimed)
            return;
        picture.Beat(1.3f, .3f);
        mark.Land();
    }

    /// <summary>It lies on this one as soon as it has been claimed.</summary>
    protected override void Prepare(Textures textures) => _ = textures[look];

    void Tap()
    {
        if (IsReady)
            Claim(reward);
        else if (IsClaimed || IsAwaited)
            mark.Beat(1.4f);
        else
            this.Refuse();
    }

    static string AmountOf(SeasonReward reward) => reward.Value > 1 ? $"{reward.Value}" : "";

    static string NameOf(SeasonReward reward) => reward.Type switch
    {
        "Coin_RW" => Labels.Shop.Coins,
        "Gem_RW" => Labels.Shop.Gems,
        _ when reward.SuperCards is RarityRules kind => Labels.SuperCard(kind.Rarity),
        _ when reward.Name.Length > 0 => Tables.Badges.Decorations.Find(reward.Name)!.Title,
        _ => Tables.Chests.Kind(reward.Type).NameFa,
    };
}
