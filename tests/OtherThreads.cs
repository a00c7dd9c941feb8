using System.Runtime.CompilerServices;

namespace Fortress.Tests;

/// <summary>Waits for what other threads do. Where many tests run at once, they may be busy with other things for long.</summary>
static class OtherThreads
{
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    public static void Until(Func<bool> happened, [CallerArgumentExpression(nameof(happened))] string what = "") =>
        Assert.True(SpinWait.SpinUntil(happened, Patience), $"It never came true that {what}.");
}
