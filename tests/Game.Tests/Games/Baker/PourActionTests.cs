/*
 * Checks pouring from a dragged jug: PoursWhileHeld keeps the share poured, and PourAction ends
 * once enough has gone. Jug and bowl stand 8 units apart, so that a place between them is over
 * neither.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class PourActionTests : GameTest
{
    [Fact]
    public void ItPoursOnlyOverTheBowlAndAShortPullGivesHalf()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var goal = Session.Scene.Add("Bowl", new(4, 0, 0)).Add(new BoxCollider { Size = new(2, 2), CatchesTouches = false });
        var jug = Session.Scene.Add("Jug", new(-4, 0, 0));
        jug.Add(new BoxCollider { Size = new(2, 2) });
        var carried = jug.Add(new DraggableObject());
        var pouring = jug.Add(new PoursWhileHeld { Thing = carried, Goal = goal, Picture = jug.Add("Picture"), Spout = default, Seconds = 2 });
        var pour = Session.Scene.Add("Step").Add(new PourAction { Container = carried, Pouring = pouring });
        Session.StepFor(0.1f);
        pour.StartAction();
        Vector2 home = OnScreen(-4), besideBowl = OnScreen(0), bowl = OnScreen(4);

        Hold(0.1f, besideBowl);
        // The wait lets the jug get home, for the next Hold presses there again.
        Session.StepFor(3);
        Assert.Equal(0, pouring.Share);

        Hold(0.1f, bowl);
        Session.StepFor(3);
        // Held over the bowl for a mere 0.1 of 2 seconds, the jug still gives half.
        Assert.Equal(0.5f, pouring.Share, 0.02f);
        Assert.True(pour.IsWorking);

        // The missing half takes about 1 second, so 2 are plenty.
        Hold(2, bowl);
        Assert.False(pour.IsWorking);

        Vector2 OnScreen(float x) => Session.MainCamera!.WorldToScreen(new(x, 0, 0));

        // Grabs the jug at home, carries it to the place, stays there for the given seconds and
        // lets go.
        void Hold(float seconds, Vector2 place)
        {
            Session.Input.Press(home);
            Session.StepFor(0.1f);
            Session.Input.Move(place);
            Session.StepFor(seconds);
            Session.Input.Release(place);
            Session.StepFor(0.1f);
        }
    }
}
