using Audio;
using Activities.VuzaDadaraz;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Games.VuzaDadaraz;

public sealed class LaundryDayTests() : ActivityTest<ActivityManager_VuzaDadaraz>(ActivityName.VuzaDadaraz)
{
    /// <summary>Dropped beside the washer, the pile flies home. A child who catches it on its way hears that it has it again.</summary>
    [Fact]
    public void ThePileIsHeardEachTimeItIsPickedUp()
    {
        Open(1);
        PlayUntil("the open washer", () => Session.Scene.GetBelow<SockPile_VuzaDadaraz>() is { IsInteractive: true });
        var pile = Session.Scene.GetBelow<SockPile_VuzaDadaraz>()!;
        var beside = new Vector2(960, 900);

        for (var time = 1; time <= 2; time++)
        {
            Assert.False(IsHeard());
            var from = RobotTouch.OnScreen(pile.Node);
            Session.Input.Press(from);
            Session.StepFor(0.1f);
            Session.Input.Move(Vector2.Lerp(from, beside, 0.9f));
            Session.StepFor(0.1f);
            Assert.True(IsHeard(), $"Time {time}");
            Session.Input.Release(beside);
            Assert.True(Session.StepUntil(() => !IsHeard(), 0.5f));
            Assert.True(pile.IsReturning);
        }

        static bool IsHeard() => AudioController.Sounds.Any(static sound => sound.IsPlaying && sound.Clip == SoundType_VuzaDadaraz.WashingPickUpDirtyClothes.GetAudioClip());
    }

    /// <summary>A hand shows the way at once.</summary>
    [Fact]
    public void ATapBringsThePileToTheOnlyPlaceThatIsOpen()
    {
        Open(1);
        foreach (var place in (string[])["the washer", "the dryer", "the basket"])
        {
            PlayUntil(place, () => Session.Scene.GetBelow<SockPile_VuzaDadaraz>() is { IsInteractive: true });
            var pile = Session.Scene.GetBelow<SockPile_VuzaDadaraz>()!;
            var from = pile.Node.Parent;
            Assert.True(HintHandManager.IsHinting, place);
            Tap(RobotTouch.OnScreen(pile.Node));
            Session.StepFor(1);
            Assert.True(pile is { IsInteractive: false, Node.Scale.X: 1 }, place);
            Assert.NotEqual(from, pile.Node.Parent);
        }
    }

    [Fact]
    public void NoHandShowsASecondPileWhileTheFirstOneFlies()
    {
        Open(1);
        PlayUntil("the open washer", () => Session.Scene.GetBelow<SockPile_VuzaDadaraz>() is { IsInteractive: true });
        var pile = Session.Scene.GetBelow<SockPile_VuzaDadaraz>()!;
        var hint = Session.Scene.AllBelow<IdleHint>().Single(static hint => hint.IsActiveAndEnabled);
        Assert.True(Session.StepUntil(() => !HintHandManager.IsHinting, 10));
        hint.LeadOn(); // the hand is about to come
        Session.StepFor(0.2f);
        Tap(RobotTouch.OnScreen(pile.Node));
        Assert.False(Session.StepUntil(() => HintHandManager.IsHinting, 0.5f));
    }

    /// <summary>After the washer it had stopped at three.</summary>
    [Fact]
    public void TheClockBeginsAnewForTheDryer()
    {
        Open(1);
        PlayUntil("the dryer's clock", () => Session.Scene.AllBelow<Machine>().Any(static machine => machine is { MachineType: MachineType.Dryer, Load.IsTurning: true }) && Clock().Pivot.Scale.X > 0);
        Assert.Equal((0, 0), (Clock().ShortHand.Angle, Clock().LongHand.Angle));

        Clock_VuzaDadaraz Clock() => Session.Scene.GetBelow<Clock_VuzaDadaraz>()!;
    }

