using Fortress.LocalServer;
using static Fortress.Game.Answer;

namespace Fortress.Game;

// The way from the first word to the home screen: the time, the version, and all that the loading page waits for.
public sealed partial class Server
{
    /// <summary>What the loading page waits for: level icon, arena button, cup icon, chest places, season.</summary>
    public static bool Load1, Load2, Load3, Load4, Load5;

    /// <summary>Loading has been completed in this run.</summary>
    public static bool IsLoad;

    public static readonly Request
        VersionCheck = new("VS_Controller", "VerifySend_VSController", "APPVersion") { WaitBefore = .02f },
        NewDay = new("ReFreshShop_NewDay", "VerifySend_NewDay_ReFreshShop", SessionID, QuintarID) { WaitBefore = .02f };

    DateTime dayOfShop;

    IEnumerable<Answer> Greetings =>
    [
        new("TimeNowFromServer", TimeManager.Take),
        new("VS_SupportCheck", "VerifySend_VSSupportCheck", "VerifySend_VS_SupportCheck", Long, Text(TakeVersionCheck)),
        new(ILine.Refused, Text(reason =>
        {
            if (reason == GameServer.WrongToken)
                Fault = new InvalidDataException(reason);
        })),
        new("is_Server_Updating", null, "", Long, _ => UpdatePage.ServerUpdatePage_Active = true),
    ];

    protected override IEnumerable<Wait> Greet()
    {
        LoadPageController.Loading_Number = 1;
        Say("GetTimeNow", "Get_TimeNow");
        Run(Knock(VersionCheck, settings.VS_APP));
        yield return Wait.Until(() => TimeManager.IsKnown);
        dayOfShop = TimeManager.TimeNow_FromServer;
    }

    void TakeVersionCheck(string verdict)
    {
        if (verdict == "Supported")
            Run(getData());
        else if (verdict == "UnSupported")
            UpdatePage.UpdatePage_Active = true;
    }

    void WelcomeNewDay()
    {
        if (dayOfShop == default || dayOfShop.Day == TimeManager.TimeNow_FromServer.Day)
            return;
        dayOfShop = TimeManager.TimeNow_FromServer;
        Deliver(NewDay);
    }

    /// <summary>Everything on the home screen is ready to be seen.</summary>
    static void LoadComplate()
    {
        IsLoad = true;
        LoadPageController.Loading_Number = 4;
    }
}

/// <summary>The loading page of the home screen.</summary>
public sealed partial class LoadPageController
{
    /// <summary>How far the start has come: 1 connected, 2 signing in, 3 the player is known, 4 all is ready.</summary>
    public static int Loading_Number;
    /// <summary>Asks for the short loading page of the way back home.</summary>
    public static bool Local_Loading;
}
