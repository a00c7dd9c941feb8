/*
 * Puts together the loading page, the welcome page, the account window and the messages about
 * updates or a lost connection. The constructor does all the wiring: it hands each page place a
 * factory for its page, and passes the places to the components that work with them. The order
 * matters where one object takes another, as AccountPages takes the welcome place, the loading
 * page and the pending file.
 */
namespace Fortress.Game;

/// <summary>What lies above the home screen on the way into the game, and whenever that way is blocked.</summary>
public sealed class EntryPages : SceneObject
{
    public EntryPages(World world)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        LoadPage loading = LoadPage = Add(new LoadPage());
        // The welcome page and Account need each other. The factory reads Account only when it
        // runs, so it must not run before the assignment below.
        PagePlace welcome = Add(new PagePlace(() => new WelcomePage(world.Settings.VS_APP)
        {
            ByCode = Account!.Login.Open,
            ByPassword = Account.LoginByPassword.Open,
        })
        { Name = "Welcom_Page" });
        // The account controllers and the buttons share this one instance.
        PendingEmailFile pending = new(world.Settings.DataFolder);
        Account = new AccountPages(welcome, loading, pending);
        LoginAndSigninButtons buttons = new()
        {
            Account = Account,
            Session = world.Session,
            PendingEmail = pending,
        };
        Add(buttons.First_Page);
        Add(Account);
        Add(new SceneObject()).Add(buttons);
        Add(new UserNotFound
        {
            UserNotFound_MSGPage = Add(new PagePlace(() => new MessagePage(Messages.Home.UserNotFound_MSGPage) { Closed = buttons.Exit_Account_UserNotFound })),
        });
        ConnectionSign doubt = Add(new ConnectionSign { At = (30, 880) });
        // One page serves the disconnect controller and both messages of the ConnectionManager, so
        // a change to its words or its restart button affects them all.
        PagePlace lost = Add(new PagePlace(() => new MessagePage(Messages.Home.DisconnectError_MassagePage, () => ScenesLoadController.Restart_App_in_Android = true) { LeadsOut = true }));

        Add(new LoadPageController { maindata = world.Assets.MainData, loadpage = loading, LoadBar = loading.Bar });
        loading.Progress.Add(new TextHelperController { MainData = world.Assets.MainData, Help_Text = loading.Hint });
        Add(new QuintarIDController { LoadPage = loading });
        Add(new DesconnectPage_Controller { DisconnectError_MassagePage = lost });
        Add(new StartTrouble(world.Settings));
        Add(new ConnectionManager
        {
            Connection = Server.Instance,
            FirstCheck = 5,
            ErrorConnection_Icon = doubt,
            ErrorConnectToServer_Massage = lost,
            CheckInternetConnection_Massage = lost,
        });
        AddUpdates(new Update_Button(world.Settings.StorePage));
        Add(new BackButtonHandler());
    }

    public LoadPage LoadPage { get; }
    public AccountPages Account { get; }

    void AddUpdates(Update_Button button)
    {
        Message update = Messages.Home.Update_Page;
        // The store is looked for whenever the page is made. Without one, a copy of the message
        // with no buttons is shown, and the shared message keeps its own.
        Add(new UpdatePage
        {
            Update_Page = Add(new PagePlace(() => new MessagePage(button.IsStoreInstalled ? update : update with { Buttons = [] }, button.UpdateGame_Button) { LeadsOut = true })),
            ServerUpdate_Page = Add(new PagePlace(() => new MessagePage(Messages.Home.ServerUpdate_Page))),
        });
    }
}
