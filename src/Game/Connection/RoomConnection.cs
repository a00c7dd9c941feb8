using System.Text.Json;

namespace Fortress.Game;

/// <summary>The connection of a room in which the player gets and changes things. The server can be asked at any time how they stand.</summary>
public abstract class RoomConnection(Purse purse) : SceneConnection(purse)
{
    /// <summary>Seconds in which the server tells how things stand.</summary>
    const float LongestTelling = 4;

    /// <summary>The records that tell how things stand.</summary>
    readonly List<string> records = [];

    /// <summary>Those that the server has still to tell. Each visit begins by asking for all.</summary>
    readonly HashSet<string> awaited = [];

    /// <summary>How often it has told all of them.</summary>
    int answers;

    Sequence? asking;

    /// <summary>There is another question, which waits for the answer to the one before.</summary>
    bool asksAgain;

    /// <summary>When the last record came.</summary>
    double toldAt;

    public override bool IsUpToDate => awaited.Count == 0 && !asksAgain;

    /// <summary>Until the server has told all that it was asked for. What is late by then isn't waited for.</summary>
    public Wait UntilTold => Wait.Until(() => IsUpToDate, atMost: LongestTelling);

    /// <summary>The server has told all of it within the last second, in which it would tell nothing new.</summary>
    public bool HasJustTold => IsUpToDate && !Stage.Clock.HasReached(toldAt + Latch);

    public override bool MustKnow => true;

    public override void CatchUp() => Ask();

    /// <summary>Asks for all that the room was told at the beginning.</summary>
    public Question HowThingsStand => new(Ask, () => answers);

    void Ask()
    {
        asksAgain = true;
        if (asking is not { Running: true })
            asking = Run(AskInTurn());
    }

    /// <summary>
    /// One question after the other: an answer doesn't say to which it belongs, and what the server tells within a second of the last of its
    /// name is dropped.
    /// </summary>
    IEnumerable<Wait> AskInTurn()
    {
        while (asksAgain)
        {
            yield return Wait.Until(() => Stage.Clock.HasReached(toldAt + Latch));
            asksAgain = false;
            awaited.UnionWith(records);
            Delivery[] questions = [.. FirstMessage().Select(request => Deliver(request))];
            yield return Wait.Until(() => awaited.Count == 0 || Array.TrueForAll(questions, question => question.HasEnded));
            yield return Wait.Until(() => awaited.Count == 0, atMost: LongestTelling);
        }
    }

    /// <summary>
    /// A record of how things stand. Each visit begins anew: the first is taken also where the server gives all of them the same id.
    /// </summary>
    protected Answer Tells<T>(string name, string reply, string replyText, Action<T> take) where T : KeyedRecord, new()
    {
        T? last = null;
        records.Add(name);
        awaited.Add(name);
        Action<JsonElement> record = Answer.Record(() => last, told => take(last = told));
        return new(name, reply, replyText, Latch, json =>
        {
            record(json);
            toldAt = Stage.Clock.Now;
            // What hasn't changed may come under its old id.
            if (awaited.Remove(name) && IsUpToDate)
                answers++;
        });
    }

    /// <summary>The server has agreed to an errand. It doesn't name it.</summary>
    protected Answer Agrees<T>(string name, string reply, string replyText, Action<T> take) where T : Reply, new()
    {
        T? last = null;
        return new(name, reply, replyText, Latch, Answer.Record(() => last, result =>
        {
            take(last = result);
            Errands.Hear(name);
        }));
    }

    /// <inheritdoc cref="Agrees{T}"/>
    protected Answer Agrees(string name, string reply, string replyText) => Agrees<StatusReply>(name, reply, replyText, _ => { });
}
