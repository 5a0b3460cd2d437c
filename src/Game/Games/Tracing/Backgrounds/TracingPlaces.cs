/*
 * Builds the places for letters and for numbers as nodes under a given parent, and returns them as
 * lists. Add makes each place, hides it and then lets its action furnish it. Movements are handed
 * over as functions of time and strength, which the place's animated parts call at each step while
 * active, and once with (0, 0) to put things at rest. Each function must therefore give the still
 * picture for (0, 0). Strength takes half a second to reach 1, so that movement swells from rest
 * without a jump.
 */
namespace Activities.Tracing;

/// <summary>All places, hidden until their letter or number comes.</summary>
internal static class TracingPlaces
{
    private const float BeamTop = 7.8f; // above the highest window
    private const float BeamSize = 1.35f;

    /// <summary>
    /// From the mug's middle, as the steam hangs on the mug and slides out with it.
    /// </summary>
    private static readonly Vector2 aboveCup = new(-0.43f, 1.25f);
    private static readonly Vector2 cup = new(-8.07f, -3.55f);
    private static readonly Vector2 bowl = new(8.05f, -3.93f);

    /// <summary>These live all the time, but quietly: the letter comes first.</summary>
    public static IReadOnlyList<TracingBackground> AddForLetters(Node parent) =>
    [
        Add(parent, TracingLetterTheme.GrassHill, Art.Games.Tracing.BgLetterGrassHill, place =>
        {
            AddButterfly(place, new(-5, 1.7f), 0);
            AddButterfly(place, new(5, -1), 0.4f);
        }),
        Add(parent, TracingLetterTheme.Kitchen, Art.Games.Tracing.BgLetterKitchen, place =>
        {
            var mug = place.AddFurniture(Art.Games.Tracing.MovingMug, cup);
            place.AddFurniture(Art.Games.Tracing.MovingMug, cup + new Vector2(-2.9f, -0.5f)); // seen in wide windows
            place.AddFurniture(Art.Games.Tracing.MovingBowl, bowl);
            place.AddFurniture(Art.Games.Tracing.MovingBowl, bowl + new Vector2(3.3f, -0.4f));
            place.AddAir(TracingAir.Steam, aboveCup, mug);
        }),
        Add(parent, TracingLetterTheme.PinkQueen, Art.Games.Tracing.BgLetterPinkQueen, place => place.AddAir(TracingAir.QuietTwinkles)),
        Add(parent, TracingLetterTheme.Robot, Art.Games.Tracing.BgLetterRobot, place => place.AddAir(TracingAir.QuietTwinkles)),
        Add(parent, TracingLetterTheme.SandHill, Art.Games.Tracing.BgLetterSandHill, place => place.AddAir(TracingAir.QuietTwinkles)),
        Add(parent, TracingLetterTheme.Sea, Art.Games.Tracing.BgLetterSea, place => place.AddAir(TracingAir.QuietBubbles)),
        Add(parent, TracingLetterTheme.Space, Art.Games.Tracing.BgLetterSpace, place => place.AddAir(TracingAir.QuietTwinkles)),
        Add(parent, TracingLetterTheme.XRay, Art.Games.Tracing.BgLetterXRay, place => place.AddAir(TracingAir.QuietTwinkles)),
    ];

