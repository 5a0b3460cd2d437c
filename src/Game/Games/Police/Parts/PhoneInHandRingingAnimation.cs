namespace Zudadezadar.Gameplay.Police;

/// <summary>A phone that somebody holds trembles.</summary>
public sealed class PhoneInHandRingingAnimation : RingingAnimation
{
    public PhoneInHandRingingAnimation(Node objectTransform) : base(objectTransform) =>
        (Loop, RingAngle, RingSpeed, SquashAmount, SquashSpeed) = (true, 8, 0.08f, 0.07f, 0.15f);

    public float PositionShake { get; init; } = 0.015f;

    protected override void Begin()
    {
        Swing(Motion.Value(-RingAngle / 2, RingAngle / 2, RingSpeed, Ease.InOutSine, Turn, ObjectTransform), RingCount, isLast: true);
        Swing(ObjectTransform.MoveXTo(ObjectTransform.X + PositionShake, 0.8f * RingSpeed, Ease.InOutSine), RingCount);
        Swing(ObjectTransform.MoveYTo(ObjectTransform.Y + 0.6f * PositionShake, 0.9f * RingSpeed, Ease.InOutSine), RingCount);
    }

    private void Turn(float angle)
    {
        ObjectTransform.Angle = angle;
        var beat = (float)(Time.Now / SquashSpeed % 2);
        var amount = SquashAmount * MathF.Sin(MathF.PI * MathF.Min(beat, 2 - beat));
        ObjectTransform.Scale = RestSize * new Vector3(1 - 0.6f * amount, 1 + amount, 1);
    }
}
