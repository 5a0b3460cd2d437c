using System.Diagnostics.CodeAnalysis;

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

    private MilestoneActionsController milestoneActionsController = null!;
    private MilestoneActionsController milestoneSkipActionsController = null!;
    private SkipMilestoneFunctionality skipMilestoneFunctionality = null!;
    private bool isStartRequestDetected;
    private bool isInitialized;
    private bool staysCovered;

    /// <summary>The one that was started last in this scene.</summary>
    public static Milestone? CurrentlyActiveMilestone => Session.Current.Get<Latest>().Milestone;

    public required string MilestoneName { get; init; }

    /// <summary>The steps are those below it, in the order of the tree.</summary>
    public required Node MilestoneActionsParent { get; init; }

    public required Node SkipMilestoneActionsParent { get; init; }

    public bool AutoStartMilestone { get; init; } = true;

    /// <summary>None after the last one.</summary>
    public Milestone? NextMilestoneToStart { get; set; }

    /// <summary>Off: this one's end is the end, until somebody starts another.</summary>
    public bool StartNextMilestone { get; init; } = true;

    public bool MilestoneSkipAllowed { get; init; } = true;

    /// <summary>Closes the cover over a skip. The game goes on until it is closed.</summary>
    public bool ShowTransitionScreen { get; init; } = true;

    /// <summary>Opens the cover after a skip, when the next stage has begun.</summary>
    public bool HideTransitionScreen { get; init; } = true;

    public bool EnableSkipButtonAfterSkip { get; init; } = true;

    public MilestoneSkipButtonFinder SkipButtonFinder { get; init; } = new();

    public TransitionScreenManager? TransitionScreen { get; init; }

    /// <summary>The child had played it before it went home: it is only brought in order.</summary>
    public bool IsPlayed { get; set; }

    public event Action? Started;

    public bool IsMilestoneNameExist() => MilestoneName.Length > 0;

    [MemberNotNullWhen(true, nameof(NextMilestoneToStart))]
    public bool IsNextMilestoneSet() => NextMilestoneToStart.Exists();

    public bool IsActionsPlaying() => isInitialized && milestoneActionsController.IsWorking;

    public void StartMilestoneActions()
    {
        if (!isInitialized)
        {
            isStartRequestDetected = true;
            return;
        }
        if (IsActionsPlaying())
        {
            ConsoleLogger.LogWarning($"Milestone actions are already started. Cannot start again {Node.Name}", this);
            return;
        }
        if (IsPlayed)
        {
            IsPlayed = false;
            if (!milestoneSkipActionsController.StartMilestoneActions(() => GoOn()))
                GoOn();
            return;
        }
        Session.Get<Latest>().Milestone = this;
        Started?.Invoke();
        if (!milestoneActionsController.StartMilestoneActions(ActionsCompleted))
            ConsoleLogger.LogError("No actions found to start milestone actions.", this);
        if (!staysCovered)
            Uncover();
    }

    protected override void OnStarted() => Run(Initialize());

    protected override void OnDestroyed()
    {
        if (CurrentlyActiveMilestone == this)
            Session.Get<Latest>().Milestone = null;
        if (isInitialized && SkipButtonFinder.SkipButton is { } button)
            button.CustomButton.OnClick -= Skip;
    }

    // At the end of its first step all others have prepared themselves.
    private IEnumerator<Wait?> Initialize()
    {
        yield return Yielder.EndOfFrame;
        milestoneActionsController = new([.. MilestoneActionsParent.AllBelow<ActionBase>(inactiveToo: true)]);
        milestoneSkipActionsController = new([.. SkipMilestoneActionsParent.AllBelow<ActionBase>(inactiveToo: true)]);
        skipMilestoneFunctionality = new(TransitionScreen);
        isInitialized = true;
        if (MilestoneSkipAllowed && SkipButtonFinder.SkipButton is { } button)
            button.CustomButton.OnClick += Skip;
        if (AutoStartMilestone || isStartRequestDetected)
            StartMilestoneActions();
    }

    private void Skip(CustomButtonUI button)
    {
        if (!IsActionsPlaying() || skipMilestoneFunctionality.IsSkipping)
            return;
        var settings = new SkipMilestoneSettings(SkipButtonFinder.SkipButton, milestoneSkipActionsController, milestoneActionsController, ShowTransitionScreen, EnableSkipButtonAfterSkip);
        skipMilestoneFunctionality.SkipMilestoneRequest(settings, () => GoOn(staysCovered: !HideTransitionScreen));
    }

    private void ActionsCompleted()
    {
        if (!skipMilestoneFunctionality.IsSkipping) // otherwise the cover is closing already, and the skip goes on from there
            GoOn();
    }

    private void GoOn(bool staysCovered = false)
    {
        if (StartNextMilestone && IsNextMilestoneSet())
        {
            NextMilestoneToStart.staysCovered = staysCovered;
            NextMilestoneToStart.StartMilestoneActions();
        }
        else if (!staysCovered)
        {
            Uncover();
        }
    }

    // A stage may have begun behind the cover and open it itself.
    private void Uncover()
    {
        if (TransitionScreen is { OnScreen: true, IsFading: false })
            TransitionScreen.FadeOut();
    }
}
