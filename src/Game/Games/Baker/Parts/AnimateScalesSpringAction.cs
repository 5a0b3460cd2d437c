namespace Zudadezadar.Gameplay.Baker;

/// <summary>Something drops onto the scale, in one go or little by little: the spring gives way, further than it has to, and the number counts.</summary>
public sealed class AnimateScalesSpringAction : ActionBase
{
    private const float Drops = 0.1f; // of the spring's height, below where it comes to rest

    private readonly AudioPlayerFunctionality springSound = "Baker/ScalesSpring";
    private readonly TweenHolder bounce = new();
    private readonly TweenHolder counting = new();
    private float totalWeight;

    public required ScalesSpringAnimation ScalesSpringAnimation { get; init; }

    public required float TotalWeightToAdd { get; init; }

    /// <summary>How many times more follows after the first.</summary>
    public int FollowUpWeightCount { get; init; }

    public float AnimationDuration { get; init; } = 1;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        Run(AddWeights());
    }

    public void AddWeight(float amount)
    {
        totalWeight = (counting.ContainsTween() ? totalWeight : ScalesSpringAnimation.Weight) + amount;
        BounceTo(ScalesSpringAnimation.HeightUnder(totalWeight));
        counting.StopTween();
        counting.SetTweenToHold(Motion.Value(ScalesSpringAnimation.Weight, totalWeight, AnimationDuration, Ease.OutQuad, ScalesSpringAnimation.Count, ScalesSpringAnimation).Play());
        springSound.Play();
    }

    private void BounceTo(float height)
    {
        const float Down = 0.35f; // of the time
        bounce.StopTween();
        bounce.SetTweenToHold(Motion.Sequence(
            Press(ScalesSpringAnimation.Spring.Scale.Y, height - Drops, Down, Ease.InQuad),
            Press(height - Drops, height, 1 - Down, Ease.OutBack)).Play());

        Motion Press(float from, float to, float share, Ease ease) =>
            Motion.Value(from, to, share * AnimationDuration, ease, ScalesSpringAnimation.Press, ScalesSpringAnimation);
    }

    private IEnumerator<Wait?> AddWeights()
    {
        for (var i = 0; i <= FollowUpWeightCount; i++)
        {
            AddWeight(TotalWeightToAdd / (FollowUpWeightCount + 1));
            yield return Yielder.Wait(AnimationDuration);
        }
        if (IsWorking)
            ActionCompleted();
    }
}
