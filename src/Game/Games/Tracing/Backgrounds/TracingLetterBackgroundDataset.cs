/*
 * Holds what furnishes the places behind the letters. Each entry pairs a theme with an action, and
 * no node is made until that action is called with a TracingBackground. The action then adds
 * butterflies, furniture or air through the place's own methods, so the place can start, still and
 * move them later.
 */
namespace Activities.Tracing;

/// <summary>These places live all the time, but quietly: the letter comes first.</summary>
public static class TracingLetterBackgroundDataset
{
    /// <summary>
    /// Counted from the mug, since the steam's node is the mug's child: it rises at -8.07 - 0.43 =
    /// -8.5 across, and goes along when the mug slides out.
    /// </summary>
    private static readonly Vector2 aboveCup = new(-0.43f, 1.25f);
    private static readonly Vector2 cup = new(-8.07f, -3.55f);
    /// <summary>
    /// The sign of X also picks the side to which MakeRoom slides it: here right, for the cup left.
    /// </summary>
    private static readonly Vector2 bowl = new(8.05f, -3.93f);

    public static IReadOnlyList<TracingLetterBackgroundThemeData> Themes { get; } =
    [
        new(TracingLetterTheme.GrassHill, place =>
        {
            place.AddButterfly(new(-5, 1.7f), 0);
            place.AddButterfly(new(5, -1), 0.4f);
        }),
        new(TracingLetterTheme.Kitchen, place =>
        {
            var mug = place.AddFurniture(Art.Games.Tracing.MovingMug, cup);
            place.AddFurniture(Art.Games.Tracing.MovingMug, cup + new Vector2(-2.9f, -0.5f)); // seen in wide windows
            place.AddFurniture(Art.Games.Tracing.MovingBowl, bowl);
            place.AddFurniture(Art.Games.Tracing.MovingBowl, bowl + new Vector2(3.3f, -0.4f));
            place.AddAir(TracingAir.Steam, aboveCup, mug);
        }),
        new(TracingLetterTheme.PinkQueen, place => place.AddAir(TracingAir.QuietTwinkles)),
        new(TracingLetterTheme.Robot, place => place.AddAir(TracingAir.QuietTwinkles)),
        new(TracingLetterTheme.SandHill, place => place.AddAir(TracingAir.QuietTwinkles)),
        new(TracingLetterTheme.Sea, place => place.AddAir(TracingAir.QuietBubbles)),
        new(TracingLetterTheme.Space, place => place.AddAir(TracingAir.QuietTwinkles)),
        new(TracingLetterTheme.XRay, place => place.AddAir(TracingAir.QuietTwinkles)),
    ];
}
