/*
 * Pulls or taps a kitten out of a tree and checks whether it lands in the blanket. The constructor
 * builds the smallest scene for that, with the kitten at height 3, the blanket at -3 and dragging
 * allowed after a first short run.
 */
using Zudadezadar.Gameplay.Firefighter;

namespace Wumbles.Game.Tests.Games.Firefighter;

public sealed class TreeKittenTests : GameTest
{
    private readonly Camera camera;
    private readonly TreeKitten kitten;

    public TreeKittenTests()
    {
        camera = Session.Scene.Add("Camera").Add(new Camera());
        var blanket = Session.Scene.Add("Blanket", new(0, -3, 0));
        blanket.Add(new BoxCollider { CatchesTouches = false });
        var node = Session.Scene.Add("Kitten", new(0, 3, 0));
        node.Add(new BoxCollider());
        kitten = node.Add(new TreeKitten { Tree = Session.Scene.Add("Tree"), Target = blanket.Add(new DraggableTarget()) });
        Session.StepFor(0.1f);
        kitten.SetIsDraggingAllowed(true);
    }

    /// <summary>And falls into the blanket, unless that is too far to the side.</summary>
    [Theory]
    [InlineData(0, -3, true)]
    [InlineData(0.5f, 1.5f, true)]
    [InlineData(3, 1.5f, false)]
    public void ItComesWithOnePull(float x, float y, bool isCaught)
    {
        // Let go at height 1.5 the kitten is still far above the blanket, yet 0.5 to the side
        // counts as caught. At 3 to the side it must be back at its old height a second later.
        Drag(camera.WorldToScreen(new(0, 3, 0)), camera.WorldToScreen(new(x, y, 0)));
        Session.StepFor(1);
        Assert.Equal(isCaught, kitten.IsDraggedToTarget);
        Assert.Equal(isCaught ? -3 : 3, kitten.Node.Y, 0.01f);
    }

    [Fact]
    public void ItJumpsAtTheSecondTap()
    {
        for (var tap = 1; tap <= 2; tap++)
        {
            // Looked at before both taps, so the first tap alone must not bring it down.
            Assert.False(kitten.IsDraggedToTarget);
            Tap(camera.WorldToScreen(new(0, 3, 0)));
            Session.StepFor(1);
        }
        Assert.Equal((true, -3), (kitten.IsDraggedToTarget, kitten.Node.Y));
    }
}
