/*
 * Tests Link against a small server in the same process, with both sides on the stage's clock, so
 * that long waits take no real time. Wires stands between them and loses, delays, doubles or
 * invents messages. Time moves in Pass, frame by frame; asked counts how often the server handled
 * "Ask", and told how much news the client took.
 */
using System.Text.Json;
using Fortress.Game;
using Fortress.LocalServer;

namespace Fortress.Tests.Game;

/// <summary>One connection to a server that knows only how to confirm "Ask" and to answer "Tell" with news.</summary>
public sealed class LinkTests : IDisposable
{
    readonly Stage stage = new();
    readonly GameClock clock;
    readonly GameServer server;
    readonly Link link;
    readonly Wires wires = new();
    int asked, told;

    public LinkTests()
    {
        clock = new GameClock(stage.Clock);
        server = GameServer.StartHere(new()
        {
            DataFolder = Scratch.Folder().FullName,
            Clock = clock,
            Spaces = [new("/", [], [new("Ask", "VerifySend_Ask", _ => $"{++asked}"), new("Tell", "News", _ => "news")]) { Gap = 0 }],
        });
        // The taker of the news throws on "mistake", which leaves told as it was, and adds one for
        // any other text.
        link = new Link(stage, wires.Connect(server, "/"), new Dictionary<string, string?>(),
            [new("News", "VerifySend_News", "VerifySend_News", 4, Answer.Text(news => told += news == "mistake" ? throw new InvalidOperationException() : 1))]);
        link.Open();
    }

    public void Dispose() => server.DisposeAsync().AsTask().Wait();

    /// <summary>
    /// The second case in steps: two requests go out at once and both again half a second later,
    /// four in all. Three confirmations are lost, and the fourth ends both requests.
    /// </summary>
    [Theory]
    [InlineData(Prank.Lost, 0, 2)]
    [InlineData(Prank.Lost, 3, 4)]
    [InlineData(Prank.Late, 2, 4)]
    public void One_confirmation_ends_all_requests_of_its_kind(Prank prank, int times, int sent)
    {
        wires.Play(prank, "VerifySend_Ask", times);
        Delivery first = Ask(), second = Ask();
        Pass(3);
        Assert.Equal((Outcome.Acknowledged, Outcome.Acknowledged), (first.Outcome, second.Outcome));
        Assert.Equal(sent, asked);
    }

    [Fact]
    public void A_request_that_is_never_confirmed_is_sent_every_half_second_for_fifteen()
    {
        wires.Play(Prank.Lost, "VerifySend_Ask", 100);
        Delivery request = Ask();
        // Sendings at 0, 0.5, 1 and so on up to 14.5 seconds make thirty. Shortly before fifteen
        // the outcome is still open.
        Pass(14.8f);
        Assert.Null(request.Outcome);
        Pass(5);
        Assert.Equal((Outcome.NotAcknowledged, 30), (request.Outcome, asked));
    }

    [Fact]
    public void A_request_ends_with_its_connection_and_later_ones_dont_begin()
    {
        wires.Play(Prank.Lost, "VerifySend_Ask", 100);
        Delivery request = Ask();
        Pass(1);
        Assert.Null(request.Outcome);
        server.DropConnections();
        Pass(.2f);
        // The second request is made after the loss and has its outcome at once, without any time
        // passing.
        Assert.Equal((Outcome.NoConnection, Outcome.NoConnection), (request.Outcome, Ask().Outcome));
    }

    [Fact]
    public void News_that_come_again_too_soon_are_dropped()
    {
        wires.Play(Prank.Doubled, "News");
        link.Say("Tell", "");
        Pass(.2f);
        link.Say("Tell", "");
        // By now 3.7 seconds have passed and the news was sent four times at most, yet counted
        // once. The next asking, at 4.2 seconds, is far enough from the first to count.
        Pass(3.5f);
        Assert.Equal(1, told);
        Pass(.5f);
        link.Say("Tell", "");
        Pass(.1f);
        Assert.Equal(2, told);
    }

    [Fact]
    public void News_that_cant_be_read_are_dropped_but_a_mistake_of_the_game_is_heard_of()
    {
        wires.SayUnasked("/", "News", "{}");
        // An object where text is expected is dropped without a word. The wait is long enough that
        // the next news is not dropped for coming too soon.
        Pass(4.5f);
        Assert.Equal(0, told);

        wires.SayUnasked("/", "News", "\"mistake\"");
        // The exception has to come out of the frame in which the news is taken, and not vanish
        // like unreadable news.
        Assert.Throws<InvalidOperationException>(() => Pass(.2f));
    }

    [Fact]
    public void A_record_with_the_id_of_the_one_held_is_no_news()
    {
        StatusReply? held = null;
        var taken = new List<string?>();
        // Compares with the record held at that moment, which the taker replaces. "repeated a" is
        // dropped while "first a" is held; "third a" is taken, because by then the held id is b.
        Action<JsonElement> take = Answer.Record(() => held, (StatusReply reply) => taken.Add((held = reply).Status));
        foreach (string reply in new[] { "first a", "repeated a", "second b", "third a" })
            take(JsonSerializer.SerializeToElement(new { Status = reply[..^2], Response_ID = reply[^1..] }));
        Assert.Equal(["first", "second", "third"], taken);

        // Two chests may hold the same on a server that gives no ids.
        foreach (string reply in new[] { "fourth", "fourth" })
            take(JsonSerializer.SerializeToElement(new { Status = reply }));
        Assert.Equal(["first", "second", "third", "fourth", "fourth"], taken);
    }

    Delivery Ask() => link.Deliver(new("Ask", "VerifySend_Ask"));

    /// <summary>
    /// Moves the stage in tenths of a second and rings the shared clock after each frame, so that
    /// both sides go forward together.
    /// </summary>
    void Pass(float seconds)
    {
        for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
        {
            stage.Frame(.1f);
            clock.Ring();
        }
    }
}
