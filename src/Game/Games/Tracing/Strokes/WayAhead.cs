namespace Activities.Tracing;

/// <summary>
/// How far one sees ahead on a stroke: up to its next turn, and not to where it comes back beside itself. Two rows of dots
/// side by side would show no way at all.
/// </summary>
public sealed class WayAhead
{
    /// <summary>By length, from one dot to the next.</summary>
    public const float Spacing = 0.44f;

    private const float Beside = 1.35f;
    private const float BeforeTurn = HintLine.ArrowAhead; // the arrow waits at the corner, and dots show where it leads
    private const float NearStar = 1.7f;
    private const float LoopShare = 1 / 3f;

    private readonly float[] seenFrom;

    public WayAhead(SplineData stroke)
    {
        seenFrom = new float[(int)(stroke.Length / Spacing) + 1];
        seenFrom[0] = float.MinValue;
        // The hook of a one is all under the Wumble and its arrow: dots show where it leads.
        var hook = stroke.CornerAfter(0);
        var afterHook = hook < HintLine.ArrowAhead ? stroke.CornerAfter(hook) : 0;
        float? turn = null;
        for (var dot = 1; dot < seenFrom.Length; dot++)
        {
            var distance = dot * Spacing;
            if (distance < afterHook)
            {
                seenFrom[dot] = float.MinValue;
                continue;
            }
            var corner = stroke.CornerAfter((dot - 1) * Spacing);
            if (corner < distance)
                turn = corner - BeforeTurn;
            // Where a stroke turns back on itself, what leads to the corner is no second row: it has gone by then.
            var near = LastNear(stroke, distance, MathF.Min(distance - SplineData.AnotherRow, turn ?? float.MaxValue), Beside);
            seenFrom[dot] = MathF.Max(MathF.Max(seenFrom[dot - 1], near), turn ?? float.MinValue);
        }
        StarSeenFrom = LastNear(stroke, stroke.Length, stroke.Length - 2 * SplineData.AnotherRow, NearStar);
        if (StarSeenFrom >= 0)
            StarSeenFrom = MathF.Max(StarSeenFrom, stroke.Length * LoopShare);
        StarInvitesFrom = MathF.Max(StarSeenFrom, seenFrom[^1]); // dots that end at a turn lead nowhere near it
    }

    /// <summary>Before, the star would lie under the Wumble, or on the way to somewhere else.</summary>
    public float StarSeenFrom { get; }

    /// <summary>Before it is small: a large one would send the child straight there.</summary>
    public float StarInvitesFrom { get; }

    /// <summary>How far the Wumble must have come for a dot to be seen.</summary>
    public float SeenFrom(int dot) => seenFrom[dot];

    /// <summary>The last place of the way's beginning that lies beside another place of it.</summary>
    private static float LastNear(SplineData stroke, float distance, float end, float reach)
    {
        var place = stroke.At(distance / stroke.Length);
        for (var before = end; before >= 0; before -= Spacing / 2)
        {
            if (Vector2.Distance(stroke.At(before / stroke.Length), place) < reach)
                return before;
        }
        return float.MinValue;
    }
}
