namespace Activities.CountingBites;

public sealed class CountingBitesNarratorData() : BaseNarratorData(ActivityName.CountingBites)
{
    /// <summary>Goes on with a number and a food.</summary>
    public SoundClip? CanYouFindQuestion { get; init; } = SoundClip.Find("voice/Activities/CountingBites/CanYouFindQuestion");
}
