namespace Activities.Tracing;

/// <summary>What is written.</summary>
public enum TracingActivityTheme
{
    Letters = 0,
    Numbers1 = 1,
    Numbers2 = 2,
}

/// <summary>The grounds on which letters stand.</summary>
public enum TracingLetterTheme
{
    GrassHill = 0,
    Kitchen = 1,
    PinkQueen = 2,
    Robot = 3,
    SandHill = 4,
    Sea = 5,
    Space = 6,
    XRay = 7,
}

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
