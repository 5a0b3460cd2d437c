/*
 * Checks that each tool comes to a finger that doesn't touch it exactly, and does its work after a
 * short tap too. The cases build the tools straight into the scene, let them appear, wait a second
 * and then use Hold or the session's input. Where tools depend on each other, the case itself does
 * what the game would do between them, such as making the cup active after the bottle.
 */
using Activities.TeethCleaning;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Games.TeethCleaning;

public sealed class ToolsTests : GameTest
{
    private readonly Camera camera;

    public ToolsTests() => camera = Session.Scene.Add("Camera").Add(new Camera());

    [Theory]
    [InlineData(0.05f)]
    [InlineData(1)]
    public void TheFlossComesToAFingerBesideIt(float seconds)
    {
        var floss = ToolFloss.Add(Session.Scene);
        var bits = new[] { new Vector2(-3, -0.5f), new(0, -3), new(3.6f, -0.74f), new(4.97f, -0.3f) }.Select(at => FlossableObject.Add(Session.Scene, at, 0.6f, Art.Games.TeethCleaning.BitBerry)).ToList();
        // Lies between two of the bits and is never pressed, so it shows whether the floss hits
        // things it merely passes.
        var onTheWay = FlossableObject.Add(Session.Scene, new(1.5f, -1), 0.6f, Art.Games.TeethCleaning.BitBerry);
        floss.FlossableObjects = [.. bits, onTheWay];
        floss.OnFlossableHit += static bit => bit.FallDown();
        floss.AppearInActivityPart();
        Session.StepFor(1);
        // Read after the second of waiting, so that it is the place of rest and not one on the way
        // in.
        var home = floss.Node.WorldPosition;
        foreach (var bit in bits)
        {
            Hold(bit.Node.WorldPosition, seconds);
            Session.StepFor(0.3f); // after a tap it is still on its way
            Assert.True(bit.IsHit);
        }
        Session.StepFor(3);
        Assert.Equal(home, floss.Node.WorldPosition);
        Assert.False(onTheWay.IsHit);
    }

    [Fact]
    public void TheFlossComesToAFingerThatBeganOnTheNose()
    {
        var face = CloseUpFace.Add(Session.Scene, Art.Games.TeethCleaning.FaceSky);
        var floss = ToolFloss.Add(Session.Scene);
        floss.AppearInActivityPart();
        Session.StepFor(1);
        var nose = camera.WorldToScreen(face.Parts.Part("nose").WorldPosition);
        Session.Input.Press(nose);
        Session.StepFor(0.2f);
        // The press on the nose alone must not call the floss; the same touch does so once it has
        // moved off, without being lifted.
        Assert.False(floss.IsDragging);
        Session.Input.Move(nose + new Vector2(-300, 300));
        Session.StepFor(0.2f);
        Assert.True(floss.IsDragging);
    }

    [Fact]
    public void AShortPourFillsTheCupAndATapOnItLetsTheWumbleDrink()
    {
        var bathroom = Bathroom.Add(Session.Scene, WumbleSkins.BubbleFluff, "sky");
        var cup = ToolMouthWashCup.Add(bathroom.Node, bathroom.Wumble);
        var bottle = ToolMouthWash.Add(bathroom.Node, cup);
        var hasDrunk = false;
        cup.OnMouthWashCupSipCompleted += () => hasDrunk = true;
        cup.AppearInActivityPart(isActive: false);
        bottle.AppearInActivityPart();
        Session.StepFor(1);
        // Both taps go to this one place. Which tool answers depends on IsActiveInPart, so the
        // flags have to be swapped between them.
        var middle = cup.Picture.WorldPosition;

        Hold(middle, 0.1f); // the bottle comes
        Session.StepFor(3);
        Assert.True(cup.IsReady);
        bottle.IsActiveInPart = false;
        cup.IsActiveInPart = true;

        Hold(middle, 0.1f);
        Session.StepFor(3);
        Assert.True(hasDrunk);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ATappedTubeComesToTheBrush()
    {
        var brush = ToolBrush.Add(Session.Scene, "sky");
        var paste = ToolPaste.Add(Session.Scene, brush);
        // The brush has to be held out before the tube is tapped, as the paste is meant for it.
        brush.HoldOut();
        paste.AppearInActivityPart();
        Session.StepFor(1);
        Hold(paste.Picture.WorldPosition, 0.1f);
        Session.StepFor(3);
        Assert.True(brush.IsReady);
    }

    /// <summary>
    /// Presses and lets go at the same place. The step at the end lets the game see the release
    /// before the caller goes on.
    /// </summary>
    private void Hold(Vector3 place, float seconds)
    {
        var finger = camera.WorldToScreen(place);
        Session.Input.Press(finger);
        Session.StepFor(seconds);
        Session.Input.Release(finger);
        Session.Step();
    }
}
