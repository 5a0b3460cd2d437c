namespace Activities.Tracing;

public sealed record TracingNumberAmbienceSoundData(TracingNumberTheme AmbienceName) : TracingAmbienceSoundDataBase<TracingNumberTheme>(AmbienceName)
{
    /// <summary>Drums and bass over the tune. All are as long as it is.</summary>
    public SoundClip? ActivationMusicClip => SoundClip.Find($"music/Dance{AmbienceName}");
}
