using Utility;

namespace Activities.NumbersParty;

/// <summary>Where items come from: along the ground, left and right of the numeral.</summary>
public sealed class GroundManager : Component
{
    private const float BoundsPadding = 2.5f;
    private const float SpawnAreasGap = 4.5f;
    private const float PositionsSpacing = 1;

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

    // Left and right in turn, each next place is the one farthest from those before it: so guests hardly hide each other.
    private void SpreadFirst()
    {
        for (var i = 1; i < spawnPositions.Count - 1; i++)
        {
            var farthest = i;
            for (var j = i; j < spawnPositions.Count; j++)
            {
                if (IsAcross(j, i) == IsAcross(farthest, i) ? Room(j, i) > Room(farthest, i) + 0.1f : IsAcross(j, i))
                    farthest = j;
            }
            (spawnPositions[i], spawnPositions[farthest]) = (spawnPositions[farthest], spawnPositions[i]);
        }

        bool IsAcross(int place, int next) => spawnPositions[place].X > 0 != spawnPositions[next - 1].X > 0;
        float Room(int place, int taken) => spawnPositions.Take(taken).Min(other => MathF.Abs(other.X - spawnPositions[place].X));
    }

    private void AddPositions(float left, float right, float bottom)
    {
        for (var x = left; x <= right + 1e-4f; x += PositionsSpacing)
            spawnPositions.Add(new(x, bottom, 0));
    }
}
