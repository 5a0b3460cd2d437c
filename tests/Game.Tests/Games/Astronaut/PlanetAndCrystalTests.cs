/*
 * Checks two things a small child does roughly: one touch wakes a sleeping planet, and a crystal
 * dropped over its box slides into its own slot. Both tests build their few nodes by hand and aim
 * through the camera the constructor adds.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class PlanetAndCrystalTests : GameTest
{
    /// <summary>
    /// The test class is made anew for each case, so each has its own camera.
    /// </summary>
    public PlanetAndCrystalTests() => Session.Scene.Add("Camera").Add(new Camera());

    [Fact]
    public void OneTouchWakesASleeper()
    {
        var planet = Planet.Add(Session.Scene, "Planet", Art.Games.Astronaut.PlanetCandy, Art.Games.Astronaut.PlanetCandyAsleep, default, 1, 0);
        planet.Node.Add(new CircleCollider { Radius = 2 });
        planet.Node.Add(new InteractionDetector());
        planet.Node.Add(new PlanetClickHandler());
        Session.StepFor(0.5f);
        Assert.False(planet.IsAwake);
        Tap(OnScreen(default));
        Assert.True(planet.IsAwake);
    }

    /// <summary>No child has to find the place of its colour: what falls into the box slides there.</summary>
    [Theory]
    [InlineData(3, 2.5f, true)] // high above
    [InlineData(0.5f, 0, true)] // where another one belongs
    [InlineData(-2, 0, false)]
    [InlineData(3, -3, false)]
    public void ACrystalLetGoAnywhereOverTheBoxFindsItsPlace(float x, float y, bool isOverBox)
    {
        var box = Session.Scene.Add("Box", new(2, 0, 0)).Add(new SpriteRenderer { Sprite = Art.Games.Astronaut.SampleBoxBack, Size = new(6, 2.7f) });
        var slot = Session.Scene.Add("Slot", new(3, 0, 0));
        slot.Add(new BoxCollider { Size = new(1.8f, 2), CatchesTouches = false });
        var stone = Session.Scene.Add("Stone", new(-4, 0, 0));
        stone.Add(new BoxCollider { Size = new(2, 2) });
        var crystal = stone.Add(new Crystal { Box = box, Target = slot.Add(new DraggableTarget()) });
        Session.Step();
        crystal.SetIsDraggingAllowed(true);
        Drag(OnScreen(stone.Position), OnScreen(new(x, y, 0)));
        Session.StepFor(1);
        // The box reaches from x -1 to 5 and its top is at 1.35. A drop at (3, 2.5) is above it
        // and still counts, one at (3, -3) below it doesn't. The stone ends at the slot's 3 or
        // back at its start, -4.
        Assert.Equal((isOverBox, isOverBox ? 3 : -4), (crystal.IsDraggedToTarget, (int)MathF.Round(stone.X)));
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);
}
