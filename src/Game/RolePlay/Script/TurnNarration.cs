namespace Zudadezadar.Gameplay.Shared;

/// <summary>What the narrator says while it is the child's turn. How its lines are named stands at <see cref="Stage"/>.</summary>
internal sealed class TurnNarration
{
    private const float WorkPause = 9; // between two remarks

    private readonly ChildsTurnAction step;
    private readonly ActivityName voice;
    private readonly VoiceoverFunctionality introduction;
    private readonly VoiceoverFunctionality task;
    private readonly VoiceoverFunctionality reminders;
    private readonly VoiceoverFunctionality movement;
    private readonly VoiceoverFunctionality remarks;
    private bool isTaskTold;
    private bool hasBegun;
    private int remindedBefore;
    private double latestRemark;

    public TurnNarration(ChildsTurnAction step, ActivityName voice, string line, string? introduction, string? reminder)
    {
        (this.step, this.voice) = (step, voice);
        this.introduction = Voice(introduction ?? line + "Introduction");
        task = Voice(line);
        reminders = Voice(reminder ?? line + "Reminder");
        movement = new([.. reminders.Settings[0].Clips.Take(1)]);
        remarks = Voice(line + "Work");
        if (!task.IsRecorded)
            ConsoleLogger.LogWarning($"Nobody says what to do: there is no line '{line}' of {voice}.");
        step.OnActionStarted += _ => Begin();
        step.Progressed += NoteProgress;
    }

    /// <summary>For what has been done just before.</summary>
    public string? Praise { get; init; }

    /// <summary>Comes with the hand.</summary>
    public void Remind() => PickReminder().Play();

    private void Begin()
    {
        (isTaskTold, hasBegun, remindedBefore) = (false, false, 0);
        if (Praise == null)
            Explain();
        else
            Voice(Praise).Play(forcePlay: true, onComplete: () =>
            {
                if (step.IsWorking)
                    Explain();
            });
    }

    private void Explain()
    {
        if (introduction.IsRecorded)
            introduction.Play(forcePlay: true, onComplete: () => step.Run(TellTask()));
        else
            step.Run(TellTask());
    }

    private IEnumerator<Wait?> TellTask()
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
        if (!reminders.IsRecorded && step.Get<TutorialHandController>()?.Shown is { } thing)
            return Voice(thing.Name);
        if (hasBegun)
            return reminders;
        return remindedBefore++ % 2 == 0 ? movement : task;
    }

    private VoiceoverFunctionality Voice(string line) => new(voice, line);
}
