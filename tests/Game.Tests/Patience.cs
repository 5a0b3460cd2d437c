using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Wumbles.Game.Tests;

/// <summary>Waits for what other threads, the disk and servers do in their own time, however busy the machine is.</summary>
internal static class Patience
{
    private const int QuickSteps = 100;

    private static readonly TimeSpan longest = TimeSpan.FromMinutes(2);

    public static void WaitFor(this Session session, Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var start = Stopwatch.GetTimestamp();
        for (var step = 0; !condition(); step++)
        {
            Assert.True(Stopwatch.GetElapsedTime(start) < longest, $"This did not come: {what}");
            session.Step();
            // Later no faster than real time: the game's own limits would be over before a busy machine could answer.
            Thread.Sleep(step < QuickSteps ? 2 : 1000 / Clock.StepsPerSecond);
        }
    }
}
