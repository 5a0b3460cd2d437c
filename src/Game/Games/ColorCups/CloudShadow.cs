namespace Activities.ColorCups;

/// <summary>Lies on a cloud below a glass or a friend, and pales as that leaves.</summary>
public sealed class CloudShadow : Component
{
    private const float GoneAt = 0.9f;

    private SpriteRenderer shadow = null!;

    public required Node Of { get; init; }

    protected override void OnCreated() => shadow = Node.Get<SpriteRenderer>()!;

    protected override void OnLateStep() => shadow.Alpha = 1 - MathF.Min(1, Vector3.Distance(Of.WorldPosition, Node.Parent!.WorldPosition) / GoneAt);
}
