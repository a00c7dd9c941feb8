/*
 * Keeps the season box on the home screen and the two season pages in step with the player's
 * season record. Created sets up places that make their pages from the fields when needed, and
 * Update compares the present standing with the last one told, and passes it on only when it
 * differs. A tap on a reward comes back through Claim, which either offers the ticket or hands a
 * SeasonClaim to Claims. Without a current season the box is hidden and both pages are closed.
 */
namespace Fortress.Game;

public sealed partial class QuintarTicket_PageButton : Component
{
    public required MainData MainData { get; init; }
    public required RewardClaims Claims { get; init; }

    /// <summary>Leads to the ticket in the shop.</summary>
    public required Action GoToTicket { get; init; }

    /// <summary>On the home screen, as long as there is a season.</summary>
    public SeasonBox QuintarTicket_UIBox { get; } = new() { Name = nameof(QuintarTicket_UIBox), At = (26, 186), Active = false };

    /// <summary>The road with its rewards.</summary>
    public PagePlace QuintarTicket_RewardsPage { get; private set; } = null!;
    /// <summary>Offers the ticket to those who want what it opens.</summary>
    public PagePlace Buy_QuintarTicket_Page { get; private set; } = null!;

    /// <summary>
    /// Claim sets it before it opens the offer, whose page is made from it.
    /// </summary>
    SeasonReward wanted = null!;
    /// <summary>
    /// The server time of the last countdown; default makes Update count again.
    /// </summary>
    DateTime counted;
    /// <summary>
    /// The record that the rewards page was made from or last refreshed with. Claim and the check
    /// for another season go by it.
    /// </summary>
    userSeason shown = null!;
    (userSeason, int, bool, Claim?)? told;
    string timeLeft = "";

    static userSeason? Season => Server.IsCurrentSeason ? Server.userSeason_Data : null;

    protected override void Created()
    {
        // Season! holds only while there is a season, which is why Open checks for one before it
        // activates the place.
        QuintarTicket_RewardsPage = Object.Add(new PagePlace(() => new SeasonPage(shown = Season!, MainData.Avatar, timeLeft) { Claim = Claim, GetTicket = GoToTicket }));
        Buy_QuintarTicket_Page = Object.Add(new PagePlace(() => new TicketOfferPage(wanted) { Go = GoToTicket }));
    }

    protected override void Started() => SeasonDate_ConvertTime = true;

    /// <summary>
    /// The |= can only switch the page on: without a season, Active stays as it was.
    /// </summary>
    public void Open() => QuintarTicket_RewardsPage.Active |= Season is not null;

    protected override void Update()
    {
        if (Take(ref SeasonDate_ConvertTime))
            counted = default;
        if (counted != TimeManager.TimeNow_FromServer)
            CountDown();

        QuintarTicket_UIBox.Active = Season is not null;
        if (Season is not userSeason season)
        {
            QuintarTicket_RewardsPage.Close();
            Buy_QuintarTicket_Page.Close();
            return;
        }
        // Points still in Avilable_AddingScore are held back: with a UserScore of 120 and 30 held
        // back, the box shows 90.
        int score = QuintarTicket_UIBox.Score = season.UserScore - AdderGameRewards.Avilable_AddingScore;
        var standing = (season, score, season.QuintarTicket, Claims.Awaited);
        // Everything below runs only when the record, the score, the ticket or the awaited claim
        // has changed.
        if (standing == told)
            return;
        told = standing;
        // Counts by the held-back score, so the dot doesn't announce a reward before the box has
        // reached it. Rewards that need a ticket count only for its holder.
        QuintarTicket_UIBox.Waiting = Tables.Season.Rewards.Count(reward =>
            score >= Tables.Season.ScoreFor(reward.Number) && !season.IsReceived(reward.Number) && (season.QuintarTicket || !reward.NeedsTicket));
        if (QuintarTicket_RewardsPage.Page is not SeasonPage page)
            return;
        // A claim of another kind gives null here, and then no cell of the road is marked as
        // awaited.
        page.Awaited = (Claims.Awaited as SeasonClaim)?.Reward;
        // Of another season, or with the ticket of another machine, it would be another page.
        if ((shown.SeasonID, shown.QuintarTicket) == (season.SeasonID, season.QuintarTicket))
            page.Refresh(shown = season);
        else
            page.Close();
    }

    void CountDown()
    {
        counted = TimeManager.TimeNow_FromServer;
        // An unknown end gives an empty text, on which the page hides its clock. The field keeps
        // the text for a page made later.
        timeLeft = Server.CountDownSeason() is TimeSpan left ? TimeText.Write(left, Labels.Season.TimeLeft) : "";
        (QuintarTicket_RewardsPage.Page as SeasonPage)?.TimeLeft = timeLeft;
    }

    void Claim(SeasonReward reward)
    {
        if (reward.NeedsTicket && !shown.QuintarTicket)
        {
            wanted = reward;
            Buy_QuintarTicket_Page.Open();
        }
        else
            Claims.Take(new SeasonClaim(reward) { Ended = () => (QuintarTicket_RewardsPage.Page as SeasonPage)?.Settle(reward) });
    }
}
