/*
 * Opens the astronaut's window stage and rubs the pane without first taking hold of the cloth. A
 * drag that is held shows the cloth under the finger and its way home, then rows of strokes wipe
 * the pane until the drawing is completed.
 */
using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class DustyWindowTests : GameTest
{
    [Fact]
    public void TheClothComesToAFingerThatRubsThePane()
    {
        OpenStage(ActivityName.Professions_Astronaut, "Window", AstronautScene.Build);
        var cloth = Session.Scene.AllBelow<DrawingTool>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => cloth.IsDraggableEnabled() && cloth.ObjectCollider!.IsEnabled && cloth.Node.ActiveInTree, 30));
        Session.StepFor(1);
        var home = cloth.Node.WorldPosition;

        // The finger stays down, because the cloth flies home once it is let go.
        Drag(OnScreen(-4, 2), OnScreen(-2, 2), release: false);
        Assert.True(cloth.IsDragging);
        Assert.True(Vector2.Distance(new(-2, 2), cloth.Node.WorldPosition.XY()) < 0.1f);
        Session.Input.Release(OnScreen(-2, 2));
        Session.StepFor(1);
        Assert.True(Vector3.Distance(home, cloth.Node.WorldPosition) < 0.1f);

        // At most seven strokes, at heights 4 down to -2.
        for (var y = 4f; y > -2.3f && !cloth.IsDrawingCompleted; y--)
            Drag(OnScreen(-6.5f, y), OnScreen(6.5f, y), 1);
        Assert.True(Session.StepUntil(() => cloth.IsDrawingCompleted, 2));
        Assert.Empty(Errors);
    }

    private Vector2 OnScreen(float x, float y) => Session.MainCamera!.WorldToScreen(new(x, y, 0));
}
