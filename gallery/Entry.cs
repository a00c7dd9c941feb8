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
        Add(new ConnectionSign { At = (24, 780), Active = true });
        page.Hint.Value = new MainData().Text("HelpText_1")!;
    }
}

/// <summary>All that can stand in the way.</summary>
public sealed class Blocked : Sample
{
    static readonly Message[] All =
    [
        Messages.Home.DisconnectError_MassagePage, Messages.Home.Update_Page, Messages.Home.ServerUpdate_Page,
        Messages.Home.ExitGame_Page, Messages.Home.UserNotFound_MSGPage, Messages.Home.OverTryningError_Page,
    ];

    protected override void Build()
    {
        for (int i = 0; i < All.Length; i++)
        {
            SceneObject place = Add(new SceneObject { At = (540 * (i % 2), 640 * (i / 2)), Size = (540, 640), Clips = true });
            SceneObject page = place.Add(new SceneObject { Size = (1080, 1920), Scale = .5f, Middle = (270, 320) });
            page.Add(new Picture("grounds/loading"));
            page.Add(new MessagePage(All[i]));
        }
    }
}
