/*
 * Plays a whole visit to the hairdresser up to the "Mirror" milestone, then taps and drags each
 * decoration the guest wears. The pieces and their sizes are noted first, as afterwards they must
 * be worn unchanged.
 */
namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class MirrorTests : GameTest
{
    [Fact]
    public void ATouchBeforeTheMirrorTakesNothingOff()
    {
        var card = OpenCard(Session, ActivityName.Professions_Hairdresser, 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == card && Session.Scene.IsAwake, 20));
        PlayUntil("the mirror", static () => Milestone.CurrentlyActiveMilestone?.MilestoneName == "Mirror");
        Session.StepFor(3);
        DragToTargetDecoration[] worn = [.. Session.Scene.AllBelow<DragToTargetDecoration>(inactiveToo: true).Where(static piece => piece.IsDecorationSet)];
        Vector3[] sizes = [.. worn.Select(static piece => piece.Node.Scale)];
        Assert.NotEmpty(worn);
        // A tap and a drag are tried one after the other, and a second is left for a piece to move
        // or shrink before the next is touched.
        foreach (var piece in worn)
        {
            var place = RobotTouch.OnScreen(piece.Node);
            Tap(place);
            Drag(place, place + new Vector2(300, 0));
            Session.StepFor(1);
        }
        Assert.All(worn, static piece => Assert.True(piece.IsDecorationSet));
        Assert.Equal(sizes, worn.Select(static piece => piece.Node.Scale));
        Assert.Empty(Errors);
    }
}
