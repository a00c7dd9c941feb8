namespace Fortress.Game;

/// <summary>
/// The menu of the home screen, the settings, and a new name for the player. Who still bears the name of all guests after the tutorial
/// is asked to choose one.
/// </summary>
public sealed partial class SettingsButtons : Component
{
    /// <summary>Every guest bears it at first.</summary>
    static readonly string DefultName = Tables.Player.Start.UserName;

    public required MainData MainData { get; init; }
    public required SceneObject LoadPage { get; init; }

    public PagePlace ThreeLine_MiniPage { get; private set; } = null!;
    public PagePlace SettingPage { get; private set; } = null!;
    public PagePlace NameChange_Page { get; private set; } = null!;
    public PagePlace ConfirmedChangeName_Page { get; private set; } = null!;
    public PagePlace SuccessFullNameChange_Page { get; private set; } = null!;

    string newName = "";
    bool NameChecked;

    protected override void Created()
    {
        var avatar = new AvatarChange { MainData = MainData, SettingPage = () => SettingPage };
        ThreeLine_MiniPage = Object.Add(new PagePlace(() => new MenuPage(this)));
        SettingPage = Object.Add(new PagePlace(() => new SettingsPage(this, avatar)));
        NameChange_Page = Object.Add(new PagePlace(() => new NamePage(this)));
        Object.Add(avatar);
        ConfirmedChangeName_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("edit", $"می خوای اسمت رو به<br>{Marked(newName)}<br>تغییر بدی؟", "بله", "نه"), () => ChangeName(paid: true))));
        SuccessFullNameChange_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("confirm", $"نام بازیکن به<br>{Marked(newName)}<br>تغییر کرد", Labels.Game.Continue), Continues_SuccessFull)
        { LeadsOut = true }));
    }

    protected override void Update()
    {
        if (NameChecked || LoadPage.Shown || !TapRules.Counts || Server.DSJson1 is not { PassedTutorial: true } player)
            return;
        NameChecked = player.userName != DefultName;
        if (NameChecked || NameChange_Page.Shown || SuccessFullNameChange_Page.Shown)
            return;
        Setting_ShowPage_Button();
        ChangeName_ShowPage_Button();
    }

    /// <summary>Nobody goes on as one guest of many.</summary>
    public static bool HasOwnName => Server.DSJson1?.userName != DefultName;

    /// <summary>Whether the next change of the name costs gems.</summary>
    public static bool IsPaid => Server.DSJson1?.NumberOfUserNameEdit >= PlayerName.FreeChanges;

    public static bool CanPay => Server.DSJson1?.gem >= PlayerName.GemsForChange;

    public void ThreeLine_ShowPage_Button() => ThreeLine_MiniPage.Open();

    public void Setting_ShowPage_Button()
    {
        ThreeLine_MiniPage.Close();
        SettingPage.Open();
    }

    public void Account_ShowPage_Button()
    {
        ThreeLine_MiniPage.Close();
        SettingPage.Close();
        LoginAndSigninButtons.Show_Account = true;
    }

    public void ExitAccont_Button()
    {
        ThreeLine_MiniPage.Close();
        LoginAndSigninButtons.Show_ExitAccount = true;
    }

    public void ChangeName_ShowPage_Button() => NameChange_Page.Open();

    /// <summary>Takes a name as typed, and says what is wrong with it; null if nothing is.</summary>
    public string? Save_NewName(string typed)
    {
        if (!TapRules.Counts)
            return null;
        if (typed.Length < PlayerName.Shortest || typed.Trim().Length == 0)
            return Labels.Names.TooShort;
        if (typed.Length > PlayerName.Longest)
            return Labels.Names.TooLong;
        if (!PlayerName.CanBeRead(typed))
            return Labels.Names.Unseen;
        if (IsPaid && !CanPay)
            return Labels.Names.TooFewGems;
        newName = typed.Trim();
        if (IsPaid)
            ConfirmedChangeName_Page.Open();
        else
            ChangeName(paid: false);
        return null;
    }

    void ChangeName(bool paid)
    {
        UserClass player = Server.DSJson1!;
        ConfirmedChangeName_Page.Close();
        if (SuccessFullNameChange_Page.Shown || (paid && !CanPay))
            return;
        UserNameChange_NewName = newName;
        Server.ChangeName_SendEvent = true;
        MainData.userName = player.userName = newName;
        if (paid)
            MainData.Purse.Pay(gems: PlayerName.GemsForChange);
        else
            player.NumberOfUserNameEdit++;
        SuccessFullNameChange_Page.Open();
    }

    void Continues_SuccessFull()
    {
        foreach (PagePlace place in (PagePlace[])[SuccessFullNameChange_Page, NameChange_Page, SettingPage])
            place.Close();
    }

    /// <summary>What looks like a tag in a name is none.</summary>
    static string Marked(string name) => $"<size=64><color=#6FEBDD>{name.Replace("<", "<\u2060")}</color></size>";
}
