/*
 * Checks steps that count time while a tool is at work. In the first test a whisk comes to fingers
 * on the bowl, and its step turns the layer and speaks at given shares of its duration. In the
 * second a rolling tool must first be brought to the area where its work lies.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class WhiskMoveAndAnimateTests : GameTest
{
    /// <summary>The whisk comes along wherever the finger is, and no matter how fast.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    [InlineData(4, true)] // a finger that was there before the cover had opened
    public void TimeCountsWhileTheWhiskIsHeld(float speed, bool isEarly = false)
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var bowl = Session.Scene.Add("Bowl");
        bowl.Add(new BoxCollider { Size = new(8, 6) });
        var whisk = Session.Scene.Add("Whisk", new(3, 0, 0));
        // Room keeps the whisk within 2 units of the bowl's middle sideways, though it starts
        // outside at x = 3.
        var whisking = whisk.Add(new WhiskDraggableObject { Center = bowl, Room = new(2, 1), IsAutoInteractionDetectionEnabled = false });
        whisking.ComeToFingersOn(bowl.Add(new InteractionDetector()));
        List<string> said = [];
        var stir = Session.Scene.Add("Step").Add(new WhiskMoveAndAnimate
        {
            DraggableObject = whisking,
            AnimatableLayers = [bowl.Add(new WhiskAnimatableLayer())],
            MoveDuration = 1,
            ProgressVoiceovers = [new(0.5f, () => said.Add("half")), new(0.9f, () => said.Add("nearly"))],
        });
        // Dragging is forbidden until the step starts. An early finger is thus already down when
        // the whisk becomes free, and must count without being lifted.
        whisking.SetIsDraggingAllowed(false);
        Session.StepFor(0.1f);
        var way = 0f;
        if (isEarly)
            Session.Input.Press(At(way));
        Session.StepFor(0.1f);
        stir.StartAction();

        if (!isEarly)
            Session.Input.Press(At(way));
        // 1.4 seconds are more than the 1 needed, which leaves the whisk some time to arrive.
        for (var time = 0f; time < 1.4f; time += 1 / 60f)
        {
            // Speed is in radians per second: 40 gives about 0.67 a frame, and 0 leaves the finger
            // standing still, which counts just as well.
            Session.Input.Move(At(way += speed / 60));
            Session.StepFor(1 / 60f);
        }

        Assert.False(stir.IsWorking);
        Assert.Equal(["half", "nearly"], said);
        Assert.NotEqual(0, bowl.Angle);
        Assert.InRange(whisk.Position.X, -2.01f, 2.01f);

        // Points on a flat ellipse around the bowl, 1 unit wide and half a unit high to each side,
        // so the finger stays on the collider.
        Vector2 At(float angle) => Session.MainCamera!.WorldToScreen(new(MathF.Cos(angle), MathF.Sin(angle) * 0.5f, 0));
    }

    [Fact]
    public void AToolWorksWhereItsWorkLies()
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var (dough, pin) = (Session.Scene.Add("Dough", new(4, 0, 0)), Session.Scene.Add("Pin", new(-4, 0, 0)));
        pin.Add(new CircleCollider { Radius = 0.5f });
        var roll = Session.Scene.Add("Step").Add(new MoveAndAnimate
        {
            DraggableObject = pin.Add(new DraggableObject()),
            AnimatableLayers = [dough.Add(new WhiskAnimatableLayer { InteractiveArea = dough.Add(new CircleCollider { Radius = 1, CatchesTouches = false }) })],
            MoveDuration = 1,
        });
        Session.StepFor(0.1f);
        roll.StartAction();
        // The dough's area reaches from x = 3 to 5. The pin stops at 0, and even 3 seconds of
        // holding, three times the duration, must not count there.
        Drag(camera.WorldToScreen(new(-4, 0, 0)), camera.WorldToScreen(new(0, 0, 0)), seconds: 3);
        Session.StepFor(1);
        Assert.Equal((true, 0), (roll.IsWorking, dough.Angle));
        // From here the played hand brings the pin to the dough, which shows that the step can
        // still be finished.
        PlayUntil("thin dough", () => !roll.IsWorking);
        Assert.NotEqual(0, dough.Angle);
    }
}
