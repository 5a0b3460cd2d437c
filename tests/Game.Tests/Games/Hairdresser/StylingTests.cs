/*
 * Checks that the salon's StyleAction does not end while there is foam in the hair. The robot
 * plays until the button is there, then the test sets foam and shower by hand.
 */
using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class StylingTests : GameTest
{
    /// <summary>The green button waits for the shower, even if that has been used before.</summary>
    [Fact]
    public void NobodyGoesHomeWithFoamOnTheHead()
    {
        Start.Services(Session);
        Session.Open("Hairdresser", HairdresserScene.Build);
        PlayUntil("the green button", () => Session.Scene.GetBelow<StyleAction>() is { IsWorking: true, Done.Node.Active: true });
        var style = Session.Scene.GetBelow<StyleAction>()!;
        var strand = Session.Scene.AllBelow<HairLock>().First(static strand => strand.Drawing.Layer != HairLayer.Back);
        var shower = Session.Scene.AllBelow<Shower>(inactiveToo: true).Single();
        // Finished before the foam comes, as if used earlier. The click must then both keep the
        // action working and open the shower's task again.
        shower.IsFinished = true;
        strand.Foam = 1;
        style.Done.Button.Click();
        Assert.True(style.IsWorking);
        Assert.False(shower.IsFinished);
        strand.Foam = 0;
        style.Done.Button.Click();
        Assert.False(style.IsWorking);
    }
}