    /// <summary>
    /// The whole list is built at once, so the nodes of all these places exist from the start, and
    /// a second call would add them all again.
    /// </summary>
    public static IReadOnlyList<TracingBackground> AddForNumbers(Node parent) =>
    [
        Add(parent, TracingNumberTheme.Stage, Art.Games.Tracing.BgNumberStage, AddBeams),
        Add(parent, TracingNumberTheme.Disco, Art.Games.Tracing.BgNumberDisco, place =>
        {
            AddBeams(place);
            // The pivot is at the drawing's upper edge, so the ball swings from where the cord
            // ends.
            var ball = place.AddThing(Art.Games.Shared.MovingDiscoBall, new(5.9f, 5.5f), 0.9f, pivot: new(128, 0));
            place.AddCord(new(5.9f, 5.5f));
            place.Animate(ball, (time, strength) => ball.Angle = 3 * strength * Wave(time, 2.4f));
            place.AddAir(TracingAir.DiscoLights);
        }),
        Add(parent, TracingNumberTheme.Winter, Art.Games.Tracing.BgNumberWinter, place =>
        {
            const float Ground = -3.6f;
            var snowman = place.AddThing(Art.Games.Tracing.MovingSnowman, new(5.6f, Ground), 0.95f, pivot: new(128, 246));
            // The absolute value folds the lower half of the wave up: he hops every 0.75 seconds,
            // from -3.6 to -3.1 at full strength, and never sinks below Ground.
            place.Animate(snowman, (time, strength) => snowman.Y = Ground + 0.5f * strength * MathF.Abs(Wave(time, 1.5f)));
            place.AddAir(TracingAir.Snow);
        }),
        Add(parent, TracingNumberTheme.Camp, Art.Games.Tracing.BgNumberCamp, place =>
        {
            // Only the group named "flame" is moved; the rest of the campfire stands still.
            var flame = place.AddThingOfParts(Art.Games.Tracing.MovingCampfire, new(5.95f, -1.95f), 0.75f).Part("flame");
            // At full strength the width goes from 0.95 to 1.05 and the height from 1.01 to 1.15.
            // The two periods differ, so the flicker repeats only after 1.2 seconds.
            place.Animate(flame, (time, strength) => flame.Scale = new(1 - 0.05f * strength * Wave(time, 0.3f), 1 + strength * (0.08f + 0.07f * Wave(time, 0.4f)), 1));
            place.AddAir(TracingAir.Sparks);
        }),
        Add(parent, TracingNumberTheme.Autumn, Art.Games.Tracing.BgNumberAutumn, place => place.AddAir(TracingAir.Leaves)),
        Add(parent, TracingNumberTheme.Pool, Art.Games.Tracing.BgNumberPool, place =>
        {
            const float Water = -3.4f;
            var ring = place.AddThing(Art.Games.Tracing.MovingSwimRing, new(5, Water), 0.9f);
            // Bobbing and tilting have periods of their own, so the ring doesn't rock in step with
            // its rise.
            place.Animate(ring, (time, strength) => (ring.Y, ring.Angle) = (Water + 0.14f * strength * Wave(time, 1.6f), 6 * strength * Wave(time, 2.2f)));
            place.AddAir(TracingAir.Bubbles);
        }),
        Add(parent, TracingNumberTheme.SkatePark, Art.Games.Tracing.BgNumberSkatePark, place =>
        {
            const float Ramp = 5.6f;
            var board = place.AddThing(Art.Games.Tracing.MovingSkateboard, new(Ramp, -4.2f), 0.9f);
            place.Animate(board, (time, strength) =>
            {
                // From 1 to -1 and back in 2.8 seconds. It starts at 1, which is the board's
                // resting place, so X needs no strength to begin smoothly.
                var way = MathF.Cos(time * MathF.Tau / 2.8f);
                board.X = Ramp * way;
                // The third power keeps the sign, so the tilt turns over with the side, but stays
                // small in the middle: halfway out it is 12 * 0.125 = 1.5, at the end 12.
                board.Angle = 12 * strength * way * way * way; // up at both ends
            });
        }),
        Add(parent, TracingNumberTheme.Spring, Art.Games.Tracing.BgNumberSpring, place =>
        {
            const float Height = 2.4f;
            var kite = place.AddThing(Art.Games.Tracing.MovingKite, new(5.9f, Height), 0.9f, pivot: new(128, 196));
            place.Animate(kite, (time, strength) => (kite.Angle, kite.Y) = (8 * strength * Wave(time, 2), Height + 0.25f * strength * Wave(time, 3.1f)));
            AddButterfly(place, new(-5.6f, 1.6f), 0);
            AddButterfly(place, new(5.4f, -1.8f), 0.4f);
        }),
    ];

    private static TracingBackground Add(Node parent, Enum theme, DrawingName ground, Action<TracingBackground>? fill = null)
    {
        var place = parent.Add(theme.ToString()).Add(new TracingBackground { Theme = theme, Ground = ground });
        // Hidden before it is furnished, so that nothing shows until someone makes the node
        // active.
        place.Node.Active = false;
        fill?.Invoke(place);
        return place;
    }

    /// <summary>
    /// It is 0 at time 0, which keeps things at their resting place as they begin, and first
    /// reaches 1 after a quarter of the period: Wave(0.6f, 2.4f) is 1. The period must not be 0.
    /// </summary>
    private static float Wave(float time, float seconds) => MathF.Sin(time * MathF.Tau / seconds);

    /// <summary>Light from above that swings over the dancer.</summary>
    private static void AddBeams(TracingBackground place)
    {
        // The loop variable is new in each round, so each beam's movement keeps its own side.
        foreach (var side in (int[])[-1, 1])
        {
            var beam = place.AddThing(Art.Games.Tracing.BeamSpot, new(3.9f * side, BeamTop), BeamSize, pivot: new(256, 0));
            place.Animate(beam, (time, strength) =>
            {
                // Only the width follows strength: at rest it is 0 and the beam can't be seen,
                // then it opens to its full size.
                beam.Scale = new(BeamSize * strength, BeamSize, 1);
                // For the right beam from -20 to -4, for the left one mirrored, from 4 to 20.
                beam.Angle = side * (-12 + 8 * Wave(time, 3));
            });
        }
    }

    private static void AddButterfly(TracingBackground place, Vector2 home, float delay)
    {
        var butterfly = place.AddThingOfParts(Art.Games.Tracing.MovingButterfly, home, 0.45f);
        // The names must match groups in the drawing.
        var (left, right) = (butterfly.Part("wing-left"), butterfly.Part("wing-right"));
        place.Animate(butterfly, (time, strength) =>
        {
            // Wings narrow to 0.3 of their width and open again every 0.3 seconds; at strength 0
            // they stay fully open.
            left.Scale = right.Scale = new(1 - 0.7f * strength * (0.5f + 0.5f * Wave(time, 0.3f)), 1, 1);
            // Unequal periods make a winding path instead of a line. It stays within 0.8 across
            // and 0.5 up or down from home.
            butterfly.Position = (home + strength * new Vector2(0.8f * Wave(time, 3.4f), 0.5f * Wave(time, 2.1f))).WithZ(0);
        }, delay);
    }
}
