using System.Runtime.CompilerServices;

namespace Wumbles.Game.Tests;

/// <summary>What must hold for every scene: a new one is covered on the day it is listed.</summary>
public sealed class ScenesTests : GameTest
{
    private const float WideMargin = 320; // of a 21:9 window, in virtual pixels
    private const int NarrowedAfter = 25; // seconds: somebody leaves the full screen in the middle of the game

    private readonly Vector2?[] fingers = new Vector2?[2];

    public static TheoryData<string> Names => ScenesWhere(_ => true);

    /// <summary>Those that a child plays to an end.</summary>
    public static TheoryData<string> Games => ScenesWhere(entry => entry.Home != SceneHome.Build);

    /// <summary>Every activity at each of its difficulties, three times.</summary>
    public static TheoryData<ActivityName, int, int> Visits
    {
        get
        {
            using var session = new Session();
            var visits = new TheoryData<ActivityName, int, int>();
            foreach (var data in ActivityCatalogue.Make().Select(activity => activity.Data))
            {
                var steps = data.DifficultyDataset?.DifficultyData ?? [new()]; // places for free play have no levels
                foreach (var level in steps.Select(step => Math.Max(step.CompletedLevelsThreshold, 1)).Distinct())
                {
                    for (var seed = 1; seed <= 3; seed++)
                        visits.Add(data.ActivityName, level, seed);
                }
            }
            return visits;
        }
    }

