/*
 * Chooses flags, stickers, card covers and badges in the card room and checks where the choice
 * ends up: in the server's stored player, in the game's own records and in the pictures on screen.
 * TryOn leads from a title to the page where it is tried on, and the test then saves, cancels or
 * walks away. The game's records are static and filled by the server's answers, so several tests
 * wait for FlagClass or BadgsClass before they go on. Tests that start the game more than once
 * hand the same home folder to each start, which carries over what the game keeps on disk.
 */
using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;
using static Fortress.Tests.Game.CardRoomTests;

namespace Fortress.Tests.Game;

/// <summary>What players show of themselves is chosen and kept in the card room.</summary>
[Collection(nameof(GameRun))]
public class DecorationTests
{
    /// <summary>
    /// The indexes belong to names used below: flag 1 is KingPalace_Flag and sticker 2 is
    /// GrunvelMissile_FlagSticker. If the tables are reordered, the tests tap one thing and expect
    /// another.
    /// </summary>
    static readonly string Kings = Tables.Badges.Decorations.Flags[1].Title, Missile = Tables.Badges.Decorations.FlagStickers[2].Title;

    /// <summary>It is asked after each change, and mostly has nothing new to tell.</summary>
    [Fact]
    public void A_wall_follows_the_finger_also_when_the_server_has_told_what_there_is()
    {
        using GameRun game = Start(_ => { });
        game.Tap(Labels.Cards.Badges);
        game.Until(() => game.Stage.Scene!.Find(nameof(BadgeWall)) is not null);
        game.Stage.Hand.Down(300, 1500);
        game.Stage.Hand.Move(300, 1400);
        // The finger is still down when the answer arrives, so a wall that was rebuilt or reset by
        // it would lose the drag.
        Room(game).Choices.Connection.HowThingsStand.Ask();
        game.Pass(2);
        // The wall is looked up anew at each call, so the one on screen is measured even if it has
        // been replaced meanwhile.
        float Position() => ((ScrollView)game.Stage.Scene!.Find(nameof(BadgeWall))!).Position;
        float before = Position();
        game.Stage.Hand.Move(300, 1300);
        game.Pass(.1f);
        // The finger went up from 1400 to 1300, so the wall must have moved on by 100, give or
        // take 1.
        Assert.Equal(before + 100, Position(), 1f);
    }

    [Fact]
    public void What_is_saved_is_worn_at_home_in_battle_and_at_the_next_start()
    {
        DirectoryInfo home = Scratch.Folder();
        string[] owned = ["KingPalace_Flag", "GrunvelMissile_FlagSticker"];
        // The 60 killed cards earn the first tier of AllKilledCards_Badg, which is tapped below as
        // Titles[1] and stored as AllKilledCards_Badg1.
        using (GameRun game = Start(player => (player.Deeds.Attack.Killed, player.Decorations) = (60, [.. player.Decorations, .. owned]), home))
        {
            game.Tap(Labels.Cards.Flags);
            TryOn(game, Kings);
            Assert.Contains(PictureOf.Decoration(owned[0]), Emblem(game));
            game.Tap(Labels.Cards.Save);
            game.Tap(Labels.Cards.FlagStickers);
            TryOn(game, Missile);
            Assert.Contains(PictureOf.FlagSticker(owned[1]), Emblem(game));
            game.Tap(Labels.Cards.Save);
            game.Tap(Labels.Cards.CardCovers);
            game.Tap(Tables.Badges.Decorations.CardCovers[0].Title);
            game.Tap(Labels.Cards.Save);
            game.Tap(Labels.Cards.Badges);
            TryOn(game, Tables.Badges.Achievements.First(badge => badge.Name == "AllKilledCards_Badg").Titles[1]);
            // A badge needs one of the places on the page before it can be saved. The first button
            // stands for Badges[0], which is checked below.
            game.Tap(Room(game).Choices.Decorations_CustomizePage.Page!.Children.OfType<Button>().First());
            game.Tap(Labels.Cards.Save);
            game.Until(() => !IsChoosing(game));
            Player stored = Stored(game);
            Assert.Equal((owned[0], owned[1], "SwordsManCard_CoverCard", "AllKilledCards_Badg1"), (stored.Flag, stored.FlagSticker, stored.CardCover, stored.Badges[0]));

            game.Tap(Labels.Home.Here);
            game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
            game.Pass(.1f);
            Assert.Contains(PictureOf.FlagStrip(owned[0]), Pictures(game.Stage.Scene!));
        }

        using GameRun next = GameRun.Start(home: home);
        next.Until(() => Server.IsLoad);
        Assert.Contains(PictureOf.FlagStrip(owned[0]), Pictures(next.Stage.Scene!));
        next.Tap(Labels.Home.Profile);
        next.Until(() => next.Reads(Labels.Cards.Defence));
        next.Pass(.2f);
        SceneObject profile = next.Stage.Scene!.Find(nameof(ProfilePage))!;
        // Pictures lists them in the order of the tree, so this also checks that the flag comes
        // before its sticker.
        Assert.Equal([PictureOf.Decoration(owned[0]), PictureOf.FlagSticker(owned[1])], Pictures(profile.Find(nameof(Flag))!));
        Assert.Contains("AllKilledCards_Badg1", Badges(profile));
        next.Tap(profile.Find("Close")!);
        next.Tap(Labels.Home.Battle);
        // The battle's data arrives after the tap, and the page can't be checked for the flag
        // until it is there.
        next.Until(() => next.World.Assets.GameSceneData.Player.Flag is not null);
        next.Pass(.2f);
        Flag shown = ((VersusPage)next.Stage.Scene!.Find(nameof(VersusPage))!).Player.Flag;
        Assert.Equal([PictureOf.Decoration(owned[0]), PictureOf.FlagSticker(owned[1])], Pictures(shown));
    }

