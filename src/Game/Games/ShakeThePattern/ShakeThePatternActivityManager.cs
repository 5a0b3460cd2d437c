using Wumbles.Engine.Testing;

namespace Activities.ShakeThePattern;

/// <summary>At the slushie bar, each Wumble wishes for a drink of three layers.</summary>
public sealed class ShakeThePatternActivityManager : BaseActivityController<ShakeThePatternActivityData>, IOffersTouches
{
    private const int CleverTouches = 6; // for each one that isn't
    private const float AmbienceVolume = 0.5f;
    private const float FirstHintSeconds = 1.5f;
    private const float AfterSpillSeconds = 4.5f; // and the hand needs a moment
    private const int MistakesForHelp = 2;

    private IdleHint hint = null!;
    private bool isTouched;
    private float reached;
    private int wrongLayers; // since the bar has moved

    public SlushInteractionManager SlushInteractionManager { get; set; } = null!;

    private WumbleCloudNotification Cloud => SlushInteractionManager.NotificationCupSlushHolder;

    private CupSlushHolder Cup => SlushInteractionManager.CupSlushHolder;

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (HasEnded || SlushInteractionManager.NextMove() is not { } next)
            return;
        for (var i = 0; i < CleverTouches; i++)
            touches.Add(next.Goal == null ? RobotTouch.Tap(next.What) : RobotTouch.Drag(next.What, next.Goal));
        touches.Add(RobotTouch.Tap(Session.Random.Pick(SlushInteractionManager.Dispensers).Knob.Node));
        touches.Add(RobotTouch.Drag(Cup.Node, Session.Random.Pick(Cup.CupSnap.CupSlots).Node));
    }

    protected override void Initialize()
    {
        base.Initialize();
        SlushInteractionManager.HideAll();
        Cup.OnAnyInteractionComplete += HideHints;
        foreach (var dispenser in SlushInteractionManager.Dispensers)
            dispenser.OnDispenserClick += _ => HideHints();
        SlushInteractionManager.OnPoured += HandlePoured;
        SlushInteractionManager.OnSpilled += () => Run(ShowMoveAfterSpill());
        SlushInteractionManager.OnServed += HandleServed;
        SlushInteractionManager.OnSuccess += HandleActivityEnd;
        hint = Node.Add(new IdleHint
        {
            Target = () => SlushInteractionManager.NextMove() is { } next ? [next.What] : [],
            Goal = _ => SlushInteractionManager.NextMove()?.Goal,
            Remind = Remind,
            IsEnabled = false,
        });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        SoundType.Ambience.Play(Node, loop: true, AmbienceVolume);
        SlushInteractionManager.PlayIntroAnimations();
        NarrationRequests.AnnouncePart(0, () => NarrationRequests.AnnouncePart(1));
        Run(ShowHints());
    }

    private void Remind()
    {
        SlushInteractionManager.Wumble.Beckon();
        Cloud.Recall();
        var goal = SlushInteractionManager.NextMove()?.Goal;
        var line = goal == SlushInteractionManager.Wumble.Node ? "ServeReminder" : goal == SlushInteractionManager.Bin.Node ? "BinReminder" : "Reminder";
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.ShakeThePattern, line));
    }

    // During a show nobody hesitates.
    protected override void OnStep()
    {
        if (hint.IsEnabled == SlushInteractionManager.IsWumbleWaiting)
            return;
        hint.IsEnabled = SlushInteractionManager.IsWumbleWaiting;
        LeadOn();
    }

    /// <summary>Who only guesses would never see more than the way to the bin.</summary>
    private void LeadOn()
    {
        if (hint.IsEnabled && wrongLayers >= MistakesForHelp)
            hint.LeadOn();
    }

    private IEnumerator<Wait?> ShowHints()
    {
        yield return Wait.Seconds(FirstHintSeconds);
        if (isTouched)
            yield break;
        Cup.AnimateOutline();
        ShowFirstMove();
    }

    /// <summary>For those who are here for the first time. Who then still hesitates gets the usual hint.</summary>
    private void ShowFirstMove()
    {
        if (SlushInteractionManager.NextMove() is not { } next)
            return;
        var name = ActivityData!.ActivityName;
        if (next.Goal == null)
            HintHandManager.HintTap(next.What, times: 3, onComplete: HintHandManager.HideAllHints, activityName: name);
        else
            HintHandManager.HintSwipe(MiddleOf(next.What), MiddleOf(next.Goal), 0.5f, 0.5f, onComplete: HintHandManager.HideAllHints, activityName: name);

        static Vector3 MiddleOf(Node node) => node.WorldPosition + new Vector3(0, 1.2f, 0);
    }

    /// <summary>That the cup can be pulled is what a beginner doesn't know.</summary>
    private IEnumerator<Wait?> ShowMoveAfterSpill()
    {
        while (Session.Input.Touches.Count > 0)
            yield return null; // the finger that did it
        for (var seconds = 0f; seconds < AfterSpillSeconds || !SlushInteractionManager.IsOpen; seconds += Time.Delta)
        {
            if (Session.Input.Touches.Count > 0)
                yield break;
            yield return null;
        }
        hint.ShowNow();
    }

    private void HideHints()
    {
        if (isTouched)
            return;
        isTouched = true;
        Cup.StopAnimatingOutline();
        HintHandManager.HideAllHints();
    }

    private void HandlePoured(bool isRight)
    {
        if (!isRight)
        {
            hint.NoteMistake();
            wrongLayers++;
            return;
        }
        hint.NoteProgress();
        Reach((int)Cup.CurrentSlotFillAmount / (SlushieCup.LayersCount + 1f));
        LeadOn();
    }

    /// <summary>The bar moves on with each right layer, and never back where a drink has to be made anew.</summary>
    private void Reach(float shareOfDrink)
    {
        var share = (SlushInteractionManager.DrinksServed + shareOfDrink) / SlushInteractionManager.Guests.Count;
        if (share > reached)
            (reached, wrongLayers) = (share, 0);
        UpdateProgress(reached);
    }

    private void HandleServed(bool isRight)
    {
        if (!isRight)
        {
            NarrationRequests.GiveNegativeFeedback(onComplete: () => NarrationRequests.AnnouncePart(1)); // and so one learns: bottom first
            return;
        }
        hint.NoteProgress();
        Reach(0);
        NarrationRequests.GivePositiveFeedback();
    }

    private void HandleActivityEnd()
    {
        HintHandManager.SaveHintsShown(ActivityData!.ActivityName, true);
        EndActivitySuccess();
    }
}
