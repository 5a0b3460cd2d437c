namespace Activities.ShakeThePattern;

/// <summary>How a blob of slush moves.</summary>
/// <param name="goal">Where it falls.</param>
public sealed class SlushieSpineAnimationsPlayer(SpriteRenderer picture, Vector3 goal)
{
    private const float FallSeconds = 0.2f;

    /// <returns>Until that is over.</returns>
    public Wait PlayActiveAnimation(SlushieSpineAnimationType animation)
    {
        var motion = MotionOf(animation);
        motion.Play();
        return Wait.Seconds(motion.Length);
    }

    private Motion MotionOf(SlushieSpineAnimationType animation) => animation switch
    {
        SlushieSpineAnimationType.Start => picture.Node.MoveWorldTo(goal, FallSeconds, Ease.InQuad),
        SlushieSpineAnimationType.Hit => Motion.Sequence(picture.Node.ScaleTo(1.1f, 0.13f, Ease.OutQuad), picture.Node.ScaleTo(1, 0.07f, Ease.InOutSine)),
        SlushieSpineAnimationType.Idle => Motion.Pause(0.5f),
        SlushieSpineAnimationType.Melt => Motion.Together(picture.Node.ScaleTo(new Vector3(1.15f, 0.3f, 1), 0.8f, Ease.InSine), picture.FadeTo(0, 0.8f, Ease.InQuad)),
        _ => throw new ArgumentOutOfRangeException(nameof(animation), animation, null),
    };
}
