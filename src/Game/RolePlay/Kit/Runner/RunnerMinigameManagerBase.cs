using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A run along a road to its finish.</summary>
public abstract class RunnerMinigameManagerBase : MinigameManagerBase
{
    private bool isFinishInPlace;

    public required Node FinishObject { get; init; }

    public required RunnerPlayerController PlayerController { get; init; }

    public required RunnerCameraController CameraController { get; init; }

    public IReadOnlyList<ObjectsGenerator> ObjectsGenerators { get; init; } = [];

    /// <summary>As near counts as there. So much road before the finish is also kept free.</summary>
    public float RequiredDistanceFromFinish { get; init; } = 3;

    public override IEnumerable<ChildsTurnAction.Chance> Chances => PlayerController.MovementController.HintTarget is { } target ? [new(target, target)] : [];

    protected float PlayerX => PlayerController.Node.WorldPosition.X;

    public override void StartMinigame()
    {
        isFinishInPlace = false;
        CameraController.StartFollowing();
        PlayerController.Initialize();
        foreach (var generator in ObjectsGenerators)
            generator.StartGeneration();
        base.StartMinigame();
    }

    public override void StopMinigame()
    {
        if (!IsStarted)
            return;
        StopAll();
        base.StopMinigame();
    }

    public override void AutocompleteMinigame()
    {
        StopAll();
        if (!isFinishInPlace)
            ShowFinish(FinishObject.WorldPosition.X);
        var x = FinishObject.WorldPosition.X - RequiredDistanceFromFinish;
        foreach (var node in (Node[])[PlayerController.Node, Session.MainCamera!.Node])
            node.WorldPosition = node.WorldPosition with { X = x };
        base.AutocompleteMinigame();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsStarted)
            PlayerController.MovementController.OfferTouches(touches);
    }

    protected void ShowFinish(float x)
    {
        isFinishInPlace = true;
        FinishObject.WorldPosition = FinishObject.WorldPosition with { X = x };
        FinishObject.Active = true;
        foreach (var generator in ObjectsGenerators)
            generator.SetMaxAllowedSpawnPositionX(x - RequiredDistanceFromFinish);
    }

    protected override void OnStep()
    {
        if (!IsStarted)
            return;
        ProgressUpdated(GetProgress());
        if (!isFinishInPlace || PlayerX < FinishObject.WorldPosition.X - RequiredDistanceFromFinish)
            return;
        StopMinigame();
        MinigameCompleted();
    }

    protected abstract float GetProgress();

    private void StopAll()
    {
        CameraController.StopFollowing();
        foreach (var generator in ObjectsGenerators)
            generator.StopGeneration();
        PlayerController.StopPlayerControls();
    }
}
