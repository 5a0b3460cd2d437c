namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Done when the child has brushed these locks into a pose.</summary>
public sealed class HairBrushToPoseAction : HairToolAction
{
    public required HairBrushTool Brush { get; init; }

    public required IReadOnlyList<HairLock> Locks { get; init; }

    public HairPose Pose { get; init; } = HairPose.Combed;

    /// <summary>How near each bone has to come to it, in degrees; as near as always, if left out.</summary>
    public float? AutoSnapAngleTolerance { get; init; }

    protected override HairTool Tool => Brush;

    protected override IReadOnlyList<HairLock> LocksToDo => Locks;

    public override void StartAction()
    {
        foreach (var strand in Locks)
        {
            if (!strand.Controller.TryGetHairStripRotatorOfType(out HairStripToTargetBrusher? brusher))
                continue;
            brusher.SetTargetPose(Pose);
            if (AutoSnapAngleTolerance is { } tolerance)
                brusher.SetAutoSnapAngleTolerance(tolerance);
        }
        base.StartAction();
    }
}
