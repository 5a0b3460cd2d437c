namespace Activities.Tracing;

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
