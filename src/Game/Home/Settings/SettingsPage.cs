/*
 * Builds one panel from top to bottom: the player's card, two rows with music switches, a box
 * about the account and a line of credit. The box and the panel's height both depend on whether
 * there is an email. Buttons pass their taps to SettingsButtons, while small components on the
 * pictures look each frame whether a switch or the avatar has changed and swap the texture. The
 * player's data must have arrived before the page is built.
 */
namespace Fortress.Game;

/// <summary>Who the player is, the two music switches, and whether the account is safe.</summary>
public sealed class SettingsPage(SettingsButtons settings)
    : PopUp(Labels.Home.Settings, 984, PanelHeight, "window", middle: 330 + PanelHeight / 2)
{
    /// <summary>
    /// Both heights leave 74 below the account box: 804 + 248 + 74 is 1126 with an email, 804 + 296
    /// + 74 is 1174 without. Whoever resizes a box must change its height here too. Half of it goes
    /// into the page's middle, so the top edge stays at 330 either way.
    /// </summary>
    static float PanelHeight => LoginAndSigninButtons.HasEmail ? 1126 : 1174;

    /// <summary>
    /// A player who still bears the guests' name can't close the page this way.
    /// </summary>
    protected override bool MayClose => SettingsButtons.HasOwnName;

    protected override void Build()
    {
        AddPlayer(Server.DSJson1!);
        var main = AddSwitch("notes", Labels.Home.MainMusic, 510);
        var game = AddSwitch("battle", Labels.Home.GameMusic, 654);
        // The two switches are handed over to a component on an empty object of its own, so they
        // must be made first.
        Panel.Add(new SceneObject()).Add(new MusicController_SettingPage { MainMusic_Button = main, GameMusic_Button = game });
        // Asks the same question as PanelHeight, so that the box fits the panel.
        if (LoginAndSigninButtons.HasEmail)
            AddAccount(Server.DSJson1!.email!);
        else
            AddWayToAccount();
        Panel.Add(new Text(Labels.Home.Credit, TextStyle.Running(24) with { AsTyped = true, LeftToRight = true, Colour = Palette.SecondText }) { At = (Panel.Width / 2, Panel.Height - 44) });
    }

    void AddPlayer(UserClass player)
    {
        SceneObject field = Panel.Add(new Picture("panels/player-low") { At = (44, 96) });
        field.Add(new Picture(PictureOf.Avatar(player.Avatar)) { Size = (216, 216), Middle = (760, 140) }).Add(new Face());
        field.Add(new Text("", TextStyle.Number(66, 4) with { Align = Align.Right }) { At = (40, 62), Size = (584, 90) }).Add(new PlayerNameManager());
        // A player without an ID gets an empty chip.
        field.Add(new Chip(player.userID ?? "", 290, 56, Palette.SecondText) { At = (336, 160) }).Label.Style = TextStyle.Number(34, 0) with { AsTyped = true };
        field.Add(new TextButton(Labels.Home.ChangeAvatar, Tone.Blue, 416, 104, 46, "icons/avatar") { At = (456, 264), Clicked = settings.Avatar.ChangeAvatar_Button });
        field.Add(new TextButton(Labels.Home.ChangeName, Tone.Blue, 416, 104, 46, "icons/edit")
        {
            At = (24, 264),
            Clicked = settings.ChangeName_ShowPage_Button,
        });
    }

    /// <summary>A tap anywhere in the row switches.</summary>
    Toggle AddSwitch(string icon, string name, float y)
    {
        var row = Panel.Add(new Button { At = (44, y), Size = (896, 128), Always = true });
        row.Add(new Picture("tiles/value") { Size = row.Size });
        Picture sign = row.Add(new Picture($"icons-gold/{icon}") { Size = (84, 84), Middle = (826, 62) });
        row.Add(new Text(name, TextStyle.Label(46, 3) with { Align = Align.Right }) { At = (300, 0), Size = (450, 122) });
        var toggle = row.Add(new Toggle { Scale = 1.55f, Middle = (134, 62) });
        // The row has no state of its own; it passes the tap to the toggle, which the icon and the
        // music controller read.
        row.Clicked = toggle.Switch;
        // Must sit on the icon itself, because Lit treats the object it belongs to as a Picture.
        sign.Add(new Lit(toggle, icon));
        return toggle;
    }

    void AddAccount(string email)
    {
        SceneObject box = Panel.Add(new Picture("panels/plain") { At = (44, 804), Size = (896, 248), Tint = Palette.Turquoise });
        box.Add(new Picture("marks/tick") { Size = (108, 108), Middle = (814, 120) });
        box.Add(new Text(Labels.Account.Linked, TextStyle.Label(40) with { Align = Align.Right }) { At = (40, 36), Size = (692, 76) });
        box.Add(new Picture("fields/right") { At = (34, 126), Size = (698, 90) });
        box.Add(new Text(email, TextStyle.Number(38, 0) with { AsTyped = true, LeftToRight = true, Colour = Palette.Turquoise }) { At = (54, 126), Size = (658, 88) });
    }

    /// <summary>What is on one machine only is soon lost.</summary>
    void AddWayToAccount()
    {
        SceneObject box = Panel.Add(new Picture("panels/box-purple") { At = (44, 804), Size = (896, 296) });
        box.Add(new Picture("icons-gold/defenceCrest") { Size = (108, 108), Middle = (814, 84) });
        // The label's own line break becomes a space, since the text wraps by itself within its
        // 692.
        box.Add(new Text(Labels.Account.NotLinked.Replace("<br>", " "), TextStyle.Label(40) with { Align = Align.Right })
        {
            At = (40, 20),
            Size = (692, 128),
            Wraps = true,
        });
        box.Add(new TextButton(Labels.Home.Account, Tone.Green, 828, 116, 56, "icons/email") { At = (34, 158), Clicked = settings.Account_ShowPage_Button });
    }

    /// <summary>Golden while the music is on, pale while it is off.</summary>
    sealed class Lit(Toggle toggle, string icon) : Component
    {
        readonly string on = $"icons-gold/{icon}", off = $"icons-pale/{icon}";

        /// <summary>
        /// Reads the toggle each frame, so the icon follows however the switch was changed.
        /// </summary>
        protected override void Update() => ((Picture)Object).Texture = toggle.IsOn ? on : off;
    }

    /// <summary>Follows a change of the avatar.</summary>
    sealed class Face : Component
    {
        /// <summary>
        /// Starts with the avatar that AddPlayer has just drawn, so the first frames change
        /// nothing.
        /// </summary>
        string? shown = Server.DSJson1?.Avatar;

        protected override void Update()
        {
            // If there is no avatar, the last picture stays.
            if (Server.DSJson1?.Avatar is not string avatar || avatar == shown)
                return;
            shown = avatar;
            ((Picture)Object).Texture = PictureOf.Avatar(avatar);
        }
    }
}
