using Fortress.Game;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class ConversationTests
{
    const string
        AsGuest = """
            C Guest_SignIn: MassageID DeviceUniqueID DeviceName DeviceModel DeviceOperatingSystem DeviceIP TimeZone MarketName
            S VerifySend_GuestSignIn: true
            S signin: {}
            C VerifySend_Signin: Verify_Send_Signin
            """,
        ByItself = """
            C autologin: MassageID QuintarID SessionID DeviceUniqueID DeviceIP TimeZone
            S VerifySend_auto_login: true
            S userdata: {}
            C VerifySend_user_data: VerifySend_userdata
            """;

    [Fact]
    public void A_guest_comes_home_by_these_words_and_the_next_start_by_nearly_the_same()
    {
        using Overheard first = new(), second = new();
        DirectoryInfo home;
        using (var game = GameRun.Start(overheard: first))
        {
            game.Tap(Labels.Account.Guest);
            home = game.Home;
            StayAWhile(game);
        }
        using (var game = GameRun.Start(home: home, overheard: second))
            StayAWhile(game);

        AssertSaid(AsGuest, first.Messages);
        AssertSaid(ByItself, second.Messages);
    }

    [Fact]
    public void A_code_is_tried_for_the_address_that_waits_also_once_that_is_forgotten()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        var file = new PendingEmailFile(game.Home.FullName);
        file.Write(new("somebody@example.com", DateTimeOffset.UtcNow));
        for (int tries = 1; tries <= 2; tries++)
        {
            (LoginController.VerifyCode_Login, Server.Login_SendEvent[1]) = ("123456", true);
            game.Until(() => game.Log.Count(line => line.EndsWith("has a wrong code")) == tries);
            file.Clear();
        }
    }

    /// <summary>Long enough to hear both pings.</summary>
    static void StayAWhile(GameRun game)
    {
        game.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        game.Pass(12);
    }

    /// <summary>These are all messages, and those of each paragraph came in this order.</summary>
    static void AssertSaid(string signIn, string[] messages)
    {
        string conversation = $$"""
            C GetTimeNow: Get_TimeNow
            S TimeNowFromServer: (time)

            C VS_Controller: MassageID APPVersion
            S VerifySend_VSController: true
            S VS_SupportCheck: Supported
            C VerifySend_VSSupportCheck: VerifySend_VS_SupportCheck
            {{signIn}}
            C CardList: MassageID QuintarID
            S VerifySend_Card_List: true
            S CardListdata: {}
            C VerifySend_CardList_data: VerifySend_CardListdata
            C GetBDFull: MassageID QuintarID
            S VerifySend_Get_BDFull: true
            S List_BDFull: {}
            C VerifySend_ListBDFull: Verify_Send_List_BDFull

            S disposableToken: {}
            C VerifySend_DisposableToken: VerifySend_Disposable_Token

            S MagicalObjectsdata: {}
            C VerifySend_MagicalObjects_data: VerifySend_MagicalObjectsdata

            S UseArenaRewardsData: {}
            C VerifySend_UseArenaRewards_Data: VerifySend_UseArenaRewardsData

            {{string.Join("\n\n", Enumerable.Range(1, 4).Select(place => $$"""
            S ChestDate{{place}}: {}
            C VerifySend_ChestDate_{{place}}: VerifySend_ChestDate{{place}}

            S ChestTime{{place}}: {}
            C VerifySend_ChestTime_{{place}}: VerifySend_ChestTime{{place}}
            """))}}

            S ResUserSeasonCreator: ActiveSeason
            C VerifySend_Res_UserSeasonCreator: VerifySend_ResUserSeasonCreator
            C GetUserSeasonData: MassageID DisposableToken SessionID QuintarID
            S VerifySend_Get_UserSeason_Data: true
            S UserSeasonData: {}
            C VerifySend_UserSeason_Data: VerifySend_UserSeasonData

            C /Ping Ping: Get_TimeNow
            S /Ping Pong: (time)

            C Ping: PingServer
            S Pong: Pong
            """;
        Assert.Equal(conversation.Split('\n', StringSplitOptions.RemoveEmptyEntries).Order(), messages.Order());
        Assert.All(conversation.Split("\n\n"), paragraph => Assert.Equal(paragraph.Split('\n'), messages.Where(paragraph.Split('\n').Contains)));
    }
}
