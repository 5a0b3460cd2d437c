/*
 * Squashes the figure of a ShaggyWumble and checks that a point on its head sinks with it. Heights
 * are measured from the guest's own place, so hair at 5 must come down to 4 when the height is
 * scaled by 0.8.
 */
using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class ShaggyWumbleTests : GameTest
{
    /// <summary>It crouches before it leaps into the chair.</summary>
    [Fact]
    public void HairGoesDownWithTheHead()
    {
        Start.Services(Session);
        var wumble = new ShaggyWumble(Session.Scene, default, 1);
        Session.StepFor(0.5f);
        var guest = wumble.Figure.Node;
        var height = Hair();
        guest.Scale *= new Vector3(1.2f, 0.8f, 1);
        Session.Step();
        Assert.Equal(0.8f * height, Hair(), 0.1f);

        float Hair() => wumble.Head.ToWorld(Salon.OnSheet(new(256, 100))).Y - guest.WorldPosition.Y;
    }
}
