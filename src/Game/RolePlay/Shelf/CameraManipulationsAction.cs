namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the camera glide to a place and look closer or wider. Only one of them has the camera at a time.</summary>
public sealed class CameraManipulationsAction : MotionAction
{
    private sealed class InCharge
    {
        public CameraManipulationsAction? Action;
    }

    public Node? MovementTarget { get; init; }

    public float MovementDuration { get; init; } = 3;

    public Ease MovementEase { get; init; } = Ease.OutExpo;

    /// <summary>Half the height that is seen; the usual is 5.4.</summary>
    public float? ZoomSize { get; init; }

    public float ZoomDuration { get; init; } = 3;

    public Ease ZoomEase { get; init; } = Ease.OutExpo;

    protected override IEnumerable<Motion> MakeMotions()
    {
        var inCharge = Session.Get<InCharge>();
        if (inCharge.Action is { IsMoving: true } other && other != this)
            other.StopAction();
        inCharge.Action = this;
        var camera = Session.MainCamera!;
        if (MovementTarget is { WorldPosition: var place })
            yield return camera.Node.MoveWorldTo(place with { Z = camera.Node.WorldPosition.Z }, MovementDuration, MovementEase);
        if (ZoomSize is { } size)
            yield return NodeMotions.Between(camera, ZoomDuration, ZoomEase, () => camera.Size, size, value => camera.Size = value);
    }
}
