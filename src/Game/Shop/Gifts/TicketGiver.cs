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
        {
            counted = TimeManager.TimeNow_FromServer;
            CountDown(TimeManager.ToLocal(Server.userSeason_Data?.EndOfSeasonDate) - counted);
        }
        if (shown != State)
            (shown, ShopManager.Start_initShop) = (State, true);
    }

    /// <summary>The server's time comes in steps, so it may have jumped over the end.</summary>
    void CountDown(TimeSpan left)
    {
        if (Server.IsCurrentSeason && left.TotalSeconds < 1)
        {
            Server.IsCurrentSeason = false;
            Server.userSeason_Data?.QuintarTicket = false;
        }
        Room.SeasonLeft = Server.IsCurrentSeason ? TimeText.Write(left, Tables.Shop.SeasonTicket.LeftTexts) : Tables.Shop.SeasonTicket.EndedText;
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
