namespace Activities.HappyScales;

public sealed class HappyScalesNarratorData() : BaseNarratorData(ActivityName.HappyScales)
{
    public SoundClip? BalancingLeftSideNegativeFeedback => Line(ActivityName.HappyScales, nameof(BalancingLeftSideNegativeFeedback));

    public SoundClip? BalancingRightSideNegativeFeedback => Line(ActivityName.HappyScales, nameof(BalancingRightSideNegativeFeedback));
}
