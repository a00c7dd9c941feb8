namespace Fortress.Game;

// What the player sets, and how far the tutorial has come. The server only confirms it.
public sealed partial class Server
{
    public static bool PassedTutorial;
    public static int TutorialStep;
    /// <summary>Tells the server both.</summary>
    public static bool Tutorial_Update;

    public static bool ChangeName_SendEvent;
    public static bool ChangeAvatar_SendEvent;

    /// <summary>Switches "MainMusic" or "GameMusic" on or off.</summary>
    public static bool Music_StatusChange;
    public static string? MusicName_StatusChange;

    public static readonly Request
        Tutorial = new("Tutorial_Controller", "VerifySend_TutorialController", QuintarID, "Passed_Tutorial", "Tutorial_Step"),
        ChangeName = new("UserNameEdit", "VerifySend_UserName_Edit", SessionID, DisposableToken, QuintarID, "New_Name"),
        ChangeAvatar = new("AvatarChange", "VerifySend_Avatar_Change", SessionID, DisposableToken, QuintarID, "New_AvatarName"),
        SwitchMusic = new("Music_StatusChange", "VerifySend_MusicStatusChange", SessionID, DisposableToken, QuintarID, "MusicType");

    void TellSettings()
    {
        if (Take(ref Tutorial_Update))
            Deliver(Tutorial, PassedTutorial, TutorialStep);
        if (Take(ref ChangeName_SendEvent))
            Deliver(ChangeName, SettingsButtons.UserNameChange_NewName);
        if (Take(ref ChangeAvatar_SendEvent))
            Run(TakeNewAvatar());
        if (MusicName_StatusChange is not null && Take(ref Music_StatusChange))
            Deliver(SwitchMusic, MusicName_StatusChange);
    }

    IEnumerable<Wait> TakeNewAvatar()
    {
        string? avatar = AvatarChange.AvatarChange_NewAvatarName;
        yield return Wait.For(Deliver(ChangeAvatar, avatar));
        DSJson1?.Avatar = avatar;
        AvatarChange.AvatarChange_NewAvatarName = null;
    }
}

/// <summary>The settings page.</summary>
public sealed partial class SettingsButtons
{
    public static string? UserNameChange_NewName;
}

/// <summary>The page on which the player picks an avatar.</summary>
public sealed partial class AvatarChange
{
    public static string? AvatarChange_NewAvatarName;
}

/// <summary>The guide of the first days on the home screen.</summary>
public sealed partial class Tutorial_MGR_HomeScence
{
    public static bool Delete_CharAndDialogue;
}
