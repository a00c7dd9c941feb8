using System.Text.Json;
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class RefusalTests
{
    [Theory]
    [InlineData("GetProfile", "SessionID", "wrong", "session")]
    [InlineData("GetProfile", "DisposableToken", "old", "token")]
    [InlineData("CardList", "QuintarID", "somebody", "another player")]
    [InlineData("AvatarChange", "New_AvatarName", "Avatar4", "New_AvatarName")]
    [InlineData("UserNameEdit", "New_Name", "eleven char", "New_Name")]
    [InlineData("UserNameEdit", "New_Name", "\u3164\u200D\u200D\u200D", "nobody can read")]
    [InlineData("UserNameEdit", "New_Name", "ABCDEFGH\uFFFD", "nobody can read")]
    [InlineData("UserNameEdit", "New_Name", "Falcon", "costs 500 gems")]
    [InlineData("SigninEmail", "email", "sohrab@example.com\n", "email")]
    [InlineData("OpenChest", "Chest", "Chest1", "Lock")]
    [InlineData("OpenChest", "Chest", "Chest2", "NotChest")]
    [InlineData("OpenChest_WithDiamond", "Chest", "Chest1", "Lock")]
    [InlineData("OpenOtherChest_WithDiamond", "Chest", "Chest1", "costs 144 gems")]
    [InlineData("UnlockChest", "Chest", "Chest2", "NotChest")]
    [InlineData("Received_ArenaRewards", "RewardName", "Reward1", "out of reach")]
    [InlineData("Received_ArenaRewards", "RewardName", "Reward101", "no reward")]
    [InlineData("GetSeasonReward", "Number_RW", 1, "out of reach")]
    [InlineData("GetSeasonReward", "Number_RW", 61, "Number_RW")]
    public async Task A_request_that_breaks_a_rule_is_confirmed_and_logged_and_changes_nothing(
        string request, string key, object value, string reason)
    {
        await using var run = await ServerRun.Start(player =>
        {
            player.Gem = 100;
            player.NameChanges = 2;
            player.Chest(1, "LegendChestCup1");
        });
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        string before = State(run, game);

        await game.Ask(request, (key, value));
        await game.Until(() => !run.Log.IsEmpty, "a refusal");

        Assert.Contains(reason, Assert.Single(run.Log));
        Assert.Equal(before, State(run, game));
    }

    [Fact]
    public async Task The_card_room_knows_a_player_by_one_id_and_only_while_the_game_is_signed_in()
    {
        await using var run = await ServerRun.Start();
        await using Caller room = await run.Connect("/CardController");
        await using (Caller main = await run.Connect())
        {
            await main.StartAsGuest();
            room.JoinAs(main);
            await room.Ask("autologin");
            Assert.Null((await room.Hear("userdata")).Text("SessionID"));
        }
        await room.Until(() => run.Server.FindSession(_ => true) is null, "the end of the game");
        await room.Ask("GetCardList");
        await room.Until(() => !run.Log.IsEmpty, "a refusal");
        Assert.Contains("hasn't signed in", Assert.Single(run.Log));
    }

    static string State(ServerRun run, Caller game) =>
        JsonSerializer.Serialize(run.Server.Player(game.QuintarID), StateTypes.Default.Player);

    [Fact]
    public async Task Unreadable_requests_are_confirmed_so_that_they_end()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.Say("Guest_SignIn", "{ no json");
        await game.Hear("VerifySend_GuestSignIn");
        await game.Say("CardList", "[]");
        await game.Hear("VerifySend_Card_List");
        await game.Say("GetProfile", """{"MassageID":"half a letter","SessionID":"\ud800"}""");
        await game.Hear("VerifySend_Get_Profile");
        await game.Say("UserNameEdit", """{"MassageID":"half a letter","\ud800":""}""");
        await game.Hear("VerifySend_UserName_Edit");
        Assert.Empty(game.Heard);
        Assert.All(run.Log, note => Assert.InRange(note.Length, 1, 100));
    }
}
