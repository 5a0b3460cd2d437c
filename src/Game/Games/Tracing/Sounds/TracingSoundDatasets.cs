/*
 * Turns themes into sound clips, for letters and for numbers. Each dataset hands the base class a
 * function that makes a record from a theme, and the base calls it for each value of the enum. A
 * lookup goes from theme to record, and the record then finds its clip by a path made from the
 * theme's name.
 */
namespace Activities.Tracing;

/// <summary>How a place sounds. A clip belongs to one session, so it is found anew at each read.</summary>
public abstract record TracingAmbienceSoundDataBase<T>(T AmbienceName)
    where T : struct, Enum
{
    /// <summary>
    /// The name of the enum value is part of the path: Pool gives sounds/ambience/Pool, so a
    /// renamed theme needs a renamed clip.
    /// </summary>
    public SoundClip? AmbienceClip => SoundClip.Find($"sounds/ambience/{AmbienceName}");
}

public sealed record TracingLetterAmbienceSoundData(TracingLetterTheme AmbienceName) : TracingAmbienceSoundDataBase<TracingLetterTheme>(AmbienceName);

public sealed record TracingNumberAmbienceSoundData(TracingNumberTheme AmbienceName) : TracingAmbienceSoundDataBase<TracingNumberTheme>(AmbienceName)
{
    /// <summary>Drums and bass over the tune. All are as long as it is.</summary>
    public SoundClip? ActivationMusicClip => SoundClip.Find($"music/Dance{AmbienceName}");
}

/// <summary>
/// Records are filed under their own AmbienceName, so soundsOf has to pass on the theme it is
/// given.
/// </summary>
public abstract class TracingSoundDatasetBase<TSoundData, TTheme>(Func<TTheme, TSoundData> soundsOf)
    : ThemesDataset<TTheme, TSoundData>(static data => data.AmbienceName, [.. Enum.GetValues<TTheme>().Select(soundsOf)])
    where TSoundData : TracingAmbienceSoundDataBase<TTheme>
    where TTheme : struct, Enum
{
    public SoundClip? GetAmbienceAudioClip(TTheme theme) => this[theme].AmbienceClip;
}

public sealed class TracingLetterAmbienceSoundDataset()
    : TracingSoundDatasetBase<TracingLetterAmbienceSoundData, TracingLetterTheme>(static theme => new(theme));

public sealed class TracingNumberAmbienceSoundDataset()
    : TracingSoundDatasetBase<TracingNumberAmbienceSoundData, TracingNumberTheme>(static theme => new(theme))
{
    public SoundClip? FadeInStinger => SoundClip.Find("sounds/Tracing/FadeInStinger");

    public SoundClip? FadeOutStinger => SoundClip.Find("sounds/Tracing/FadeOutStinger");

    public TracingNumberAmbienceSoundData GetAudioData(TracingNumberTheme theme) => this[theme];
}
