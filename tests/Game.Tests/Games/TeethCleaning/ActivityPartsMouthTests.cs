/*
 * Checks the order of the mouth's direct children: what holds the face comes first, the tongue
 * last.
 */
using Activities.TeethCleaning;

namespace Wumbles.Game.Tests.Games.TeethCleaning;

public sealed class ActivityPartsMouthTests : GameTest
{
    /// <summary>The glass draws the close-up in the order of its tree.</summary>
    [Fact]
    public void InTheGlassTheFaceHidesNeitherTeethNorTongue()
    {
        var mouth = ActivityPartsMouth.Add(Session.Scene, "sky");
        Node[] inOrder = [.. mouth.Node.Children.Where(part => mouth.Face.Node.IsBelow(part) || mouth.Clean.Node.IsBelow(part) || mouth.Tongue == part)];
        Assert.True(mouth.Face.Node.IsBelow(inOrder[0]));
        Assert.Equal(mouth.Tongue, inOrder[^1]);
        // With both ends settled above, three leaves just the middle place for the child that
        // holds Clean.
        Assert.Equal(3, inOrder.Length);
    }
}
