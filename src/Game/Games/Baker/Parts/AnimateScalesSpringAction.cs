namespace Zudadezadar.Gameplay.Baker;

/// <summary>Something drops onto the scale, in one go or little by little: the spring gives way, and the number counts.</summary>
public sealed class AnimateScalesSpringAction : ActionBase
{
    private readonly AudioPlayerFunctionality springSound = "Baker/ScalesSpring";
    private readonly TweenHolder weighing = new();
    private float totalWeight;

    public required ScalesSpringAnimation ScalesSpringAnimation { get; init; }

    public required float TotalWeightToAdd { get; init; }

    /// <summary>How many times more follows after the first.</summary>
    public int FollowUpWeightCount { get; init; }

    public float AnimationDuration { get; init; } = 0.5f;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        Run(AddWeights());
    }

    public void AddWeight(float amount)
    {
        totalWeight = (weighing.ContainsTween() ? totalWeight : ScalesSpringAnimation.Weight) + amount;
        weighing.StopTween();
        weighing.SetTweenToHold(Motion.Value(ScalesSpringAnimation.Weight, totalWeight, AnimationDuration, Ease.OutBack, ScalesSpringAnimation.Show, ScalesSpringAnimation).Play());
        springSound.Play();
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
