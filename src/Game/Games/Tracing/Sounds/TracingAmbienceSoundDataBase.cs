namespace Activities.Tracing;

/// <summary>How a place sounds. A clip belongs to one session, so it is found anew at each read.</summary>
public abstract record TracingAmbienceSoundDataBase<T>(T AmbienceName)
    where T : struct, Enum
{
    public SoundClip? AmbienceClip => SoundClip.Find($"sounds/ambience/{AmbienceName}");
}
