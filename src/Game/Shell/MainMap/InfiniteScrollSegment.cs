/*
 * Finds the link of one stretch that is nearest to a place, so that InfiniteScrollController can
 * compare the winners of all stretches.
 */
using System.Diagnostics.CodeAnalysis;

namespace MainMap;

/// <summary>One stretch of the landscape with what stands on it.</summary>
public sealed class InfiniteScrollSegment : Component
{
    public required IReadOnlyList<ActivityLink> ActivityLinks { get; init; }

    /// <summary>World units.</summary>
    public required float Width { get; init; }

    public void RevealAllInfoCards()
    {
        foreach (var link in ActivityLinks)
            link.RevealInfoCard();
    }

    /// <returns>False where nothing stands.</returns>
    public bool TryGetClosestActivityLink(float targetX, [NotNullWhen(true)] out ActivityLink? link, out float distance)
    {
        link = null;
        distance = float.MaxValue;
        for (var i = 0; i < ActivityLinks.Count; i++)
        {
            var way = MathF.Abs(ActivityLinks[i].Node.WorldPosition.X - targetX);
            // Only a smaller distance wins, so of two equally near links the earlier one stays.
            // With links at -3.84, 0 and 3.84 and the target at 3, the last one wins with 0.84.
            if (way < distance)
                (link, distance) = (ActivityLinks[i], way);
        }
        return link != null;
    }
}
