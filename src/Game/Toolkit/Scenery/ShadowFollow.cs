namespace Activities.Scenery;

/// <param name="HeightRange">How high a thing rises until its shadow is gone.</param>
public sealed record ShadowFollowData(Vector3 StartScale, float HeightRange = 3, float YOffset = 0, float ZOffset = 0);

/// <summary>A shadow that stays on the ground below a thing and shrinks as it rises.</summary>
public sealed class ShadowFollow : Component
{
    private ShadowFollowData data = new(Vector3.One);
    private Node? targetTransform;
    private float baseY;
    private float baseShadowY;
    private bool freezePositionXZ;

    public void Init(Node target, ShadowFollowData settings)
    {
        data = settings;
        targetTransform = target;
        baseY = target.WorldPosition.Y;
        baseShadowY = Node.WorldPosition.Y;
        Node.Scale = settings.StartScale;
        OnLateStep();
    }

    public void DeactivateShadow()
    {
        targetTransform = null;
        Node.Destroy();
    }

    protected override void OnLateStep()
    {
        if (!targetTransform.Exists())
            return;
        var place = targetTransform.WorldPosition;
        var rise = place.Y - baseY;
        // Once a thing flies, its shadow no longer follows it sideways.
        freezePositionXZ |= rise > 0;
        if (!freezePositionXZ)
            Node.WorldPosition = new(place.X, baseShadowY + data.YOffset, place.Z + data.ZOffset);
        Node.Scale = data.StartScale * (1 - Math.Clamp(rise / data.HeightRange, 0, 1));
    }
}
