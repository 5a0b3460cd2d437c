/*
 * Checks washing the car: rubbing mud off with the sponge, and rinsing foam by tapping or with the
 * jet. Each test puts together just the tools and targets it needs, lets them start for a tenth of
 * a second and then touches the screen through the camera. Mud and foam are matched by index, so
 * the foam of a spot is found under the spot's own number.
 */
using Zudadezadar.Gameplay.Mechanic;

namespace Wumbles.Game.Tests;

public sealed class WashTests : GameTest
{
    /// <summary>A sweep along the car cleans nothing yet, and who stays with one spot takes off that one alone.</summary>
    [Fact]
    public void MudGoesWhereItIsRubbed()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var car = GrannysCar.Add(Session.Scene, 10);
        car.Park(new(0, -3.5f, 0), 1);
        var mud = Mud.Add(car).Spots;
        var foam = Foam.Add(car, mud, Session.Scene.Add("Water").Add(new CircleCollider())).Heaps;
        var sponge = Session.Scene.Add("Sponge", new(-8, 0, 0));
        sponge.Add(new BoxCollider { Size = new(2) });
        var tool = sponge.Add(new DraggableObject());
        sponge.Add(new HeldByTip());
        // The sponge also hears fingers on the mud spots, which is what lets a press on mud take
        // hold of it.
        foreach (var each in mud)
            tool.InteractionDetectorFunctionality.Hear(each.Fingers);
        sponge.Add(new Scrubbing { Sponge = tool, Looks = (sponge.Add("Loose"), sponge.Add("Pressed")), Mud = mud, Car = car });
        Session.StepFor(0.1f);
        // Keeps the index with the spot, because the foam that belongs to it is looked up by that
        // number.
        var (number, spot) = mud.Index().MinBy(static one => Vector3.Distance(one.Item.Node.WorldPosition, new(0, -1, 0))); // on the door
        // The spot highest up serves as the control: it must stay without foam while the door is
        // rubbed.
        var highest = mud.Index().MaxBy(static one => one.Item.Node.WorldPosition.Y).Index;
        var (home, there) = (OnScreen(sponge), OnScreen(spot.Node));
        // Runs across the spot and ends 600 pixels beyond it within a second, too brief to clean
        // anything.
        Drag(home, there with { X = there.X + 600 }, seconds: 1);
        Assert.DoesNotContain(mud, static one => one.IsCompleted);

        Session.StepFor(1);
        // The finger stays down, so the moves that follow are one long rub: 20 turns of a tenth of
        // a second, going to and fro by 30 pixels.
        Drag(home, there, release: false);
        for (var i = 0; i < 20; i++)
        {
            Session.Input.Move(there + new Vector2(i % 2 * 30, 0));
            Session.StepFor(0.1f);
        }
        Assert.Equal(spot, Assert.Single(mud, static one => one.IsCompleted));
        Assert.True(foam[number].Node.Active);
        Assert.False(foam[highest].Node.Active); // nobody has been there
        Session.Input.Release(there);

        // A bare finger that rubs mud has the sponge.
        there = OnScreen(mud[highest].Node);
        Session.Input.Press(there);
        // The finger isn't moved at all here; holding it on the spot must be enough.
        Session.StepFor(5);
        Assert.True(mud[highest].IsCompleted);

        Vector2 OnScreen(Node node) => Session.MainCamera!.WorldToScreen(node.WorldPosition);
    }

    [Fact]
    public void TapsRinse()
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        // Far from both heaps, so neither is wet before the gun is used.
        var stream = Session.Scene.Add("Stream", new(9, 9, 0)).Add(new CircleCollider());
        DetectParticleToolTarget[] foam = [.. new[] { 0f, 3 }.Select(x =>
        {
            var heap = Session.Scene.Add("Foam", new(x, 0, 0));
            heap.Add(new CircleCollider());
            heap.Add(new InteractionDetector());
            return heap.Add(new DetectParticleToolTarget { ParticleCollisionDetector = heap.Add(new ParticleCollisionDetector { Stream = stream, Seconds = 1.1f }) });
        })];
        var gun = Session.Scene.Add("Gun", new(-6, 0, 0));
        var tool = gun.Add(new DraggableObject());
        gun.Add(new RinsesByTap { Targets = foam });
        // Only the first heap is wired to the gun, and the tap lands on it at the origin.
        tool.InteractionDetectorFunctionality.Hear(foam[0].Get<InteractionDetector>()!);
        Session.StepFor(0.1f);
        // Looks before each tap, so the heap must outlast two taps and be gone after the third.
        // Water adds up from tap to tap until it reaches the 1.1 seconds set above. The heap at 3
        // gets none.
        for (var tap = 0; tap < 3; tap++)
        {
            Assert.False(foam[0].IsCompleted);
            Tap(camera.WorldToScreen(default));
            Session.StepFor(0.6f);
        }
        Assert.Equal([true, false], foam.Select(static heap => heap.IsCompleted));
    }

    /// <summary>Wherever it is from the gun, also right below it. Whoever holds the gun sways, so it comes into the child's hand at any angle.</summary>
    [Theory]
    [InlineData(0, -3.5f, -1)]
    [InlineData(-30, -3.5f, -1)]
    [InlineData(25, -3.5f, -1)]
    [InlineData(0, 0.1f, 3.2f)]
    [InlineData(0, -0.2f, -2.8f)]
    [InlineData(0, 3, 1)]
    [InlineData(25, 0.3f, 0.2f)]
    public void WaterFindsTheFoam(float tilt, float x, float y)
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var gun = Session.Scene.Add("Gun");
        gun.Angle = tilt;
        gun.Add(new BoxCollider { Size = new(2) });
        var tool = gun.Add(new DraggableObject());
        var water = WaterJet.Add(gun.Add("Barrel"), tool, new(-1.36f, 0.27f, 0));
        var foam = Session.Scene.Add("Foam", new(x, y, 0));
        water.Foam = [foam.Add(new Heap())];
        Session.StepFor(0.1f);
        // The gun lies at the origin, so this takes hold of it. It is never let go, and the jet
        // has 1.5 seconds to find the foam.
        Session.Input.Press(Session.MainCamera!.WorldToScreen(default));
        Session.StepFor(1.5f);
        Assert.True(Vector3.Distance(foam.WorldPosition, water.Landing.Node.WorldPosition) < 0.8f);
    }

    /// <summary>
    /// Adds nothing of its own; the jet only needs a target with a place.
    /// </summary>
    private sealed class Heap : ToolTargetBase;
}
