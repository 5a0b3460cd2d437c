namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>
/// The life of a thing: it comes, waits, hides and rests, again and again, until it is hit. It lies on an object that is always
/// there, as what is hidden has no steps.
/// </summary>
public sealed class ObjectToHitStateMachine : StateMachine
{
    private const float SecondsAfterHand = 1.5f;

    private EmptyState emptyState = null!;
    private double latestHand;
    private bool isAppearAllowed;

    /// <summary>It is out, and waits.</summary>
    public WaitState OnScreenState { get; private set; } = null!;

    public HitState HitState { get; private set; } = null!;

    public static ObjectToHitStateMachine Add(Node place, ObjectToHit thing)
    {
        var onScreen = place.Add(thing.OnScreenSeconds is { } seconds ? new WaitState { WaitType = WaitType.RandomTime, WaitingTimeRange = seconds } : new WaitState { WaitType = WaitType.Forever });
        var machine = place.Add(new ObjectToHitStateMachine { emptyState = place.Add(new EmptyState()), OnScreenState = onScreen, HitState = place.Add(new HitState { ObjectToHit = thing }) });
        var appear = place.Add(thing.OwnLocation is { } own ? new TutorialAppearState { ObjectToHit = thing, ObjectsLocationForTutorial = own } : new AppearState { ObjectToHit = thing });
        var hide = place.Add(new HideState { ObjectToHit = thing });
        var rest = place.Add(new WaitState { WaitType = WaitType.RandomTime, WaitingTimeRange = thing.HiddenSeconds });
        rest.OnStateStarted += thing.BeGone;
        machine.AddAnyTransition(hide, () => !machine.isAppearAllowed && (machine.CurrentState == onScreen || machine.CurrentState == appear));
        machine.AddAnyTransition(machine.HitState, static () => true);
        machine.AddTransition(machine.emptyState, appear, () => machine.isAppearAllowed);
        machine.AddTransition(appear, onScreen, () => !appear.IsStateWorking());
        machine.AddTransition(onScreen, hide, () => !onScreen.IsStateWorking() && !machine.HasJustSeenHand());
        machine.AddTransition(hide, rest, () => !hide.IsStateWorking());
        machine.AddTransition(machine.HitState, rest, () => !machine.HitState.IsStateWorking());
        machine.AddTransition(rest, machine.emptyState, () => !rest.IsStateWorking());
        return machine;
    }

    public void Initialize()
    {
        isAppearAllowed = true;
        if (!IsStarted)
            StartStateMachine(emptyState);
    }

    /// <summary>It hides, and doesn't come out again.</summary>
    public void StopAppear() => isAppearAllowed = false;

    protected override void OnStep()
    {
        if (HintHandManager.IsHinting)
            latestHand = Time.Now;
        base.OnStep();
    }

    // Whoever has watched the hand must not come too late.
    private bool HasJustSeenHand() => latestHand > 0 && Time.Now < latestHand + SecondsAfterHand;
}
