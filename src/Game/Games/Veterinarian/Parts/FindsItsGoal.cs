namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>For hands that can't aim yet: near a goal the carried tool goes there with its tip, and farther away it is at the finger again.</summary>
public sealed class FindsItsGoal : Component
{
    private const float Speed = 0.35f; // of the way, each step

    private DraggableObject tool = null!;
    private Vector3 grip;
    private Vector2 pull;

    /// <summary>The nearest to a place, or nothing to do.</summary>
    public required Func<Vector2, Node?> Nearest { get; init; }

    /// <summary>What one aims at, seen from the goal: a nail is cut at its root, but one sees its white end.</summary>
    public Vector3 Middle { get; init; }

    /// <summary>From the tip or the finger to the middle.</summary>
    public required float Reach { get; init; }

    protected override void OnCreated()
    {
        tool = Get<DraggableObject>()!;
        tool.OnDragStarted += () => (grip, pull) = (Node.ToLocal(tool.Aim.Finger.WithZ(0)), default);
        tool.OnDragMoved += _ => Draw(0);
    }

    protected override void OnStep()
    {
        if (tool.IsDragging)
            Draw(Speed); // also to a finger that rests: so one aims
    }

    private void Draw(float speed)
    {
        Node.WorldPosition += tool.Aim.Finger.WithZ(0) - Node.ToWorld(grip); // it may have turned in the hand
        var aim = tool.Aim;
        var (tip, finger) = (Goal(aim.Tip), Goal(aim.Finger));
        var goal = finger.Distance < tip.Distance ? finger : tip; // some aim with the tool, some put the finger on what they mean
        pull += ((goal.Distance < Reach ? goal.Place - aim.Tip : default) - pull) * speed;
        Node.WorldPosition += pull.WithZ(0);

        (Vector2 Place, float Distance) Goal(Vector2 place) => Nearest(place) is { } goal ? (goal.WorldPosition.XY(), Vector2.Distance(goal.ToWorld(Middle).XY(), place)) : (default, float.MaxValue);
    }
}
