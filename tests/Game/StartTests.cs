using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class StartTests
{
    [Fact]
    public void A_guest_comes_in_and_the_next_start_signs_in_by_itself()
    {
        DirectoryInfo home;
        string? id;
        using (var first = GameRun.Start())
        {
            first.Until(() => LoginController.ShowWelcom_Page);
            Server.Send_CreatGuestAccount = true;
            first.Until(() => Server.userSeason_Data is not null && Server.BD_Full_List is not null);
            first.Pass(1);
            (home, id) = (first.Home, Server.Instance!.Quintar_ID);
        }

        using var second = GameRun.Start(home: home);
        second.Until(() => Server.userSeason_Data is not null && Server.BD_Full_List is not null);
        Assert.False(LoginController.ShowWelcom_Page);
        Assert.Equal(id, Server.DSJson1!.QuintarID);
        Assert.Equal("ECHDCard1", second.World.Assets.CardPageData.Text("ECHDcard"));
        Assert.Equal(Server.DSJson1.coin, second.World.Assets.MainData.coin);
        Assert.Equal(HomeChest.NotChest, second.World.Assets.MainData.Chests[3].ChesStatus);
    }

    [Fact]
    public void A_request_whose_confirmations_are_lost_is_sent_again_and_acted_on_once()
    {
        int players = 0;
        using var game = GameRun.Start(_ => players++);
        game.Server.Play(Prank.Lost, "VerifySend_GuestSignIn", times: 3);
        game.Until(() => LoginController.ShowWelcom_Page);

        Server.Send_CreatGuestAccount = true;
        game.Until(() => Server.DSJson1 is not null);
        game.Pass(5);
        Assert.Equal(1, players);
    }

    [Fact]
    public void An_event_that_cant_be_read_changes_nothing_and_the_next_one_counts()
    {
        using var game = GameRun.Start();
        game.Until(() => LoginController.ShowWelcom_Page);
        Server.Send_CreatGuestAccount = true;
        game.Until(() => Server.userSeason_Data is not null);

        game.Server.Play(Prank.Unreadable, "Profile_Data");
        Server.GetProfileData_SendEvent = true;
        game.Pass(2);
        Assert.Null(Server.Profile_Data);

        Server.GetProfileData_SendEvent = true;
        game.Until(() => Server.Profile_Data is not null);
        Assert.True(ProfileManager.Active_ProfilePage);
    }

    [Fact]
    public void A_lost_connection_is_told_and_nothing_is_sent_any_more()
    {
        using var game = GameRun.Start();
        game.Until(() => LoginController.ShowWelcom_Page);
        game.Server.DropConnections();
        game.Until(() => !DesconnectPage_Controller.IsConnected_MainServer);
        Assert.True(ConnectionManager.Error_NotConnectin);

        Server.Send_CreatGuestAccount = true;
        game.Pass(20);
        Assert.Null(Server.DSJson1);
        Assert.False(DesconnectPage_Controller.IsConnected_MainServer);
    }

    [Fact]
    public void An_old_version_is_sent_to_the_update_page_before_anybody_signs_in()
    {
        using var game = GameRun.Start(oldestVersion: new(2, 0));
        game.Until(() => UpdatePage.UpdatePage_Active);
        game.Pass(1);
        Assert.False(LoginController.ShowWelcom_Page);
    }

    [Theory]
    [InlineData("2024-03-01T20:30:00Z")]
    [InlineData("2024-03-01T20:30:00")]
    [InlineData("2024-03-02T00:00:00+03:30")]
    public void The_servers_dates_are_universal_time(string date) =>
        Assert.Equal(new DateTime(2024, 3, 1, 20, 30, 0, DateTimeKind.Utc), TimeManager.ToLocal(date).ToUniversalTime());
}
