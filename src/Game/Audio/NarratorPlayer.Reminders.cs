namespace Audio;

/// <summary>A child that missed the task hears it again. The narrator counts the silence itself, so that no game can forget it.</summary>
public sealed partial class NarratorPlayer
{
    private const float FirstReminderSeconds = 10;
    private const float NextReminderSeconds = 28;

    /// <summary>What the helping hands know: whether there is something to do now, and how a game asks for it.</summary>
    public sealed class Help
    {
        /// <summary>A hand has helped since the child got on. During a show none does, and nobody wants to hear of a task then.</summary>
        public bool IsShown { get; set; }

        /// <summary>For how long the child has heard nothing since it got on.</summary>
        public float IdleSeconds { get; set; }

        /// <summary>In place of the task as it was told at first.</summary>
        public Action? Remind { get; set; }

        /// <summary>The child has got on.</summary>
        public void Rest() => (IsShown, IdleSeconds) = (false, 0);
    }

    private float sinceReminder = NextReminderSeconds;
    private bool isWon;

    /// <summary>The running part of the game.</summary>
    public int Part { get; set; }

    /// <summary>The task as it is told the first time: who plays on hears it only when it is missed.</summary>
    private IReadOnlyList<SoundClip> Introduction =>
        narratorData?.TryGetPartIntroductionClips(Part, out var clips) == true && clips.Count > 0 ? clips : narratorData?.ActivityIntroductionClips ?? [];

    private void RemindOfTask()
    {
        var help = Session.Get<Help>();
        if (heard != null)
        {
            help.IdleSeconds = 0;
            return;
        }
        help.IdleSeconds += Time.Delta;
        sinceReminder += Time.Delta;
        if (help.IdleSeconds < FirstReminderSeconds || sinceReminder < NextReminderSeconds || !help.IsShown || isWon)
            return;
        sinceReminder = 0;
        if (help.Remind != null)
            help.Remind();
        else if (narratorData?.RemindersOf(Part) is { Count: > 0 } reminders)
            Narrate(reminders, null);
        else
            Narrate(Introduction, null);
    }
}
