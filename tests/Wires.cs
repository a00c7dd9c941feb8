using System.Text.Json;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests;

/// <summary>Joins a game to its server without a network: each hears at once what the other says. Remembers every word.</summary>
sealed class Wires
{
    readonly List<Wire> open = [];
    readonly List<string> said = [];
    readonly List<(string Event, Prank Prank)> pranks = [];
    readonly Dictionary<string, string> told = [];

    /// <summary>The parts of the server to which the game has a line now.</summary>
    public string[] Open => [.. open.Select(wire => wire.Space).Order()];

    /// <summary>Those to which it has opened one, as often as it has.</summary>
    public List<string> Opened { get; } = [];

    /// <summary>
    /// Every different message in the order in which they came: who speaks (C for the client), the event, and its text or the keys of the
    /// request. Records of the server are only marked.
    /// </summary>
    public string[] Said => [.. said.Distinct()];

    /// <summary>Seconds that requests of a name take to the server. What is said after them overtakes them.</summary>
    public Dictionary<string, float> Slow { get; } = [];

    /// <summary>Requests that the server confirms before it acts on them, with the event by which it does.</summary>
    public Dictionary<string, string> ConfirmedAtOnce { get; } = [];

    /// <summary>Asked for each message, how many seconds it takes, in either direction. None overtakes the one before.</summary>
    public Func<float> Lag { get; set; } = () => 0;

    /// <summary>What the client said last with an event of a name, word by word.</summary>
    public Dictionary<string, string> Texts { get; } = [];

    /// <summary>Whether records come to the client as texts that hold them.</summary>
    public bool SendsTexts { get; set; }

    /// <summary>A new line to a part of the server, such as "/Ping".</summary>
    public ILine Connect(GameServer server, string space) => new Wire(this, server, space);

    /// <summary>Lets the server say something that nobody has asked for.</summary>
    public void SayUnasked(string space, string name, string content)
    {
        IClientLine line = open.Single(wire => wire.Space == space);
        line.Emit(space, name, content);
    }

    /// <summary>Lets the next events of a name go wrong on their way to the client.</summary>
    public void Play(Prank prank, string name, int times = 1) => pranks.AddRange(Enumerable.Repeat((name, prank), times));

    Prank? TakePrank(string name)
    {
        int next = pranks.FindIndex(prank => prank.Event == name);
        if (next < 0)
            return null;
        Prank prank = pranks[next].Prank;
        pranks.RemoveAt(next);
        return prank;
    }

    void Note(char speaker, string space, string name, string content) =>
        said.Add($"{speaker} {(space == "/" ? "" : space + " ")}{name}: {content}");

    static string KeysOf(string text)
    {
        if (!text.StartsWith('{'))
            return text;
        using JsonDocument request = JsonDocument.Parse(text);
        return string.Join(' ', request.RootElement.EnumerateObject().Select(value => value.Name));
    }

    static string Mark(string argument) =>
        argument.StartsWith('{') ? "{}" : DateTime.TryParse(argument.Trim('"'), out _) ? "(time)" : argument.Trim('"');

    sealed class Wire(Wires all, GameServer server, string space) : ILine, IClientLine
    {
        Conversation? conversation;
        DateTimeOffset lastToServer, lastToClient;

        public event Action? Connected;
        public event Action? Disconnected;
        public event Action<string, string>? Heard;

        public string Space => space;

        public bool IsConnected => conversation is not null;

        public void Open()
        {
            conversation = server.Join(space, this);
            if (!IsConnected)
                return;
            all.open.Add(this);
            all.Opened.Add(space);
            Connected?.Invoke();
        }

        public void Say(string name, string text)
        {
            all.Note('C', space, name, KeysOf(text));
            all.Texts[name] = text;
            if (all.ConfirmedAtOnce.TryGetValue(name, out string? confirmation))
                Deliver(confirmation, "true");
            if (all.Slow.TryGetValue(name, out float seconds))
                _ = Later(TimeSpan.FromSeconds(seconds), Arrive);
            else
                Travel(ref lastToServer, Arrive);

            void Arrive() => conversation?.Hear(name, text).Wait();
        }

        void Travel(ref DateTimeOffset last, Action arrive)
        {
            if (all.Lag() is not (> 0 and var seconds))
            {
                arrive();
                return;
            }
            DateTimeOffset now = server.Clock.GetUtcNow(), due = now.AddSeconds(seconds);
            last = due > last ? due : last;
            _ = Later(last - now, arrive);
        }

        async Task Later(TimeSpan time, Action act)
        {
            await Task.Delay(time, server.Clock);
            act();
        }

        public Task Close()
        {
            conversation?.Leave().Wait();
            conversation = null;
            all.open.Remove(this);
            return Task.CompletedTask;
        }

        void IClientLine.Emit(string _, string name, string argument) => Send(name, argument);

        void Send(string name, string argument)
        {
            switch (all.TakePrank(name))
            {
                case null:
                    Deliver(name, argument);
                    break;
                case Prank.Late:
                    _ = Later(TimeSpan.FromSeconds(1), () => Deliver(name, argument));
                    break;
                case Prank.Doubled:
                    Deliver(name, argument);
                    Deliver(name, argument);
                    break;
                case Prank.Unreadable:
                    Deliver(name, "[]");
                    break;
                case Prank.Unchanged:
                    Deliver(name, all.told[name]);
                    break;
            }
        }

        void Deliver(string name, string argument)
        {
            if (!IsConnected)
                return;
            all.Note('S', space, name, Mark(argument));
            all.told[name] = argument;
            string sent = all.SendsTexts && argument.StartsWith('{') ? JsonSerializer.Serialize(argument) : argument;
            Travel(ref lastToClient, () =>
            {
                if (IsConnected)
                    Heard?.Invoke(name, $"[\"{name}\",{sent}]");
            });
        }

        void IClientLine.Drop()
        {
            Close();
            Disconnected?.Invoke();
        }
    }
}

/// <summary>What can go wrong with an event between server and client, or be otherwise with other servers: a record may come as it came last.</summary>
public enum Prank { Lost, Late, Doubled, Unreadable, Unchanged }
