/*
 * Holds what furnishes the places where numbers dance, and finds the entry for a theme. An entry's
 * action adds things to a TracingBackground and gives it movements, which run at each step once
 * the place is active. A movement gets the seconds since its start and a strength that grows from
 * 0 to 1. It is also called with (0, 0) for rest, so each must then yield the still picture.
 */
using static Activities.Tracing.TracingBackground;

namespace Activities.Tracing;

public static class TracingNumbersBackgroundDataset
{
    private const float BeamTop = 7.8f; // above the highest window
    private const float BeamSize = 1.35f;

    private static readonly TracingNumbersBackgroundData[] backgrounds =
    [
        new(TracingNumberTheme.Stage, AddBeams),
        new(TracingNumberTheme.Disco, place =>
        {
            AddBeams(place);
            var ball = place.AddThing(Art.Games.Shared.MovingDiscoBall, new(5.9f, 5.5f), 0.9f, pivot: new(128, 0));
            // It ends at the ball's pivot, the one point that stays put while the ball swings.
            place.AddCord(new(5.9f, 5.5f));
            place.Animate(ball, (time, strength) => ball.Angle = 3 * strength * Wave(time, 2.4f));
            place.AddAir(TracingAir.DiscoLights);
        }),
        new(TracingNumberTheme.Winter, place =>
        {
            const float Ground = -3.6f;
            var snowman = place.AddThing(Art.Games.Tracing.MovingSnowman, new(5.6f, Ground), 0.95f, pivot: new(128, 246));
            place.Animate(snowman, (time, strength) => snowman.Y = Ground + 0.5f * strength * MathF.Abs(Wave(time, 1.5f)));
            // Idle snow is paused, not cleared; if there are fewer flakes than the effect's burst,
            // it is first run on by a second.
            place.AddAir(TracingAir.Snow, prewarmOnIdle: true);
        }),
        new(TracingNumberTheme.Camp, place =>
        {
            var flame = place.AddThingOfParts(Art.Games.Tracing.MovingCampfire, new(5.95f, -1.95f), 0.75f).Part("flame");
            place.Animate(flame, (time, strength) => flame.Scale = new(1 - 0.05f * strength * Wave(time, 0.3f), 1 + strength * (0.08f + 0.07f * Wave(time, 0.4f)), 1));
            place.AddAir(TracingAir.Sparks);
        }),
        new(TracingNumberTheme.Autumn, place => place.AddAir(TracingAir.Leaves)),
        new(TracingNumberTheme.Pool, place =>
        {
            const float Water = -3.4f;
            var ring = place.AddThing(Art.Games.Tracing.MovingSwimRing, new(5, Water), 0.9f);
            place.Animate(ring, (time, strength) => (ring.Y, ring.Angle) = (Water + 0.14f * strength * Wave(time, 1.6f), 6 * strength * Wave(time, 2.2f)));
            place.AddAir(TracingAir.Bubbles);
        }),
        new(TracingNumberTheme.SkatePark, place =>
        {
            const float Ramp = 5.6f;
            var board = place.AddThing(Art.Games.Tracing.MovingSkateboard, new(Ramp, -4.2f), 0.9f);
            place.Animate(board, (time, strength) =>
            {
                // Cosine starts at 1, so the board sets off from Ramp, where it rests; Wave starts
                // at 0 and would make it jump to the middle.
                var way = MathF.Cos(time * MathF.Tau / 2.8f);
                board.X = Ramp * way;
                board.Angle = 12 * strength * way * way * way; // up at both ends
            });
        }),
        new(TracingNumberTheme.Spring, place =>
        {
            const float Height = 2.4f;
            var kite = place.AddThing(Art.Games.Tracing.MovingKite, new(5.9f, Height), 0.9f, pivot: new(128, 196));
            place.AddWind(kite);
            place.Animate(kite, (time, strength) => (kite.Angle, kite.Y) = (8 * strength * Wave(time, 2), Height + 0.25f * strength * Wave(time, 3.1f)));
            place.AddButterfly(new(-5.6f, 1.6f), 0);
            place.AddButterfly(new(5.4f, -1.8f), 0.4f);
        }),
    ];

    /// <summary>
    /// The first entry with the theme wins. A theme without an entry throws here, not later as a
    /// null.
    /// </summary>
    public static TracingNumbersBackgroundData GetBackgroundData(TracingNumberTheme theme) => backgrounds.FirstOrDefault(data => data.BackgroundTheme == theme)
        ?? throw new KeyNotFoundException($"{nameof(TracingNumbersBackgroundDataset)} has no background data for theme {theme}");

    /// <summary>Light from above that swings over the dancer.</summary>
    private static void AddBeams(TracingBackground place)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // AddLight, unlike AddThing, also lists the beam for SwitchOffLights, which fades it,
            // and for SetAnimations, which makes it opaque again.
            var beam = place.AddLight(Art.Games.Tracing.BeamSpot, new(3.9f * side, BeamTop), BeamSize, pivot: new(256, 0));
            place.Animate(beam, (time, strength) =>
            {
                beam.Scale = new(BeamSize * strength, BeamSize, 1);
                // Strength is left out, as a beam at rest has no width and its tilt can't be seen.
                beam.Angle = side * (-12 + 8 * Wave(time, 3));
            });
        }
    }
}
