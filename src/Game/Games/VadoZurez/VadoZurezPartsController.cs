namespace Activities.VadoZurez;

/// <summary>Tells both stages what happens to the things. Between the maze and the stage the picture closes.</summary>
public sealed class VadoZurezPartsController : BasePartsController<VadoZurezPartBase, VadoZurezPartName>
{
    private const float InTransitionDelay = 0.75f;

    public VadoZurezTransitionController TransitionController { get; set; } = null!;

    public CollectingPart Collecting => (CollectingPart)ActivityParts[0];

    public AssemblyPart Assembly => (AssemblyPart)ActivityParts[1];

    /// <summary>For the reports.</summary>
    public event Action<string>? OnTrackDropOffPoint;

    private AssemblyObjectsManager AssemblyObjectsManager => Collecting.AssemblyObjectsManager;

    private MazeTilesManager MazeTilesManager => Collecting.Maze;

    public override void Initialize(Action<VadoZurezPartName, int> onPartStarted, Action<VadoZurezPartName, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        base.Initialize(onPartStarted, onPartCompleted, onAllPartsCompleted, activityData, difficultyData);
        foreach (var thing in AssemblyObjectsManager.AssemblyObjects)
        {
            thing.OnObjectReached += MarkCollectedAssemblyObject;
            thing.OnSnappedInPart += MarkCharacterPartFilled;
        }
        Collecting.SetAssemblyObjectsSpawnPositions(MazeTilesManager.GetSpacedCornerAndDeadEndTileWorldPositions(AssemblyObjectsManager.AssemblyObjectsCount));
        Collecting.OnFinishTileReached += AssemblyObjectsManager.PulsateNotCollectedAssemblyObjects;
        Collecting.OnCollectingCompleted += MazeTilesManager.AnimateFinishTileCharacter;
        Assembly.OnBoxShown += DistributeAssemblyObjects;
    }

    protected override bool TryStartNextPart()
    {
        if (!CanStartNextPart)
            Session.Get<VadoZurezCharactersTracker>().AddCompletedCharacterName(Assembly.Character.CharacterName);
        return base.TryStartNextPart();
    }

    protected override void HandlePartStarted(ActivityPartBase<VadoZurezPartName> part)
    {
        if (part == Collecting)
            TrySetupAssemblyObjectsInPart(Collecting);
        base.HandlePartStarted(part);
    }

    protected override void HandlePartCompleted(ActivityPartBase<VadoZurezPartName> part)
    {
        if (IsLastPart)
            base.HandlePartCompleted(part);
        else
            Run(GoOn(part));
    }

    private void TrySetupAssemblyObjectsInPart(VadoZurezPartBase part)
    {
        var look = part.AssemblyObjectPresentation;
        AssemblyObjectsManager.PositionAssemblyObjects(part.GetAssemblyObjectsSpawnPositions());
        AssemblyObjectsManager.ShowAssemblyObjects(look);
        AssemblyObjectsManager.SetAssemblyObjectsIsInteractive(look.IsInteractive);
    }

    private void MarkCollectedAssemblyObject(AssemblyObject thing)
    {
        Collecting.FillProgressBarSlot(thing);
        TryMarkObjectCompleteInPart();
    }

    private void MarkCharacterPartFilled(MazeCharacterPart place)
    {
        place.Fill();
        TryMarkObjectCompleteInPart();
    }

    private void TryMarkObjectCompleteInPart()
    {
        if (CurrentSelectedPart is not { } part)
            return;
        OnTrackDropOffPoint?.Invoke(part.DropOffPointLabel);
        part.MarkObjectComplete();
    }

    /// <summary>Out of the box.</summary>
    private void DistributeAssemblyObjects(IEnumerable<Vector3> positions, float moveDuration)
    {
        TrySetupAssemblyObjectsInPart(Assembly);
        AssemblyObjectsManager.PositionAssemblyObjects(positions, moveDuration);
    }

    private IEnumerator<Wait?> GoOn(ActivityPartBase<VadoZurezPartName> part)
    {
        yield return Wait.Seconds(InTransitionDelay);
        var wumble = Collecting.Wumble.Node.WorldPosition - Session.MainCamera!.Node.WorldPosition;
        yield return Wait.For(TransitionController.StartTransition(wumble.XY() * Sprite.PixelsPerUnit, PrepareNextPart));
        base.HandlePartCompleted(part);
    }

    private void PrepareNextPart()
    {
        MazeTilesManager.DisableTilemap();
        foreach (var part in ActivityParts)
            part.PreparePart();
    }
}
