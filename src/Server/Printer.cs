using System.Text;
using System.Threading.Channels;

namespace Fortress.LocalServer;

/// <summary>
/// Prints without ever holding up or failing whoever has something to say. A terminal may stand still, after Ctrl+S or while somebody
/// selects text in it, and may be gone: new lines wait here meanwhile, and the oldest of too many are left out and counted.
/// </summary>
public sealed class Printer : TextWriter
{
    internal const int MostWaiting = 1000;
    static readonly TimeSpan LastWords = TimeSpan.FromSeconds(1);

    readonly TextWriter paper;
    readonly Channel<string> waiting;
    readonly StringBuilder line = new();
    int leftOut;

    public Printer(TextWriter paper)
    {
        this.paper = paper;
        waiting = Channel.CreateBounded<string>(
            new BoundedChannelOptions(MostWaiting) { FullMode = BoundedChannelFullMode.DropOldest }, _ => Interlocked.Increment(ref leftOut));
        var printing = new Thread(Print) { IsBackground = true };
        printing.Start();
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            waiting.Writer.TryComplete();
            printing.Join(LastWords);
        };
    }

    /// <summary>For everybody, in place of <see cref="Console.Out"/>.</summary>
    public static TextWriter Out { get; } = Synchronized(new Printer(Console.Out));

    public override Encoding Encoding => paper.Encoding;

    public override void Write(char value)
    {
        line.Append(value);
        if (value != '\n')
            return;
        waiting.Writer.TryWrite($"{line}");
        line.Clear();
    }

    void Print()
    {
        foreach (string next in waiting.Reader.ReadAllAsync().ToBlockingEnumerable())
        {
            try
            {
                if (Interlocked.Exchange(ref leftOut, 0) is > 0 and int lines)
                    paper.WriteLine($"({lines} lines are left out here, for nobody took them)");
                paper.Write(next);
            }
            catch (Exception)
            {
                // Where nothing can be printed, nobody can be told why.
            }
        }
    }
}
