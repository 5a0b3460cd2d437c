using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class LeavesTests : GameTest
{
    /// <summary>Bristles and wind come to the finger, and not below the screen, wherever the tool was taken, and also if only the leaves are rubbed.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ToolsWorkWhereTheFingerIs(bool isTaken)
    {
        OpenStage(ActivityName.Professions_Police, "Leaves", PoliceScene.Build);
        var broom = Session.Scene.AllBelow<LeafPusher>(inactiveToo: true).Single();
        var blown = Session.Scene.AllBelow<LeafParticleCollisionPusher>(inactiveToo: true).Last();
        Assert.True(Session.StepUntil(() => broom.DraggableObject.IsDraggingAllowed, 20));
        Check(broom.DraggableObject, broom.Bristles, broom.Pile.Leafs[^1]);
        Check(blown.Blower, blown.Get<ParticleCollisionDetector>()!.Stream, blown.Get<Leaf>()!);

        void Check(DraggableObject tool, Collider reach, Leaf leaf)
        {
            (broom.Node.Active, blown.Blower.Node.Active) = (tool == broom.DraggableObject, tool == blown.Blower);
            tool.SetIsDraggingAllowed(true);
            Session.StepFor(0.1f);
            leaf.Node.Active = true;
            var place = leaf.Node.WorldPosition;
            var onLeaf = Session.MainCamera!.WorldToScreen(place);
            Drag(isTaken ? RobotTouch.OnScreen(tool.Node) : onLeaf + new Vector2(60, 0), onLeaf, release: false);
            Session.StepFor(0.5f);
            Assert.True(reach.IsUnder(place.XY()), $"{tool.Node.Name} works at {reach.WorldBounds.Center}, the finger is at {place}.");
            Session.Input.Release(onLeaf);
            Session.StepFor(1);
        }
    }

    /// <summary>It lies near the edge, and points away from it.</summary>
    [Fact]
    public void ABlowerThatIsTakenByItsHandleStaysInSight()
    {
        OpenStage(ActivityName.Professions_Police, "Leaves", PoliceScene.Build);
        var blower = Session.Scene.AllBelow<LeafParticleCollisionPusher>(inactiveToo: true).First().Blower;
        Assert.True(Session.StepUntil(() => blower.Node.Parent!.ActiveInTree, 20));
        blower.Node.Active = true;
        blower.SetIsDraggingAllowed(true);
        Session.StepFor(0.1f);
        var area = blower.ObjectCollider!.WorldBounds;
        Session.Input.Press(Session.MainCamera!.WorldToScreen(new(area.Right - 0.5f, area.Center.Y, 0)));
        Session.StepFor(1);
        Assert.True(blower.IsDragging);
        Assert.True(blower.ObjectCollider.WorldBounds.Center.X + 1 < Session.MainCamera.WideView.Right);
    }
}
