namespace Fortress.Game;

/// <summary>
/// Counts down the chest whose lock is opening: by the server's clock every three seconds, by the game's own in between. Asks the server
/// when it is done, and reckons what opening it at once costs.
/// </summary>
public sealed class ChestTimeManager : Component
{
    /// <summary>Seconds by which the server's time may be out of date.</summary>
    const int MostDelay = 60;

    static readonly string[] EndDates = ["ChesDate1", "ChesDate2", "ChesDate3", "ChesDate4"];

    public required MainData MainData { get; init; }

    readonly float[] ChestDate_Save = new float[4];

    protected override void Started()
    {
        CatchUp();
        Run(initChestTime());
        Run(Chest_TimeUpdater());
    }

    protected override void Update()
    {
        for (int i = 0; i < ChestDate_Save.Length; i++)
        {
            HomeChest chest = MainData.Chests[i];
            if (chest.ChesDate > 0 && chest.SecondsLeft > 0)
                CountDown(chest, i);
            if (chest.ChesDate != ChestDate_Save[i])
                TakeTime(chest, ChestDate_Save[i] = chest.ChesDate);
        }
    }

    /// <summary>Locks have gone on while the player was in another room. One that is open by now has a moment left, until the server says so.</summary>
    void CatchUp()
    {
        for (int i = 0; i < EndDates.Length; i++)
        {
            HomeChest chest = MainData.Chests[i];
            if (chest.ChesDate <= 0 || !HasEnd(EndDates[i]))
                continue;
            TimeSpan left = TimeManager.Until(TimeManager.ToLocal(Server.DSJson1!.Text(EndDates[i])));
            chest.ChesDate = Math.Min(chest.ChesDate, Math.Max(1, (float)left.TotalMilliseconds));
        }
    }

    /// <summary>The places are drawn when it is known how they stand: at once, or with the server's answer about the lock that is opening.</summary>
    IEnumerable<Wait> initChestTime()
    {
        yield return Wait.Until(() => MainData.DataReceived);
        yield return Seconds(1);
        int opening = Array.FindIndex(MainData.Chests, chest => chest.ChesStatus == HomeChest.Opening);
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

    /// <summary>
    /// The server has told the time a few seconds ago, so whatever is left by its clock, it isn't more than what the game has counted
    /// down to. A lock whose time is over is left to the server, which is asked once. So is one that suddenly takes much longer: somebody
    /// has set the server's clock back, and there is a most that a lock can take.
    /// </summary>
    void TakeEnd(int place, DateTime end)
    {
        HomeChest chest = MainData.Chests[place];
        TimeSpan left = TimeManager.Until(end);
        bool hasGrown = chest.SecondsLeft > 0 && left.TotalSeconds > chest.SecondsLeft + MostDelay;
        if (!hasGrown)
        {
            double most = chest.SecondsLeft > 0 || chest.ChesStatus == HomeChest.Opened ? chest.SecondsLeft : double.MaxValue;
            chest.ChesDate = Math.Max(0, 1000 * (float)Math.Min(left.TotalSeconds, most));
            if (left >= TimeSpan.Zero)
                return;
        }
        Server.Update_ChestTime[place] = true;
        Server.DSJson1!.Set(EndDates[place], null);
    }

    void CountDown(HomeChest chest, int place)
    {
        int before = (int)chest.SecondsLeft;
        chest.SecondsLeft -= Stage.Clock.Delta;
        int now = (int)chest.SecondsLeft;
        ChestButton.ChestTimerIsActive |= now % 60 > 0;
        if (now == before)
            return;
        Write(chest);
        Server.Update_ChestTime[place] |= now == 0;
    }

    static void TakeTime(HomeChest chest, float milliseconds)
    {
        if (milliseconds > 0)
        {
            chest.SecondsLeft = milliseconds / 1000;
            Write(chest);
            return;
        }
        (chest.SecondsLeft, chest.TimeLeft, chest.DMRQ_OPChest) = (0, "", 0);
        if (chest.ChesStatus == HomeChest.Opened)
            ChestButton.Off_ChestButton = false;
    }

    static void Write(HomeChest chest) =>
        (chest.TimeLeft, chest.DMRQ_OPChest) = (TimeText.Write(TimeSpan.FromSeconds((int)chest.SecondsLeft), Labels.Home.ChestTimes), chest.PriceNow);
}

/// <summary>Writes how long the lock of a chest still takes. The text beats through the last minute.</summary>
public sealed class Countdown(HomeChest place) : Component
{
    const int LastMinute = 60;

    protected override void Update()
    {
        var text = (TimeText)Object;
        if (text.Time == place.TimeLeft || place.TimeLeft == "")
            return;
        text.Time = place.TimeLeft;
        if (place.SecondsLeft < LastMinute)
            text.Beat(1.06f, .3f);
    }
}
