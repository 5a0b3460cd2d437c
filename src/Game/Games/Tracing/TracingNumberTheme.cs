namespace Activities.Tracing;

/// <summary>The places that come alive when a number dances.</summary>
public enum TracingNumberTheme
{
    Stage = 0,
    Disco = 1,
    Winter = 2,
    Camp = 3,
    Autumn = 4,
    Pool = 5,
    SkatePark = 6,
    Spring = 7,
}
