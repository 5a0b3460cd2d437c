namespace Activities.CountingGalaxy;

/// <param name="EulerRange">Not far: their light stays at the upper left.</param>
public sealed record ScatterSettings(int NumberOfObjectsToSpawn, float MinDistanceBetweenObjects, Vector2 ScaleRange, Vector2 EulerRange)
{
    public static ScatterSettings FarThings { get; } = new(9, 3, ScaleRange: new(0.3f, 0.65f), EulerRange: new(-15, 15));
}
