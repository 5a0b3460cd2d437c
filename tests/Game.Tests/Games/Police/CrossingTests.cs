using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class CrossingTests : GameTest
{
    /// <summary>The one thing that traffic must get right.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EverybodyHasLeftTheRoadBeforeCarsMayGoOn(int number)
    {
        const float Kerb = 716;
        var crossing = new Crossing(Session.Scene, number, line: 0, carLength: 9).Situation;
        var ended = false;
        crossing.OnSituationEnded += () =>
        {
            ended = true;
            Assert.All(crossing.Pedestrians, static each => Assert.True(each.Walker.Y > Props.At(0, Kerb).Y));
        };
        Session.StepFor(0.1f);
        crossing.AllowWalking();
        Assert.True(Session.StepUntil(() => ended, 5));
    }
}