    private void Open(string name)
    {
        Start.Services(Session);
        SceneLoader.LoadScene(SceneList.Find(name)!.Scene);
        Assert.True(Session.StepUntil(() => Session.SceneName == name && Session.Scene.IsAwake, 5));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void NothingIsMissing(string name)
    {
        Start.Services(Session);
        var scene = Session.Scene.Add(name);
        SceneList.Find(name)!.Build(scene);
        Assert.Empty(SceneCheck.Faults(scene));
        Assert.Empty(Errors);
    }

    [Theory]
    [MemberData(nameof(Visits))]
    public void ARobotReachesTheEnd(ActivityName name, int level, int seed)
    {
        using var session = new Session(new() { Seed = seed });
        var late = new LatePictures(session);
        var clothes = new LooseClothes(session);
        var lines = new AskedLines(session);
        session.Screen.Margin = new(WideMargin, 0);
        var scene = OpenCard(session, name, level);
        Assert.True(session.StepUntil(() => session.SceneName == scene && session.Scene.IsAwake, 5), $"{scene} didn't open.");
        if (session.Scene.GetBelow<IActivityVisit>() is { } visit)
            Assert.Equal(level, visit.CurrentLevel);
        var fault = new Robot(session, seed, Step).Play(600);
        Assert.True(fault == null, fault);
        if (session.Scene.GetBelow<EndScreen>() != null)
            Assert.True(session.Input.IdleSeconds > 1.5f, $"The end screen came {session.Input.IdleSeconds:0.0} s after the last touch. Leave more than 1.5 s to see what was made.");
        if (session.Scene.GetBelow<IActivityVisit>() is { } won && won.CurrentLevel > level)
            Assert.True(session.StepUntil(() => session.Scene.GetBelow<IActivityVisit>() is { HasEnded: false, IsInitialized: true } || session.SceneName == nameof(Scenes.MainMenu), 25), "The next level doesn't open.");
        Assert.Empty(ErrorsOf(session));
        Assert.Empty(late.Names);
        Assert.Empty(clothes.Found);
        Assert.Empty(lines.MissingIn(name, level));

        void Step()
        {
            late.Step();
            clothes.Look();
            lines.Listen();
            if (session.Clock.Step == NarrowedAfter * Clock.StepsPerSecond)
                session.Screen.Margin = default;
        }
    }

    /// <summary>Small children tap everywhere, with several fingers, and pull at everything.</summary>
    [Theory]
    [MemberData(nameof(Games))]
    public void AMonkeyBreaksNothing(string name)
    {
        const float GameMinutes = 2;
        Open(name);
        var random = new Random(7);
        for (var steps = GameMinutes * 60 * Clock.StepsPerSecond; steps > 0 && Session.SceneName == name; steps--)
        {
            // Out through the menu would be right, but then there is nothing left to break.
            foreach (var buttons in Session.Scene.AllBelow<ILeadsOut>())
                buttons.AreButtonsInteractive = false;
            if (random.Next(3) == 0)
                Wiggle(random);
            Session.Step();
        }
        Assert.Empty(Errors);
        foreach (var buttons in Session.Scene.AllBelow<ILeadsOut>())
            buttons.AreButtonsInteractive = true;
        for (var finger = 0; finger < fingers.Length; finger++)
            Session.Input.Release(default, finger);
        Session.StepFor(0.1f);
        if (Session.SceneName == name) // else the monkey has played it to its end
            Play();
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void WhatIsTouchedOnItsWayHomeFliesOn(string name)
    {
        Open(name);
        var catcher = new Catcher(Session);
        var fault = new Robot(Session, step: catcher.Step).Play(600);
        Assert.Empty(catcher.Hanging);
        Assert.True(fault == null, fault);
        Assert.Empty(Errors);
    }

    /// <summary>Where files are missing, one plays on in silence.</summary>
    [Theory]
    [MemberData(nameof(Games))]
    public void ItCanBeWonWithoutAnyRecording(string name)
    {
        if (name == nameof(Scenes.Sandbox))
            return; // there a robot is done once it has heard enough
        var content = Directory.CreateTempSubdirectory("wumbles-").FullName;
        foreach (var folder in Directory.GetDirectories(Session.Options.ContentFolder).Where(static folder => Path.GetFileName(folder) is not ("voice" or "sounds")))
            Directory.CreateSymbolicLink(Path.Combine(content, Path.GetFileName(folder)), folder);
        using (var session = new Session(new() { ContentFolder = content }))
        {
            Start.Services(session);
            SceneLoader.LoadScene(SceneList.Find(name)!.Scene);
            Assert.True(session.StepUntil(() => session.SceneName == name && session.Scene.IsAwake, 5));
            Assert.Null(new Robot(session).Play(600));
        }
        Directory.Delete(content, recursive: true);
    }

    /// <summary>Or an evening with all games would fill it.</summary>
    [Theory]
    [MemberData(nameof(Games))]
    public void AGameThatIsOverLeavesTheMemory(string name)
    {
        var game = Leave(name);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(game.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference Leave(string name)
    {
        Open(name);
        new Robot(Session).Play(20);
        var game = new WeakReference(Session.Scene);
        SceneLoader.LoadScene(Scenes.MainMenu);
        Assert.True(Session.StepUntil(() => Session.SceneName == "MainMenu" && Session.Scene.IsAwake, 5));
        Session.StepFor(5);
        Session.Draw(new()); // looks anew at what there is
        return game;
    }

    private void Play()
    {
        var fault = new Robot(Session).Play(600);
        Assert.True(fault == null, fault);
    }

    // Whoever lets go elsewhere touches nothing, so most are taps, and some are meant for something.
    private void Wiggle(Random random)
    {
        var finger = random.Next(8) == 0 ? 1 : 0;
        var place = Somewhere(random);
        if (fingers[finger] is { } at && random.Next(3) > 0)
        {
            Session.Input.Release(at, finger);
            fingers[finger] = null;
            return;
        }
        if (fingers[finger] == null)
            Session.Input.Press(place, finger);
        else
            Session.Input.Move(place, finger);
        fingers[finger] = place;
    }

    private Vector2 Somewhere(Random random)
    {
        var touches = new List<RobotTouch>();
        if (random.Next(3) == 0)
        {
            foreach (var part in Session.Scene.AllBelow<IOffersTouches>().Where(part => part is Component { IsActiveAndEnabled: true }))
                part.OfferTouches(touches);
        }
        return touches.Count > 0 ? random.Pick(touches).From : new(random.Next(1920), random.Next(1080));
    }
}
