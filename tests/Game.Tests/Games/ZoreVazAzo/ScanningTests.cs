using Activities.ZoreVazAzo;

namespace Wumbles.Game.Tests.Games.ZoreVazAzo;

public sealed class ScanningTests() : ActivityTest<ItemCheckoutActivityManager>(ActivityName.ZoreVazAzo)
{
    private Vector2 Light => Session.MainCamera!.WorldToScreen(Game.Checkout.Scanner.ScanTarget);

    [Fact]
    public void WhatIsLetGoBesideTheLightFliesBackAndTheCashierLooksAfterIt()
    {
        var item = OpenAndTake();
        var home = item.Node.WorldPosition;
        var place = RobotTouch.OnScreen(item.Node);

        Drag(place, place - new Vector2(0, 300), release: false);
        Assert.True(Game.Checkout.Cashier.IsWatching);
        Session.Input.Release(place - new Vector2(0, 300));
        Session.StepFor(2);

        Assert.False(Game.Checkout.Cashier.IsWatching);
        Assert.Equal(0, Vector3.Distance(home, item.Node.WorldPosition), 0.001f);
        Assert.Equal(0, Game.Checkout.Scanner.ItemsScannedCount);
    }

    /// <summary>Small children wave things about in the light.</summary>
    [Fact]
    public void WhatPassesTheLightTwiceIsCountedOnceAndGoesIntoTheBag()
    {
        var item = OpenAndTake();
        Drag(RobotTouch.OnScreen(item.Node), Light, release: false);
        foreach (var place in (Vector2[])[Light - new Vector2(600, 0), Light, Light - new Vector2(600, 0)])
        {
            Session.Input.Move(place);
            Session.StepFor(0.2f);
        }
        Session.Input.Release(Light - new Vector2(600, 0));
        Session.StepFor(2);

        Assert.Equal(1, Game.Checkout.Scanner.ItemsScannedCount);
        Assert.False(item.Node.Active);
    }

    /// <summary>Quick children don't wait until they have heard what to do.</summary>
    [Fact]
    public void NumbersAndColoursAreHeardWhileTheTaskIsStillTold()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.Checkout.Items.OpenItems.Any(), 5));
        Tap(RobotTouch.OnScreen(Game.Checkout.Items.OpenItems.First().Node));
        Assert.True(Session.StepUntil(() => IsHeard("NumberSingle/One"), 1.5f));

        PlayUntil("the keys", () => Game.Checkout.Reader.NextButton != null);
        var key = Game.Checkout.Reader.NextButton!;
        Tap(RobotTouch.OnScreen(key.Node));
        Assert.True(Session.StepUntil(() => IsHeard($"ColorSingle/{key.ButtonType}"), 1));

        bool IsHeard(string word) => Session.Get<SoundMixer>().Playing.Any(source => source.Clip?.Name.StartsWith($"voice/{word}", StringComparison.Ordinal) == true);
    }

    private CheckoutItem OpenAndTake()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.Checkout.Items.OpenItems.Count() == 4, 5));
        Session.StepFor(0.5f);
        return Game.Checkout.Items.OpenItems.First();
    }
}
