namespace Zudadezadar.Gameplay.Police;

/// <summary>A phone that stands on its desk rings and hops.</summary>
public sealed class PhoneRingingAnimation : RingingAnimation
{
    public PhoneRingingAnimation(Node objectTransform) : base(objectTransform) =>
        (RingAngle, RingSpeed, SquashAmount, SquashSpeed) = (25, 0.18f, 0.12f, 0.25f);

    public float BounceAmount { get; init; } = 0.05f;

    public float BounceSpeed { get; init; } = 0.25f;

    protected override void Begin()
    {
        Swing(ObjectTransform.TurnTo(RingAngle, RingSpeed, Ease.InOutQuad), RingCount, isLast: true);
        Swing(Motion.Value(0, 1, SquashSpeed, Ease.InOutSine, Squash, ObjectTransform), 2 * RingCount);
        Swing(ObjectTransform.MoveYTo(ObjectTransform.Y + BounceAmount, BounceSpeed, Ease.InOutSine), 2 * RingCount);
    }

    private void Squash(float share)
    {
        var amount = SquashAmount * MathF.Sin(MathF.Tau * share);
        ObjectTransform.Scale = RestSize * new Vector3(1 - 0.7f * amount, 1 + amount, 1);
    }
}
