using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

[Collection(nameof(GameRun))]
public class StartTests
{
    [Fact]
    public void A_guest_comes_in_and_the_next_start_signs_in_by_itself()
    {
        DirectoryInfo home = Scratch.Folder();
        string? id;
        using (var first = GameRun.Start(home: home))
        {
            first.Tap(Labels.Account.Guest);
            first.Until(() => Server.IsLoad);
            first.Pass(1);
            id = Server.Instance!.Quintar_ID;
        }

        using var second = GameRun.Start(home: home);
        second.Until(() => Server.IsLoad && Server.BD_Full_List is not null);
        Assert.False(second.Reads(Labels.Account.Guest));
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
        game.Tap(Labels.Account.Guest);
        game.Until(() => Server.DSJson1 is not null);
        game.Pass(5);
        Assert.Equal(1, players);
    }

    [Fact]
    public void An_event_that_cant_be_read_changes_nothing_and_the_next_one_counts()
    {
        using var game = GameRun.Start();
        game.Tap(Labels.Account.Guest);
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
    public void A_lost_connection_is_told_and_only_a_new_start_connects_again()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Server.DropConnections();
        game.Until(() => game.Reads(Messages.Home.DisconnectError_MassagePage.Text));

        Server.Send_CreatGuestAccount = true;
        game.Pass(20);
        Assert.Null(Server.DSJson1);

        game.Tap(Messages.Home.DisconnectError_MassagePage.Buttons[0]);
        game.Pass(.1f);
        Assert.True(game.Stage.Ending && ScenesLoadController.Restart_App_in_Android);
    }

    [Fact]
    public void A_server_that_falls_silent_is_given_up_after_the_fifth_missed_answer()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Server.Play(Prank.Lost, "Pong", times: 100);
        game.Until(() => ConnectionManager.Error_NotConnectin);
        game.Pass(11);
        Assert.False(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
        game.Pass(2);
        Assert.True(game.Reads(Messages.Home.DisconnectError_MassagePage.Text));
    }

    [Fact]
    public void An_old_version_is_sent_to_the_update_page_before_anybody_signs_in()
    {
        using var game = GameRun.Start(oldestVersion: new(2, 0));
        game.Until(() => game.Reads(Messages.Home.Update_Page.Text));
        game.Pass(1);
        Assert.False(game.Reads(Labels.Account.Guest));
    }

    [Fact]
    public void Maintenance_is_told_to_whoever_plays()
    {
        using var game = GameRun.Start();
        game.Until(() => game.Reads(Labels.Account.Guest));
        game.Server.IsUpdating = true;
        game.Until(() => game.Reads(Messages.Home.ServerUpdate_Page.Text));
    }

    [Fact]
    public void Whoever_the_server_has_forgotten_can_begin_anew()
    {
        DirectoryInfo home = Scratch.Folder();
        using (var first = GameRun.Start(home: home))
        {
            first.Tap(Labels.Account.Guest);
            first.Until(() => Server.DSJson1 is not null);
            first.Pass(1);
        }
        foreach (FileInfo players in home.GetFiles("server.db*"))
            players.Delete();

        using var second = GameRun.Start(home: home);
        second.Until(() => second.Reads(Messages.Home.UserNotFound_MSGPage.Text));
        second.Tap(Messages.Home.UserNotFound_MSGPage.Buttons[0]);
        second.Tap(Labels.Account.Guest);
        second.Until(() => Server.DSJson1 is not null);
    }

    [Theory]
    [InlineData("https://store.example/fortress", true)]
    [InlineData("HTTP://store.example", true)]
    [InlineData("", false)]
    [InlineData("store.example", false)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("steam://run/1", false)]
    public void Only_pages_of_the_web_are_opened(string address, bool opens) =>
        Assert.Equal(opens, new Update_Button(address).IsStoreInstalled);

    [Theory]
    [InlineData("2024-03-01T20:30:00Z")]
    [InlineData("2024-03-01T20:30:00")]
    [InlineData("2024-03-02T00:00:00+03:30")]
    public void The_servers_dates_are_universal_time(string date) =>
        Assert.Equal(new DateTime(2024, 3, 1, 20, 30, 0, DateTimeKind.Utc), TimeManager.ToLocal(date).ToUniversalTime());
}
