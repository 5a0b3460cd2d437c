/*
 * Moves and zooms the main camera, and completes when neither motion runs any more. The action
 * started last is noted in a session object, through which the next one finds it and stops it if
 * it is still moving. Both motions are optional and have their own duration and ease.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the camera glide to a place and look closer or wider. Only one of them has the camera at a time.</summary>
public sealed class CameraManipulationsAction : ActionBase
{
    private sealed class InCharge
    {
        public CameraManipulationsAction? ActiveCameraManipulationAction;
    }

    private const Ease MoveEase = Ease.OutExpo;

    private readonly ObjectMovementFunctionality movementFunctionality = new();
    private readonly CameraZoomFunctionality zoomFunctionality = new();

    public Node? MovementTargetTransform { get; init; }

    public float MovementDuration { get; init; } = 3;

    public Ease MovementEase { get; init; } = MoveEase;

    /// <summary>Half the height that is seen; the usual is 5.4.</summary>
    public float? ZoomSize { get; init; }

    public float ZoomDuration { get; init; } = 3;

    public Ease ZoomEase { get; init; } = CameraZoomFunctionality.ZoomEase;

    public override bool IsActionCompleteOnStartAllowed => true;

    private bool IsMoving => movementFunctionality.IsPlaying || zoomFunctionality.IsZooming;

    public override void StartAction()
    {
        base.StartAction();
        var inCharge = Session.Get<InCharge>();
        // Without this, two actions would pull at the same camera. One that has come to rest needs
        // no stop, and an action that is started again doesn't stop itself.
        if (inCharge.ActiveCameraManipulationAction is { IsMoving: true } other && other != this)
            other.StopAction();
        inCharge.ActiveCameraManipulationAction = this;
        var camera = Session.MainCamera!;
        // The camera keeps its own depth: a target at (3, 1, 0) and a camera at depth 10 give (3,
        // 1, 10).
        if (MovementTargetTransform is { WorldPosition: var place })
            movementFunctionality.MoveToPosition(camera.Node, place with { Z = camera.Node.WorldPosition.Z }, MovementDuration, MovementEase);
        if (ZoomSize is { } size)
            zoomFunctionality.ZoomToPosition(camera, size, ZoomDuration, ZoomEase);
        // With neither a target nor a size, this start sets nothing in motion, so there is nothing
        // to wait for.
        CompleteWhen(() => !IsMoving);
    }

    public override void StopAction()
    {
        base.StopAction();
        movementFunctionality.StopMovement();
        zoomFunctionality.StopZoom();
    }
}
