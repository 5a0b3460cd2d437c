namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// The point where the water shall go: it jumps under the finger, wherever that is. There is nothing to pick up first, so that a
/// child can press right on the flames. Even a short tap gives some water.
/// </summary>
public sealed class HoseAim : DraggableObject
{
    private const float ShortestSeconds = 0.8f;

    private static readonly Vector2 everywhere = new(60, 40);

    private Vector3 start;
    private float left;

    public required WaterJet Jet { get; init; }

    /// <summary>On while the water arrives.</summary>
    public Collider Water { get; private set; } = null!;

    public static HoseAim Add(Node place, Vector3 start, WaterJet jet)
    {
        const float BehindAllElse = 40;
        var node = place.Add("Aim", start with { Z = BehindAllElse });
        node.Add(new BoxCollider { Size = everywhere });
        var water = node.Add("Water").Add(new CircleCollider { Radius = 0.7f, CatchesTouches = false });
        water.IsEnabled = false;
        return node.Add(new HoseAim { Jet = jet, ReturnToStartPosition = false, Water = water, Tip = node });
    }

    protected override void TouchDownDetected(int touchId, Vector2 position)
    {
        if (IsDraggingAllowed && !IsDragging)
            Node.WorldPosition = position.WithZ(Node.WorldPosition.Z);
        base.TouchDownDetected(touchId, position);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        start = Node.WorldPosition;
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        left = ShortestSeconds;
        Jet.SprayAt(Node);
    }

    protected override void OnStep()
    {
        left -= Time.Delta;
        if (left <= 0 && !IsDragging && Jet.Aim != null)
        {
            Jet.Stop();
            Node.WorldPosition = start; // the hand shows the way from a free place, not from a window that answers by itself
        }
        Water.IsEnabled = Jet.HasArrived;
    }
}
