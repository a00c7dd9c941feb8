namespace Fortress.Game;

public sealed partial class AvatarChange : Component
{
    public required MainData MainData { get; init; }
    public required Func<PagePlace> SettingPage { get; init; }

    public PagePlace AvatarChange_Page { get; private set; } = null!;
    public PagePlace SuccsessFulChangeAvatar_Page { get; private set; } = null!;

    protected override void Created()
    {
        AvatarChange_Page = Object.Add(new PagePlace(() => new AvatarPage(this) { Closed = Forget }));
        SuccsessFulChangeAvatar_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("avatar", Labels.Names.NewFace, Labels.Game.Continue), Continue_Button)
        { LeadsOut = true }));
    }

    public void ChangeAvatar_Button() => AvatarChange_Page.Open();

    public void NewAvatarSelect(string name) => AvatarChange_NewAvatarName = name;

    public void SaveNewAvatar()
    {
        if (AvatarChange_NewAvatarName is null)
            return;
        Server.ChangeAvatar_SendEvent = true;
        SuccsessFulChangeAvatar_Page.Open();
    }

    void Continue_Button()
    {
        SuccsessFulChangeAvatar_Page.Close();
        AvatarChange_Page.Close();
        SettingPage().Close();
    }

    /// <summary>A choice that was not saved is dropped; one that was saved is on its way to the server.</summary>
    void Forget()
    {
        if (!SuccsessFulChangeAvatar_Page.Shown)
            AvatarChange_NewAvatarName = null;
    }
}
