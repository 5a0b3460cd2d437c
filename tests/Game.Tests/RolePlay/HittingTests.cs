using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Wumbles.Game.Tests;

public sealed class HittingTests : GameTest
{
    private readonly HittingMinigameManager game;
    private readonly List<float> progress = [];
    private int completions;

    public HittingTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var places = Session.Scene.Add("Places");
        var locations = places.Add(new ObjectsToHitLocations { HitLocations = [places.Add("Left", new(-4, 0, 0)), places.Add("Right", new(4, 0, 0))] });
        var hammer = Session.Scene.Add("Hammer");
        hammer.Add(new SpriteRenderer());
        game = Session.Scene.Add("Game").Add(new HittingMinigameManager
        {
            Hammer = hammer.Add(new HammerController()),
            TutorialObjectsToHit = [Add(null)],
            ObjectsToHit = [Add((1, 2)), Add((1, 2))],
        });
        game.OnMinigameCompleted += () => completions++;
        game.Node.Add(new HittingProgressBarInfoProvider { MinigameManager = game }).OnProgressUpdated += progress.Add;
        Session.StepFor(0.1f);

        ObjectToHit Add(Span? seconds)
        {
            var thing = Session.Scene.Add("Thing");
            thing.Add(new CircleCollider { Radius = 1 });
            return thing.Add(new ObjectToHit { Locations = locations, OnScreenSeconds = seconds });
        }
    }

    [Fact]
    public void ASecondRoundIsLikeTheFirst()
    {
        for (var round = 1; round <= 2; round++)
        {
            progress.Clear();
            game.StartMinigame();
            Assert.True(Session.StepUntil(HitAll, 60));
            Assert.Equal(round, completions);
            Assert.Equal([0, 0.2f, 0.4f, 0.6f, 0.8f, 1], progress.Distinct());
            Session.StepFor(3);
        }
    }

    [Fact]
    public void NothingComesOutAfterASkipInTheTutorial()
    {
        var isBarThere = false;
        game.Get<HittingProgressBarInfoProvider>()!.OnMinigameWorkingStateChanged += isWorking => isBarThere = isWorking;
        game.StartMinigame();
        Assert.True(isBarThere);
        Session.StepFor(1);
        game.AutocompleteMinigame();
        Assert.False(isBarThere);
        Session.StepFor(5);
        Assert.DoesNotContain(Session.Scene.AllBelow<ObjectToHit>(), thing => thing.IsOut);
        Assert.Equal(0, completions);
    }

    [Fact]
    public void NobodyIsHitBeforeItIsSeen()
    {
        var first = game.TutorialObjectsToHit[0];
        game.StartMinigame();
        Assert.True(Session.StepUntil(() => first.Node.Active, 3));
        foreach (var hits in new[] { 0, 1 })
        {
            Tap(Session.MainCamera!.WorldToScreen(first.Node.WorldPosition));
            Session.StepFor(1);
            Assert.Equal(hits, first.HitsAmount);
        }
    }

    /// <summary>It was still there for the finger, so it must be there for the hammer.</summary>
    [Fact]
    public void WhatIsTouchedWhileItHidesIsHit()
    {
        game.StartMinigame();
        Assert.True(Session.StepUntil(() => game.ObjectsToHit.Any(thing => thing.IsOut) || HitAll(), 10));
        var thing = game.ObjectsToHit.First(thing => thing.IsOut);
        Session.StepFor(0.5f);
        Assert.True(Session.StepUntil(() => thing.Node.Scale.Y != 1, 5));
        Tap(Session.MainCamera!.WorldToScreen(thing.Node.WorldPosition));
        Session.StepFor(0.3f);
        Assert.Equal(1, thing.HitsAmount);
        Assert.True(thing.Node.Active);
    }

    private bool HitAll()
    {
        var touches = new List<RobotTouch>();
        game.OfferTouches(touches);
        if (touches.Count > 0)
            Tap(touches[0].From);
        return !game.IsStarted;
    }
}
