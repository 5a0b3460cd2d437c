namespace Utility;

/// <summary>Makes a copy of a way that is shorter at both ends.</summary>
public sealed class SplineClipper : Component
{
    public required SplineContainer OriginalSplineContainer { get; init; }

    /// <summary>Receives the copy.</summary>
    public required SplineContainer VisualSplineContainer { get; init; }

    /// <summary>World units taken off the start.</summary>
    public float ClipStartDistance { get; init; } = 0.1f;

    public float ClipEndDistance { get; init; } = 0.1f;

    /// <summary>Knots of the copy of a curved way; a straight one needs two.</summary>
    public int SampleCount { get; init; } = 20;

    public Vector3 VisualSplineEndCoord => VisualSplineContainer.Spline.At(1).WithZ(0);

    public void GenerateTrimmedSpline()
    {
        VisualSplineContainer.Spline = new();
        var original = OriginalSplineContainer.Spline;
        var inWorld = OriginalSplineContainer.InWorld;
        if (ClipStartDistance >= inWorld.Length - ClipEndDistance)
        {
            Log.Error("Clip distances are too large — nothing to sample.");
            return;
        }
        var start = inWorld.ParameterAt(ClipStartDistance);
        var end = inWorld.ParameterAt(inWorld.Length - ClipEndDistance);
        var isCurved = original.Knots.Count > 2;
        var points = new Vector2[isCurved ? Math.Max(SampleCount, 2) : 2];
        for (var i = 0; i < points.Length; i++)
            points[i] = original.At(Maths.Lerp(start, end, (float)i / (points.Length - 1)));
        VisualSplineContainer.Spline = isCurved ? Spline.Through(points) : Spline.Straight(points);
    }
}
