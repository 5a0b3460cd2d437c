using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>Numbers of ads at which outside services want an event of its own.</summary>
internal static class AdMilestones
{
    public static bool IsReached(string? count) => Read(count) is 10 or 20 or 30 or 40 or 50;

    public static bool IsReachedOnFirstDay(int daysSinceInstall, string? count) =>
        daysSinceInstall <= 0 && Read(count) is 2 or 4 or 6 or 8 or 10 or 15 or 20 or 25;

    private static int Read(string? count) => int.TryParse(count, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
