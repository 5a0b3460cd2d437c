namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts a figure's bone to an object. There it stays, also when the script has gone on, until this step is stopped.</summary>
public sealed class SpineChangeBonePositionAction : ActionBase
{
    private Bone? bone;

    public required SkeletonRenderer Figure { get; init; }

    public required string BoneName { get; init; }

    /// <summary>It may move on meanwhile.</summary>
    public required Node Target { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        bone = Figure.Skeleton.FindBone(BoneName);
        if (bone == null)
            ConsoleLogger.LogWarning($"{Figure.Figure} has no bone '{BoneName}'.", this);
        Figure.Skeleton.Posed -= Put;
        Figure.Skeleton.Posed += Put;
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        Figure.Skeleton.Posed -= Put;
    }

    protected override void OnDestroyed() => Figure.Skeleton.Posed -= Put;

    private void Put(Skeleton skeleton)
    {
        if (Target.Exists())
            bone?.MoveTo(Figure.ToDrawing(Target.WorldPosition));
    }
}
