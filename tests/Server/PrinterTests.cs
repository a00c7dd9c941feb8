using System.Text;
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class PrinterTests
{
    [Fact]
    public void A_terminal_that_stands_still_or_is_gone_holds_up_and_fails_nobody()
    {
        var terminal = new Terminal();
        using var printer = new Printer(terminal);
        printer.WriteLine("first");
        OtherThreads.Until(() => terminal.IsAsked);
        for (int line = 1; line <= Printer.MostWaiting + 500; line++)
            printer.WriteLine(line);

        terminal.GoesOn.Set();
        OtherThreads.Until(() => terminal.Text.EndsWith($"\n{Printer.MostWaiting + 500}{Environment.NewLine}"));
        Assert.StartsWith($"first{Environment.NewLine}(500 lines are left out here", terminal.Text);
        Assert.Contains($"{Environment.NewLine}501{Environment.NewLine}502{Environment.NewLine}", terminal.Text);

        terminal.IsGone = true;
        printer.WriteLine("lost");
        OtherThreads.Until(() => !terminal.IsGone);
        printer.WriteLine("last");
        OtherThreads.Until(() => terminal.Text.EndsWith($"last{Environment.NewLine}"));
    }

    /// <summary>Stands still at first. Fails once whenever it is said to be gone.</summary>
    sealed class Terminal : TextWriter
    {
        readonly StringBuilder text = new();

        public ManualResetEventSlim GoesOn { get; } = new();
        public volatile bool IsAsked, IsGone;

        public string Text
        {
            get
            {
                lock (text)
                    return $"{text}";
            }
        }

        public override Encoding Encoding => Encoding.UTF8;

        public override void Write(string? value)
        {
            IsAsked = true;
            GoesOn.Wait();
            if (IsGone)
            {
                IsGone = false;
                throw new IOException("Input/output error");
            }
            lock (text)
                text.Append(value);
        }

        public override void WriteLine(string? value) => Write(value + Environment.NewLine);
    }
}