    [Fact]
    public void What_is_cancelled_or_never_arrives_is_not_kept()
    {
        using GameRun game = Start(player => (player.Deeds.Attack.Killed, player.Decorations) = (60, [.. player.Decorations, "KingPalace_Flag"]));
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        string? flag = Server.DSJson1!.Flag;
        game.Tap(Labels.Cards.Flags);
        TryOn(game, Kings);
        game.Tap(Labels.Cards.Cancel);
        game.Until(() => !IsChoosing(game));
        Assert.Equal((flag, flag), (Stored(game).Flag, Server.DSJson1.Flag));

        // A delay of 10,000 seconds is far longer than the game waits, so both kinds of change
        // fail for want of an answer.
        game.Wires.Slow["FlagChanger"] = game.Wires.Slow["BadgeChanger"] = 10_000;
        TryOn(game, Kings);
        game.Tap(Labels.Cards.Save);
        game.Pass(16);
        Assert.True(IsChoosing(game));
        // A flag is written into the game's records only once the server has agreed, so after 16
        // seconds without an answer both still hold the old one.
        Assert.Equal((flag, flag), (Server_Card_Scenes.UserClass_CardScenes!.Flag, Server.DSJson1.Flag));
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text));
        game.Tap("باشه");
        game.Tap(Labels.Cards.Cancel);
        game.Until(() => !IsChoosing(game));

        // Places count from 0 here, so 1 is Badg2. Unlike the flag, a badge is written down at
        // once and taken back when the errand fails, which is why the record is read both before
        // and after its end.
        Errand badge = Room(game).Choices.Connection.PutOn("AllKilledCards_Badg", 1);
        game.Pass(1);
        Assert.Equal("AllKilledCards_Badg1", Server.DSJson1.Badg2);
        game.Until(() => badge.HasEnded);
        Assert.Null(Server.DSJson1.Badg2);
    }

    /// <summary>The server says nothing to a refusal, and the player has the flag no more.</summary>
    [Fact]
    public void A_flag_that_the_server_refuses_is_told_and_worn_nowhere()
    {
        using GameRun game = Start(player => player.Decorations = [.. player.Decorations, "KingPalace_Flag"]);
        game.Until(() => Server_Card_Scenes.FlagClass is not null);
        // The flag is taken away behind the game's back, after it has loaded its list. It
        // therefore still offers the flag, and the refusal comes only on saving.
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Decorations.Remove("KingPalace_Flag"));
        game.Tap(Labels.Cards.Flags);
        TryOn(game, Kings);
        game.Tap(Labels.Cards.Save);
        game.Until(() => game.Reads(Messages.Home.Change_Error.Text));
        game.AssertAlike();
        Assert.Equal(Stored(game).Flag, Server_Card_Scenes.UserClass_CardScenes!.Flag);
    }

    /// <summary>
    /// After 5 seconds the answer still comes and the flag is worn. After 10,000 it counts as
    /// failed, and the message has to be tapped away before the door opens.
    /// </summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(10_000, true)]
    public void Nobody_has_to_watch_a_flag_being_saved_but_all_wait_at_the_door(float seconds, bool fails)
    {
        using GameRun game = Start(player => player.Decorations = [.. player.Decorations, "KingPalace_Flag"]);
        game.Wires.Slow["FlagChanger"] = seconds;
        game.Tap(Labels.Cards.Flags);
        TryOn(game, Kings);
        game.Tap(Labels.Cards.Save);
        game.Pass(1);
        // Closing the page doesn't call off the change. Only about two seconds have passed when
        // the player is at the door, less than either delay, so the leaving page must show.
        game.Tap(Room(game).Choices.Decorations_CustomizePage.Page!.Find("Close")!);
        game.Tap(Labels.Home.Here);
        game.Pass(1);
        Assert.True(Room(game).Find(nameof(LeavingPage))!.Shown);
        if (fails)
            game.Tap(Messages.Home.Change_Error.Buttons[0]);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        game.AssertAlike();
        // Both cases in one line: if saving fails the flag must differ from KingPalace_Flag,
        // otherwise it must be that one.
        Assert.Equal(fails, Server.DSJson1!.Flag != "KingPalace_Flag");
    }

    /// <summary>A new flag gives the others new places, by which the server knows them.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_flag_that_was_tapped_is_put_on_also_when_the_server_tells_late_of_a_new_one(bool tapsBefore)
    {
        using GameRun game = Start(player => player.Decorations = [.. player.Decorations, "MissileLaunch_Flag"]);
        game.Until(() => Server_Card_Scenes.FlagClass is not null);
        game.Tap(Labels.Home.Here);
        game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
        game.Server.Change(Server.Instance!.Quintar_ID!, player => player.Decorations = [.. player.Decorations, "KingPalace_Flag"]);
        // Set before the room is entered again, so that it opens with the list known so far and
        // the new flag follows seconds later.
        game.Wires.Slow["GetCollectionData"] = 4;
        Enter(game).Tap(Labels.Cards.Flags);
        string launch = Tables.Badges.Decorations.Flags[2].Title;
        game.Until(() => game.Reads(launch));
        // Proves that the old list is on screen. Otherwise the case that taps before the news
        // would test nothing.
        Assert.False(game.Reads(Kings));
        if (tapsBefore)
            game.Tap(launch);
        game.Until(() => game.Reads(Kings));
        if (!tapsBefore)
            game.Tap(launch);
        // In one case the list has changed between the tap on the flag and this one, so the choice
        // must hold on to the flag and not to its place.
        game.Tap(Labels.Cards.Use);
        game.Tap(Labels.Cards.Save);
        game.Until(() => !IsChoosing(game));
        Assert.Equal(("MissileLaunch_Flag", "MissileLaunch_Flag"), (Stored(game).Flag, Server.DSJson1!.Flag));
    }

    [Fact]
    public void A_page_that_is_on_its_way_out_leads_nowhere()
    {
        using GameRun game = Start(player => player.Deeds.Attack.Killed = 60);
        UseButton_CustomizePage choices = Room(game).Choices;
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        choices.ChooseBadge("AllKilledCards_Badg");
        game.Until(() => game.IsFree(Labels.Cards.Use));
        choices.Description_Page.Close();
        // The page is closing but still there to be tapped. Had its button kept working, the next
        // page would open and IsChoosing would be true.
        game.Tap(choices.Description_Page.Page!.Find(nameof(MainButton))!);
        game.Pass(1);
        Assert.False(IsChoosing(game));
    }

    [Fact]
    public void A_badge_that_has_just_been_earned_stands_out_until_it_was_seen()
    {
        DirectoryInfo home = Scratch.Folder();
        string id;
        using (GameRun game = Start(player => player.Deeds.Attack.Killed = 60, home))
        {
            game.Until(() => Server_Card_Scenes.BadgsClass is not null);
            game.Pass(1);
            // What was already earned when the game first saw this player is no news.
            Assert.Equal(0, News(game));
            id = Server.Instance!.Quintar_ID!;
            game.Server.Change(id, player => player.Deeds.Attack.Won = 30);
        }
        // Older games wrote down the id itself, by which the server lets anybody into the card room.
        string file = Path.Combine(home.FullName, "badges.qntr"), seen = File.ReadAllText(file);
        Assert.DoesNotContain(id, seen);
        // Puts the bare id in place of the first line and keeps the rest from the line break on,
        // so the list of seen badges survives. The last check shows that the game has replaced the
        // id since.
        File.WriteAllText(file, id + seen[seen.IndexOf('\n')..]);
        using (GameRun game = Enter(GameRun.Start(home: home)))
        {
            // Battles won on the attack are battles fought, too.
            game.Until(() => News(game) > 0);
            int waiting = News(game);
            game.Tap(Labels.Home.Here);
            game.Until(() => game.Stage.Scene!.Name == Scenes.Home);
            game.Pass(.1f);
            // The menu at home must announce as many as the tab in the card room did.
            Assert.Equal(waiting, ((Menu)game.Stage.Scene!.Find(nameof(Menu))!).News(0).Count);
            Enter(game).Tap(Labels.Cards.Badges);
            game.Pass(1);
            Assert.Equal(0, News(game));
        }
        using GameRun next = Enter(GameRun.Start(home: home));
        next.Until(() => Server_Card_Scenes.BadgsClass is not null);
        next.Pass(1);
        Assert.Equal(0, News(next));
        Assert.DoesNotContain(id, File.ReadAllText(file));
    }

    static int News(GameRun game) => Room(game).Tabs.News(5).Count;

    /// <summary>
    /// One of the three pages is enough, so waiting for this to turn false means waiting until all
    /// three are gone.
    /// </summary>
    static bool IsChoosing(GameRun game) => Room(game).Choices is { Decorations_ClickPage.Shown: true } or { Description_Page.Shown: true } or { Decorations_CustomizePage.Shown: true };

    /// <summary>Taps on something, and has it shown on the emblem.</summary>
    static void TryOn(GameRun game, string title)
    {
        game.Tap(title);
        game.Tap(Labels.Cards.Use);
        // The page fades in, and its emblem is compared only once it is fully there.
        game.Until(() => Room(game).Choices.Decorations_CustomizePage.Page is { Opacity: 1 });
        game.Pass(.1f);
    }

    static IEnumerable<string> Emblem(GameRun game) => Pictures(Room(game).Choices.Decorations_CustomizePage.Page!.Find(nameof(Flag))!);

    /// <summary>
    /// Stops at a badge and gives its tier, which may be null, so places without a badge are listed
    /// too.
    /// </summary>
    static IEnumerable<string?> Badges(SceneObject one) => one is Badge badge ? [badge.Tier] : one.Children.SelectMany(Badges);

    /// <summary>
    /// A hidden picture leaves out its own texture, but its children are still searched.
    /// </summary>
    static IEnumerable<string> Pictures(SceneObject one) => one is Picture { Shown: true } picture
        ? [picture.Texture!, .. picture.Children.SelectMany(Pictures)]
        : one.Children.SelectMany(Pictures);

    /// <summary>K is earned by killed cards, W by battles won, and C, of which nothing is earned yet, by opened chests.</summary>
    [Theory]
    [InlineData("K1 W2", "K W -")]
    [InlineData("K1 W2 K2", "- K -")]
    [InlineData("K1 W2 W3 K3", "- - K")]
    [InlineData("K1 K1 W1", "W - -")]
    [InlineData("K1 C2", "K - -")]
    public void A_badge_is_worn_in_one_place(string choices, string worn)
    {
        using GameRun game = Start(player => (player.Deeds.Attack.Killed, player.Deeds.Attack.Won) = (60, 30));
        // The changes below go straight to the connection without any page, so nothing else would
        // wait for the badges to be known.
        game.Until(() => Server_Card_Scenes.BadgsClass is not null);
        foreach (string choice in choices.Split(' '))
        {
            string badge = choice[0] switch
            {
                'K' => "AllKilledCards_Badg",
                'W' => "AllWinnedGames_Badg",
                _ => "AllOpenedChests_Badg",
            };
            // The digit counts places from 1 and PutOn from 0, so K2 asks for place 1. In "K1 W2
            // K2" the K thus leaves the first place and drives W out of the second, which gives "-
            // K -".
            Errand change = Room(game).Choices.Connection.PutOn(badge, choice[1] - '1');
            // Each change must end before the next begins, as the outcome depends on their order.
            game.Until(() => change.HasEnded);
        }

        string?[] expected = [.. worn.Split(' ').Select(badge => badge switch { "K" => "AllKilledCards_Badg1", "W" => "AllWinnedGames_Badg1", _ => null })];
        Assert.Equal(expected, Stored(game).Badges);
        // The game keeps the badges in three records besides the stored player, and a change has
        // to reach all of them, empty places included.
        foreach (KeyedRecord told in (KeyedRecord[])[Server_Card_Scenes.UserClass_CardScenes!, Server.DSJson1!, game.World.Assets.MainData])
            Assert.Equal(expected, new[] { "Badg1", "Badg2", "Badg3" }.Select(place => told.Text(place)));
    }
}
