/*
 * Looks up the tutorial line under the balloon activity's name, whatever activity it is given.
 */
namespace Activities.CountAndFly;

public sealed class CountAndFlyNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    public SoundClip? TutorialIntroduction => Line(ActivityName.CountAndFly_BalloonLand, nameof(TutorialIntroduction)); // all three share it
}
