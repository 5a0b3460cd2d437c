using Activities;
using Activities.ColorCups;

namespace Wumbles.Game.Tests.Games.ColorCups;

public sealed class PouringTests() : ActivityTest<ColorCupsActivityController>(ActivityName.ColorCups)
{
    /// <summary>Small fingers don't wait: whatever they grab while it flies, the glass comes home and can pour again.</summary>
    [Fact]
    public void AGlassThatIsGrabbedInTheAirComesHome()
    {
        Open(level: 4);
        var cups = Game.CupsController;
        Assert.True(Session.StepUntil(() => cups.IsRevealed, 10));
        var pour = cups.NextPour()!.Value;
        var glass = cups.SpawnedCups[pour.From];
        Drag(glass.Node, cups.SpawnedCups[pour.To].Node);
        for (var i = 0; i < 20; i++)
        {
            Session.StepFor(0.1f);
            Drag(glass.Node, Session.Scene);
        }
        Session.StepFor(3);

        Assert.False(glass.InPouringSequence);
        Assert.True(glass.IsInteractive);
        Assert.Equal(glass.Home, glass.Node.WorldPosition);
    }

    /// <summary>Who pulls a glass while another is chosen gets it filled where it stands, not in the air.</summary>
    [Fact]
    public void AGlassThatIsFilledIsNotInTheHand()
    {
        Open(level: 4);
        var cups = Game.CupsController;
        Assert.True(Session.StepUntil(() => cups.IsRevealed, 10));
        var pour = cups.NextPour()!.Value;
        var (from, to) = (cups.SpawnedCups[pour.From], cups.SpawnedCups[pour.To]);
        from.Click();
        var middle = new Vector3(0, 1, 0);
        Session.Input.Press(Session.MainCamera!.WorldToScreen(to.Node.WorldPosition + middle));
        Session.Step();
        Session.Input.Move(Session.MainCamera.WorldToScreen(to.Node.WorldPosition + new Vector3(0, 5, 0)));
        Session.StepFor(0.8f); // it pours by now

        Assert.True(from.InPouringSequence);
        Assert.False(to.IsDragging);
        Assert.Equal(to.Home, to.Node.WorldPosition);
    }

    private void Drag(Node from, Node to)
    {
        var middle = new Vector3(0, 1, 0);
        Session.Input.Press(Session.MainCamera!.WorldToScreen(from.WorldPosition + middle));
        Session.Step();
        for (var i = 1; i <= 4; i++)
        {
            Session.Input.Move(Session.MainCamera.WorldToScreen(Vector3.Lerp(from.WorldPosition, to.WorldPosition, i / 4f) + middle));
            Session.Step();
        }
        Session.Input.Release(Session.MainCamera.WorldToScreen(to.WorldPosition + middle));
        Session.Step();
    }
}
