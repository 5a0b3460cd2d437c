using Activities.Scenery;

namespace Activities.VadoZurez;

/// <summary>From the maze to the stage.</summary>
public sealed class VadoZurezTransitionController : IrisTransition;

/// <summary>Between the maze and the stage the picture closes.</summary>
public sealed class VadoZurezPartsController : BasePartsController<VadoZurezPartBase, VadoZurezPartName>
{
    private const float JoySeconds = 1;

    public VadoZurezTransitionController TransitionController { get; set; } = null!;

    public CollectingPart Collecting => (CollectingPart)ActivityParts[0];

    public AssemblyPart Assembly => (AssemblyPart)ActivityParts[1];

    public override void Initialize(Action<VadoZurezPartName, int> onPartStarted, Action<VadoZurezPartName, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        base.Initialize(onPartStarted, onPartCompleted, onAllPartsCompleted, activityData, difficultyData);
        TrySetupAssemblyObjectsInPart(Collecting); // one sees them on the way from the finish to the Wumble
        Assembly.OnBoxShown += () => TrySetupAssemblyObjectsInPart(Assembly);
    }

    protected override void HandlePartCompleted(ActivityPartBase<VadoZurezPartName> part)
    {
        if (IsLastPart)
            base.HandlePartCompleted(part);
        else
            Run(GoOn(part));
    }

    private static void TrySetupAssemblyObjectsInPart(VadoZurezPartBase part)
    {
        part.AssemblyObjectsManager.PositionAssemblyObjects(part.GetAssemblyObjectsSpawnPositions());
        part.AssemblyObjectsManager.ShowAssemblyObjects(part.AssemblyObjectPresentation);
    }

    private IEnumerator<Wait?> GoOn(ActivityPartBase<VadoZurezPartName> part)
    {
        yield return Wait.Seconds(JoySeconds);
        var wumble = Collecting.Wumble.Node.WorldPosition - Session.MainCamera!.Node.WorldPosition;
        yield return Wait.For(TransitionController.StartTransition(wumble.XY() * Sprite.PixelsPerUnit, PrepareNextPart));
        base.HandlePartCompleted(part);
    }

    private void PrepareNextPart()
    {
        Collecting.Maze.DisableTilemap();
        foreach (var part in ActivityParts)
            part.PreparePart();
    }
}
