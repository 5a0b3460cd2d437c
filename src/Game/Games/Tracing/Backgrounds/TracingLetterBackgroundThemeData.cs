/*
 * Ties a letter theme to the action that furnishes it, and derives the ground's path from the
 * theme's name, as in "bg-letter-grass-hill".
 */
namespace Activities.Tracing;

/// <param name="Furnish">Adds what lives there.</param>
public sealed record TracingLetterBackgroundThemeData(TracingLetterTheme Theme, Action<TracingBackground> Furnish)
{
    public DrawingName Ground => TracingBackground.GroundOf("letter", Theme);
}
