namespace Fortress.Game;

/// <summary>
/// A connection to one part of the game server. It opens by itself and stays alive while it is needed. When one of them is lost,
/// all end with it: only a new start of the game connects again.
/// </summary>
public abstract class Connection(Purse purse) : Component
{
    /// <summary>Keys that most requests have; their values are known by themselves.</summary>
    protected const string SessionID = "SessionID", QuintarID = "QuintarID", DisposableToken = "DisposableToken";

    /// <summary>Raised by every sign of life; the watch of the scene lowers it and looks for the next.</summary>
    public bool HasAnswered;

    /// <summary>Asks for a sign of life.</summary>
    public bool WantsPing;

    /// <summary>Says that a request was refused. Nothing follows: who has asked sees that no other word comes.</summary>
    static readonly Answer TokenRefused = new("DisposableToken_NotValid", _ => { });

    Link? link;

    /// <summary>What the player wants of this part of the server.</summary>
    public Errands Errands { get; private set; } = null!;

    /// <summary>The part of the server, such as "/GameNamespace"; empty for the main connection.</summary>
    protected abstract string Space { get; }

    /// <summary>The flag by which others see whether this connection holds.</summary>
    protected abstract ref bool IsConnected { get; }

    /// <summary>It was lost, or its scene is left: nobody waits for answers any more.</summary>
    public bool IsOver { get; private set; }

    protected virtual bool IsNeeded => true;

    /// <summary>No record is on its way that may be older than what the player does now.</summary>
    public virtual bool IsUpToDate => true;

    /// <summary>Asks what the player has by now.</summary>
    public virtual void CatchUp()
    {
    }

    /// <summary>Whether nobody can go on here without knowing what has become of an errand.</summary>
    public virtual bool MustKnow => false;

    /// <summary>All that is heard on it.</summary>
    protected abstract IEnumerable<Answer> Answers();

    /// <summary>What is said first.</summary>
    protected abstract IEnumerable<Wait> Greet();

    /// <summary>Turns the flags that screens have raised since the last frame into requests.</summary>
    protected virtual void SendWhatWasAsked()
    {
    }

    /// <summary>Begins to deliver a request, with the values that the client doesn't know by itself.</summary>
    public Delivery Deliver(Request request, params object?[] values) =>
        link?.Deliver(request, values) ?? new Delivery { Outcome = Outcome.NoConnection };

    /// <summary>Whether an answer to a request of this kind may still come.</summary>
    public bool Expects(Request request) => link?.Expects(request) ?? false;

    protected void Say(string name, string text) => link!.Say(name, text);

    protected override void Created() => Object.Add(Errands = new Errands(this, purse));

    protected override void Started() => Run(Connect());

    protected override void Update()
    {
        if (Server.Disconnected_AllServer)
            Lose();
        if (link is not { IsConnected: true })
            return;
        if (Take(ref WantsPing))
            PingHandler.PingTo_Server = true;
        SendWhatWasAsked();
    }

    protected override void Destroyed() => Leave();

    protected override void Quit() => link?.Close().Wait(TimeSpan.FromSeconds(1));

    IEnumerable<Wait> Connect()
    {
        yield return Wait.Until(() => Server.Instance?.Server_URL is not null);
        Server main = Server.Instance!;
        if (!Device.IsOnline(main.Server_URL!))
        {
            MissNetwork();
            yield break;
        }
        link = new Link(Stage, main.LineTo(Space), main.Known, [TokenRefused, .. Answers()]);
        link.Connected += () =>
        {
            HasAnswered = IsConnected = true;
            ConnectionManager.Error_NotConnectin = false;
            Run(link.KeepAlive(() => IsNeeded));
            Run(Greet());
        };
        link.Disconnected += Lose;
        link.Open();
    }

    /// <summary>This machine has no network, and nothing is tried again.</summary>
    protected virtual void MissNetwork() => (IsConnected, ConnectionManager.Error_NotConnectin) = (false, true);

    /// <summary>It is lost or given up, and all others with it.</summary>
    public void Lose()
    {
        if (IsOver)
            return;
        Leave();
        HasAnswered = IsConnected = false;
        Server.Disconnected_AllServer = ConnectionManager.Error_NotConnectin = true;
    }

    /// <summary>Closes it without a word to anybody.</summary>
    protected void Leave()
    {
        if (IsOver)
            return;
        IsOver = true;
        _ = link?.Close();
    }
}
