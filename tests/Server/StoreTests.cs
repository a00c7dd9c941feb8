/*
 * Damages, locks or occupies the folder where a server keeps its players, and checks that the
 * failure is told clearly: by an exception, in the log or in a single line from a server that
 * can't start. Some tests open a Store or GameServer directly, others speak to a ServerRun through
 * Callers, and the last ones start a LoneServer. Players are rows of server.db, with their state
 * as JSON text, which the tests spoil with SQL.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using Fortress.LocalServer;
using Microsoft.Data.Sqlite;

namespace Fortress.Tests.LocalServer;

public sealed class StoreTests
{
    [Theory]
    [InlineData("a file in place of the folder")]
    [InlineData("no players' file")]
    public async Task A_folder_that_cant_hold_the_players_is_named(string fault)
    {
        string folder = Path.Combine(Scratch.Folder().FullName, "data");
        // The folder doesn't exist yet, so a file can take its name. In the other case server.db
        // must have content: SQLite takes an empty file for a new database, but question marks for
        // none at all.
        if (fault.StartsWith("a file"))
            File.WriteAllText(folder, "");
        else
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder).FullName, "server.db"), new string('?', 5000));

        var refusal = await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(new() { DataFolder = folder }));
        Assert.Contains(folder, refusal.Message);
    }

    [Fact]
    public async Task A_player_who_cant_be_read_is_no_fault_of_the_client()
    {
        await using var run = await ServerRun.Start();
        var ids = run.Server.AddPlayer();
        // The first 100 characters of the JSON break off in the middle, so the row is still found
        // but can't be parsed.
        run.Server.Store.Run($"UPDATE players SET state = substr(state, 1, 100)");
        await using Caller game = await run.Connect();
        // Not awaited, as the record it asks for can't be read; the log tells when the server has
        // failed.
        Task _ = game.Return(ids);
        await game.Until(() => !run.Log.IsEmpty, "a complaint");
        Assert.Contains("failed", run.Log.First());
        Assert.Contains("holds a Player that can't be read", run.Log.First());
    }

    /// <param name="damage">What becomes of the strongest player.</param>
    [Theory]
    [InlineData("'null'")]
    [InlineData("json_set(state, '$.Season', null)")]
    [InlineData("json_set(state, '$.Attacks', json('[null]'))")]
    public async Task A_player_who_cant_be_read_is_missing_on_the_board_and_nobody_else(string damage)
    {
        // Counts down with each new player: the first guest gets 100 cups, the second 99. So
        // strongest must sign in first, and the update below finds it by its 100.
        int cups = 100;
        await using var run = await ServerRun.Start(player => player.Cup = cups--);
        await using Caller strongest = await run.Connect(), game = await run.Connect();
        string? missing = (await strongest.StartAsGuest()).Text("userID"), id = (await game.StartAsGuest()).Text("userID");
        // The text is put together before Create sees it, so the damage becomes part of the SQL
        // and is evaluated, not passed as a value. As the result is a format again, a damage must
        // hold no braces.
        await run.Run(FormattableStringFactory.Create($"UPDATE players SET state = {damage} WHERE cup = 100"));
        await game.Ask("GetLeaderBoard", ("LeaderBoardMood", "MyArena"));
        JsonElement board = await game.Hear("LeaderBoard_MyArena");
        // The board is one flat record, so the ids are gathered from the fields whose names begin
        // with userID.
        string?[] shown = [.. board.EnumerateObject().Where(field => field.Name.StartsWith("userID")).Select(field => field.Value.GetString())];
        Assert.Contains(id, shown);
        Assert.DoesNotContain(missing, shown);
    }

    [Fact]
    public void A_file_that_another_program_keeps_to_itself_is_busy()
    {
        string folder = Scratch.Folder().FullName;
        // Opened and closed once, only so that server.db exists and can be held.
        new Store(folder).Dispose();
        using FileStream held = File.Open(Path.Combine(folder, "server.db"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var refusal = Assert.Throws<InvalidDataException>(() => new Store(folder));
        Assert.Equal(SQLitePCL.raw.SQLITE_BUSY, Assert.IsType<SqliteException>(refusal.InnerException).SqliteErrorCode);
    }

    [Fact]
    public async Task A_server_that_cant_start_says_why_in_a_sentence()
    {
        string folder = Scratch.Folder().FullName;
        using LoneServer first = await LoneServer.Start(folder);
        // A folder of its own leaves the port as the only thing in the way. Single makes sure that
        // one line is printed and no stack trace.
        string taken = await LoneServer.Refusal(Scratch.Folder().FullName, $"{new Uri(first.Address).Port}");
        Assert.Contains("address already in use", Assert.Single(taken.Trim().Split('\n')));

        // Port 0 lets the system choose a free one, so only the folder is in the way. With "abc"
        // the folder is still taken, yet the port is what is complained about.
        Assert.Contains("Another game or server", Assert.Single((await LoneServer.Refusal(folder, "0")).Trim().Split('\n')));
        Assert.Contains("must be a number", Assert.Single((await LoneServer.Refusal(folder, "abc")).Trim().Split('\n')));

        // The first server must still be running here, as the refusal carries its address.
        var refusal = Assert.Throws<InvalidDataException>(() => new Store(folder));
        Assert.Equal(first.Address, Assert.IsType<FolderInUseException>(refusal.InnerException).Server);

        string damaged = Scratch.Folder().FullName;
        File.WriteAllText(Path.Combine(damaged, "server.db"), new string('?', 5000));
        Assert.Contains(damaged, Assert.Single((await LoneServer.Refusal(damaged, "0")).Trim().Split('\n')));
    }

    [Fact]
    public async Task A_server_whose_terminal_closes_ends_by_itself()
    {
        // Windows has no such signal.
        if (OperatingSystem.IsWindows())
            return;
        using LoneServer server = await LoneServer.Start(Scratch.Folder().FullName);
        // A server that needs no terminal isn't hung up; for it the test only shows that it
        // starts.
        if (!server.NeedsNoTerminal)
            Assert.Equal(0, await server.HangUp());
    }
}
