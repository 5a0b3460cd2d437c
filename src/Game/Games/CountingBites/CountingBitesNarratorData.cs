namespace Activities.CountingBites;

public sealed class CountingBitesNarratorData() : BaseNarratorData(ActivityName.CountingBites)
{
    /// <summary>Goes on with a number and a food.</summary>
    public SoundClip? CanYouFindQuestion => Line(ActivityName.CountingBites, nameof(CanYouFindQuestion));
}
