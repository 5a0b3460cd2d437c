using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class StationTests : GameTest
{
    /// <summary>It hangs close to the jacket, and is pinned onto that last.</summary>
    [Fact]
    public void AFingerOnTheStarNeverTakesTheJacket()
    {
        OpenStage(ActivityName.Professions_Police, "Station", PoliceScene.Build);
        DraggableToTargetObject jacket = Piece("Jacket"), star = Piece("Badge");
        PlayUntil("the uniform", () => jacket.IsDraggingAllowed);
        Assert.False(IsTaken(jacket));
        PlayUntil("the star", () => star.IsDraggingAllowed);
        Assert.True(IsTaken(star));

        DraggableToTargetObject Piece(string name) => Session.Scene.AllBelow<DraggableToTargetObject>(inactiveToo: true).Single(piece => piece.Node.Name == name);

        bool IsTaken(DraggableToTargetObject piece)
        {
            var place = RobotTouch.OnScreen(star.Node);
            Session.Input.Press(place);
            Session.StepFor(0.2f);
            var isTaken = piece.IsDragging;
            Session.Input.Release(place);
            Session.StepFor(1);
            return isTaken;
        }
    }
}
