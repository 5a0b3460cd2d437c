/*
 * Plays short made-up films through SkeletalCutscenesManager and checks when they end, what is
 * narrated and which data reaches them. Shoot describes a film, Add builds the films below one
 * root and initializes their manager, and each test then steps the session to chosen moments. The
 * constructor answers narration requests at once and notes them in told, while completed counts
 * the calls of the end callback. Expected times follow from the film's four seconds and its two
 * calls for a line, at one and two seconds.
 */
using Cutscenes;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Shell.Cutscenes;

public sealed class CutsceneTests : GameTest
{
    private readonly List<string> told = [];
    private int completed;

    /// <summary>
    /// Calling onComplete at once makes a line take no time, so narration cannot hold up a film. A
    /// request without a sound is noted as an empty name and would still show up in the counts.
    /// </summary>
    public CutsceneTests() => NarrationRequests.OnNarrationRequest += (sound, _, onComplete) =>
    {
        told.Add(sound?.Name ?? "");
        onComplete?.Invoke();
    };

    /// <summary>
    /// Keeps what it was given for the tests to read. It takes int data only, so injecting a string
    /// has to be reported as an error.
    /// </summary>
    private sealed class Film : CutsceneObjectBase, IDataInjector<int>, ISkeletonSkinInjector<string>
    {
        public int Data { get; private set; }

        public string? Skin { get; private set; }

        public void InjectData(int data) => Data = data;

        public void SetSkins(string skinNames) => Skin = skinNames;
    }

    /// <summary>
    /// The films must exist before the manager that lists them, and the root is woken before
    /// Initialize. Films run in the order of the arguments.
    /// </summary>
    private SkeletalCutscenesManager Add(params Func<Node, CutsceneObjectBase>[] films)
    {
        var root = Session.Scene.Add("Cutscenes");
        var manager = root.Add(new SkeletalCutscenesManager { Cutscenes = [.. films.Select(film => film(root.Add("Film")))] });
        root.Wake();
        manager.Initialize();
        return manager;
    }

    /// <summary>Four seconds in which something moves, with two moments for a line.</summary>
    private static Func<Node, CutsceneObjectBase> Shoot(CutsceneType type, float endCallbackOffset = 0, bool forcePlay = false) => node =>
    {
        // Made before the film because both the film and the calls inside its clip need this same
        // object.
        var callbacks = node.Add(new CutsceneCallbacks());
        // The two parts of the clip run side by side: the move lasts the full 4 seconds, while the
        // sequence calls for a line at 1 s and at 2 s and is then over.
        return node.Add(new Film
        {
            Type = type,
            EndCallbackOffset = endCallbackOffset,
            ForcePlayNarration = forcePlay,
            CutsceneCallbacks = callbacks,
            Animator = node.Add(new TimelinePlayer()),
            CutsceneStartClip = new("Film", Motion.Together(
                node.MoveXTo(10, 4, Ease.Linear),
                Motion.Sequence(Motion.Pause(1), Motion.Call(callbacks.PlayNarratorSound), Motion.Pause(1), Motion.Call(callbacks.PlayNarratorSound)))),
        });
    };

    private static CutsceneNarratorData[] Hello => [new(SoundClip.Get("sounds/Pop01"))];

    [Fact]
    public void TheGameGoesOnAMomentBeforeTheFilmEnds()
    {
        // With an offset of 0.5 the end is announced at 4 - 0.5 = 3.5 s. So it is still open at
        // 3.4 s, announced at 3.6 s with the film still showing, and the film is gone at 4.1 s.
        var manager = Add(Shoot(CutsceneType.Intro, endCallbackOffset: 0.5f));
        var film = manager.Cutscenes[0];
        Assert.False(film.IsActive);
        manager.TryAddNarratorDataToCutscene(CutsceneType.Intro, Hello);
        manager.BeginNextCutscene(() => completed++);
        Session.StepFor(3.4f);
        Assert.Equal((0, true), (completed, film.IsActive));
        Assert.Equal(["sounds/Pop01"], told); // the second moment has no line
        Session.StepFor(0.2f);
        Assert.Equal((1, true), (completed, film.IsActive));
        Session.StepFor(0.5f);
        Assert.Equal((1, false), (completed, film.IsActive));
    }

