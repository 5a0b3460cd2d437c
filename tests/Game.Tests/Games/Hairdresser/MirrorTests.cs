using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class MirrorTests : GameTest
{
    /// <summary>A touch before the mirror takes nothing off. Whoever has waited is the next one, and sits down by itself.</summary>
    [Fact]
    public void AllStaysOnAndWhoeverHasWaitedIsNext()
    {
        var card = OpenCard(Session, ActivityName.Professions_Hairdresser, 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == card && Session.Scene.IsAwake, 20));
        Assert.Null(new Robot(Session).Play(600));
        var scene = Session.Scene;
        DragToTargetDecoration[] worn = [.. scene.AllBelow<DragToTargetDecoration>(inactiveToo: true).Where(static piece => piece.IsDecorationSet)];
        Vector3[] sizes = [.. worn.Select(static piece => piece.Node.Scale)];
        Assert.NotEmpty(worn);
        foreach (var piece in worn)
        {
            var place = RobotTouch.OnScreen(piece.Node);
            Tap(place);
            Drag(place, place + new Vector2(300, 0));
            Session.StepFor(1);
        }
        Assert.All(worn, static piece => Assert.True(piece.IsDecorationSet));
        Assert.Equal(sizes, worn.Select(static piece => piece.Node.Scale));

        var waiting = scene.AllBelow<WumbleNPCAnimator>().Last();
        var next = waiting.SpineController.SkinsSetter!.CurrentSkin;
        Drag(RobotTouch.OnScreen(waiting.Node), RobotTouch.OnScreen(waiting.Node) + new Vector2(60, 0)); // a small finger slips
        Assert.True(Session.StepUntil(() => Session.Scene != scene && Session.SceneName == card && Session.Scene.IsAwake, 20));
        Assert.Equal(next, Session.Scene.AllBelow<WumbleNPCAnimator>().First().SpineController.SkinsSetter!.CurrentSkin);
        Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<StyleAction>()!.IsWorking, 20));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhoSkipsTheMirrorMeetsTheNextGuest()
    {
        var card = OpenCard(Session, ActivityName.Professions_Hairdresser, 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == card && Session.Scene.IsAwake, 20));
        PlayUntil("the mirror", static () => Milestone.CurrentlyActiveMilestone?.MilestoneName == "Mirror");
        var scene = Session.Scene;
        var next = scene.AllBelow<WumbleNPCAnimator>(inactiveToo: true).Last().SpineController.SkinsSetter!.CurrentSkin;
        Session.StepFor(3);
        Tap(RobotTouch.OnScreen(scene.GetBelow<MilestoneSkipButton>()!.Node));
        Assert.True(Session.StepUntil(() => Session.Scene != scene && Session.SceneName == card && Session.Scene.IsAwake, 20));
        Assert.Equal(next, Session.Scene.AllBelow<WumbleNPCAnimator>().First().SpineController.SkinsSetter!.CurrentSkin);
    }
}
