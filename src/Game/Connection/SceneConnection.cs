namespace Fortress.Game;

/// <summary>The connection of a scene that has one of its own, and the pages by which that scene tells how it stands.</summary>
public abstract class SceneConnection(Purse purse) : Connection(purse)
{
    /// <summary>Seconds after which a scene that is still being loaded will never be ready.</summary>
    const float LongestLoading = 30;

    /// <summary>The server drops what comes within a second of the last of its name, and so does the game.</summary>
    protected const float Latch = 1;

    /// <summary>Lies above the scene until all of it is there.</summary>
    public required SceneObject loadpage { get; init; }
    public required Bar LoadBar { get; init; }

    /// <summary>Says that the scene can't go on, and leads out of it.</summary>
    public required SceneObject DisconnectError_MassagePage { get; init; }

    /// <summary>Says that there is no network.</summary>
    public required SceneObject CheckInternetConnection_Massage { get; init; }

    /// <summary>The percentage of its bar with which a scene begins: so much was done on the way there.</summary>
    public const float AlreadyLoaded = 35;

    float LoadAmount = AlreadyLoaded;

    /// <summary>What the scene can't begin without, in their order.</summary>
    protected abstract Request[] FirstRequests { get; }

    /// <summary>For those who build the game: why the scene is not ready yet.</summary>
    protected virtual string WhatIsMissing => "The server has not sent all that the scene needs.";

    protected override void Started()
    {
        // What an earlier visit without network met doesn't count any more.
        IsConnected = true;
        base.Started();
        LoadBar.Show(LoadAmount / 100);
        Run(WatchLoading());
    }

    protected override void Update()
    {
        base.Update();
        DisconnectError_MassagePage.Active |= !IsConnected && !CheckInternetConnection_Massage.Active;
    }

    /// <summary>Leaves the scene.</summary>
    public void Disconnected_Socket() => Leave();

    protected void AddProgress(float percent)
    {
        LoadAmount += percent;
        LoadBar.RunTo(LoadAmount / 100, seconds: 1);
    }

    protected override void MissNetwork()
    {
        base.MissNetwork();
        CheckInternetConnection_Massage.Active = true;
    }

    protected override IEnumerable<Wait> Greet()
    {
        // Nobody comes here from home without an account, but who builds the game may begin with any scene.
        yield return Wait.Until(() => Server.DSJson1 is not null || LoginController.ShowWelcom_Page);
        if (Take(ref LoginController.ShowWelcom_Page))
            Server.Send_CreatGuestAccount = true;
        yield return Wait.Until(() => Server.DSJson1 is not null);

        foreach (Request request in FirstMessage())
            yield return Wait.For(Deliver(request));
        AddProgress(20);
    }

    /// <summary>The first requests. All of them are the same message to the server.</summary>
    protected IEnumerable<Request> FirstMessage() => Request.AsOneMessage(FirstRequests);

    IEnumerable<Wait> WatchLoading()
    {
        yield return Seconds(LongestLoading);
        if (!loadpage.Active || !IsConnected)
            yield break;
        Console.Error.WriteLine(WhatIsMissing);
        Lose();
    }
}
