/*
 * Binds the shared ambience lookup to letter themes, whose names pick the clips.
 */
namespace Activities.Tracing;

public sealed record TracingLetterAmbienceSoundData(TracingLetterTheme AmbienceName) : TracingAmbienceSoundDataBase<TracingLetterTheme>(AmbienceName);
