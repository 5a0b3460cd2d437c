namespace Activities.DozoViZeza;

/// <summary>A guest comes in from afar to the place in which the scene has put it.</summary>
public sealed class SequenceElementNPCEntry : IntroSequenceElementBase
{
    private Vector3 targetPosition;
    private Vector3 targetScale;
    private bool hasSetOut;

    public required WumbleNPCAnimator Npc { get; init; }

    public required Vector3 StartPosition { get; init; }

    public required float StartScale { get; init; }

    /// <summary>On its way, halfway in time.</summary>
    public (Vector3 At, float Scale)? Door { get; init; }

    public bool MeetThePlayer { get; init; } = true;

    public Direction DirectionAfterMeeting { get; init; }

    public override void Initialize()
    {
        (targetPosition, targetScale) = (Npc.LocalPosition, Npc.LocalScale);
        Npc.Node.Active = BeginTime == 0; // the others are still out of sight
        StepAction(0);
    }

    protected override void StepAction(float value)
    {
        if (value > 0 && !hasSetOut)
            SetMoveDirection();
        var (start, startScale, target, scale, way) = (StartPosition, new Vector3(StartScale), targetPosition, targetScale, Math.Clamp(value, 0, 1));
        if (Door is { } door)
        {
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
        hasSetOut = true;
        Npc.Node.Active = true;
        var way = targetPosition - StartPosition;
        if (MathF.Abs(way.Y) > MathF.Abs(way.X))
            Npc.PlayJumpAnimation();
        else if (way.X > 0)
            Npc.PlayWalkRightAnimation();
        else
            Npc.PlayWalkLeftAnimation();
    }
}
