namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// The point where the water shall go: it jumps under the finger, wherever that is, and the nozzle turns to it. There is nothing to
/// pick up first, so that a child can press right on the flames.
/// </summary>
public sealed class HoseAim : DraggableObject
{
    private static readonly Vector2 everywhere = new(60, 40);

    public required WaterJet Jet { get; init; }

    /// <summary>It points to the right at angle 0.</summary>
    public required Node Nozzle { get; init; }

    /// <summary>On while the water arrives.</summary>
    public Collider Water { get; private set; } = null!;

    public static HoseAim Add(Node place, Vector3 start, WaterJet jet, Node nozzle)
    {
        const float BehindAllElse = 40;
        var node = place.Add("Aim", start with { Z = BehindAllElse });
        node.Add(new BoxCollider { Size = everywhere });
        var water = node.Add("Water").Add(new CircleCollider { Size = 0.7f, CatchesTouches = false });
        water.IsEnabled = false;
        return node.Add(new HoseAim { Jet = jet, Nozzle = nozzle, ReturnToStartPosition = false, Water = water });
    }

    public override void TouchDownDetected(int touchId, Vector2 position)
    {
        if (IsDraggingAllowed && !IsDragging)
            Node.WorldPosition = position.WithZ(Node.WorldPosition.Z);
        base.TouchDownDetected(touchId, position);
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        Jet.SprayAt(Node);
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        Jet.Stop();
    }

    protected override void OnStep()
    {
        Water.IsEnabled = Jet.HasArrived;
        if (IsDragging)
            Nozzle.Angle += (Jet.StartAngle - Nozzle.Angle) * 0.3f;
    }
}
