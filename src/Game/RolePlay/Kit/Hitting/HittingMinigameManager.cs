/*
 * Runs a round of hitting in two stages that share one count of hits. StartMinigame brings out the
 * tutorial's things, and CountHit, called by the things through OnHit, swaps them for the others
 * once each was hit. When the count reaches TimesToHit, a delayed routine ends the round through
 * MinigameCompleted. Stopping or autocompleting hides everything and cancels that routine.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>
/// Things come out, and the child hits them. The tutorial's come first and wait; when each was hit once, the others take turns.
/// </summary>
public sealed class HittingMinigameManager : MinigameManagerBase
{
    private Routine? ending;
    private bool isTutorialActive;

    public int TimesToHit { get; init; } = 5;

    /// <summary>Seconds from the last hit to the end.</summary>
    public float CompletedDelay { get; init; } = 1;

    public IReadOnlyList<ObjectToHit> ObjectsToHit { get; init; } = [];

    public required IReadOnlyList<ObjectToHit> TutorialObjectsToHit { get; init; }

    public required HammerController Hammer { get; init; }

    public int DetectedHitsAmount { get; private set; }

    public event Action<ObjectToHit>? OnObjectHit;

    /// <summary>Each of its things was hit once. Now the others come.</summary>
    public event Action? OnTutorialCompleted;

    public override IEnumerable<ChildsTurnAction.Chance> Chances =>
        TutorialObjectsToHit.Concat(ObjectsToHit).Where(static thing => thing.IsOut).Select(static thing => new ChildsTurnAction.Chance(thing.Node));

    public override void StartMinigame()
    {
        DetectedHitsAmount = 0;
        isTutorialActive = true;
        foreach (var thing in TutorialObjectsToHit)
            thing.StartObject();
        base.StartMinigame();
    }

    public override void StopMinigame()
    {
        HideAll();
        base.StopMinigame();
    }

    public override void AutocompleteMinigame()
    {
        if (IsStarted)
            StopMinigame(); // or its bar would stay
        else
            HideAll();
        base.AutocompleteMinigame();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsStarted)
            touches.AddRange(TutorialObjectsToHit.Concat(ObjectsToHit).Where(static thing => thing.IsOut).Select(thing => RobotTouch.Tap(
                Session.MainCamera!.WorldToScreen(ChildsTurnAction.Middle(thing.Node)), thing.Node.Path)));
    }

    protected override void OnCreated()
    {
        foreach (var thing in TutorialObjectsToHit.Concat(ObjectsToHit))
        {
            // Wired up here and not in StartMinigame: after a second start, each hit would
            // otherwise count twice.
            thing.Hammer = Hammer;
            thing.OnHit += CountHit;
        }
    }

    protected override void MinigameCompleted()
    {
        StopMinigame();
        base.MinigameCompleted();
    }

    private void CountHit(ObjectToHit thing)
    {
        if (!IsStarted)
            return;
        DetectedHitsAmount++;
        NoteProgress();
        // Handlers already read the new DetectedHitsAmount, but the tutorial's end comes only
        // after them.
        OnObjectHit?.Invoke(thing);
        // Hits on the same thing count towards TimesToHit but don't end the tutorial: with two
        // things, three hits on the first make the count 3, and the second must still be hit.
        if (isTutorialActive && TutorialObjectsToHit.All(static known => known.HitsAmount > 0))
            CompleteTutorial();
        // Equal, not "at least": things can still be hit during CompletedDelay, and with
        // TimesToHit at 5 a sixth hit must not schedule a second end.
        if (DetectedHitsAmount == TimesToHit)
            ending = WaitAndDo.Wait(CompletedDelay, MinigameCompleted);
    }

    private void CompleteTutorial()
    {
        // Without this, a later hit could find the tutorial's condition still met and start the
        // others anew.
        isTutorialActive = false;
        foreach (var thing in TutorialObjectsToHit)
            thing.StopObject();
        foreach (var thing in ObjectsToHit)
            thing.StartObject();
        OnTutorialCompleted?.Invoke();
    }

    private void HideAll()
    {
        // An end that is still waiting would otherwise complete a game that was stopped, or one
        // started again since.
        WaitAndDo.Stop(ending);
        isTutorialActive = false;
        foreach (var thing in TutorialObjectsToHit.Concat(ObjectsToHit))
            thing.StopObject();
    }
}
