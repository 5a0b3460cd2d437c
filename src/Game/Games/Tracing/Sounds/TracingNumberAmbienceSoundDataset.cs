/*
 * Fills the shared dataset with one record for each number theme, and adds the two stingers, which
 * are the same for all themes.
 */
namespace Activities.Tracing;

public sealed class TracingNumberAmbienceSoundDataset()
    : TracingSoundDatasetBase<TracingNumberAmbienceSoundData, TracingNumberTheme>(static theme => new(theme))
{
    public SoundClip? FadeInStinger => SoundClip.Find("sounds/Tracing/FadeInStinger");

    public SoundClip? FadeOutStinger => SoundClip.Find("sounds/Tracing/FadeOutStinger");

    public TracingNumberAmbienceSoundData GetAudioData(TracingNumberTheme theme) => this[theme];
}
