using Fortress.Game;

namespace Fortress.Tests.Game;

/// <summary>Signing up and in, as a player does it: with the keyboard, the mouse and the mails.</summary>
[Collection(nameof(GameRun))]
public class SignInTests
{
    const string Email = "shir.alborz@example.com", Password = "secret1";

    [Fact]
    public void A_guest_signs_up_and_finds_everything_on_other_machines_by_code_and_by_password()
    {
        DirectoryInfo home = Scratch.Folder();
        string id;
        using (GameRun game = GameRun.StartAtHome(player => (player.Coin, player.Cup) = (4321, 77), home))
        {
            id = Server.Instance!.Quintar_ID!;
            SignUp(game);
            Assert.Equal(Email, Server.DSJson1!.email);
            game.Tap(Labels.Game.Continue);
            game.Until(() => Step(game) is null);
        }

        Forget(home);
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Tap(Labels.Account.LoginWithCode);
            Write(game, Email, Key.Enter);
            game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
            Write(game, Code(game), Key.Enter);
            FindEverything(game, id);
        }

        Forget(home);
        using (GameRun game = GameRun.Start(home: home))
        {
            game.Tap(Labels.Account.LoginWithPassword);
            Write(game, Email, Key.Tab);
            Write(game, Password, Key.Enter);
            FindEverything(game, id);
        }

        using GameRun next = GameRun.Start(home: home);
        next.Until(() => Server.IsLoad);
        Assert.Equal(id, Server.DSJson1!.QuintarID);
    }

    static void FindEverything(GameRun game, string id)
    {
        game.Tap(Labels.Game.Continue);
        game.Until(() => Server.IsLoad && Step(game) is null);
        game.Pass(2);
        MainData data = game.World.Assets.MainData;
        Assert.Equal((id, 4321, 77), (Server.DSJson1!.QuintarID, data.coin, data.cup));
        Assert.False(game.Reads(Labels.Account.Guest) || game.Stage.Ending);
    }

    static void SignUp(GameRun game)
    {
        Entry(game).Account.SignUp.Open();
        game.Tap(Labels.Game.Continue);
        game.Pass(.3f);
        Write(game, Email, Key.Tab);
        Write(game, Email, Key.Enter);
        game.Until(() => game.Reads(Labels.Account.Password));
        Write(game, Password, Key.Tab);
        Write(game, Password, Key.Enter);
        game.Until(() => game.Reads(AccountTexts.CodeSent.Around(Email)));
        Write(game, Code(game), Key.Enter);
        game.Until(() => game.Reads(AccountTexts.SignedIn.Around(Email)));
    }

    /// <summary>The next start finds nothing of this machine's own, but the same server.</summary>
    static void Forget(DirectoryInfo home)
    {
        foreach (FileInfo file in home.GetFiles("*.qntr"))
            file.Delete();
    }

    static void Write(GameRun game, string text, Key key)
    {
        game.Pass(.2f);
        game.Stage.Keyboard.Type(text);
        game.Stage.Keyboard.Press(new KeyPress(key));
    }

    static string Code(GameRun game) => game.Log.Last(line => line.StartsWith("your code is "))[^6..];

    static EntryPages Entry(GameRun game) => (EntryPages)game.Stage.Scene!.Find(nameof(EntryPages))!;

    static AccountStep? Step(GameRun game) => Entry(game).Account.Step;
}
