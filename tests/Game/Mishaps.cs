using Request = Fortress.Game.Request;

namespace Fortress.Tests.Game;

/// <summary>What can happen to something that the player wants of the server, from the tap to the last word.</summary>
static class Mishaps
{
    public const string Never = "it never arrives", TooLate = "it arrives when nobody hopes for it any more";

    const string
        HalfTold = "after the server has told half of how things stand",
        Confirmed = "a moment after it was confirmed", LongConfirmed = "seconds after it was confirmed";

    static readonly Dictionary<string, float> Delays = new() { ["at once"] = 0, [Confirmed] = .3f, [LongConfirmed] = 3, ["after 4 seconds"] = 4, [HalfTold] = 4.5f, ["after 14 seconds"] = 14, [TooLate] = 40, [Never] = 10_000 };

    static readonly Dictionary<string, Prank> Pranks = new()
    {
        ["the word comes late"] = Prank.Late,
        ["the word comes twice"] = Prank.Doubled,
        ["the word can't be read"] = Prank.Unreadable,
        ["the word never comes"] = Prank.Lost,
        ["nothing is ever heard of it"] = Prank.Lost,
    };

    /// <summary>Those after which the server has done it, so that nobody may speak of a failure.</summary>
    public static readonly string[] All = [.. Delays.Keys.Except([TooLate, Never]), .. Pranks.Keys];

    /// <param name="words">The events by which the server agrees.</param>
    public static void Befall(GameRun game, string mishap, Request[] requests, string?[] words)
    {
        foreach (Request request in requests)
        {
            if (Delays.TryGetValue(mishap, out float seconds) && seconds > 0)
                game.Wires.Slow[request.Event] = seconds;
            if (mishap is Confirmed or LongConfirmed)
                game.Wires.ConfirmedAtOnce[request.Event] = request.AcknowledgedBy;
            if (mishap == "nothing is ever heard of it")
                game.Wires.Play(Prank.Lost, request.AcknowledgedBy, times: 40);
        }
        if (mishap == HalfTold)
            game.Wires.Play(Prank.Lost, "DailyOffer");
        foreach (string word in words.OfType<string>())
        {
            if (Pranks.TryGetValue(mishap, out Prank prank))
                game.Wires.Play(prank, word);
        }
    }
}
