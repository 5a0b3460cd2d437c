/*
 * Tries out the tools that activities share: the camera that a finger pulls, the pace that follows
 * taps, the spreading of objects, tweens and the loading of data by key. Each test builds the few
 * nodes it needs in an empty scene, lets simulated time pass where the tool works over time, and
 * compares places, angles or speeds with numbers worked out beforehand. The distributing helpers
 * work at once and need no step.
 */
using Activities.Toolkit;
using Audio;

namespace Wumbles.Game.Tests;

public sealed class ActivityToolkitTests : GameTest
{
    [Fact]
    public void AFingerPullsTheWorldAlongAsFarAsThereIsSome()
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var area = Session.Scene.Add("Area").Add(new BoxCollider { Size = new(30, 4) });
        Session.Scene.Add("Controller").Add(new CameraController { IsScrollingEnabled = true, CameraConfiner = area });
        Session.StepFor(0.1f);
        // The point of the world under the finger. Wherever the finger goes, this x must stay
        // beneath it.
        var touched = camera.ScreenToWorld(new(1000, 500));
        Drag(new(1000, 500), new(700, 300), release: false);
        Assert.Equal(touched.X, camera.ScreenToWorld(new(700, 300)).X, 0.01f);
        Assert.Equal(0, camera.Node.Y, 0.01f); // lower than the view: stays in the middle
        // Two pulls of 1800 pixels ask for more than the area holds, so the camera must stop at
        // its edge.
        Drag(new(1800, 500), new(0, 500));
        Drag(new(1800, 500), new(0, 500));
        // The area is 30 wide and so ends at 15. The camera's middle stops half a view width, Size
        // * Aspect, before that.
        Assert.Equal(15 - camera.Size * camera.Aspect, camera.Node.X, 0.01f);
    }

    [Fact]
    public void EagerTapsSpeedUpTheGame()
    {
        var speed = 0f;
        var pace = Session.Scene.Add("Pace").Add(new AdaptivePaceController());
        pace.OnSpeedChanged += value => speed = value;
        pace.Init();
        // Without any taps the speed settles at 2. Eight clicks lift it to 6 within a second, and
        // the override takes it to 10.
        Session.StepFor(2);
        Assert.Equal(2, speed, 0.05f);
        for (var i = 0; i < 8; i++)
            pace.RegisterClick();
        Session.StepFor(1);
        Assert.Equal(6, speed, 0.1f);
        pace.SetOverrideMode(true);
        Session.StepFor(2);
        Assert.Equal(10, speed, 0.05f);
        pace.SetOverrideMode(false);
        Session.Step();
        // After the override the speed falls back at once to what the taps had earned. Some of
        // that may have worn off meanwhile, hence the range from 5 on.
        Assert.InRange(speed, 5, 6.1f);
        pace.Stopped = true;
        // No step in between: stopping reports the speed 0 immediately.
        Assert.Equal(0, speed);
    }

    [Fact]
    public void StrewnThingsKeepApartAndLieOnEachOther()
    {
        var things = Enumerable.Range(0, 20).Select(i => Session.Scene.Add($"Thing {i}")).ToList();
        ObjectsDistributor.ScatterObjectsInCircle(things, new(2, 1), radius: 5, minDistance: 1);
        for (var i = 0; i < things.Count; i++)
        {
            var place = things[i].WorldPosition;
            Assert.InRange(Vector2.Distance(place.XY(), new(2, 1)), 0, 5);
            // 0.999 in place of 1 leaves room for rounding.
            Assert.All(things.Take(i), other => Assert.True(Vector2.Distance(other.WorldPosition.XY(), place.XY()) >= 0.999f));
            // Each thing lies at a smaller z than all those before it in the list, so no two share
            // a depth.
            Assert.All(things.Take(i), other => Assert.True(other.Z > place.Z));
        }
    }

    [Fact]
    public void AHeapIsPushedApartWithinItsOval()
    {
        // Ten points on a circle of radius 0.1 begin almost on top of each other. PushApart moves
        // them within this same array.
        Vector2[] places = [.. Enumerable.Range(0, 10).Select(i => new Vector2(MathF.Sin(i), MathF.Cos(i)) * 0.1f)];
        ObjectsDistributor.PushApart(places, distance: 1, radii: new(3, 2));
        // Dividing by the radii turns the oval into a circle of radius 1: its outermost point (3,
        // 0) becomes (1, 0).
        Assert.All(places, place => Assert.True((place / new Vector2(3, 2)).Length() < 1.001f));
        // A distance of 1 was asked for, but 0.9 is enough here, as the points are held in by the
        // oval at the same time.
        for (var i = 0; i < places.Length; i++)
            Assert.All(places.Take(i), other => Assert.True(Vector2.Distance(other, places[i]) > 0.9f));
    }

    [Fact]
    public void AThingTurnsInTheWorldHoweverItsParentLies()
    {
        var parent = Session.Scene.Add("Parent");
        parent.Angle = 30;
        var thing = parent.Add("Thing");
        // The target is an angle in the world: under a parent turned by 30 degrees the thing
        // itself has to turn to 60.
        TweenUtils.TweenRotate(thing, new(0, 0, 90), 0.2f);
        Session.StepFor(0.3f);
        Assert.Equal(90, thing.WorldAngle, 0.1f);
    }

    [Fact]
    public void AThingThatPopsUpLaterStaysAsItIsUntilThen()
    {
        var thing = Session.Scene.Add("Thing");
        TweenUtils.TweenScaleToggle(thing, duration: 0.2f, startScale: Vector3.Zero, endScale: new(2), startDelay: 0.5f);
        Session.StepFor(0.3f);
        // At 0.3 seconds the delay of 0.5 still runs, and the start scale of zero must not be
        // applied yet, or the thing would vanish early.
        Assert.Equal(1, thing.Scale.X);
        Session.StepFor(0.25f);
        // At 0.55 seconds the tween is 0.05 into its 0.2. At 0.85 it is over and the scale is
        // exactly 2.
        Assert.InRange(thing.Scale.X, 0, 1.9f);
        Session.StepFor(0.3f);
        Assert.Equal(2, thing.Scale.X);
    }

    [Fact]
    public void DataAreFetchedByTheirKey()
    {
        List<GenericSoundsDataset?> answers = [];
        Wumbles.Shell.AddressableAssetLoader.Load<GenericSoundsDataset>("GenericSoundsDataset", (_, data) => answers.Add(data));
        // An unknown key is answered too, with null, so that nobody waits for it in vain.
        Wumbles.Shell.AddressableAssetLoader.Load<GenericSoundsDataset>("Nobody's", (_, data) => answers.Add(data));
        Session.StepFor(0.1f);
        Assert.Equal([true, false], answers.Select(static data => data != null));
    }

    [Fact]
    public void ATemplateOfAnotherKindIsRefusedBeforeItIsCopied()
    {
        // Begins as null so that a missing answer differs from a refusal: Assert.False fails on
        // null.
        bool? success = null;
        Wumbles.Shell.AddressableAssetLoader.Load<HintHand>("BufferingScreen", (isLoaded, _) => success = isLoaded);
        Session.StepFor(0.1f);
        Assert.False(success);
        // Assert.Single returns the only error, so this also proves that nothing else was logged.
        Assert.Contains("'BufferingScreen' leads to is no HintHand", Assert.Single(Errors));
    }
}
