namespace Fortress.Game;

// What the player sets, and how far the tutorial has come. The server only confirms it.
public sealed partial class Server
{
    public static bool PassedTutorial;
    public static int TutorialStep;
    /// <summary>Tells the server both.</summary>
    public static bool Tutorial_Update;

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
        if (MusicName_StatusChange is not null && Take(ref Music_StatusChange))
            Deliver(SwitchMusic, MusicName_StatusChange);
    }

    /// <summary>Has the player's name or face changed, by one of the requests for that. The profile that others see tells whether it is.</summary>
    public Errand Change(Request request, string to, int gems = 0)
    {
        bool isName = request == ChangeName;
        string value = isName ? nameof(PlayerValues.userName) : nameof(PlayerValues.Avatar);
        Profile_LB_User_Data_Class? before = profile_LB_User_Data;
        // Somebody else's, asked for just before, may come meanwhile. Otherwise the player may have got any name on another machine.
        bool mayBeAnothers = whoseProfile != DSJson1!.userID && Expects(ProfileOfOther);
        Profile_LB_User_Data_Class? Told() =>
            profile_LB_User_Data is { } told && (!mayBeAnothers || told.userName == DSJson1!.userName || isName && told.userName == to) ? told : before;
        return Errands.Run(new Errand
        {
            Request = request,
            Values = [to],
            Question = new(() => AskForProfile(DSJson1!.userID), Told),
            // Not every server tells others the face.
            Held = () => Told() is { } told && told != before && (told.Text(value) ?? to) == to ? 1 : 0,
            Gems = gems,
            Give = () => DSJson1!.NumberOfUserNameEdit += isName && gems == 0 ? 1 : 0,
            Made = () =>
            {
                foreach (PlayerValues record in (PlayerValues[])[DSJson1!, maindata])
                    record.Set(value, to);
            },
        });
    }
}

/// <summary>The guide of the first days on the home screen.</summary>
public sealed partial class Tutorial_MGR_HomeScence
{
    public static bool Delete_CharAndDialogue;
}
