namespace Fortress.Game;

/// <summary>
/// The menu of the home screen, the settings, and a new name for the player. Who still bears the name of all guests after the tutorial
/// is asked to choose one.
/// </summary>
public sealed class SettingsButtons : Component
{
    /// <summary>Every guest bears it at first.</summary>
    static readonly string DefultName = Tables.Player.Start.UserName;

    public required MainData MainData { get; init; }
    public required WayToGems WayToGems { get; init; }
    public required SceneObject LoadPage { get; init; }

    public PagePlace ThreeLine_MiniPage { get; private set; } = null!;
    public PagePlace SettingPage { get; private set; } = null!;
    public PagePlace NameChange_Page { get; private set; } = null!;
    public AvatarChange Avatar { get; private set; } = null!;
    public PagePlace ConfirmedChangeName_Page { get; private set; } = null!;
    public PagePlace SuccessFullNameChange_Page { get; private set; } = null!;

    /// <summary>Says that the player is known by the old name or face still.</summary>
    PagePlace failure = null!;

    string newName = "";
    bool NameChecked;
    Errand? change;

    protected override void Created()
    {
        ThreeLine_MiniPage = Object.Add(new PagePlace(() => new MenuPage(this)));
        SettingPage = Object.Add(new PagePlace(() => new SettingsPage(this)));
        NameChange_Page = Object.Add(new PagePlace(() => new NamePage(this)));
        Avatar = Object.Add(new AvatarChange { Settings = this });
        ConfirmedChangeName_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("edit", $"می خوای اسمت رو به<br>{Marked(newName)}<br>تغییر بدی؟", "بله", "نه"), ChangeName)
        { Declined = MendName }));
        SuccessFullNameChange_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("confirm", $"نام بازیکن به<br>{Marked(newName)}<br>تغییر کرد", Labels.Game.Continue), Continues_SuccessFull)
        { LeadsOut = true }));
        failure = Object.Add(new PagePlace(() => new MessagePage(Messages.Home.Change_Error)));
    }

    protected override void Update()
    {
        if (NameChecked || LoadPage.Shown || !TapRules.Counts || Server.DSJson1 is not { PassedTutorial: true } player)
            return;
        NameChecked = player.userName != DefultName;
        if (!NameChecked && !NameChange_Page.Shown && !SuccessFullNameChange_Page.Shown)
            ChangeName_ShowPage_Button();
    }

    /// <summary>Nobody goes on as one guest of many.</summary>
    public static bool HasOwnName => Server.DSJson1?.userName != DefultName;

    /// <summary>Whether the next change of the name costs gems.</summary>
    public static bool IsPaid => Server.DSJson1?.NumberOfUserNameEdit >= PlayerName.FreeChanges;

    /// <summary>A new name or face is on its way. Until it is known what becomes of it, its page stays open.</summary>
    public bool IsSaving => change is not null;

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
        if (IsSaving)
            return null;
        if (typed.Length < PlayerName.Shortest || typed.Trim().Length == 0)
            return Labels.Names.TooShort;
        if (typed.Length > PlayerName.Longest)
            return Labels.Names.TooLong;
        if (!PlayerName.CanBeRead(typed))
            return Labels.Names.Unseen;
        if (IsPaid && !WayToGems.CanPay(PlayerName.GemsForChange))
            return Labels.Shop.TooFewGems;
        newName = typed.Trim();
        if (IsPaid)
            ConfirmedChangeName_Page.Open();
        else
            ChangeName();
        return null;
    }

    /// <summary>Whoever says no writes on at once.</summary>
    void MendName() => (NameChange_Page.Page as NamePage)?.Write();

    void ChangeName()
    {
        ConfirmedChangeName_Page.Close();
        Save(Server.ChangeName, newName, SuccessFullNameChange_Page, IsPaid ? PlayerName.GemsForChange : 0);
    }

    /// <summary>Asks the server for a new name or face, and tells the player what has become of it.</summary>
    public void Save(Request request, string to, PagePlace success, int gems = 0)
    {
        if (IsSaving || success.Shown || !MainData.Purse.Holds(gems: gems) || Server.Instance is not Server server)
            return;
        change = server.Change(request, to, gems);
        Run(Tell(change, success));
    }

    IEnumerable<Wait> Tell(Errand made, PagePlace success)
    {
        yield return Wait.For(made);
        (made.IsMade ? success : failure).Open();
        change = null;
    }

    void Continues_SuccessFull()
    {
        foreach (PagePlace place in (PagePlace[])[SuccessFullNameChange_Page, NameChange_Page, SettingPage])
            place.Close();
    }

    static string Marked(string name) => $"<size=64><color=#6FEBDD>{Persian.AsTyped(name)}</color></size>";
}
