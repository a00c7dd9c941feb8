using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Fortress.LocalServer;

/// <summary>Proves who a client is: the ids that its requests must carry.</summary>
sealed record Session(string QuintarID, string SessionID, string DisposableToken);

/// <summary>The way back to a client.</summary>
interface IClientLine
{
    /// <summary>Sends an event with one argument, which is a JSON text.</summary>
    void Emit(string space, string name, string argument);

    /// <summary>Breaks the line without a word, as a lost network does.</summary>
    void Drop();
}

/// <summary>
/// One client on one namespace. Serves its requests one at a time, each once however often it is repeated, and keeps answers
/// of the same event so far apart that the client takes every one.
/// </summary>
sealed class Conversation(GameServer server, Namespace space, IClientLine line)
{
    /// <summary>By event, for as long as the client would drop another one of that name.</summary>
    readonly Dictionary<string, Queue<JsonNode>> waiting = [];

    public Namespace Space => space;
    public Session? Session { get; set; }
    /// <summary>The battle that is being fought on this connection.</summary>
    public Battle? Battle { get; set; }

    /// <summary>Writes a line about this client to the server's log.</summary>
    public void Note(string what) => server.Log($"{space.Name} client {what}");

    /// <summary>Serves an event. When this returns, all that can be answered at once has been.</summary>
    public void Hear(string name, string text)
    {
        // The client confirms every event it gets; nothing here waits for that.
        if (name.StartsWith("Verify", StringComparison.Ordinal))
            return;

        if (space.Questions.FirstOrDefault(question => question.Event == name) is { } question)
            Send(question.AnswerEvent, $"\"{question.Answer(Times.Write(server.Clock.GetUtcNow()))}\"");
        else if (space.Find(name) is { } request)
            Serve(request, text);
        else
            Note($"sent \"{name}\", which nobody serves here");
    }

    void Serve(Request request, string text)
    {
        Call? call = null;
        string? refusal = null;
        try
        {
            using JsonDocument document = JsonDocument.Parse(text);
            lock (server.Store)
            {
                using SqliteTransaction change = server.Store.Begin();
                if (server.Store.IsNew(space.Name + request.Event + text, server.Clock.GetUtcNow()))
                {
                    call = new Call(server, this, request, document.RootElement);
                    refusal = call.Check() ?? request.Act(call);
                    if (refusal is null && call.Anyone is { } player)
                        server.Store.Save(player);
                }
                change.Commit();
            }
        }
        catch (JsonException)
        {
            refusal = "is no JSON text";
        }
        catch (Exception fault)
        {
            // Nothing was stored, so nothing is confirmed: the client will repeat it.
            Note($"asked {request.Event}, which failed: {fault}");
            return;
        }

        Send(request.Acknowledgement, "true");
        foreach ((string name, JsonNode content, bool newestOnly) in call?.Answers ?? [])
            Say(name, content, newestOnly);
        if (refusal is not null)
            Note($"asked {request.Event}, refused: it {refusal}");
    }

    /// <summary>Sends an event as soon as the client can take it, with an id of its own.</summary>
    /// <param name="newestOnly">What still waits under this name is out of date and is not sent any more.</param>
    public void Say(string name, JsonNode content, bool newestOnly = false)
    {
        lock (waiting)
        {
            bool isFree = waiting.TryAdd(name, []);
            if (newestOnly)
                waiting[name].Clear();
            waiting[name].Enqueue(content);
            if (isFree)
                _ = SendWaiting(name);
        }
    }

    async Task SendWaiting(string name)
    {
        while (true)
        {
            lock (waiting)
            {
                if (!waiting[name].TryDequeue(out JsonNode? content))
                {
                    waiting.Remove(name);
                    return;
                }
                SendNew(name, content);
            }
            await Task.Delay(space.GapAfter(name), server.Clock);
        }
    }

    void SendNew(string name, JsonNode content)
    {
        if (content is JsonObject record)
            record["Response_ID"] = Secrets.NewId();
        Send(name, Records.Write(content));
    }

    void Send(string name, string content)
    {
        switch (server.TakePrank(name))
        {
            case null:
                line.Emit(space.Name, name, content);
                break;
            case Prank.Late:
                _ = Later(1, () => line.Emit(space.Name, name, content));
                break;
            case Prank.Doubled:
                line.Emit(space.Name, name, content);
                line.Emit(space.Name, name, content);
                break;
            case Prank.Unreadable:
                line.Emit(space.Name, name, "[]");
                break;
        }
    }

    /// <summary>Does something after a while, when no request is being served.</summary>
    public async Task Later(double seconds, Action act)
    {
        await Task.Delay(TimeSpan.FromSeconds(seconds), server.Clock);
        try
        {
            lock (server.Store)
                act();
        }
        catch (Exception fault)
        {
            Note($"waits for something that failed: {fault}");
        }
    }

    /// <summary>Breaks the connection without a word.</summary>
    public void Drop() => line.Drop();

    public void Leave()
    {
        Battle = null;
        server.Forget(this);
    }
}
