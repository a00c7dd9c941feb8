using System.Diagnostics;

namespace Fortress.Tests.LocalServer;

/// <summary>The server as a program of its own, which is killed in the end.</summary>
sealed class LoneServer(Process process, string address) : IDisposable
{
    public string Address => address;

    public static async Task<LoneServer> Start(string folder, string? home = null)
    {
        Process process = Run(folder, port: "0", home);
        string? greeting = await process.StandardOutput.ReadLineAsync();
        return new LoneServer(process, greeting!.Split(' ', ',')[3]);
    }

    /// <summary>What it says when it can't start.</summary>
    public static async Task<string> Refusal(string folder, string port)
    {
        using Process process = Run(folder, port);
        string complaint = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        Assert.Equal(1, process.ExitCode);
        return complaint;
    }

    /// <summary>Whether it was told to go on without a terminal, as "nohup" does to all that is started under it.</summary>
    public bool NeedsNoTerminal => File.Exists($"/proc/{process.Id}/status")
        && File.ReadLines($"/proc/{process.Id}/status").Any(line => line.StartsWith("SigIgn:") && "13579bdf".Contains(line[^1]));

    /// <summary>Closes its terminal. Gives the number with which it ends.</summary>
    public async Task<int> HangUp()
    {
        // Small systems have no program for it, but every shell can do it.
        using Process signal = Process.Start("sh", ["-c", $"kill -HUP {process.Id}"]);
        await process.WaitForExitAsync();
        return process.ExitCode;
    }

    static Process Run(string folder, string port, string? home = null)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Fortress.Server.dll");
        return Process.Start(new ProcessStartInfo("dotnet", [program, "--Port", port, "--DataFolder", folder])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["HOME"] = home ?? Environment.GetEnvironmentVariable("HOME"), ["XDG_DATA_HOME"] = null },
        })!;
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
    }
}
