namespace Activities.ColorCups;

/// <summary>Lies on a cloud below its glass, and pales as that is lifted.</summary>
public sealed class GlassShadow : Component
{
    private const float GoneAt = 0.9f;

    private SpriteRenderer shadow = null!;

    public required Node Glass { get; init; }

    protected override void OnCreated() => shadow = Node.Get<SpriteRenderer>()!;

    protected override void OnLateStep() => shadow.Alpha = 1 - MathF.Min(1, Vector3.Distance(Glass.WorldPosition, Node.Parent!.WorldPosition) / GoneAt);
}
