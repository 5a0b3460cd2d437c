namespace Zudadezadar.Gameplay.Shared;

/// <summary>Two blades that open, close and snap. They are closed at first.</summary>
public sealed class ScissorsCuttingAnimation : Component
{
    private const float Nearly = 0.01f; // degrees

    private float closed1;
    private float closed2;
    private Tween turning;
    private Tween cutting;

    public required Node FirstPart { get; init; }

    public required Node SecondPart { get; init; }

    /// <summary>Between the blades; each turns by half of it.</summary>
    public float OpenAngle { get; init; } = 30;

    /// <summary>Of one way, open or closed.</summary>
    public float AnimationDuration { get; init; } = 0.2f;

    public Ease TweenType { get; init; } = Ease.InOutSine;

    private bool IsOpen => MathF.Abs(FirstPart.Angle - closed1 - OpenAngle / 2) < Nearly && MathF.Abs(SecondPart.Angle - closed2 + OpenAngle / 2) < Nearly;

    public void PlayOpenScissorsAnimation()
    {
        StopAnimation();
        turning = Turn(1).Play();
    }

    public void PlayCloseScissorsAnimation()
    {
        StopAnimation();
        turning = Turn(0).Play();
    }

    /// <summary>One snap at a time, and then they are open.</summary>
    public void PlaySingleCutAnimation()
    {
        if (cutting.IsRunning)
            return;
        StopAnimation();
        cutting = (IsOpen ? Motion.Sequence(Turn(0), Turn(1)) : Motion.Sequence(Turn(1), Turn(0), Turn(1))).Play();
    }

    public void StopAnimation()
    {
        turning.Stop();
        cutting.Stop();
    }

    protected override void OnCreated() => CollectOriginalRotations();

    protected override void OnDisabled() => StopAnimation();

    private void CollectOriginalRotations() => (closed1, closed2) = (FirstPart.Angle, SecondPart.Angle);

    private Motion Turn(float share) => Motion.Together(
        FirstPart.TurnTo(closed1 + share * OpenAngle / 2, AnimationDuration, TweenType),
        SecondPart.TurnTo(closed2 - share * OpenAngle / 2, AnimationDuration, TweenType));
}
