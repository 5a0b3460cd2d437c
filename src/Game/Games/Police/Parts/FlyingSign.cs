/*
 * Makes a hint sign at a given place and, once PlayAnimation is called, lets it grow, rise, sway
 * and fade before its node destroys itself. Add only creates it, so the caller has to start it.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>A small copy of a sign floats up from where that belongs, and fades: look there!</summary>
public sealed class FlyingSign : Component
{
    private const float AppearTime = 0.3f;

    public float MoveUpDistance { get; init; } = 2;

    /// <summary>To one side and back.</summary>
    public float HorizontalMovement { get; init; } = 0.3f;

    public float AnimationDuration { get; init; } = 3;

    public static FlyingSign Add(Node parent, Sprite sprite, Vector3 from, int order)
    {
        var sign = parent.Add("Flying sign", from);
        sign.Scale = new(0.3f);
        sign.Add(new SpriteRenderer { Sprite = sprite, Order = order });
        return sign.Add(new FlyingSign());
    }

    public void PlayAnimation()
    {
        var half = AnimationDuration / 2;
        // Both X targets are worked out now, so the second one leads back to the start. With the
        // defaults it rises 2 units in 3 seconds and fades during the last 1.5.
        Motion.Together(
            Node.ScaleTo(0.5f, AppearTime, Ease.OutBack),
            Node.MoveYTo(Node.Y + MoveUpDistance, AnimationDuration, Ease.OutSine),
            Motion.Sequence(Node.MoveXTo(Node.X + HorizontalMovement, half, Ease.InOutSine), Node.MoveXTo(Node.X, half, Ease.InOutSine)),
            Motion.Sequence(Motion.Pause(half), Get<SpriteRenderer>()!.FadeTo(0, half, Ease.InSine))).Play(Node.Destroy);
    }
}
