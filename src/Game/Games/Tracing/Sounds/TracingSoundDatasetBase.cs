/*
 * Makes one record for each theme with soundsOf and files it under its AmbienceName, by which the
 * indexer finds it.
 */
namespace Activities.Tracing;

public abstract class TracingSoundDatasetBase<TSoundData, TTheme>(Func<TTheme, TSoundData> soundsOf)
    : ThemesDataset<TTheme, TSoundData>(static data => data.AmbienceName, [.. Enum.GetValues<TTheme>().Select(soundsOf)])
    where TSoundData : TracingAmbienceSoundDataBase<TTheme>
    where TTheme : struct, Enum
{
    public SoundClip? GetAmbienceAudioClip(TTheme theme) => this[theme].AmbienceClip;
}
