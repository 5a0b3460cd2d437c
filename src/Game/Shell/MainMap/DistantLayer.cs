namespace MainMap;

/// <summary>An endless backdrop: equal tiles that change places, and move with the camera as far things do.</summary>
public sealed class DistantLayer : Component
{
    private float drifted;

    public required Node CameraTransform { get; init; }

    /// <summary>World units.</summary>
    public required float TileWidth { get; init; }

    /// <summary>Side by side they must be wider than the view by one of them.</summary>
    public required IReadOnlyList<Node> Tiles { get; init; }

    /// <summary>0 seems fixed on the screen, 1 belongs to the ground, above 1 is nearer than that.</summary>
    public required float Nearness { get; init; }

    /// <summary>World units a second, for clouds.</summary>
    public float Drift { get; init; }

    protected override void OnLateStep()
    {
        drifted += Drift * Session.Ornaments.Delta;
        var eye = CameraTransform.WorldPosition.X;
        var home = eye * (1 - Nearness) + drifted;
        for (var i = 0; i < Tiles.Count; i++)
        {
            var place = home + i * TileWidth;
            var round = TileWidth * Tiles.Count;
            Tiles[i].X = place + MathF.Round((eye - place) / round) * round;
        }
    }
}
