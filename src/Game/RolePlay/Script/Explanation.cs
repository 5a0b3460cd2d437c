namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// What the narrator says when there is something new to do: first what this is about, then the task. To those who have heard it
/// tonight one sentence is enough, and it is another one each time.
/// </summary>
/// <param name="introduction">The line of this name if left out.</param>
internal sealed class Explanation(ActivityName voice, string line, string? introduction = null, string? reminder = null)
{
    private readonly VoiceoverFunctionality introduction = new(voice, introduction ?? line + "Introduction");

    public VoiceoverFunctionality Task { get; } = new(voice, line);

    public VoiceoverFunctionality Reminders { get; } = new(voice, reminder ?? line + "Reminder");

    /// <summary>For a child that hasn't begun: the first reminder tells the movement, others may speak of what has been done.</summary>
    public VoiceoverFunctionality FirstReminders => new([.. Reminders.Lines.Take(1).Union(Task.Lines)]);

    /// <param name="sayTask">The last sentence, or the only one.</param>
    /// <param name="sayBefore">Goes on when it is over. Left out, it cuts off who speaks.</param>
    public void Tell(Action<VoiceoverFunctionality> sayTask, Action<VoiceoverFunctionality, Action>? sayBefore = null)
    {
        var all = new VoiceoverFunctionality([.. introduction.Lines.Union(FirstReminders.Lines)]);
        if (all.IsKnown)
            sayTask(all);
        else if (introduction.IsRecorded)
            (sayBefore ?? CutIn)(introduction, () => sayTask(Task));
        else
            sayTask(Task);

        static void CutIn(VoiceoverFunctionality words, Action then) => words.Play(forcePlay: true, then);
    }
}
