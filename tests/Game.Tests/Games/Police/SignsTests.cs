using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class SignsTests : GameTest
{
    /// <summary>Whoever is wrong is shown where the sign belongs. Who only puts it down isn't.</summary>
    [Theory]
    [InlineData("another post", true, false)]
    [InlineData("its own post", false, true)]
    [InlineData("the grass", false, false)]
    public void OnlyAnotherSignsPostDeclines(string place, bool isShownTheWay, bool hangs)
    {
        OpenStage(ActivityName.Professions_Police, "Signs", PoliceScene.Build);
        var signs = Session.Scene.AllBelow<DraggableToTargetObject>(inactiveToo: true).Where(static thing => thing.Target.Node.Name == "Sign's place").ToArray();
        Assert.True(Session.StepUntil(() => signs[0].IsDraggingAllowed, 20));
        Session.StepFor(1);
        var goal = place switch
        {
            "another post" => signs[1].Target.Node.WorldPosition,
            "its own post" => signs[0].Target.Node.WorldPosition,
            _ => signs[0].Node.WorldPosition + new Vector3(0, 0.6f, 0),
        };
        Drag(RobotTouch.OnScreen(signs[0].Node), Session.MainCamera!.WorldToScreen(goal));
        Assert.Equal((isShownTheWay, hangs), (Session.Find<FlyingSign>() != null, signs[0].IsDraggedToTarget));
    }
}
