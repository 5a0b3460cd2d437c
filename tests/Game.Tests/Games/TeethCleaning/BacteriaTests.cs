/*
 * Checks that a cowering germ is hit where its picture is drawn, though the picture has shifted
 * away from the germ's own node.
 */
using Activities.TeethCleaning;

namespace Wumbles.Game.Tests.Games.TeethCleaning;

public sealed class BacteriaTests : GameTest
{
    private const float Rim = 1.15f; // of what is drawn

    [Theory]
    [InlineData(0.6f)]
    [InlineData(1)]
    public void WhereOneSeesACoweringGermItIsHit(float scale)
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var germ = Bacteria.Add(Session.Scene, 1, new(1, -1), scale);
        Session.Step();
        germ.Show(0.3f);
        Session.StepFor(1);
        foreach (var way in (Vector2[])[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
        {
            // The finger goes one unit to the side opposite `way`, so the picture has to shift
            // along `way`.
            Session.Input.Move(camera.WorldToScreen(germ.Node.WorldPosition - way.WithZ(0)));
            Session.StepFor(0.4f);
            var picture = germ.Renderer.Node;
            Assert.True(Vector3.Dot(picture.WorldPosition - germ.Node.WorldPosition, way.WithZ(0)) > 0.1f);
            // ToWorld starts from the picture's own space, so the offset shrinks with a small
            // germ.
            Assert.Equal(germ.Node, Session.Pick(camera.WorldToScreen(picture.ToWorld(Rim * way.WithZ(0)))));
        }
    }
}
