namespace Wumbles.Game.Tests.Toolkit;

public sealed class ButtonTests : GameTest
{
    private static readonly Vector2 middle = new(960, 540);
    private int clicks;

    public ButtonTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        Session.Step();
    }

    private T Build<T>(T button, Vector3 at = default) where T : AnimatableButton
    {
        var node = Session.Scene.Add("Button", at);
        node.Add(new BoxCollider());
        node.Add(button);
        node.Wake();
        button.OnClick += () => clicks++;
        Session.Step();
        return button;
    }

    [Fact]
    public void GivesWayUnderTheFingerAndClicks()
    {
        var button = Build(new AnimatableButton());
        Session.Input.Press(middle);
        Session.StepFor(0.2f);
        Assert.Equal(0.9f, button.Node.Scale.X, 2);
        Assert.Equal(0, clicks);
        Session.Input.Release(middle);
        Session.StepFor(0.3f);
        Assert.Equal(1, button.Node.Scale.X, 2);
        Assert.Equal(1, clicks);
    }

    /// <summary>Goods on a shelf are drawn small, cards give way only a little: a child sees it all the same.</summary>
    [Theory]
    [InlineData(0.5f, 0.9f)]
    [InlineData(1, 0.96f)]
    public void AnswersTheFingerAtOnceHoweverLittleItGivesWay(float size, float share)
    {
        var button = Build(new AnimatableButton { ScaleDownMultiplier = share });
        button.Node.Scale = button.InitScale = new(size);
        Session.Input.Press(middle);
        Session.StepFor(0.1f);
        Assert.True(button.Node.Scale.X < size * (1 + share) / 2);
    }

    /// <summary>However short a tap or an appearance that is broken off.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(8)]
    public void ComesBackToItsExactSize(int steps)
    {
        var button = Build(new AnimatableButton());
        Session.Input.Press(middle);
        Session.StepFor(steps / 60f);
        Session.Input.Release(middle);
        Session.StepFor(0.5f);
        Assert.Equal(1, button.Node.Scale.X, 4);
        button.Hide(0.3f);
        Session.StepFor(steps / 60f);
        button.Show(0.3f);
        Session.StepFor(0.5f);
        Assert.Equal(1, button.Node.Scale.X, 4);
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(31, 0)]
    public void AFingerThatWandersOffGivesUpTheClick(float distance, int expected)
    {
        Build(new AnimatableButton());
        Drag(middle, middle + new Vector2(distance, 0));
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void ASwitchedOffButtonNeedsAFreshPress()
    {
        var button = Build(new AnimatableButton());
        Session.Input.Press(middle);
        Session.Step();
        button.IsEnabled = false;
        button.IsEnabled = true;
        Session.Input.Release(middle);
        Session.Step();
        Assert.Equal(0, clicks);
        Tap(middle);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void SwitchedOffUnderTheFingerItDoesNotStaySmall(bool hide)
    {
        var button = Build(new AnimatableButton());
        Session.Input.Press(middle);
        Session.StepFor(0.2f);
        if (hide)
            button.Node.Active = false;
        else
            button.IsInteractive = false;
        Session.Input.Release(middle);
        Session.StepFor(0.3f);
        Assert.Equal(1, button.Node.Scale.X, 2);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void ASelectableButtonShowsItsStateAlsoWhenChosenBeforehand()
    {
        Sprite apple = Art.Foods.Apple;
        Sprite pear = Art.Foods.Pear;
        var image = Session.Scene.AddCanvas("UI").AddUi("Fill", new(200, 200)).Add(new UiImage { Sprite = apple });
        var button = new SelectableButton { ButtonFill = image, SelectedFillSprite = pear, IsSelected = true };
        image.Node.Add(button);
        Session.Step();
        Assert.Same(pear, image.Sprite);
        Tap(middle);
        Assert.False(button.IsSelected);
        Assert.Same(apple, image.Sprite);
    }

    [Fact]
    public void AnOverlayTakesTouchesFromTheFirstStepOfItsFadeToTheFirstOfItsEnd()
    {
        Build(new AnimatableButton());
        var image = Session.Scene.AddCanvas("UI").AddUiFill("Dimmer").Add(new UiImage { Color = Color.Clear, CatchesTouches = false });
        var overlay = image.Node.Add(new BackgroundOverlay { TargetImage = image });
        var taps = 0;
        overlay.OnOverlayClicked += () => taps++;
        Session.Step();
        overlay.EnableOverlay(1);
        Tap(middle);
        Assert.Equal((1, 0), (taps, clicks));
        overlay.DisableOverlay(1);
        Tap(middle);
        Assert.Equal((1, 1), (taps, clicks));
    }

    [Fact]
    public void AHiddenButtonStillCallsBack()
    {
        var button = Build(new AnimatableButton());
        button.Node.Active = false;
        var called = false;
        button.Hide(1, onHideCompleted: () => called = true);
        Assert.True(called);
    }

    [Fact]
    public void APoppedBubbleComesAgainFresh()
    {
        ComponentPool<AnimatableButton> pool = null!;
        pool = new(parent =>
        {
            var bubble = parent.Add("Bubble");
            bubble.Add(new BoxCollider());
            return bubble.Add(new AnimatableButton());
        }, 1, Session.Scene, bubble => bubble.OnClick += () =>
        {
            clicks++;
            DelayedActionsManager.DelayedCall(() => pool.ReturnToPool(bubble), 2);
        });
        var first = pool.GetFromPool();
        Session.Step();
        Tap(middle);
        Tap(middle); // gone by now
        Assert.Equal((1, 0), (clicks, pool.ActiveObjects.Count));
        Assert.Same(first, pool.GetFromPool());
        Session.StepFor(0.3f);
        Assert.Equal(1, first.Node.Scale.X, 3);
        Tap(middle);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void ComesAlongAndGlidesHome()
    {
        var ball = Build(new DraggableWorldObject { ReturnOnRelease = true }, new(0, 0, 2));
        Drag(middle + new Vector2(20, 0), middle + new Vector2(220, 100), release: false);
        Assert.Equal(2, ball.Node.X, 2);
        Assert.Equal(1, ball.Node.Y, 2);
        Assert.Equal(-1, ball.Node.Z, 2);
        Session.Input.Release(middle);
        Session.StepFor(1);
        Assert.Equal(new Vector3(0, 0, 2), ball.Node.WorldPosition);
        Assert.True(ball.IsIdle);
        Assert.Equal(0, clicks);
    }

    /// <summary>Who pulls it out and brings it back has thought better of it.</summary>
    [Theory]
    [InlineData(60, 60, 1)]
    [InlineData(220, 20, 0)]
    public void AFingerThatSlidesHasTapped(float farthest, float end, int expected)
    {
        var apple = Build(new DraggableWorldObject { ReturnOnRelease = true, TapsMaySlide = true });
        Drag(middle, middle + new Vector2(farthest, 0), release: false);
        Session.Input.Move(middle + new Vector2(end, 0));
        Session.StepFor(0.1f);
        Session.Input.Release(middle + new Vector2(end, 0));
        Session.StepFor(1);
        Assert.Equal((expected, true), (clicks, apple.IsIdle));
    }

    /// <summary>A thing that was eaten comes back later, while the finger is still down.</summary>
    [Fact]
    public void HiddenWhileItIsPulledItStaysWhereItIsShownAgain()
    {
        var apple = Build(new DraggableWorldObject());
        Drag(middle, middle + new Vector2(200, 0), release: false);
        apple.Node.Active = false;
        apple.Node.Position = new(-3, 0, 0);
        apple.Node.Active = true;
        Session.StepFor(0.1f);
        Assert.Equal(-3, apple.Node.X, 3);
        Session.Input.Release(middle);
        Session.Step();
        Drag(middle - new Vector2(300, 0), middle, release: false);
        Assert.Equal(0, apple.Node.X, 2);
    }
}
