/*
 * Changes names and faces through the settings while answers are lost or late or another machine
 * has been quicker, and checks that nobody pays or is told wrongly. Change does the whole way:
 * Choose opens the right page and fills it in, Save presses the button and closes the page.
 * RenameElsewhere plays the other machine over a line of its own to the same server. A player's
 * NameChanges decide the price: the first two names are free, and a later one costs 500 gems.
 */
using System.Text.Json;
using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>A new name or face of which nothing comes.</summary>
[Collection(nameof(GameRun))]
public class SettingsTests
{
    /// <summary>
    /// With one name change behind the player the next is still free and 700 gems stay; with two it
    /// costs 500, which leaves 200. A face costs nothing. The first try must leave no trace, and
    /// the second must be paid once.
    /// </summary>
    [Theory]
    [InlineData(Labels.Home.ChangeName, 1, 700, "sardar 7 a", "Avatar1")]
    [InlineData(Labels.Home.ChangeName, 2, 200, "sardar 7 a", "Avatar1")]
    [InlineData(Labels.Home.ChangeAvatar, 2, 700, "Sohrab", "Avatar3")]
    public void Who_is_told_that_nothing_has_changed_can_try_again(string button, int nameChanges, int gemsLeft, string name, string face)
    {
        using GameRun game = GameRun.StartAtHome(player => (player.Gem, player.NameChanges) = (700, nameChanges));
        game.Pass(2);
        string[] before = game.Stored();
        Mishaps.Befall(game, Mishaps.Never, [Server.ChangeName, Server.ChangeAvatar], []);
        Change(game, button);
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text));
        game.AssertAlike();
        // The failed try must not have reached what the game stores either, or the next start
        // would show a change that never was.
        Assert.Equal(before, game.Stored());

        // From here on requests get through. The page is still open with the choice made before,
        // so Save is enough and Choose isn't called again.
        game.Wires.Slow.Clear();
        game.Tap(Messages.Home.Change_Error.Buttons[0]);
        game.Pass(1);
        Save(game);
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        game.AssertAlike();
        MainData home = game.World.Assets.MainData;
        Assert.Equal((gemsLeft, name, face), (home.gem, home.userName, home.Avatar));
        Assert.False(game.Reads(Labels.Home.Settings));
    }

    /// <param name="comesFromShop">Where the server has told of the player by now. Home hears of the names later.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_has_used_up_the_free_names_on_another_machine_is_asked_before_gems_go(bool comesFromShop)
    {
        using GameRun game = GameRun.StartAtHome(player => (player.Gem, player.NameChanges) = (700, 1));
        game.Pass(2);
        RenameElsewhere(game, "Rostam");
        if (comesFromShop)
        {
            ShopTests.Enter(game);
            // Back at home the greeting takes five seconds, so the change is tried while home
            // still knows the old count of names.
            game.Wires.Slow[Server_Card_Scenes.Greeting.Event] = 5;
            game.Tap(Labels.Home.Here);
        }
        Change(game, Labels.Home.ChangeName);
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text));
        game.AssertAlike();
        // The game took the name for a free one, but the other machine had used that up. So it
        // must fail without touching the gems.
        Assert.Equal((700, "Rostam"), (game.Player().Gem, game.Player().Name));

        game.Tap(Messages.Home.Change_Error.Buttons[0]);
        // By now the game has learned the new count and shows the price; Save then also answers
        // the question whether to pay.
        game.Until(() => game.IsFree(Labels.Names.Price));
        Save(game);
        game.Tap(Labels.Game.Continue);
        game.AssertAlike();
        Assert.Equal((200, "sardar 7 a"), (game.Player().Gem, game.Player().Name));
    }

    /// <summary>The profile in which the new face is looked for has another name by now.</summary>
    [Fact]
    public void A_face_is_changed_at_once_though_another_machine_has_changed_the_name()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Pass(2);
        RenameElsewhere(game, "Rostam");
        Change(game, Labels.Home.ChangeAvatar);
        game.Pass(3);
        // The new face is confirmed within three seconds although the game still has the old name.
        // CatchUp then fetches that name, without which the two sides would differ below.
        Assert.True(game.Reads(Labels.Names.NewFace));
        Server.Instance!.CatchUp();
        game.Pass(1);
        game.AssertAlike();
    }

    /// <summary>The player has spent the gems on a name on another machine, of which other servers say no word. The first answer about that is lost too.</summary>
    [Fact]
    public void A_name_that_the_server_refuses_is_not_told_as_changed()
    {
        using GameRun game = GameRun.StartAtHome(player => (player.Gem, player.NameChanges) = (700, 2));
        game.Pass(2);
        game.Wires.Play(Prank.Lost, "Profile_LB_User_Data");
        game.Server.Change(Server.Instance!.Quintar_ID!, player => (player.Gem, player.Name) = (1, "Rostam"));
        // Otherwise home learns of the gems with the first refusal, and asks for more before the second.
        game.Wires.Play(Prank.Lost, "userdata", times: 10);
        Change(game, Labels.Home.ChangeName);
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text));
        // The server has Rostam with one gem, while the game still believes in Sohrab with 700.
        // That gap is what makes it offer a name that can't be paid.
        Assert.Equal(("Rostam", "Sohrab", 700), (game.Player().Name, Server.DSJson1!.userName, game.World.Assets.Purse.gem));

        // Other servers may give the profile its old id as long as it says the same.
        game.Wires.Play(Prank.Unchanged, "Profile_LB_User_Data", times: 10);
        game.Tap(Messages.Home.Change_Error.Buttons[0]);
        game.Pass(1);
        Save(game);
        // The second try may end on either page. What counts is that the game shows neither the
        // new name nor gems that were spent.
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text) || game.Reads(Labels.Game.Continue));
        Assert.Equal(("Sohrab", 700), (Server.DSJson1!.userName, game.World.Assets.Purse.gem));
    }

    [Fact]
    public void A_face_that_the_server_shows_nobody_is_changed_all_the_same()
    {
        using GameRun game = GameRun.StartAtHome();
        game.Pass(2);
        game.Wires.Slow[Server.ProfileOfOther.Event] = 100;
        Change(game, Labels.Home.ChangeAvatar);
        // The real profile is held back for 100 seconds, and this one says nothing of a face. The
        // game must confirm the new face without seeing it there.
        game.Wires.SayUnasked("/", "Profile_LB_User_Data", """{"userName": "Sohrab", "Response_ID": "1"}""");
        game.Until(() => game.Reads(Labels.Names.NewFace));
        Assert.Equal("Avatar3", game.World.Assets.MainData.Avatar);
    }

    [Fact]
    public void Whoever_taps_on_in_haste_pays_for_no_name()
    {
        using GameRun game = GameRun.StartAtHome(player => (player.Gem, player.NameChanges) = (700, 2));
        game.Pass(2);
        Choose(game, Labels.Home.ChangeName);
        game.Tap(Labels.Home.Save);
        game.Pass(.2f);
        // A yes only .2 seconds after the question appeared must not count, as it may be a tap
        // meant for Save. The yes below comes after .5 seconds and does.
        game.Tap(GameRun.Find(game.Stage.Scene, "بله")!);
        game.Pass(2);
        Assert.Equal((700, "Sohrab"), (game.Player().Gem, game.Player().Name));

        // Whoever says no mends the name at once.
        game.Tap("نه");
        game.Pass(.2f);
        // Back removes the last letter, so "sardar 7 a" becomes "sardar 7 b". That the keys work
        // right after the no shows that the input has the focus again.
        game.Stage.Keyboard.Press(new KeyPress(Key.Back));
        game.Stage.Keyboard.Type("b");
        game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
        game.Pass(.5f);
        game.Tap("بله");
        game.Pass(2);
        Assert.Equal((200, "sardar 7 b"), (game.Player().Gem, game.Player().Name));
    }

    [Fact]
    public void The_price_of_a_name_follows_what_another_machine_has_spent()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Gem = 700);
        game.Pass(2);
        Choose(game, Labels.Home.ChangeName);
        Assert.True(game.Reads(Labels.Names.FreeTwice));
        // Two names are used up elsewhere while the page is open, so its text has to change from
        // free to the price without being opened anew.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.NameChanges = 2);
        Server.Instance!.CatchUp();
        game.Pass(2);
        Assert.True(game.Reads(Labels.Names.Price));
    }

    /// <summary>The next name would cost gems, and nobody is alarmed by that while this one is on its way.</summary>
    [Fact]
    public void Whoever_presses_Enter_once_more_is_asked_nothing()
    {
        using GameRun game = GameRun.StartAtHome(player => (player.Gem, player.NameChanges) = (700, 1));
        game.Pass(2);
        Choose(game, Labels.Home.ChangeName);
        game.Wires.Slow[Server.ProfileOfOther.Event] = .5f;
        for (int times = 0; times < 2; times++)
        {
            game.Stage.Keyboard.Press(new KeyPress(Key.Enter));
            // 60 frames make one second, and each is looked at, so that a price shown for a single
            // frame is caught.
            for (int frames = 0; frames < 60; frames++)
            {
                game.Pass(1 / 60f);
                Assert.False(game.Reads(Labels.Names.Price));
            }
        }
        game.Tap(Labels.Game.Continue);
        game.Pass(1);
        Assert.Equal(("sardar 7 a", false), (game.Player().Name, game.Reads("بله")));
    }

    /// <summary>Nothing is told of the player that is out of date when it comes.</summary>
    [Fact]
    public void Whoever_changes_the_name_twice_keeps_what_comes_next()
    {
        using GameRun game = GameRun.StartAtHome(player => player.Chests[0] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch });
        // The chest can be opened at once, since its time lies in 1970. An answer about the names
        // that came late and was believed would undo what the chest has brought.
        game.Pass(2);
        foreach (string name in (string[])["Rostam", "Zal"])
        {
            Server.Instance!.Change(Server.ChangeName, name);
            game.Pass(1);
        }
        Server.Instance!.Ask(Server.OpenChest, 0);
        game.Pass(10);
        game.AssertAlike();
    }

    /// <summary>
    /// Logs in as the same player on a second line and changes the name there, so that the server
    /// knows of it and the running game has not asked for it. The ids are copied, as the new token
    /// must not get into those of the game.
    /// </summary>
    static void RenameElsewhere(GameRun game, string name)
    {
        Dictionary<string, string?> ids = new(Server.Instance!.Known);
        ILine other = game.Wires.Connect(game.Server, "/");
        // Has to listen before the login is said: the answer brings a new token, which the request
        // for the name is written with. The message is an array of the event's name and its data,
        // hence the index 1.
        other.Heard += (answer, raw) =>
        {
            if (answer == "disposableToken")
                ids["DisposableToken"] = JsonDocument.Parse(raw).RootElement[1].GetProperty("DisposableToken").GetString();
        };
        other.Open();
        other.Say(Server.AutoLogin.Event, Server.AutoLogin.Write(ids, []));
        other.Say(Server.ChangeName.Event, Server.ChangeName.Write(ids, [name]));
        other.Close();
        Assert.Equal(name, game.Player().Name);
    }

    internal static void Change(GameRun game, string button)
    {
        Choose(game, button);
        Save(game);
    }

    /// <param name="button">Leads from the settings to the page for it.</param>
    static void Choose(GameRun game, string button)
    {
        game.Tap(Labels.Home.Menu);
        game.Tap(Labels.Home.Settings);
        game.Tap(button);
        game.Pass(.5f);
        // The button decides which page is open: on that of the faces the third is picked,
        // otherwise the text of the input is replaced.
        if (game.Stage.Scene!.Find(nameof(AvatarPage)) is AvatarPage page)
            game.Tap(page.Find("Avatar3")!);
        else
            ((InputBox)game.Stage.Scene.Find(nameof(InputBox))!).Input.Value = "sardar 7 a";
    }

    /// <summary>Presses three times, as nervous players do, and then tries to leave.</summary>
    static void Save(GameRun game)
    {
        SceneObject save = GameRun.Find(game.Stage.Scene, Labels.Home.Save)!;
        for (int times = 0; times < 3; times++)
            game.Tap(save);
        game.Pass(.5f);
        // The question comes up when a name costs gems. Free names and faces go through without
        // it.
        if (game.Reads("بله"))
            game.Tap("بله");
        // One of the two pages must still be open here, even if the change is already on its way.
        game.Tap((game.Stage.Scene!.Find(nameof(AvatarPage)) ?? game.Stage.Scene.Find(nameof(NamePage)))!.Find("Close")!);
    }
}
