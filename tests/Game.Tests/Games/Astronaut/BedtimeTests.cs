/*
 * Runs one bedtime with two planets and checks that touches leave both awake, that AllAsleep comes
 * in time, and that a touch afterwards wakes neither. The event sets a local flag, and the session
 * is stepped until it is seen.
 */
using Zudadezadar.Gameplay.Astronaut;
using static Wumbles.Art.Games.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class BedtimeTests : GameTest
{
    /// <summary>A touch puts none out, and in the end they sleep with or without one.</summary>
    [Theory]
    [InlineData(0, 9)]
    [InlineData(1, 9)]
    [InlineData(4, 5)]
    public void PlanetsTireByThemselves(int touches, float seconds)
    {
        Session.Scene.Add("Camera").Add(new Camera());
        Planet[] planets = [Add(-4), Add(4)];
        var bedtime = Session.Scene.Add("Bedtime").Add(new Bedtime { Planets = planets });
        var sleeps = false;
        bedtime.AllAsleep += () => sleeps = true;
        Session.StepFor(0.1f);
        bedtime.Begin();
        // Only the first planet is touched, but both are checked. A Tap takes 0.1 s, and the time
        // limit starts after the last one.
        for (var i = 0; i < touches; i++)
        {
            Tap(Session.MainCamera!.WorldToScreen(planets[0].Node.WorldPosition));
            Assert.All(planets, static planet => Assert.True(planet.IsAwake));
        }
        Assert.True(Session.StepUntil(() => sleeps, seconds));
        // Two seconds follow this touch, so that a planet that woke late would be noticed.
        Tap(Session.MainCamera!.WorldToScreen(planets[0].Node.WorldPosition));
        Session.StepFor(2);
        Assert.All(planets, static planet => Assert.False(planet.IsAwake));

        Planet Add(float x) => Planet.Add(Session.Scene, "Planet", PlanetCandy, PlanetCandyAsleep, new(x, 0, 0), 1, 0);
    }
}
