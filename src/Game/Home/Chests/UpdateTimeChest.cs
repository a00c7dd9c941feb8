namespace Fortress.Game;

/// <summary>Reckons every three seconds, by the server's clock, how long each lock still takes. The countdown follows that.</summary>
public sealed class UpdateTimeChest : Component
{
    static readonly string[] EndDates = ["ChesDate1", "ChesDate2", "ChesDate3", "ChesDate4"];

    public required MainData maindata { get; init; }

    protected override void Started()
    {
        Run(initChestTime());
        Run(Chest_TimeUpdater());
    }

    /// <summary>The places are drawn when it is known how they stand: at once, or with the server's answer about the lock that is opening.</summary>
    IEnumerable<Wait> initChestTime()
    {
        yield return Wait.Until(() => maindata.DataReceived);
        yield return Seconds(1);
        int opening = Array.FindIndex(maindata.Chests, chest => chest.ChesStatus == HomeChest.Opening);
        if (opening < 0)
            ChestPlace_Init.StartInit_ChestPlace = true;
        else
            Server.Update_ChestTime[opening] = true;
    }

    IEnumerable<Wait> Chest_TimeUpdater()
    {
        while (true)
        {
            yield return Wait.Until(() => EndDates.Any(HasEnd));
            DateTime[] ends = [.. EndDates.Select(name => TimeManager.ToLocal(Server.DSJson1!.Text(name)))];
            yield return Seconds(3);
            for (int i = 0; i < ends.Length; i++)
            {
                if (HasEnd(EndDates[i]))
                    TakeEnd(i, ends[i]);
            }
            yield return Seconds(.1f);
        }
    }

    static bool HasEnd(string name) => Server.DSJson1?.Text(name) is not null;

    /// <summary>A lock whose time is over is left to the server, which is asked once.</summary>
    void TakeEnd(int place, DateTime end)
    {
        double left = (end - TimeManager.TimeNow_FromServer).TotalMilliseconds;
        maindata.Chests[place].ChesDate = Math.Max(0, (float)left);
        if (left >= 0)
            return;
        Server.Update_ChestTime[place] = true;
        Server.DSJson1!.Set(EndDates[place], null);
    }
}
