namespace Activities.Scenery;

/// <summary>One backdrop.</summary>
public sealed class ParallaxLayer : Component
{
    private Vector3 startPos;
    private Vector3 camStartPos;

    /// <summary>The share of the camera's way: 0 stands still, 1 seems fixed on the screen.</summary>
    public float BaseFactor { get; init; } = 0.5f;

    public void Init(Vector3 cameraPosition)
    {
        startPos = Node.WorldPosition;
        camStartPos = cameraPosition;
    }

    public void UpdateLayer(Vector3 cameraPosition, float multiplier, bool useHorizontal = false, float sway = 0)
    {
        if (!this.Exists())
            return;
        var way = (cameraPosition - camStartPos) * BaseFactor * multiplier;
        var x = startPos.X;
        if (useHorizontal)
            x += way.X + (sway > 0 ? (Noise.At(Time.Sway * 0.5f, 0) - 0.5f) * 2 * sway : 0);
        Node.WorldPosition = new(x, startPos.Y + way.Y, startPos.Z);
    }
}
