namespace Fortress.Game;

/// <summary>Gives the season's ticket away while the season runs, and sees its end.</summary>
public sealed class TicketGiver : Seller
{
    PagePlace page = null!;
    TicketState shown;
    DateTime counted;

    public static TicketState State =>
        !Server.IsCurrentSeason ? TicketState.SeasonOver :
        Server.userSeason_Data is { QuintarTicket: true } ? TicketState.Owned : TicketState.Offered;

    protected override void Created()
    {
        page = AddPage(() => new TicketGranted(Assets.MainData.userName ?? ""));
        Room.TicketTapped = () =>
        {
            if (State == TicketState.Offered && !page.Active)
                Till.Give(SeasonTicket.PackName, Give);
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

    void Give()
    {
        // The season may have ended meanwhile.
        if (State != TicketState.Offered)
            return;
        Server.userSeason_Data!.QuintarTicket = true;
        page.Open();
    }
}
