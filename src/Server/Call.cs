using System.Text.Json;
using System.Text.Json.Nodes;

namespace Fortress.LocalServer;

/// <summary>One request being served: who asks, with what, and what goes out once everything is stored.</summary>
sealed class Call(GameServer server, Conversation conversation, Request request, JsonElement text)
{
    public GameServer Server => server;
    public Store Store => server.Store;
    public Conversation Client => conversation;
    public DateTimeOffset Now { get; } = server.Clock.GetUtcNow();

    /// <summary>Whoever has signed in on this connection. Changes are stored unless the request is refused.</summary>
    public Player Player => Anyone ?? throw new InvalidOperationException($"{request.Event} needs a player");
    public Player? Anyone { get; private set; }

    /// <summary>From now on this connection speaks for the player.</summary>
    public Session SignIn(Player player, string sessionID)
    {
        Anyone = player;
        return conversation.Session = new Session(player.QuintarID, sessionID, Secrets.NewId());
    }

    public List<(string Event, JsonNode Content, bool NewestOnly)> Answers { get; } = [];

    public string Text(string key) => text.GetProperty(key).GetString() ?? "";
    public int Number(string key) => text.GetProperty(key).GetInt32();
    public bool Flag(string key) => text.GetProperty(key).GetBoolean();

    public void Answer(string name, JsonNode content) => Answers.Add((name, content, false));
    /// <summary>Sends how something is now; an older state that still waits to be sent is forgotten.</summary>
    public void Tell(string name, JsonNode content) => Answers.Add((name, content, true));
    public void AnswerStatus(string name, string status) => Answer(name, new JsonObject { ["Status"] = status });

    /// <summary>Why the request can't be served at all, or null.</summary>
    public string? Check()
    {
        if (text.ValueKind != JsonValueKind.Object)
            return "is no JSON object";
        foreach (string key in (string[])["MassageID", .. request.Keys])
            if (!text.TryGetProperty(key, out JsonElement value) || !Keys.Fits(key, value))
                return $"has a missing or wrong \"{key}\"";

        // Who signs in on the main connection is known on the others by all three ids, and may look around by the first.
        if (conversation.Space != Namespaces.Root && Keys.AllIds.All(request.Keys.Contains))
            conversation.Session = server.Find(
                new Session(Text(Keys.QuintarID), Text(Keys.SessionID), Text(Keys.DisposableToken)));
        else if (conversation.Space == Namespaces.Cards)
            conversation.Session = server.Find(Text(Keys.QuintarID));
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

    bool IsWrong(string key, string expected) => request.Keys.Contains(key) && Text(key) != expected;
}
