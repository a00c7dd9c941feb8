using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Fortress.LocalServer;

/// <summary>Proves who a client is: the ids that its requests must carry.</summary>
sealed record Session(string QuintarID, string SessionID, string DisposableToken);

/// <summary>The way back to a client.</summary>
interface IClientLine
{
    /// <summary>The address from which it comes; empty within one process.</summary>
    string Machine => "";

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
    /// <summary>Answers that a client can have coming. The game asks for a few at a time.</summary>
    const int MostWaiting = 50;

    /// <summary>The same for all clients of a machine.</summary>
    const int MostWaitingTogether = 500;

    /// <summary>Those of the last requests that have changed nothing: they aren't worth the wait for the disk.</summary>
    readonly Queue<string> harmless = [];

    /// <summary>By event, for as long as the client would drop another one of that name.</summary>
    readonly Dictionary<string, Queue<JsonNode>> waiting = [];

    public Namespace Space => space;
    public string Machine => line.Machine;
    int Waiting { get; set; }
    public Session? Session { get; set; }
    /// <summary>By this the client's machine is known again.</summary>
    public string Device { get; set; } = "";
    /// <summary>Slow work is done for a request, of which nothing is stored yet.</summary>
    public bool IsBusy { get; set; }
    /// <summary>What prices depend on and has changed since the client was told of it: cards by their code, the coins, or free names.</summary>
    public HashSet<string> Outdated { get; } = [];
    /// <summary>The battle that is being fought on this connection. Each blow puts another one in its place.</summary>
    public Battle? Battle { get; set; }

    /// <summary>Writes a line about this client to the server's log.</summary>
    public void Note(string what) => server.Notes.Write(Machine, $"{space.Name} client {what}");

    /// <summary>Serves an event. When this ends, all that can be answered at once has been.</summary>
    public async Task Hear(string name, string text)
    {
        // The client confirms every event it gets; nothing here waits for that.
        if (name.StartsWith("Verify", StringComparison.Ordinal))
            return;

        if (space.Questions.FirstOrDefault(question => question.Event == name) is { } question)
            Send(question.AnswerEvent, $"\"{question.Answer(Times.Write(server.Clock.GetUtcNow()))}\"");
        else if (space.Find(name) is { } request)
            await Serve(request, text);
        else
            Note($"sent \"{GameServer.Readable(name)}\", which nobody serves here");
    }

    async Task Serve(Request request, string text)
    {
        Call? call = null;
        try
        {
            using JsonDocument document = JsonDocument.Parse(text);
            call = await Act(request, text, document.RootElement);
        }
        catch (JsonException)
        {
            Note($"asked {request.Event}, refused: it is no JSON text");
        }
        catch (Exception fault)
        {
            // Nothing was stored, so nothing is confirmed: the client will repeat it.
            Note($"asked {request.Event}, which failed: {fault}");
            if (space == Namespaces.Root && Session is null)
                server.TellDamage(fault);
            return;
        }

        Send(request.Acknowledgement, "true");
        foreach ((string name, JsonNode content, bool newestOnly) in call?.Answers ?? [])
            Say(name, content, newestOnly);
        if (call?.Refusal is { } refusal)
            Note($"asked {request.Event}, refused: it {refusal}");
    }

    /// <summary>Acts on a request and stores all that it changes, or nothing; null if it was acted on before.</summary>
    async Task<Call?> Act(Request request, string text, JsonElement content)
    {
        string heard = Secrets.Fingerprint(space.Name + request.Event + text);
        var results = new List<object>();
        while (true)
        {
            try
            {
                return await server.StoreTurns.Take(() =>
                {
                    IsBusy = false;
                    using SqliteTransaction change = server.Store.Begin();
                    if (harmless.Contains(heard) || !server.Store.IsNew(heard, server.SteadyNow))
                        return null;
                    long before = server.Store.Changes;
                    var call = new Call(server, this, request, content, results);
                    call.Act();
                    if (server.Store.Changes > before)
                        change.Commit();
                    else
                        Remember(heard);
                    call.Finish();
                    return call;
                });
            }
            catch (SlowWork work)
            {
                results.Add(await server.SlowTurns.Take(work.Do));
            }
        }
    }

    void Remember(string heard)
    {
        harmless.Enqueue(heard);
        if (harmless.Count > MostWaiting)
            harmless.Dequeue();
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
            Waiting = waiting.Values.Sum(queue => queue.Count);
        }
        if (Waiting == 0 || Waiting <= MostWaiting && server.ClientsOf(Machine).Sum(client => client.Waiting) <= MostWaitingTogether)
            return;
        Note("asks for more than it can hear");
        Drop();
    }

    async Task SendWaiting(string name)
    {
        while (true)
        {
            lock (waiting)
            {
                if (!waiting.TryGetValue(name, out Queue<JsonNode>? queue) || !queue.TryDequeue(out JsonNode? content))
                {
                    waiting.Remove(name);
                    return;
                }
                Waiting--;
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

    void Send(string name, string content) => line.Emit(space.Name, name, content);

    /// <summary>Does something after a while, when no request is being served.</summary>
    public async Task Later(double seconds, Action act)
    {
        await Task.Delay(TimeSpan.FromSeconds(seconds), server.Clock);
        try
        {
            await server.StoreTurns.Take(act);
        }
        catch (Exception fault)
        {
            Note($"waits for something that failed: {fault}");
        }
    }

    /// <summary>Breaks the connection without a word.</summary>
    public void Drop() => line.Drop();

    public async Task Leave()
    {
        lock (waiting)
            waiting.Clear();
        server.Forget(this);
        try
        {
            await server.StoreTurns.Take(() => Battles.Leave(server, this));
        }
        catch (Exception fault)
        {
            Note($"left a battle, which counts when it comes back: {fault.Message}");
        }
    }
}
