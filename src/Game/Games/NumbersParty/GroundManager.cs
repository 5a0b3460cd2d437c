namespace Activities.NumbersParty;

/// <summary>Where items come from: along the ground, left and right of the numeral.</summary>
public sealed class GroundManager : Component
{
    private const float BoundsPadding = 1.7f;
    private const float SpawnAreasGap = 7; // nobody covers the numeral;
    private const float PositionsSpacing = 0.9f;

    private readonly List<Vector3> spawnPositions = [];

    public required BoxCollider GroundCollider { get; init; }

    public IReadOnlyList<Vector3> SpawnPositions => spawnPositions;

    /// <summary>Where items rest that have come down.</summary>
    public float GroundMaxY => GroundCollider.WorldBounds.Top;

    public void Initialize()
    {
        GroundCollider.Size = GroundCollider.Size with { X = CameraUtils.GetMainCameraExtents().X * 2 - 2 * BoundsPadding };
        var ground = GroundCollider.WorldBounds;
        spawnPositions.Clear();
        AddPositions(ground.X, ground.Center.X - SpawnAreasGap / 2, ground.Y);
        AddPositions(ground.Center.X + SpawnAreasGap / 2, ground.Right, ground.Y);
        spawnPositions.Shuffle();
        SpreadFirst();
    }

    // Left and right in turn, and as far as can be from the places before: so guests hardly hide each other.
    private void SpreadFirst()
    {
        for (var i = 1; i < spawnPositions.Count; i++)
        {
            var taken = spawnPositions[..i];
            var next = spawnPositions[i..].MaxBy(place => (IsAcross(place, taken[^1]), Room(place, taken)));
            spawnPositions.Remove(next);
            spawnPositions.Insert(i, next);
        }

        static bool IsAcross(Vector3 place, Vector3 other) => place.X > 0 != other.X > 0;
        static float Room(Vector3 place, List<Vector3> taken) => MathF.Round(taken.Min(other => MathF.Abs(other.X - place.X)), 1);
    }

    private void AddPositions(float left, float right, float bottom)
    {
        for (var x = left; x <= right + 1e-4f; x += PositionsSpacing)
            spawnPositions.Add(new(x, bottom, 0));
    }
}
