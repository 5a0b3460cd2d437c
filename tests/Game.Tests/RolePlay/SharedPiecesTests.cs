/*
 * Checks two pieces by what they leave in the scene: wheels that turn with the distance travelled,
 * and a photo step that is stopped during its flash. The constructor puts a camera into the scene
 * first, and each test then adds its own nodes and moves the session on.
 */
namespace Wumbles.Game.Tests;

/// <summary>What several places have in common.</summary>
public sealed class SharedPiecesTests : GameTest
{
    private readonly Node scene;

    public SharedPiecesTests()
    {
        scene = Session.Scene;
        scene.Add("Camera").Add(new Camera());
    }

    [Fact]
    public void NoWheelSlides()
    {
        var road = scene.Add("Road");
        road.Scale = new(0.5f);
        var car = road.Add("Car");
        var (large, small) = (car.Add("Large"), car.Add("Small"));
        small.Scale = new(0.5f);
        car.Add(new WheelRotator { Wheels = [large, small], Radius = 1 });
        // A step passes before the car moves, so the rotator has seen the place from which the
        // distance counts.
        Session.Step();
        // The small wheel has half the radius and so half the girth, which makes the same way one
        // full turn for it. The halved road shrinks way and wheels alike and must not change the
        // angles.
        car.X = MathF.PI; // half of the large one's girth
        Session.Step();
        Assert.Equal((-180, -360), (MathF.Round(large.Angle), MathF.Round(small.Angle)));
    }

    [Fact]
    public void WhoLeavesDuringTheFlashTakesThePhotoAlongButNoLight()
    {
        Snapshot? print = null;
        var photo = scene.Add("Step").Add(new TakePhotoAction { CameraForPhoto = () => new(scene), SpriteToSetPhoto = taken => print = taken, Flash = new(scene) });
        Session.Step();
        photo.StartAction();
        Session.StepFor(0.1f);
        Assert.True(photo.IsWorking);
        Assert.True(Light() > 0.5f);
        photo.StopAction();
        // The stop has to hand over the picture itself, as no time passes between it and this
        // check.
        Assert.NotNull(print);
        Assert.Equal(0, Light());

        // The brightest image below the scene. Max throws on an empty sequence, so at least one
        // image has to remain after the stop as well.
        float Light() => scene.AllBelow<UiImage>().Max(static image => image.Alpha);
    }
}
