namespace Zudadezadar.Gameplay.Police;

/// <summary>Pushes leaves off while its tool is carried over them: a broom the way it is swept, wind always the way it blows.</summary>
public sealed class LeafPusher : Component
{
    private const float SpeedForAll = 12; // units a second
    private const float SecondsForEach = 0.16f; // or one stroke would take them all
    private const int Stragglers = 4; // come along with the others, as nobody likes to hunt for the last leaf

    private Vector2 latest;
    private double next;

    public required DraggableObject Tool { get; init; }

    /// <summary>The bristles, or the wind.</summary>
    public required Collider Reach { get; init; }

    public required IReadOnlyList<Leaf> Leaves { get; init; }

    public Vector2? Wind { get; init; }

    protected override void OnStep()
    {
        var place = Reach.Node.WorldPosition.XY();
        var velocity = Wind * SpeedForAll ?? (place - latest) / Time.Delta;
        latest = place;
        if (!Tool.IsDragging)
            return;
        var speed = velocity.Length();
        var direction = speed > 0.01f ? velocity / speed : default;
        var lying = 0;
        foreach (var leaf in Leaves)
            lying += leaf.IsLying ? 1 : 0;
        foreach (var leaf in Leaves)
        {
            if (!leaf.IsLying || (lying > Stragglers && !leaf.Get<Collider>()!.Overlaps(Reach)))
                continue;
            if (Time.Now < next)
            {
                leaf.Stir();
                continue;
            }
            leaf.Push(direction, speed / SpeedForAll);
            next = Time.Now + SecondsForEach;
            ParticlesPlayer.PlayParticlesSimple(Leaf.Dance, leaf.Node.WorldPosition);
        }
    }
}
