/*
 * Holds two page places, one for choosing a face and one that confirms the change. The chosen name
 * goes through the Save that the settings share with name changes, and the confirming page opens
 * only if the errand was made.
 */
namespace Fortress.Game;

/// <summary>The page on which the player picks an avatar.</summary>
public sealed class AvatarChange : Component
{
    public required SettingsButtons Settings { get; init; }

    public PagePlace AvatarChange_Page { get; private set; } = null!;
    public PagePlace SuccsessFulChangeAvatar_Page { get; private set; } = null!;

    protected override void Created()
    {
        AvatarChange_Page = Object.Add(new PagePlace(() => new AvatarPage(this)));
        SuccsessFulChangeAvatar_Page = Object.Add(new PagePlace(() => new MessagePage(
            new Message("avatar", Labels.Names.NewFace, Labels.Game.Continue), Continue_Button)
        { LeadsOut = true }));
    }

    public void ChangeAvatar_Button() => AvatarChange_Page.Open();

    public void SaveNewAvatar(string name) => Settings.Save(Server.ChangeAvatar, name, SuccsessFulChangeAvatar_Page);

    void Continue_Button()
    {
        // One tap leads out of the message, the picker and the settings together.
        foreach (PagePlace place in (PagePlace[])[SuccsessFulChangeAvatar_Page, AvatarChange_Page, Settings.SettingPage])
            place.Close();
    }
}