    [Fact]
    public void SkippingEndsItOnce()
    {
        var manager = Add(Shoot(CutsceneType.Intro), Shoot(CutsceneType.Outro));
        manager.SkipCurrentCutscene(); // nothing runs yet
        manager.BeginNextCutscene(() => completed++);
        Session.StepFor(1);
        manager.SkipCurrentCutscene();
        Assert.Equal((1, false), (completed, manager.Cutscenes[0].IsActive));
        // The film would move on for three more seconds if skipping merely hid it. An unchanged
        // place after 5 s shows that its motion has stopped as well.
        var place = manager.Cutscenes[0].Node.X;
        manager.SkipCurrentCutscene();
        Session.StepFor(5);
        Assert.Equal(1, completed);
        Assert.Equal(place, manager.Cutscenes[0].Node.X);
        Assert.Empty(told);
    }

    /// <summary>The end of one cutscene is where an activity begins the next.</summary>
    [Fact]
    public void OneFollowsTheOther()
    {
        var manager = Add(Shoot(CutsceneType.Intro), Shoot(CutsceneType.Outro));
        // The second film begins inside the end callback of the first, so the manager must be done
        // with the first before it calls back. At 4.2 s the second has run for about 0.2 s, and by
        // 8.2 s it is over.
        manager.BeginNextCutscene(() => manager.BeginNextCutscene(() => completed++));
        Session.StepFor(4.2f);
        Assert.Equal((false, true, 0), (manager.Cutscenes[0].IsActive, manager.Cutscenes[1].IsActive, completed));
        Session.StepFor(4);
        Assert.Equal(1, completed);
        // Both films are used up. Beginning once more neither starts one again nor calls back, so
        // the count stays at 1.
        manager.BeginNextCutscene(() => completed++);
        Session.StepFor(5);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void LeavingStopsTheStory()
    {
        var manager = Add(Shoot(CutsceneType.Intro));
        manager.TryAddNarratorDataToCutscene(CutsceneType.Intro, Hello);
        manager.BeginNextCutscene(() => completed++);
        Session.StepFor(0.5f);
        // Stopped at 0.5 s, before the first call for a line at 1 s. Unlike a skip, this must not
        // report an end, and a skip that comes afterwards must not do so either.
        manager.DisableAllCutscenes();
        manager.SkipCurrentCutscene();
        Session.StepFor(5);
        Assert.Equal(0, completed);
        Assert.Empty(told);
    }

    /// <summary>Told on the first run, silent when the activity starts again, told anew after the child has left.</summary>
    [Theory]
    [InlineData(false, 1, 2)]
    [InlineData(true, 2, 3)]
    public void LinesAreToldOncePerVisit(bool forcePlay, int afterRestart, int afterLeaving)
    {
        PlayIntro();
        Assert.Single(told);
        // PlayIntro makes a new manager each time, so the memory of told lines has to outlive a
        // manager. Without forcePlay the counts run 1, 1, 2, with it 1, 2, 3.
        var manager = PlayIntro();
        Assert.Equal(afterRestart, told.Count);
        manager.ClearCutsceneNarrationTracker();
        PlayIntro();
        Assert.Equal(afterLeaving, told.Count);

        SkeletalCutscenesManager PlayIntro()
        {
            var manager = Add(Shoot(CutsceneType.Intro, forcePlay: forcePlay));
            manager.TryAddNarratorDataToCutscene(CutsceneType.Intro, Hello);
            manager.BeginNextCutscene(null);
            Session.StepFor(5);
            return manager;
        }
    }

    [Fact]
    public void CutscenesAreToldWhatTheyShow()
    {
        var manager = Add(Shoot(CutsceneType.Intro), Shoot(CutsceneType.Intro), Shoot(CutsceneType.Outro));
        manager.InjectDataToAllCutscenes(7);
        manager.SetCutsceneSkeletonSkins("Cake");
        var films = manager.Cutscenes.Cast<Film>().ToArray();
        Assert.Equal([7, 0, 7], films.Select(film => film.Data)); // by kind, only the first one is found
        Assert.All(films, film => Assert.Equal("Cake", film.Skin));
        Assert.Empty(Errors);
        // Each call adds one error: the film of this kind takes no string, and no film of kind
        // Gameplay was added. The earlier check for no errors shows that the injections above were
        // accepted.
        manager.TryInjectDataToCutscene(CutsceneType.Outro, "text");
        manager.TryInjectDataToCutscene(CutsceneType.Gameplay, 7);
        Assert.Equal(["Cutscene of type Outro doesn't implement IDataInjector<String> interface", "Cutscene of type Gameplay not found"], Errors);
    }
}
