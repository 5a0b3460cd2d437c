namespace Activities.CountingGalaxy;

public sealed class CountingGalaxyNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    private const ActivityName Shared = ActivityName.CountingGalaxy_Universe; // either finds the lines that both have

    public SoundClip? IntroWaitClip => Line(Shared, nameof(IntroWaitClip));

    /// <summary>"Can you put the", then the name of what flew apart, then <see cref="IntroBackTogetherClip"/>.</summary>
    public SoundClip? IntroPutClip => Line(Shared, nameof(IntroPutClip));

    public SoundClip? IntroBackTogetherClip => Line(Shared, nameof(IntroBackTogetherClip));

    public SoundClip? GetObjectNameNarrationClip(ObjectSkinName kind) => Line(Shared, kind.ToString());
}
