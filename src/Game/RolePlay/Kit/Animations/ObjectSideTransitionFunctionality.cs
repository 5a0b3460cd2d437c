using MovementDirection = Zudadezadar.Gameplay.Shared.CameraBorder;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Flies between its place and one beyond an edge of the window.</summary>
public abstract class ObjectSideTransitionFunctionality : PlayerAnimationFunctionality, IAppearPlayableAnimation
{
    private const float DefaultOvershoot = 0.5f; // the way is long: the usual swing would be seen as a flaw

    public required Node CurrentObject { get; init; }

    public MovementDirection MovementDirection { get; init; } = MovementDirection.Left;

    public float Duration { get; init; } = 0.4f;

    public float Delay { get; init; }

    public Ease EaseType { get; init; } = Ease.OutBack;

    /// <summary>It stops dead, without swinging a little beyond its goal.</summary>
    public bool IgnoreOvershoot { get; init; }

    /// <summary>How much farther away it is than the window is wide and high.</summary>
    public Vector2 AdditionalOutsideCameraOffset { get; init; }

    public Node ObjectToAppear => CurrentObject;

    public override void PlayAnimation()
    {
        if (IsPlaying)
            ConsoleLogger.LogWarning($"Animation is already playing {GetType().Name} target object: {CurrentObject.Name}", CurrentObject);
        base.PlayAnimation();
    }

    protected abstract Vector3 GetStartPosition();

    protected abstract Vector3 GetTargetPosition();

    /// <summary>As far away as the window is wide or high, so that nothing of it is seen there.</summary>
    protected Vector3 GetOutsideCameraPosition()
    {
        var window = Session.Current.MainCamera!.WideView.Size + AdditionalOutsideCameraOffset;
        return CurrentObject.WorldPosition + MovementDirection switch
        {
            MovementDirection.Right => new Vector3(window.X, 0, 0),
            MovementDirection.Top => new(0, window.Y, 0),
            MovementDirection.Bottom => new(0, -window.Y, 0),
            _ => new(-window.X, 0, 0),
        };
    }

    protected override Motion MakeMotion()
    {
        var (start, target) = (GetStartPosition(), GetTargetPosition());
        CurrentObject.WorldPosition = start;
        return Motion.Sequence(Motion.Pause(Delay), CurrentObject.MoveWorldTo(target, Duration, Easing.With(EaseType, IgnoreOvershoot ? 0 : DefaultOvershoot)));
    }
}
