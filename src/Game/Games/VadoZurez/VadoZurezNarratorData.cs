namespace Activities.VadoZurez;

public sealed class VadoZurezNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    /// <summary>Ends "Let's find all the dinosaur's ...".</summary>
    public SoundClip? PartsClip { get; init; } = Line(activity, "PartsClip");

    /// <summary>Ends "Now let's make the dinosaur ...".</summary>
    public SoundClip? ComeToLifeClip { get; init; } = Line(activity, "ComeToLifeClip");

    /// <summary>At the finish with all parts.</summary>
    public IReadOnlyList<SoundClip> AllCollected { get; init; } = Recorded(activity, "Positive");

    public IReadOnlyList<SoundClip> ObjectsNotCollected { get; init; } = Recorded(activity, "ObjectsNotCollected");
}
