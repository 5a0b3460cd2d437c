/*
 * Runs the parts of a run together: camera, player, generators and the detector that waits for the
 * finish. StartMinigame sets the first three going. StartFinishDetection, which subclasses extend
 * and call, adds the detector once the finish has its place. When the player is near enough,
 * MinigameCompleted stops everything before the base class hears of the completion. Meanwhile
 * OnStep reports progress whenever the player gains new ground.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A run along a road to its finish.</summary>
public abstract class RunnerMinigameManagerBase : MinigameManagerBase
{
    private float furthestX;

    /// <summary>It begins by itself.</summary>
    public bool AutoStartMinigame { get; init; }

    public required Node FinishObject { get; init; }

    public required RunnerPlayerController PlayerController { get; init; }

    public required RunnerCameraController CameraController { get; init; }

    public IReadOnlyList<ObjectsGeneratorBase> ObjectsGenerators { get; init; } = [];

    /// <summary>As near counts as there. So much road before the finish is also kept free.</summary>
    public float RequiredDistanceFromFinish { get; init; } = 3;

    public FinishHolder FinishHolder => field ??= new(FinishObject);

    public float PlayerX => PlayerController.Node.WorldPosition.X;

    /// <summary>
    /// Without a hint target in the movement controller there is no chance to offer, so the list is
    /// empty.
    /// </summary>
    public override IEnumerable<ChildsTurnAction.Chance> Chances => PlayerController.MovementController.HintTarget is { } target ? [new(target, target)] : [];

    private NearObjectDetector NearObjectDetector => field ??= Node.GetOrAdd<NearObjectDetector>();

    public override void StartMinigame()
    {
        // Progress is measured from where this run begins, not from the furthest point of an
        // earlier one.
        furthestX = PlayerX;
        CameraController.StartFollowing();
        PlayerController.Initialize();
        foreach (var generator in ObjectsGenerators)
            generator.StartGeneration();
        base.StartMinigame();
    }

    public override void StopMinigame()
    {
        // MinigameCompleted and AutocompleteMinigame both come through here, so a call while no
        // run is going must do nothing.
        if (!IsStarted)
            return;
        CameraController.StopFollowing();
        foreach (var generator in ObjectsGenerators)
            generator.StopGeneration();
        NearObjectDetector.StopDetection();
        PlayerController.StopPlayerControls();
        base.StopMinigame();
    }

    public override void AutocompleteMinigame()
    {
        // Stopped first, so that neither the following camera nor the moving player works against
        // the jump to the finish.
        StopMinigame();
        FinishHolder.ShowFinish();
        FinishHolder.MoveToFinish(PlayerController.Node, RequiredDistanceFromFinish);
        FinishHolder.MoveToFinish(Session.MainCamera!.Node, RequiredDistanceFromFinish);
        base.AutocompleteMinigame();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsStarted)
            PlayerController.MovementController.OfferTouches(touches);
    }

    /// <summary>The finish is in its place: the way to it becomes free, and ends there.</summary>
    protected virtual void StartFinishDetection()
    {
        // The finish is read once here, so it must already be in place. With the finish at X 100
        // and a distance of 3, generators get 97 as their limit.
        foreach (var generator in ObjectsGenerators)
            generator.SetMaxAllowedSpawnPositionX(FinishObject.WorldPosition.X - RequiredDistanceFromFinish);
        NearObjectDetector.DetectNearObject(new(PlayerController.Node, FinishObject, RequiredDistanceFromFinish, MinigameCompleted) { IgnoreY = true, IgnoreZ = true });
    }

    protected override void MinigameCompleted()
    {
        StopMinigame();
        base.MinigameCompleted();
    }

    protected override void OnStarted()
    {
        if (AutoStartMinigame)
            StartMinigame();
    }

    protected override void OnStep()
    {
        // Only ground beyond the furthest point counts: after reaching 12, going back to 11 and
        // forward to 12 again notes nothing.
        if (!IsStarted || PlayerX <= furthestX)
            return;
        furthestX = PlayerX;
        NoteProgress();
    }
}
