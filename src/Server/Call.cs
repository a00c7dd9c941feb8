using System.Text.Json;
using System.Text.Json.Nodes;

namespace Fortress.LocalServer;

/// <summary>One request being served: who asks, with what, and what goes out once everything is stored.</summary>
/// <param name="results">Of the slow work that the request has asked for already, in its order.</param>
sealed class Call(GameServer server, Conversation conversation, Request request, JsonElement text, List<object> results)
{
    readonly List<Action> afterwards = [];
    int slowWork;

    public GameServer Server => server;
    public Store Store => server.Store;
    public Conversation Client => conversation;
    public DateTimeOffset Now { get; } = server.Clock.GetUtcNow();

    /// <summary>Whoever has signed in on this connection. Changes are stored unless the request is refused.</summary>
    public Player Player => Anyone ?? throw new InvalidOperationException($"{request.Event} needs a player");
    public Player? Anyone { get; private set; }

    /// <summary>Why the request was refused, or null.</summary>
    public string? Refusal { get; private set; }

    public List<(string Event, JsonNode Content, bool NewestOnly)> Answers { get; } = [];

    /// <summary>A text that may be missing.</summary>
    public string? Find(string key) =>
        text.TryGetProperty(key, out JsonElement value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;
    public string Text(string key) => text.GetProperty(key).GetString() ?? "";
    public int Number(string key) => text.GetProperty(key).GetInt32();
    public bool Flag(string key) => text.GetProperty(key).GetBoolean();

    public void Answer(string name, JsonNode content) => Answers.Add((name, content, false));
    /// <summary>Sends how something is now; an older state that still waits to be sent is forgotten.</summary>
    public void Tell(string name, JsonNode content) => Answers.Add((name, content, true));
    public void AnswerStatus(string name, string status) => Answer(name, new JsonObject { ["Status"] = status });

    /// <summary>From now on this connection speaks for the player.</summary>
    public Session SignIn(Player player, string sessionID)
    {
        Anyone = player;
        var session = new Session(player.QuintarID, sessionID, Secrets.NewId());
        Afterwards(() => conversation.Session = session);
        return session;
    }

    /// <summary>Does something once all is stored. What is only remembered changes here: of a request that fails nothing is left.</summary>
    public void Afterwards(Action act) => afterwards.Add(act);

    /// <summary>
    /// Does slow work, such as the hash of a password, while others are served. For that the request is given up, which undoes all that it
    /// has stored, and acted on anew as soon as there is a result. What isn't stored changes <see cref="Afterwards"/>: anywhere else it would
    /// change each time.
    /// </summary>
    public T Slowly<T>(Func<T> work) where T : notnull
    {
        if (slowWork < results.Count)
            return (T)results[slowWork++];
        conversation.IsBusy = true;
        throw new SlowWork(() => work());
    }

    public void Act()
    {
        Refusal = Check() ?? request.Act(this);
        if (Refusal is null && Anyone is { } player)
            Store.Save(player);
    }

    public void Finish() => afterwards.ForEach(act => act());

    /// <summary>Why the request can't be served at all, or null.</summary>
    string? Check()
    {
        if (text.ValueKind != JsonValueKind.Object)
            return "is no JSON object";
        if (!IsLegible())
            return "has half a letter in it";
        foreach (string key in (string[])["MassageID", .. request.Keys])
            if (!text.TryGetProperty(key, out JsonElement value) || !conversation.Space.Fits(key, value))
                return $"has a missing or wrong \"{key}\"";

        if (Find("DeviceUniqueID") is { Length: > 0 } device)
            conversation.Device = Secrets.Fingerprint(device);
        // Who is signed in on a main connection is known on the others by as many of the ids as a request carries.
        if (conversation.Space != Namespaces.Root && request.Keys.Contains(Keys.QuintarID))
            conversation.Session = server.FindSession(session => !IsWrong(Keys.QuintarID, session.QuintarID)
                && !IsWrong(Keys.SessionID, session.SessionID) && !IsWrong(Keys.DisposableToken, session.DisposableToken));
        Anyone = Store.ByQuintarID(conversation.Session?.QuintarID);
        if (request.ByAnyone)
            return null;
        if (conversation.Session is not { } session || Anyone is null)
            return "comes from a client that hasn't signed in";
        if (IsWrong(Keys.QuintarID, session.QuintarID))
            return "names another player";
        if (IsWrong(Keys.SessionID, session.SessionID))
            return "has a wrong session id";
        if (IsWrong(Keys.DisposableToken, session.DisposableToken))
        {
            Answer("DisposableToken_NotValid", true);
            return "has an old token";
        }
        return null;
    }

    /// <summary>Half a letter, such as "\ud800", passes for JSON until somebody reads it.</summary>
    bool IsLegible()
    {
        try
        {
            foreach (JsonProperty value in text.EnumerateObject())
                _ = value.Name + value.Value;
            return true;
        }
        catch (InvalidOperationException)
        {
            return false;
        }
    }

    bool IsWrong(string key, string expected) => request.Keys.Contains(key) && Text(key) != expected;
}

/// <summary>Interrupts a request for work that must not keep others waiting.</summary>
sealed class SlowWork(Func<object> work) : Exception
{
    public object Do() => work();
}
