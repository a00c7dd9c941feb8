/*
 * Hands out the season's ticket for nothing, as an errand to the server, and keeps the shop in
 * step with it. State is worked out afresh from Server at each reading; Update compares it with
 * the last one and has the shop set up again on a change. A tap in the room starts Give, which
 * opens the granted page once the ticket is there.
 */
namespace Fortress.Game;

/// <summary>Gives the season's ticket away while the season runs, and sees its end.</summary>
public sealed class TicketGiver : Seller
{
    PagePlace page = null!;
    TicketState shown;
    DateTime counted;

    /// <summary>
    /// The end of the season is looked at first, so it hides a ticket that is owned. Missing season
    /// data counts as Offered.
    /// </summary>
    public static TicketState State =>
        !Server.IsCurrentSeason ? TicketState.SeasonOver :
        Server.userSeason_Data is { QuintarTicket: true } ? TicketState.Owned : TicketState.Offered;

    protected override void Created()
    {
        page = AddPage(() => new TicketGranted(Assets.MainData.userName ?? ""));
        Room.TicketTapped = () =>
        {
            if (State == TicketState.Offered && !page.Active && !IsBusy)
                Run(Give());
        };
        shown = State;
    }

    protected override void Update()
    {
        if (counted != TimeManager.TimeNow_FromServer)
            CountDown();
        if (shown != State)
            (shown, ShopManager.Start_initShop) = (State, true);
    }

    void CountDown()
    {
        counted = TimeManager.TimeNow_FromServer;
        TimeSpan? left = Server.CountDownSeason();
        Room.SeasonLeft = !Server.IsCurrentSeason ? Tables.Shop.SeasonTicket.EndedText
            : left is TimeSpan time ? TimeText.Write(time, Tables.Shop.SeasonTicket.LeftTexts) : "";
    }

    IEnumerable<Wait> Give()
    {
        Errand errand = Ask(new Errand
        {
            IsGift = true,
            Request = Server_Shop_Scenes.BuyPack,
            Values = [SeasonTicket.PackName],
            Question = Server.SeasonNow,
            Held = () => State == TicketState.Owned ? 1 : 0,
            // The season may have ended meanwhile.
            Made = () => Server.userSeason_Data!.QuintarTicket |= Server.IsCurrentSeason,
        }, Messages.Shop.Gift_Error);
        yield return Wait.For(errand);
        // State is read again because a season that ended during the wait leaves no ticket to
        // show. With |= a page that is already open stays open.
        page.Active |= errand.IsMade && State == TicketState.Owned;
    }
}
