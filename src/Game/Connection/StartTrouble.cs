using Fortress.LocalServer;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Fortress.Game;

/// <summary>Says why the game can't be played: it needs its files, its own server needs room for the players, and another one may not let it in.</summary>
public sealed class StartTrouble(Settings settings) : Component
{
    const int NextToNothing = 1024 * 1024;
    const int DiskFullOnUnix = 28, DiskFullOnWindows = unchecked((int)0x80070070);

    protected override void Started() => Run(Tell());

    IEnumerable<Wait> Tell()
    {
        yield return Wait.Until(() => Server.Instance?.Fault is not null);
        Exception fault = Server.Instance!.Fault!;
        string matter = fault switch
        {
            { InnerException: FolderInUseException { Server: { } address } } => $"--{nameof(Settings.Server_URL)} {address}",
            { Message: GameServer.WrongToken } => $"--{nameof(Settings.ClientToken)} {settings.ClientToken}",
            _ => settings.DataFolder,
        };
        Object.Add(PageOf(MessageOf(fault), matter, () => ScenesLoadController.Restart_App_in_Android = true, Stage.End));
    }

    /// <param name="matter">The folder or the setting of which the message speaks.</param>
    public static MessagePage PageOf(Message message, string matter, params Action?[] answers)
    {
        var page = new MessagePage(message, answers) { LeadsOut = true };
        page.Panel.Add(new Text(matter, TextStyle.Running(28) with { AsTyped = true, LeftToRight = true }) { At = (50, 306), Size = (page.Panel.Width - 100, 40) });
        return page;
    }

    Message MessageOf(Exception fault) => fault switch
    {
        { InnerException: FolderInUseException { Server: not null } } => Messages.Home.OpenServer_Page,
        { InnerException: FolderInUseException } => Messages.Home.OpenGame_Page,
        { InnerException: SqliteException { SqliteErrorCode: SQLITE_BUSY } } => Messages.Home.HeldData_Page,
        // Depending on what it was about to write, SQLite doesn't know why it failed.
        { InnerException: SqliteException { SqliteErrorCode: SQLITE_IOERR } } when new DriveInfo(settings.DataFolder).AvailableFreeSpace < NextToNothing
            => Messages.Home.DiskFull_Page,
        { InnerException: SqliteException { SqliteErrorCode: SQLITE_FULL } or IOException { HResult: DiskFullOnUnix or DiskFullOnWindows } }
            => Messages.Home.DiskFull_Page,
        { InnerException: SqliteException { SqliteErrorCode: not (SQLITE_CORRUPT or SQLITE_NOTADB) } or IOException or UnauthorizedAccessException }
            => Messages.Home.ClosedFolder_Page,
        ClosedSessionException => Messages.Home.ClosedSession_Page,
        { Message: GameServer.WrongToken } => Messages.Home.WrongToken_Page,
        // Whatever else keeps the server from letting somebody in lies in what it has stored.
        InvalidDataException => Messages.Home.DamagedData_Page,
        _ => Messages.Home.NoServer_Page,
    };
}
