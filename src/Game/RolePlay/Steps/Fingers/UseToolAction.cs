namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when the tools have finished all that they are for.</summary>
public class UseToolAction : ChildsTurnAction
{
    private IReadOnlyList<ToolTargetBase> toolTargets = [];

    public required IReadOnlyList<DraggableObject> DraggableObjects { get; init; }

    public IReadOnlyList<ToolTargetBase> ToolTargets { get => toolTargets; init => toolTargets = value; }

    /// <summary>In place of a list: all that is to be seen there when the step starts.</summary>
    public Node? ToolTargetsParent { get; init; }

    public AudioPlayerFunctionality? ToolDragStartedAudio { get; init; } = "role-play/PickUp";

    public AudioPlayerFunctionality? TargetCompletedAudio { get; init; }

    public IReadOnlyList<ParticleTemplate> TargetCompletedParticles { get; init; } = [];

    /// <summary>How long a tool has to work at one of them, for robots.</summary>
    public float SecondsForEach { get; init; } = 0.3f;

    public override IEnumerable<Chance> Chances =>
        from tool in DraggableObjects from target in ToolTargets where !target.IsCompleted && target.Node.ActiveInTree select new Chance(tool.Node, target.Node);

    public override void StartAction()
    {
        base.StartAction();
        if (ToolTargetsParent.Exists())
            toolTargets = [.. ToolTargetsParent.AllBelow<ToolTargetBase>()];
        foreach (var tool in DraggableObjects)
        {
            tool.SetIsDraggingAllowed(true);
            tool.OnDragStarted -= PlayStartSound;
            tool.OnDragStarted += PlayStartSound;
        }
        foreach (var target in ToolTargets)
        {
            target.OnTargetCompleted -= TargetCompleted;
            target.OnTargetCompleted += TargetCompleted;
        }
        CompleteIfAllAre();
    }

    public override void StopAction()
    {
        base.StopAction();
        PutToolsAway();
    }

    public override void OfferTouches(List<Wumbles.Engine.Testing.RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        foreach (var (tool, target) in Chances)
            touches.Add(HoldAt(tool.Get<DraggableObject>()!, target!, SecondsForEach));
    }

    protected override void OnCreated()
    {
        foreach (var tool in DraggableObjects)
            tool.SetIsDraggingAllowed(false); // until its turn
    }

    private void TargetCompleted(ToolTargetBase target)
    {
        target.OnTargetCompleted -= TargetCompleted;
        TargetCompletedAudio?.Play();
        Burst(TargetCompletedParticles, target.Node.WorldPosition);
        NoteProgress();
        CompleteIfAllAre();
    }

    private void CompleteIfAllAre()
    {
        if (!IsWorking || ToolTargets.Any(static target => !target.IsCompleted))
            return;
        PutToolsAway();
        ActionCompleted();
    }

    private void PutToolsAway()
    {
        foreach (var tool in DraggableObjects)
        {
            tool.OnDragStarted -= PlayStartSound;
            tool.SetIsDraggingAllowed(false); // and it flies home
        }
        foreach (var target in ToolTargets)
            target.OnTargetCompleted -= TargetCompleted;
    }

    private void PlayStartSound() => ToolDragStartedAudio?.Play();
}
