namespace Zudadezadar.Gameplay.Shared;

public sealed class ObjectShakeAction : MotionAction
{
    public required IReadOnlyList<Node> ObjectsToShake { get; init; }

    public float Duration { get; init; } = 0.1f;

    public float Magnitude { get; init; } = 0.08f;

    /// <summary>Ends where it began, also when others have moved the object meanwhile.</summary>
    public static Motion Shake(Node node, float duration = 0.1f, float magnitude = 0.08f)
    {
        var offset = Vector3.Zero;
        return Motion.Of(duration, Ease.Linear, t =>
        {
            var random = node.Session.Random;
            var next = t >= 1 ? Vector3.Zero : new Vector3(random.Range(-magnitude, magnitude), random.Range(-magnitude, magnitude), 0);
            node.Position += next - offset;
            offset = next;
        }, node, () => offset = Vector3.Zero);
    }

    protected override IEnumerable<Motion> MakeMotions() => ObjectsToShake.Select(node => Shake(node, Duration, Magnitude));
}
