/*
 * Fills the shared dataset with one sound record for each letter theme.
 */
namespace Activities.Tracing;

public sealed class TracingLetterAmbienceSoundDataset()
    : TracingSoundDatasetBase<TracingLetterAmbienceSoundData, TracingLetterTheme>(static theme => new(theme));
