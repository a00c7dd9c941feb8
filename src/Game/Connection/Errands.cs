namespace Fortress.Game;

/// <summary>
/// Runs the errands of a connection, one after the other, since the server's words name nothing. With its word a thing is the player's, and is
/// paid. Where the word fails to come, the server is asked how things stand until it is known what has become of the errand.
/// </summary>
public sealed class Errands(Connection connection, Purse purse) : Component
{
    /// <summary>Seconds without a word after which the server is asked how things stand, and in which it has to tell.</summary>
    const float Doubt = 4;

    /// <summary>Seconds after the confirmation of a request in which the word on it comes, if there is one.</summary>
    const float WordTime = 2;

    /// <summary>Seconds after the end of a request in which the server may still act on it.</summary>
    const float Patience = 12;

    /// <summary>Seconds after the end of an errand in which its word may still come.</summary>
    const float LongestWay = 30;

    readonly List<Errand> line = [];

    /// <summary>Those that have ended without a word. If it comes after all, it may be taken for that to another.</summary>
    readonly List<Errand> unheard = [];

    /// <summary>How many are done while the server still has to tell what the purse holds since.</summary>
    int untold;

    /// <summary>The one of which it isn't known yet what becomes of it.</summary>
    public Errand? Awaited => line.Count > 0 ? line[0] : null;

    /// <summary>The server has been asked for that one, so what it tells meanwhile may be older.</summary>
    public bool HasAsked => Awaited is { PurseBefore: not null };

    /// <summary>Whether the purse has all of them in it, so that the next room can take it over.</summary>
    public bool AreTold => line.Count == 0 && untold == 0;

    /// <summary>Whether something of this name is on its way.</summary>
    public bool Has(string name)
    {
        foreach (Errand errand in line)
        {
            if (Array.IndexOf(errand.Values, name) >= 0)
                return true;
        }
        return false;
    }

    public Errand Run(Errand errand)
    {
        line.Add(errand);
        Run(Serve(errand));
        return errand;
    }

    /// <summary>The server agrees to something, or refuses it.</summary>
    /// <param name="answer">The event that says so.</param>
    public void Hear(string answer, bool agreed = true)
    {
        if (Awaited is { Word: null } awaited && awaited.Answer == answer)
            awaited.Word = agreed;
        else
            HearLate(answer, agreed);
    }

    void HearLate(string answer, bool agreed)
    {
        if (unheard.Find(one => one.Answer == answer) is not Errand late)
            return;
        unheard.Remove(late);
        if (!agreed || late.IsMade)
            return;
        // Where it was asked for once more, the player may have it by now.
        if (late.Held() <= late.HeldBefore)
            Make(late, late.PurseBefore);
        connection.CatchUp();
    }

    IEnumerable<Wait> Serve(Errand errand)
    {
        yield return Wait.Until(() => Awaited == errand);
        // Records that are still on their way know nothing of it, and would take it back.
        yield return Wait.Until(() => connection.IsUpToDate, atMost: Doubt);
        // The one before may have taken what this one needs. Then nobody is asked.
        if (purse.Holds(errand.Coins, errand.Gems))
        {
            (errand.HeldBefore, errand.PurseBefore) = (errand.Held(), purse.Told);
            Delivery request = connection.Deliver(errand.Request, errand.Values);
            foreach (Wait wait in FindOut(errand, request))
                yield return wait;
        }
        else
            errand.Word = false;
        // Nobody will know any more. The page of a lost connection leads to a new start, which knows all.
        if (errand is { IsMade: false, IsKnown: not true, Word: null } && connection.MustKnow)
            connection.Lose();
        if (connection.IsOver)
            yield break;
        if (errand is { Answer: not null, Word: null })
        {
            errand.Forgotten = Stage.Clock.Now + LongestWay;
            unheard.Add(errand);
        }
        if (!errand.IsMade)
            errand.Unmade();
        line.Remove(errand);
        errand.HasEnded = true;
        // Another machine may have done it, or have taken what it needs. Where that must be known, the server has told it by now.
        if (!connection.MustKnow && (!errand.IsMade || errand is { Answer: not null, Word: not true }))
            connection.CatchUp();
    }

