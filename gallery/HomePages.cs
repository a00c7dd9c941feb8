namespace Fortress.Gallery;

/// <summary>A page above the home screen of a player who has come far.</summary>
public abstract class AboveHome() : HomeOf(Players.Rich)
{
    protected HomePage HomePage => Children.OfType<HomePage>().First();

    protected override void Build()
    {
        base.Build();
        Server.UseArenaRewards_Data = KeyedRecord.Read<UseArenaRewards_Class>("""{"Reward1": true, "Reward2": true, "Reward4": true, "Reward5": true, "Reward9": true}""");
        Server.MagicalObjects_Data = KeyedRecord.Read<MagicalObjects>("""{"ScarceSuperCards": 123, "NormalSuperCards": 2496}""");
        Add(new Starting(Open));
    }

    protected abstract void Open();
}

/// <param name="place">1 is ready, 2 opens, 3 and 4 are locked.</param>
public sealed class ChestTap(int place = 2) : AboveHome
{
    protected override void Open() => HomePage.Chests.Tap(place - 1);
}

/// <summary>A locked chest while no other one opens.</summary>
public sealed class LockedChest(int place = 3) : AboveHome
{
    protected override void Open()
    {
        World.Assets.MainData.Chests[1].Empty();
        HomePage.Chests.Pages.UnlockChest_Page[place - 1].Open();
    }

    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) => request == "UnlockChest"
        ? [($"ChestTime{place}", $$"""{"chest{{place}}Time": 86400000, "ChesStatus{{place}}": "Opening"}""")]
        : [];
}

/// <summary>The server has been asked to let a lock open, and hasn't answered yet.</summary>
public sealed class LockAwaited : AboveHome
{
    protected override void Open()
    {
        World.Assets.MainData.Chests[1].Empty();
        Add(new Playing(Ask()));
    }

    static IEnumerable<Wait> Ask()
    {
        yield return new Wait(.8f);
        Server.Instance!.Ask(Server.UnlockChest, 2);
    }
}

/// <param name="kind">0 to 3: from normal to legendary.</param>
/// <param name="taps">How often the player taps, a second apart.</param>
public sealed class Reveal : Sample
{
    static readonly Haul Found = new(1250, 12450,
    [
        new(Cards.Find("TRHS"), 3, 3, 4),
        new(Cards.Find("DCT"), 0, 0, 18),
        new(Cards.Find("ZUS"), 18, 6, 6),
    ]);

    readonly int kind, taps;

    public Reveal(int kind = 3, int taps = 0) => (this.kind, this.taps, Moment) = (kind, taps, 3.2f + taps);

    protected override void Build() => Add(Open(kind, taps));

    public static RevealPage Open(int kind, int taps) => Open((Rarity)kind, Found, taps);

    /// <summary>A chest that opens, and somebody who taps.</summary>
    public static RevealPage Open(Rarity rarity, Haul found, int taps, string? look = null)
    {
        Server.DSJson1 = Players.Rich;
        var page = new RevealPage(rarity) { Look = look };
        page.Add(new Player(page, found, taps));
        return page;
    }

    sealed class Player(RevealPage page, Haul found, int taps) : Component
    {
        protected override void Started() => Run(Play());

        IEnumerable<Wait> Play()
        {
            page.Show(found);
            yield return Seconds(3);
            for (int i = 0; i < taps; i++)
            {
                Stage.Hand.Down(540, 900);
                Stage.Hand.Up(540, 900);
                yield return Seconds(1);
            }
        }
    }
}

public sealed class ArenaTrack(int cups = 540) : AboveHome
{
    protected override void Open()
    {
        World.Assets.MainData.cup = cups;
        HomePage.Arenas.Arena_Page.Open();
    }
}

/// <param name="reward">Number on the road through the arenas.</param>
public sealed class Claim : Sample
{
    readonly int reward;

    public Claim(int reward = 1) => (this.reward, Moment) = (reward, 2.6f);

    protected override void Build()
    {
        ArenaReward one = Tables.ArenaRewards.Rewards[reward - 1];
        Open(() => new GainPage(new Gain(one.What, one.Amount, 123)));
    }
}

public sealed class SettingsMenu : AboveHome
{
    protected override void Open() => HomePage.Settings.ThreeLine_MiniPage.Open();
}

public sealed class PlayerSettings(string email = "") : AboveHome
{
    protected override void Open()
    {
        Server.DSJson1!.email = email;
        HomePage.Settings.SettingPage.Open();
    }
}

public sealed class PlayerName(int changes = 0) : AboveHome
{
    protected override void Open()
    {
        Server.DSJson1!.NumberOfUserNameEdit = changes;
        HomePage.Settings.NameChange_Page.Open();
    }
}

/// <summary>What the player is asked before a new name that costs gems, and told after one that was free.</summary>
/// <param name="changes">So many names the player has had before.</param>
public sealed class NewName(string name = "sardar 7 a", int changes = 2) : AboveHome
{
    protected override void Open()
    {
        Server.DSJson1!.NumberOfUserNameEdit = changes;
        World.Assets.Purse.Add(gems: Rules.PlayerName.GemsForChange);
        HomePage.Settings.Save_NewName(name);
    }

    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) => request == "GetProfile_LB_User"
        ? [("Profile_LB_User_Data", new JsonObject { ["userID"] = "U7", ["userName"] = name }.ToJsonString())]
        : [];
}

public sealed class PlayerFace : AboveHome
{
    protected override void Open() => HomePage.Settings.Avatar.AvatarChange_Page.Open();
}

/// <summary>A new name or face waits for a chest of which the server says nothing.</summary>
/// <param name="face">1 for a face.</param>
public sealed class ChangeAwaited(int face = 0) : AboveHome
{
    protected override void Open()
    {
        SettingsButtons settings = HomePage.Settings;
        Server.Instance!.Ask(Server.UnlockChest, 2);
        if (face == 1)
        {
            settings.Avatar.AvatarChange_Page.Open();
            settings.Avatar.SaveNewAvatar("Avatar3");
        }
        else
        {
            settings.NameChange_Page.Open();
            settings.Save_NewName("سیمرغ");
        }
    }
}

/// <param name="step">1 to 23.</param>
public sealed class HomeLesson : Sample
{
    readonly int step;

    public HomeLesson(int step = 1) => (this.step, Moment) = (step, 4);

    protected override void Build()
    {
        World.Assets.MainData.savedData(Players.Rich);
        World.Assets.MainData.Chests[1].ChesDate = 10_020_000;
        (Server.DSJson1, Server.PassedTutorial, Server.TutorialStep, ChestPlace_Init.StartInit_ChestPlace) = (Players.Rich, false, step, true);
        Add(new HomePage(World.Assets, new SceneObject()));
    }
}

/// <param name="email">Empty for a guest.</param>
public sealed class PlayerAccount(string email = "") : AccountSample("")
{
    protected override void Open()
    {
        Server.DSJson1 = Players.Rich;
        Server.DSJson1.email = email;
        LoginAndSigninButtons buttons = new()
        {
            Account = Pages,
            Session = World.Session,
            PendingEmail = new PendingEmailFile(Folder),
        };
        Add(buttons.First_Page);
        Pages.ToFront();
        Add(new SceneObject()).Add(buttons);
        buttons.First_Page.Open();
    }
}
