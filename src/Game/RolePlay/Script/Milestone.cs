namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A stage of a scene. It ends with its last step, or by the skip button: then other steps bring the scene into the state in
/// which the stage would have left it. The next stage follows in both cases.
/// </summary>
public sealed class Milestone : Component
{
    private sealed class Latest
    {
        public Milestone? Milestone;
    }

    private MilestoneActionsController actions = null!;
    private MilestoneActionsController skipActions = null!;
    private bool isStartRequested;
    private bool isInitialized;
    private bool isSkipping;

    /// <summary>The one that was started last in this scene.</summary>
    public static Milestone? CurrentlyActiveMilestone => Session.Current.Get<Latest>().Milestone;

    public required string MilestoneName { get; init; }

    /// <summary>The steps are those below it, in the order of the tree.</summary>
    public required Node MilestoneActionsParent { get; init; }

    public required Node SkipMilestoneActionsParent { get; init; }

    public bool AutoStartMilestone { get; init; }

    /// <summary>None after the last one.</summary>
    public Milestone? NextMilestoneToStart { get; set; }

    public MilestoneSkipButton? SkipButton { get; init; }

    /// <summary>Covers the scene while it is brought in order after a skip.</summary>
    public TransitionScreenController? TransitionScreen { get; init; }

    /// <summary>The child had played it before it went home: it is only brought in order.</summary>
    public bool IsPlayed { get; set; }

    public event Action? Started;

    public bool IsActionsPlaying() => actions.IsWorking;

    public void StartMilestoneActions()
    {
        if (!isInitialized)
        {
            isStartRequested = true;
            return;
        }
        if (actions.IsWorking)
        {
            ConsoleLogger.LogWarning($"Milestone actions are already started. Cannot start again {Node.Name}");
            return;
        }
        if (IsPlayed)
        {
            IsPlayed = false;
            BringInOrder();
            return;
        }
        Session.Get<Latest>().Milestone = this;
        Started?.Invoke();
        SkipButton?.SetButtonInteractable(true);
        if (!actions.StartMilestoneActions(ActionsCompleted))
            ConsoleLogger.LogError($"No actions found to start milestone actions. Error source: {Node.Path}");
        Uncover();
    }

    protected override void OnStarted() => Run(Initialize());

    protected override void OnDestroyed()
    {
        if (CurrentlyActiveMilestone == this)
            Session.Get<Latest>().Milestone = null;
        if (SkipButton != null)
            SkipButton.OnClick -= Skip;
    }

    // At the end of its first step all others have prepared themselves.
    private IEnumerator<Wait?> Initialize()
    {
        yield return Yielder.EndOfFrame;
        actions = new([.. MilestoneActionsParent.AllBelow<ActionBase>(inactiveToo: true)]);
        skipActions = new([.. SkipMilestoneActionsParent.AllBelow<ActionBase>(inactiveToo: true)]);
        isInitialized = true;
        if (SkipButton != null)
            SkipButton.OnClick += Skip;
        if (AutoStartMilestone || isStartRequested)
            StartMilestoneActions();
    }

    private void ActionsCompleted()
    {
        if (!isSkipping) // otherwise the cover is closing already, and the skip goes on from there
            StartNextMilestone();
    }

    private void StartNextMilestone()
    {
        if (NextMilestoneToStart.Exists())
            NextMilestoneToStart.StartMilestoneActions();
        else
            Uncover();
    }

    // After a skip the cover is closed. A stage may begin behind it and open it itself.
    private void Uncover()
    {
        if (TransitionScreen is { OnScreen: true, IsFading: false })
            TransitionScreen.FadeTransitionScreen(TransitionScreenFadeType.FadeOut);
    }

    private void Skip(CustomButtonUI button)
    {
        if (!actions.IsWorking || isSkipping)
            return;
        isSkipping = true;
        button.SetButtonInteractable(false);
        if (TransitionScreen != null)
            TransitionScreen.FadeTransitionScreen(TransitionScreenFadeType.FadeIn, SkipNow);
        else
            SkipNow();
    }

    private void SkipNow()
    {
        actions.StopMilestoneActions();
        BringInOrder();
    }

    private void BringInOrder()
    {
        if (!skipActions.StartMilestoneActions(SkipActionsCompleted))
            SkipActionsCompleted(); // nothing to bring in order
    }

    private void SkipActionsCompleted()
    {
        isSkipping = false;
        StartNextMilestone();
    }
}
