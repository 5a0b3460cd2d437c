using Utility;
using Zudadezadar.Gameplay.Baker;
using Zudadezadar.Gameplay.Shared;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class PourActionTests : GameTest
{
    [Fact]
    public void ItPoursOnlyOverTheBowlAndKeepsWhatIsLeft()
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
        var (home, bowl) = (Session.MainCamera!.WorldToScreen(new(-4, 0, 0)), Session.MainCamera.WorldToScreen(new(4, 0, 0)));

        Hold(1.2f);
        var left = pouring.Share;
        Assert.InRange(left, 0.2f, 0.8f);
        Session.StepFor(3);
        Assert.Equal(left, pouring.Share);
        Assert.True(pour.IsWorking);

        Hold(2);
        Assert.False(pour.IsWorking);

        void Hold(float seconds)
        {
            Session.Input.Press(home);
            Session.StepFor(0.1f);
            Session.Input.Move(bowl);
            Session.StepFor(seconds);
            Session.Input.Release(bowl);
            Session.StepFor(0.1f);
        }
    }
}
