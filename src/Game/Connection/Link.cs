using System.Text.Json;

namespace Fortress.Game;

/// <summary>
/// One connection to the game server. A request is sent again and again until the server confirms it or fifteen seconds have
/// passed; every data event is confirmed, taken once, and served on the frame loop.
/// </summary>
public sealed class Link
{
    const float Repeat = .5f, GiveUp = 15;

    /// <summary>Seconds after a confirmation in which the answer comes, if there is one.</summary>
    const float AnswerTime = 5;

    readonly Stage stage;
    readonly IReadOnlyDictionary<string, string?> known;
    readonly ILine line;
    readonly Dictionary<string, Answer> answers;
    readonly Dictionary<string, double> latchedUntil = [];
    readonly Dictionary<string, int> confirmations = [], sent = [];
    readonly List<Request> expected = [];
    bool lost;

    /// <summary>The last request has been confirmed, so there is time for small talk.</summary>
    bool isQuiet;

    Task? closing;

    /// <param name="known">Values that the client fills into its requests by itself, by their keys.</param>
    public Link(Stage stage, ILine line, IReadOnlyDictionary<string, string?> known, IEnumerable<Answer> answers)
    {
        (this.stage, this.line, this.known) = (stage, line, known);
        this.answers = answers.ToDictionary(answer => answer.Event);
        line.Connected += () => stage.Post(Greet);
        line.Disconnected += () => stage.Post(Lose);
        line.Heard += (name, raw) => stage.Post(() => Receive(name, raw));
    }

    public event Action? Connected;
    public event Action? Disconnected;

    public bool IsConnected => closing is null && line.IsConnected;

    /// <summary>Begins to connect; <see cref="Connected"/> tells when it is done.</summary>
    public void Open() => line.Open();

    /// <summary>Closes the connection for good. What is still on its way is not heard any more.</summary>
    public Task Close() => closing ??= line.Close();

    /// <summary>Sends an event with a bare text, once.</summary>
    public void Say(string name, string text)
    {
        if (IsConnected)
            line.Say(name, text);
    }

    /// <summary>Begins to deliver a request, with the values that the client doesn't know by itself.</summary>
    public Delivery Deliver(Request request, params object?[] values)
    {
        isQuiet = false;
        var delivery = new Delivery();
        expected.Add(request);
        stage.Run(Send(request, request.Write(known, values), delivery));
        return delivery;
    }

    /// <summary>Whether an answer to a request of this kind may still come.</summary>
    public bool Expects(Request request) => expected.Contains(request);

    /// <summary>Any confirmation of its kind ends a request, but only once it has been sent.</summary>
    IEnumerable<Wait> Send(Request request, string text, Delivery delivery)
    {
        bool HasNoLine() => lost || closing is not null;
        yield return Wait.Until(HasNoLine, atMost: request.WaitBefore);

        int before = Confirmations(request.AcknowledgedBy), sentBefore = sent.GetValueOrDefault(request.Event);
        bool IsConfirmed() => Confirmations(request.AcknowledgedBy) != before;
        double end = stage.Clock.Now + GiveUp;
        while (!IsConfirmed() && !HasNoLine() && !stage.Clock.HasReached(end))
        {
            Say(request.Event, text);
            sent[request.Event] = sent.GetValueOrDefault(request.Event) + 1;
            yield return Wait.Until(() => IsConfirmed() || HasNoLine(), atMost: Repeat);
        }
        delivery.HasSurelyArrived = Confirmations(request.AcknowledgedBy) > sentBefore;
        delivery.Outcome = IsConfirmed() ? Outcome.Acknowledged : HasNoLine() ? Outcome.NoConnection : Outcome.NotAcknowledged;
        if (delivery.Outcome == Outcome.Acknowledged)
            yield return new Wait(AnswerTime);
        expected.Remove(request);
    }

    /// <summary>The sequence that keeps the line alive with pings while nothing else is said on it.</summary>
    /// <param name="isWanted">Whether somebody still needs this line.</param>
    public IEnumerable<Wait> KeepAlive(Func<bool> isWanted)
    {
        yield return new Wait(5);
        while (true)
        {
            yield return new Wait(1);
            if (!isQuiet || !isWanted())
                continue;
            yield return new Wait(4);
            int pongs = Confirmations("Pong");
            for (int tries = 0; tries < 8 && Confirmations("Pong") == pongs; tries++)
            {
                Say("Ping", "PingServer");
                yield return new Wait(1);
            }
        }
    }

    /// <summary>How often the server has sent this confirmation.</summary>
    int Confirmations(string acknowledgement) => confirmations.GetValueOrDefault(acknowledgement);

    /// <summary>The line may come back once more while it is being closed.</summary>
    void Greet()
    {
        if (closing is null)
            Connected?.Invoke();
    }

    void Lose()
    {
        if (closing is not null)
            return;
        lost = true;
        Disconnected?.Invoke();
    }

    void Receive(string name, string raw)
    {
        if (closing is not null)
            return;
        if (!answers.TryGetValue(name, out Answer? answer))
        {
            confirmations[name] = Confirmations(name) + 1;
            isQuiet |= name != "Pong";
            return;
        }

        if (answer.Reply is not null)
            Say(answer.Reply, answer.ReplyText);
        if (latchedUntil.TryGetValue(answer.Family, out double end) && !stage.Clock.HasReached(end))
            return;
        latchedUntil[answer.Family] = stage.Clock.Now + answer.Latch;

        try
        {
            using JsonDocument message = JsonDocument.Parse(raw);
            answer.Take(message.RootElement.GetArrayLength() > 1 ? message.RootElement[1] : default);
        }
        catch (JsonException)
        {
            // Only those who read it throw this; a mistake of the game itself is no fault of the server's.
            // What it held may be private, so only its name is told. Another one may follow at once.
            latchedUntil.Remove(answer.Family);
            Console.Error.WriteLine($"The server's event \"{name}\" could not be read and was dropped.");
        }
    }
}
