using System.Runtime.InteropServices;
using Fortress.LocalServer;

// Settings come from FORTRESS_<NAME> and from --<name> value, the later over the earlier.
string? Setting(string name)
{
    int place = Array.FindIndex(args, arg => arg.Equals("--" + name, StringComparison.OrdinalIgnoreCase));
    return place >= 0 && place + 1 < args.Length
        ? args[place + 1]
        : Environment.GetEnvironmentVariable("FORTRESS_" + name);
}

GameServerOptions ReadOptions()
{
    CommandLine.Check(args, "DataFolder", "Port", "ClientToken", "Origins", "OldestVersion");
    var options = new GameServerOptions
    {
        DataFolder = Setting("DataFolder") is { Length: > 0 } folder ? folder : GameServerOptions.UsualFolder,
        Port = ushort.TryParse(Setting("Port") ?? "5000", out ushort port) ? port : throw Wrong("Port", "a number from 0 to 65535"),
    };
    if (Setting("ClientToken") is { } token)
        options = options with { ClientToken = token };
    if (Setting("Origins") is { } pages)
        options = options with { Origins = pages.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) };
    if (Setting("OldestVersion") is { } oldest)
        options = options with { OldestVersion = Version.TryParse(oldest, out Version? version) ? version : throw Wrong("OldestVersion", "a version such as 1.0") };
    return options;
}

InvalidDataException Wrong(string name, string expected) => new($"The setting {name} must be {expected}, not \"{Setting(name)}\".");

GameServerOptions options;
GameServer server;
try
{
    options = ReadOptions();
    server = await GameServer.Start(options);
    FolderLock.TellAddress(options.DataFolder, server.Address);
}
catch (Exception problem) when (problem is InvalidDataException or IOException)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

var end = new TaskCompletionSource();
// They are never disposed of: Windows would wait for End with that, and End there for the end of the program.
PosixSignalRegistration[] signals =
    [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, End))];
Printer.Out.WriteLine($"Fortress server at {server.Address}, players in {options.DataFolder}. Ctrl+C ends it.");
await end.Task;
await server.DisposeAsync();
GC.KeepAlive(signals);
return 0;

void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    end.TrySetResult();
    // Windows lets a program whose terminal closes go on only for as long as this takes.
    if (OperatingSystem.IsWindows())
        Thread.Sleep(Timeout.Infinite);
}
