/*
 * Walks one guest from a starting point to the place and size it has when Initialize runs.
 * Initialize notes that goal, picks the walking direction and puts the guest at the start. The
 * first step above zero makes it visible and starts its animation, later steps only move and scale
 * it, and Complete lets it greet or idle.
 */
namespace Activities.DozoViZeza;

/// <summary>A guest comes in from afar to the place in which the scene has put it.</summary>
public sealed class SequenceElementNPCEntry : IntroSequenceElementBase
{
    private Vector3 targetPosition;
    private Vector3 targetScale;
    private Direction direction;
    private bool hasSetOut;

    public required WumbleNPCAnimator Npc { get; init; }

    public required Vector3 StartPosition { get; init; }

    public required float StartScale { get; init; }

    /// <summary>On its way, halfway in time.</summary>
    public (Vector3 At, float Scale)? Door { get; init; }

    public bool MeetThePlayer { get; init; } = true;

    public Direction DirectionAfterMeeting { get; init; }

    /// <summary>
    /// The guest must stand in its final place by now. It may run only once, since it moves the
    /// guest to the start, which a second run would take for the goal.
    /// </summary>
    public override void Initialize()
    {
        (targetPosition, targetScale) = (Npc.LocalPosition, Npc.LocalScale);
        SetMoveDirection();
        Npc.Node.Active = BeginTime == 0; // the others are still out of sight
        StepAction(0);
    }

    protected override void StepAction(float value)
    {
        // The step with 0 from Initialize must not start the walk yet.
        if (value > 0 && !hasSetOut)
            SetOut();
        var (start, startScale, target, scale, way) = (StartPosition, new Vector3(StartScale), targetPosition, targetScale, Math.Clamp(value, 0, 1));
        if (Door is { } door)
        {
            // Each half of the time becomes a full way of its own: 0.25 gives 0.5, halfway to the
            // door, and 0.75 gives 1.5, so 0.5 of the way from the door to the goal. At exactly
            // 0.5 it stands in the door.
            way *= 2;
            if (way <= 1)
                (target, scale) = (door.At, new(door.Scale));
            else
                (start, startScale, way) = (door.At, new(door.Scale), way - 1);
        }
        (Npc.LocalPosition, Npc.LocalScale) = (Vector3.Lerp(start, target, way), Vector3.Lerp(startScale, scale, way));
    }

    protected override void Complete()
    {
        if (MeetThePlayer)
            Npc.MeetThePlayer(DirectionAfterMeeting);
        else
            Npc.PlayRandomIdleAnimation();
        base.Complete();
    }

    private void SetMoveDirection()
    {
        var way = targetPosition - StartPosition;
        // The longer axis wins, measured from start to goal without regard to the door: a way of
        // (9, -1) is Right. If both are equally long, as when it needn't move, there is no
        // direction and it idles.
        direction = MathF.Abs(way.X).CompareTo(MathF.Abs(way.Y)) switch
        {
            > 0 => way.X > 0 ? Direction.Right : Direction.Left,
            < 0 => way.Y > 0 ? Direction.Up : Direction.Down,
            _ => Direction.None,
        };
    }

    private void SetOut()
    {
        hasSetOut = true;
        Npc.Node.Active = true;
        // Up and Down have no walk here and end in the jump.
        Action move = direction switch
        {
            Direction.Left => Npc.PlayWalkLeftAnimation,
            Direction.Right => Npc.PlayWalkRightAnimation,
            Direction.None => Npc.PlayRandomIdleAnimation,
            _ => Npc.PlayJumpAnimation,
        };
        move();
    }
}
