namespace Fortress.Game;

/// <summary>Counts down the chest whose lock is opening, asks the server when it is done, and reckons what opening it at once costs.</summary>
public sealed class ChestTimeManager : Component
{
    public required MainData MainData { get; init; }

    readonly float[] ChestDate_Save = new float[4];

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

    void CountDown(HomeChest chest, int place)
    {
        int before = (int)chest.SecondsLeft;
        chest.SecondsLeft -= Stage.Clock.Delta;
        int now = (int)chest.SecondsLeft;
        ChestButton.ChestTimerIsActive |= now % 60 > 0;
        if (now == before && chest.TimeLeft != "")
            return;
        chest.TimeLeft = Write(now);
        Server.Update_ChestTime[place] |= now == 0;
    }

    /// <summary>The two largest of hours, minutes and seconds.</summary>
    static string Write(int seconds) => seconds switch
    {
        >= 3600 => $"{seconds / 3600}ساعت{seconds / 60 % 60}دقیقه",
        >= 60 => $"{seconds / 60}دقیقه{seconds % 60}ثانیه",
        _ => $"{seconds}ثانیه",
    };

    static void TakeTime(HomeChest chest, float milliseconds)
    {
        if (milliseconds > 0)
        {
            chest.SecondsLeft = milliseconds / 1000;
            chest.DMRQ_OPChest = Tables.Chests.GemsFor(TimeSpan.FromMilliseconds(milliseconds));
            return;
        }
        (chest.SecondsLeft, chest.TimeLeft, chest.DMRQ_OPChest) = (0, "", 0);
        if (chest.ChesStatus == HomeChest.Opened)
            ChestButton.Off_ChestButton = false;
    }
}
