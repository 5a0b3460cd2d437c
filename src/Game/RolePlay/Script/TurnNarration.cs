namespace Zudadezadar.Gameplay.Shared;

/// <summary>What the narrator says while it is the child's turn. How its lines are named stands at <see cref="Stage"/>.</summary>
internal sealed class TurnNarration
{
    private const float WorkPause = 9; // between two remarks

    private readonly ChildsTurnAction step;
    private readonly ActivityName voice;
    private readonly Explanation explanation;
    private readonly VoiceoverFunctionality remarks;
    private bool isTaskTold;
    private bool hasBegun;
    private double latestRemark;

    public TurnNarration(ChildsTurnAction step, ActivityName voice, string line, string? introduction, string? reminder)
    {
        (this.step, this.voice) = (step, voice);
        explanation = new(voice, line, introduction, reminder);
        remarks = Remark(line + "Work");
        if (!explanation.Task.IsRecorded)
            ConsoleLogger.LogWarning($"Nobody says what to do: there is no line '{line}' of {voice}.");
        step.OnActionStarted += _ => Begin();
        step.Progressed += NoteProgress;
    }

    /// <summary>For what has been done just before.</summary>
    public string? Praise { get; init; }

    /// <summary>In place of the reminder, where that changes.</summary>
    public Func<string>? ReminderNow { get; init; }

    /// <summary>Comes with the hand.</summary>
    public void Remind() => PickReminder().Play();

    private void Begin()
    {
        isTaskTold = hasBegun = false;
        if (Praise == null)
            Explain();
        else
            Remark(Praise).Play(forcePlay: true, onComplete: () =>
            {
                if (step.IsWorking)
                    Explain();
            });
    }

    private void Explain() => explanation.Tell(task => step.Run(TellTask(task)));

    private IEnumerator<Wait?> TellTask(VoiceoverFunctionality task)
    {
        do
            yield return null; // the last thing of the step before is still being praised
        while (NarratorPlayer.IsAnyoneSpeaking);
        isTaskTold = true;
        if (step.IsWorking)
            task.Play();
    }

    private void NoteProgress()
    {
        hasBegun = true;
        // The task comes first, and when all is done praise comes at once.
        if (!remarks.IsRecorded || !isTaskTold || !step.IsWorking || !step.Chances.Any() || NarratorPlayer.IsAnyoneSpeaking || Time.Now < latestRemark + WorkPause)
            return;
        latestRemark = Time.Now;
        remarks.Play();
    }

    private VoiceoverFunctionality PickReminder()
    {
        if (ReminderNow != null)
            return Voice(ReminderNow());
        if (!explanation.Reminders.IsRecorded && step.Get<TutorialHandController>()?.Shown is { } thing)
            return Voice(thing.Name);
        return hasBegun ? explanation.Reminders : explanation.FirstReminders;
    }

    private VoiceoverFunctionality Voice(string line) => new(voice, line);

    private VoiceoverFunctionality Remark(string line) => VoiceoverFunctionality.Remark(voice, line);
}
