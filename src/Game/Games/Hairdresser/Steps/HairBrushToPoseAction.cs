namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Done when the child has brushed these locks into a pose.</summary>
public sealed class HairBrushToPoseAction : HairToolAction
{
    public required HairBrushTool Brush { get; init; }

    public required IReadOnlyList<HairLock> Locks { get; init; }

    public HairPose Pose { get; init; } = HairPose.Combed;

    protected override HairTool Tool => Brush;

    protected override IReadOnlyList<HairLock> LocksToDo => Locks;

    public override void StartAction()
    {
        Brush.Pose = Pose;
        base.StartAction();
    }
}