    /// <summary>Or a child that only touches a sock would see it sorted.</summary>
    [Fact]
    public void NoSockLiesSoNearThatItIsInItsBasketAlready()
    {
        const float InHand = 1.25f;
        Start.Services(Session);
        for (var deal = 0; deal < 30; deal++)
        {
            var part = BasketSortPart_VuzaDadaraz.Add(Session.Scene, WumbleSkins.CloverFluff, ActivityData_VuzaDadaraz.Create(), 6, topic: 0);
            foreach (var sock in part.WhiteSocks.Skip(1).Concat(part.ColouredSocks.Skip(1))) // the first ones are shown
            {
                var reach = InHand * sock.Get<Collider>()!.WorldBounds.Size.X / 2;
                foreach (var basket in (Basket_VuzaDadaraz[])[part.WhiteSockBasket, part.ColouredSockBasket])
                    Assert.True(basket.Get<Collider>()!.DistanceTo(sock.Node.WorldPosition.XY()) > reach);
            }
        }
    }

    /// <summary>The last two taps count; what was tapped before is free again.</summary>
    [Fact]
    public void TwinsThatAreTappedOneAfterTheOtherFold()
    {
        Open(6);
        PlayUntil("the pairs", () => Session.Scene.GetBelow<Sock_VuzaDadaraz>() is { Pair: not null, IsInteractive: true });
        Session.StepFor(1);
        var socks = Session.Scene.AllBelow<Sock_VuzaDadaraz>().ToArray();
        var first = socks[0];
        var second = socks.First(sock => sock.Pair != first.Pair);
        var twin = second.Pair!.GetOtherSock(second);

        foreach (var sock in (Sock_VuzaDadaraz[])[first, second, second, twin])
            Tap(RobotTouch.OnScreen(sock.Node));
        Session.StepFor(2);

        Assert.True(first.IsInteractive);
        Assert.False(second.Node.Active);
        Assert.Equal(Session.Scene.GetBelow<DrawerSockPart_VuzaDadaraz>()!.SockPositionParent, twin.Node.Parent);
    }

    [Fact]
    public void ATappedSockHopsTogetherWithItsLight()
    {
        Open(6);
        PlayUntil("the pairs", () => Session.Scene.GetBelow<Sock_VuzaDadaraz>() is { Pair: not null, IsInteractive: true });
        Session.StepFor(1);
        var sock = Session.Scene.GetBelow<Sock_VuzaDadaraz>()!;
        Tap(RobotTouch.OnScreen(sock.Node));
        Session.StepFor(0.05f);
        Assert.True(sock.SockSpriteRenderer.Node.WorldPosition.Y > sock.Node.WorldPosition.Y + 0.3f);
        Assert.Equal(sock.SockSpriteRenderer.Node.WorldPosition, sock.SpriteHoverFade.Node.WorldPosition);
    }

    /// <summary>Both shine; let go then, the sock is taken.</summary>
    [Fact]
    public void ASockThatShinesTakesItsPartner()
    {
        Open(6);
        PlayUntil("the pairs", () => Session.Scene.GetBelow<Sock_VuzaDadaraz>() is { Pair: not null, IsInteractive: true });
        var sock = Session.Scene.GetBelow<Sock_VuzaDadaraz>()!;
        var partner = sock.Pair!.GetOtherSock(sock);
        var (thing, goal) = (sock.Node, partner.Node);
        var glow = partner.SpriteHoverFade.Get<SpriteRenderer>()!;
        var (from, to) = (RobotTouch.OnScreen(thing), RobotTouch.OnScreen(goal));

        Session.Input.Press(from);
        var finger = from;
        for (var way = 0f; glow.Alpha == 0 && way <= 1; way += 0.01f)
        {
            Session.Input.Move(finger = Vector2.Lerp(from, to, way));
            Session.StepFor(0.05f);
        }
        Assert.True(sock.SpriteHoverFade.Get<SpriteRenderer>()!.Alpha > 0);
        Session.Input.Release(finger);
        Session.StepFor(0.1f);

        Assert.True(glow.Alpha > 0);
        Assert.False(partner.IsInteractive, $"It shone while the other one was {Vector2.Distance(finger, to):0} pixels away.");
    }
}
