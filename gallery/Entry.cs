namespace Fortress.Gallery;

/// <summary>What a new player sees first.</summary>
public sealed class Welcome : Sample
{
    protected override void Build()
    {
        Add(new LoadPage()).Progress.Active = false;
        Add(new WelcomePage("1.0") { Active = true });
    }
}

/// <summary>The start on its way.</summary>
public sealed class Loading : Sample
{
    protected override void Build()
    {
        LoadPage page = Add(new LoadPage());
        page.Bar.Show(.65f);
        Add(new ConnectionSign { At = (30, 880), Active = true });
        page.Hint.Value = new Assets().MainData.Text("HelpText_1")!;
    }
}

/// <summary>What message pages say, six at a glance.</summary>
public abstract class Notices(params Message[] all) : Sample
{
    protected override void Build()
    {
        for (int i = 0; i < all.Length; i++)
        {
            SceneObject place = Add(new SceneObject { At = (540 * (i % 2), 640 * (i / 2)), Size = (540, 640), Clips = true });
            SceneObject page = place.Add(new SceneObject { Size = (1080, 1920), Scale = .5f, Middle = (270, 320) });
            page.Add(new Picture("grounds/loading"));
            page.Add(PageOf(all[i]));
        }
    }

    protected virtual MessagePage PageOf(Message message) => new(message);
}

/// <summary>All that can stand in the way.</summary>
public sealed class Blocked() : Notices(
    Messages.Home.DisconnectError_MassagePage, Messages.Home.Update_Page, Messages.Home.ServerUpdate_Page,
    Messages.Home.ExitGame_Page, Messages.Home.UserNotFound_MSGPage, Messages.Home.OverTryningError_Page);

/// <summary>Messages that name a folder or a setting.</summary>
public abstract class Troubles(params Message[] all) : Notices(all)
{
    protected override MessagePage PageOf(Message message) =>
        StartTrouble.PageOf(message, message == Messages.Home.OpenServer_Page ? "--Server_URL http://localhost:5000"
            : message == Messages.Home.WrongToken_Page ? "--ClientToken our-friends" : "/home/sara/Games 2026");
}

/// <summary>Why the game can't be played on this machine.</summary>
public sealed class StartTroubles() : Troubles(
    Messages.Home.DiskFull_Page, Messages.Home.DamagedData_Page, Messages.Home.ClosedFolder_Page,
    Messages.Home.ClosedSession_Page, Messages.Home.WrongToken_Page, Messages.Home.NoServer_Page);

/// <summary>The same, as long as somebody else has what it needs.</summary>
public sealed class InOtherHands() : Troubles(
    Messages.Home.OpenGame_Page, Messages.Home.OpenServer_Page, Messages.Home.HeldData_Page);

/// <summary>What is said on the ways to the account and out of it, and about a change of name or face.</summary>
public sealed class AccountMessages() : Notices(
    Messages.Home.CompleteTheProcess, Messages.Home.BackPage_Warning, Messages.Home.LoginError_Page,
    Messages.Home.SigninErrorPage, Messages.Home.ExitAccount_Page, Messages.Home.Change_Error);
