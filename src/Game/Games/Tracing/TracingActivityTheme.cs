namespace Activities.Tracing;

/// <summary>What is written.</summary>
public enum TracingActivityTheme
{
    Letters = 0,
    Numbers1 = 1,
    Numbers2 = 2,
}
