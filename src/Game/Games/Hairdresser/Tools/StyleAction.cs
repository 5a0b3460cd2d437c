using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// The child does to the hair what it likes, in any order, until it presses the green button. Who waits for an idea gets the next
/// sensible one.
/// </summary>
public sealed class StyleAction : ChildsTurnAction
{
    private const float BeckonEvery = 3.5f;
    private const float WorkPause = 9; // between two remarks

    private readonly HashSet<ISalonWork> explained = [];
    private ISalonWork? suggested;
    private int linesSaid;
    private double latestRemark;
    private float untilBeckon = BeckonEvery;

    /// <summary>In the order in which a hairdresser would do it.</summary>
    public required IReadOnlyList<ISalonWork> Works { get; init; }

    /// <summary>By these the guest is tickled.</summary>
    public required IReadOnlyList<ISalonWork> Tickling { get; init; }

    /// <summary>Comes with the first thing that is done.</summary>
    public required CustomButtonUI Done { get; init; }

    /// <summary>It would be next, and no finger is on the screen.</summary>
    public event Action<ISalonWork>? Suggested;

    public event Action? Tickled;

    /// <summary>One of them has been done for the first time.</summary>
    public event Action<ISalonWork>? WorkDone;

    public override IEnumerable<Chance> Chances => [ToDo is { } work ? new(work.Chance.Thing, work.Chance.Goal) : new(Done.Node)];

    // Whoever has left the first tools alone isn't sent back to them.
    private ISalonWork? ToDo
    {
        get
        {
            // Asked in each step: nothing is allocated for it.
            var isAtHand = false;
            for (var i = 0; i < Works.Count; i++)
            {
                isAtHand |= Works[i].IsAtHand;
                if (isAtHand && !Works[i].IsFinished)
                    return Works[i];
            }
            return null;
        }
    }

    public override void StartAction()
    {
        base.StartAction();
        Say("GuestHello", Introduce);
    }

    public override void StopAction()
    {
        base.StopAction();
        Done.IsShown = false;
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        if (ToDo is not { } work)
            touches.Add(RobotTouch.Tap(Done.Node));
        else if (work.IsAtHand)
            work.OfferTouches(touches);
    }

    /// <summary>The hand has come.</summary>
    public void Remind()
    {
        if (ToDo is { } work)
            Say($"{work.Line}Reminder");
        else
            Say("DecorateFinish");
    }

    /// <summary>The guest may go.</summary>
    public void ShowDone() => Done.IsShown |= IsWorking;

    protected override void OnCreated()
    {
        Done.Node.Active = false;
        Done.OnClick += _ => Finish();
        foreach (var work in Works)
        {
            work.Taken += Explain;
            work.Progressed += Remark;
            work.Finished += Praise;
        }
    }

    protected override void OnStep()
    {
        if (!IsWorking || Session.Input.Touches.Count > 0 || ToDo is not { } work)
            return;
        if (work != suggested)
            Suggested?.Invoke(suggested = work);
        if ((untilBeckon -= Time.Delta) > 0)
            return;
        untilBeckon = BeckonEvery;
        work.Beckon();
    }

    private void Finish()
    {
        if (!IsWorking)
            return;
        Done.IsShown = false;
        ActionCompleted();
    }

    private void Introduce()
    {
        if (!IsWorking)
            return;
        if (ToDo is not { } work)
            Say("DecorateFinish");
        else if (explained.Add(work))
            Say($"{work.Line}Introduction", () => Say(work.Line));
    }

    // The child had an idea of its own.
    private void Explain(ISalonWork work)
    {
        if (IsWorking && explained.Add(work))
            Say(work.Line);
    }

    private void Remark(ISalonWork work)
    {
        NoteProgress();
        if (!IsWorking || NarratorPlayer.IsAnyoneSpeaking || Time.Now < latestRemark + WorkPause)
            return;
        latestRemark = Time.Now;
        if (!Tickling.Contains(work) || Session.Random.Next(2) == 0)
        {
            Say($"{work.Line}Work");
            return;
        }
        Say("GuestTickles");
        Tickled?.Invoke();
    }

    private void Praise(ISalonWork work)
    {
        if (!IsWorking)
            return;
        ShowDone();
        WorkDone?.Invoke(work);
        if (work.DoneLine.Length == 0)
            Introduce();
        else
            Say(work.DoneLine, Introduce);
    }

    /// <param name="line">Not all works have each.</param>
    /// <param name="then">Not if another line has cut in.</param>
    private void Say(string line, Action? then = null)
    {
        var voice = new VoiceoverFunctionality(ActivityName.Professions_Hairdresser, line);
        if (!voice.IsRecorded)
        {
            then?.Invoke();
            return;
        }
        var number = ++linesSaid;
        voice.Play(forcePlay: true, () =>
        {
            if (number == linesSaid)
                then?.Invoke();
        });
    }
}
