namespace Utility;

/// <summary>How dots lie on a way, in world units.</summary>
public sealed record SplineVisualizerData
{
    public float Spacing { get; init; } = 0.2f;

    /// <summary>Left free at the start.</summary>
    public float TrimStart { get; init; }

    public float TrimEnd { get; init; }

    /// <summary>Room between the last dot and the end.</summary>
    public float MinDistanceFromEnd { get; init; } = 0.15f;

    /// <summary>Seconds from one dot's appearance to the next one's.</summary>
    public float PartAnimationDelay { get; init; } = 0.05f;
}

/// <summary>Where the dots and the marker of a way lie, in its object's units.</summary>
public sealed record SplineVisualData(IReadOnlyList<Vector3> PartCoords, Vector3 EndVisualCoord)
{
    /// <returns>Null, with a warning, when nothing can be drawn.</returns>
    public static SplineVisualData? Along(SplineContainer way, SplineVisualizerData settings)
    {
        if (way.Spline.Knots.Count < 2)
            return Refuse($"{way.Node.Name} has no valid spline, its visuals can't be refreshed");
        if (settings.Spacing <= 0)
            return Refuse($"{way.Node.Name}: dots can't be {settings.Spacing} apart, their visuals can't be refreshed");
        var inWorld = way.InWorld;
        var end = Math.Clamp(inWorld.Length - settings.TrimEnd, 0, inWorld.Length);
        var start = Math.Clamp(settings.TrimStart, 0, inWorld.Length);
        if (end <= start)
            return Refuse("End distance is less than or equal to start distance. No visuals will be generated. Edit TrimStart and TrimEnd values");
        List<Vector3> dots = [];
        for (var i = 0; start + (i + 1) * settings.Spacing <= end - settings.MinDistanceFromEnd; i++)
            dots.Add(Place(start + i * settings.Spacing));
        return new(dots, Place(end));

        Vector3 Place(float distance) => way.Spline.At(inWorld.ParameterAt(distance)).WithZ(0);
    }

    private static SplineVisualData? Refuse(string why)
    {
        Log.Warning(why);
        return null;
    }
}
