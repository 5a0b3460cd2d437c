namespace Activities.Tracing;

/// <param name="Furnish">Adds what comes alive when a number dances.</param>
public sealed record TracingNumbersBackgroundData(TracingNumberTheme BackgroundTheme, Action<TracingBackground> Furnish)
{
    public DrawingName Ground => TracingBackground.GroundOf("number", BackgroundTheme);
}
