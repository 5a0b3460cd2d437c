namespace Activities.HappyScales;

public sealed class HappyScalesNarratorData() : BaseNarratorData(ActivityName.HappyScales)
{
    public SoundClip? BalancingLeftSideNegativeFeedback { get; init; } = Line(ActivityName.HappyScales, "BalancingLeftSideNegativeFeedback");

    public SoundClip? BalancingRightSideNegativeFeedback { get; init; } = Line(ActivityName.HappyScales, "BalancingRightSideNegativeFeedback");
}