    /// <summary>Waits for the server's word, and asks how things stand as long as there is none. It ends when the thing is made, or won't be.</summary>
    IEnumerable<Wait> FindOut(Errand errand, Delivery request)
    {
        // Whether it is known how things stand since the request arrived.
        bool hasTold = false;
        double end = double.PositiveInfinity;
        while (true)
        {
            foreach (Wait wait in WaitForWord(errand, request, hasTold))
                yield return wait;
            if (connection.IsOver)
                yield break;
            bool hasArrived = request.Outcome == Outcome.Acknowledged;
            bool isSure = errand.Answer is not null && !IsOwed(errand.Answer);
            if (errand.Word == true && isSure || errand.IsGift && hasArrived)
            {
                Make(errand, errand.PurseBefore);
                yield break;
            }

            // Otherwise an older answer may be taken for that to this question.
            bool wasUpToDate = connection.IsUpToDate;
            foreach (Wait wait in Ask(errand))
                yield return wait;
            bool isKnown = errand.IsKnown == true;
            // Whoever confirms a request before acting on it may tell at first how things stood before.
            bool mayBeOld = !hasTold;
            hasTold = hasArrived && isKnown;
            if (request.HasEnded)
                end = Math.Min(end, Stage.Clock.Now + Patience);
            bool isLate = Stage.Clock.HasReached(end);
            if (IsThere(errand, isSure, hasArrived: hasArrived && isLate && errand.Answer is null))
            {
                Make(errand, unheard.Find(errand.IsSameAs)?.PurseBefore ?? errand.PurseBefore);
                yield break;
            }

            if (isKnown)
                errand.PurseBefore = purse.Told;
            // Who says no word refuses by leaving the records as they are.
            bool isRefused = hasTold && !mayBeOld && request.HasSurelyArrived && wasUpToDate;
            bool isTooDear = isKnown && !purse.Holds(errand.Coins, errand.Gems);
            if (errand.Word == false || errand.Word is null && (isRefused || isTooDear || isLate))
                yield break;
            if (errand.Word == true && !isSure)
            {
                // A word for something that the player doesn't have was meant for the one before.
                errand.Word = null;
                HearLate(errand.Answer!, agreed: true);
            }
        }
    }

    /// <param name="hasTold">The server has told how things stand since the request arrived. Until then it is asked soon.</param>
    IEnumerable<Wait> WaitForWord(Errand errand, Delivery request, bool hasTold)
    {
        bool IsHeard() => errand.Word is not null || connection.IsOver;
        bool HasJustArrived() => !hasTold && request.Outcome == Outcome.Acknowledged;
        // Where a word could have come, two seconds have passed already before the server was asked.
        yield return Wait.Until(() => IsHeard() || HasJustArrived(), atMost: hasTold && errand.Answer is not null ? WordTime : Doubt);
        // Where no word will come, the server is asked as soon as the request has arrived. Others refuse without one, too.
        if (errand.Answer is not null && HasJustArrived())
            yield return Wait.Until(IsHeard, atMost: WordTime);
    }

    /// <summary>Asks the server how things stand, and waits for what it tells.</summary>
    IEnumerable<Wait> Ask(Errand errand)
    {
        object? before = errand.Question.Told();
        bool IsTold() => !Equals(errand.Question.Told(), before);
        errand.Question.Ask();
        yield return Wait.Until(() => IsTold() || connection.IsOver, atMost: Doubt);
        errand.IsKnown = IsTold();
    }

    /// <summary>Whether the player has it by now: by the server's records or, where they don't come, by what it has said.</summary>
    static bool IsThere(Errand errand, bool isSure, bool hasArrived)
    {
        if (errand.IsKnown != true)
            return errand.Word == true || hasArrived;
        // What was refused may be there all the same: the player has got it on another machine.
        return errand.Held() > errand.HeldBefore && (errand.Word != false || !isSure);
    }

    bool IsOwed(string answer) => unheard.Exists(one => one.Answer == answer && !Stage.Clock.HasReached(one.Forgotten));

    /// <param name="purseBefore">What had been told of the purse when the server hadn't done it yet.</param>
    void Make(Errand errand, KeyedRecord? purseBefore)
    {
        errand.IsMade = true;
        bool hasBeenTold = purse.Told != purseBefore;
        if (!hasBeenTold)
        {
            purse.Pay(errand.Coins, errand.Gems);
            errand.Give();
        }
        // What was told in doubt, or is told still, may be older than this.
        bool mayBeOld = errand is { IsKnown: false } or { IsKnown: true, Word: true } || hasBeenTold && errand.Held() <= errand.HeldBefore;
        if (mayBeOld && !errand.Question.AsksForIt)
            Run(AskAgain(errand));
        errand.Made();
    }

    IEnumerable<Wait> AskAgain(Errand errand)
    {
        untold++;
        foreach (Wait wait in Ask(errand))
            yield return wait;
        untold--;
    }
}
