/*
 * Turns requests for speech into clips and keeps account of who waits for their end. A request
 * ends in Narrate or PlayVoiceOver, which start a clip and record it through Begin, or in
 * StaySilent, which only records the wait. Delayed requests sit in one slot for sentences and one
 * for words until OnStep finds them due. OnStep then counts down the recorded lines, calls back
 * those that are over, lets the reminders run and reports to the mix whether a voice is heard.
 * Stops empty the slot and drop the lines of their kind without calling back.
 */
using System.Diagnostics.CodeAnalysis;

namespace Audio;

/// <summary>
/// Speaks for the scene. Sentences come before single words, and a new word takes the place of the last one. Whoever
/// waits for a line is called back once: when it has been said, when the line that took its place has been said, or,
/// for one that could not be said, after the time it would have taken.
/// </summary>
public sealed partial class NarratorPlayer : Component
{
    /// <summary>
    /// PlayingNarration keeps words and unforced sentences silent. PlayingVoiceOver holds nothing
    /// back: a sentence or another word may take over at any time.
    /// </summary>
    public enum NarratorState
    {
        NotPlaying = 0,
        PlayingNarration = 1,
        PlayingVoiceOver = 2,
    }

    /// <summary>
    /// Kept by the session and not by the component, so the introduction flag does not end with one
    /// narrator, and the static IsAnyoneSpeaking can be read without an instance.
    /// </summary>
    private sealed class Memory
    {
        public bool HasAlreadyIntroduced;
        /// <summary>
        /// Written at the end of OnStep, so within a step it can lag behind State.
        /// </summary>
        public bool IsSpeaking;
    }

    private sealed class Line(NarratorState kind, Action? onComplete)
    {
        public readonly NarratorState Kind = kind;
        public readonly Action? OnComplete = onComplete;
        /// <summary>
        /// Seconds until the callback is due. Begin may lengthen it when another line takes over.
        /// </summary>
        public float Remaining;
    }

    private sealed record DelayedLine(SoundClip? Clip, bool ForcePlay, float Pitch, Action? OnComplete)
    {
        public float Remaining;
    }

    private readonly List<Line> lines = []; // everyone who waits for an answer, the oldest first
    private readonly List<Line> said = []; // those of them who are being told
    /// <summary>
    /// The line whose clip is playing, also an entry of lines. Silent waits never stand here, so
    /// they do not affect State.
    /// </summary>
    private Line? heard;
    private DelayedLine? waitingNarration;
    private DelayedLine? waitingSound;
    /// <summary>
    /// The delay that the setter of WaitingSound applies; it must be set before that property.
    /// </summary>
    private float delayThreshold;
    private BaseNarratorData? narratorData;
    private IReadOnlyList<AbstractVoiceOversDataset> voiceOversDatasets = [];

    public NarratorState State => heard?.Kind ?? NarratorState.NotPlaying;

    /// <summary>Whether the running scene's narrator says anything, sentence or word.</summary>
    public static bool IsAnyoneSpeaking => Session.Current.Get<Memory>().IsSpeaking;

    public bool IsPlayingNarration => State == NarratorState.PlayingNarration;

    /// <summary>The word that is said once the delay of the last request is over.</summary>
    public (SoundClip? Clip, float Pitch, Action? OnComplete) WaitingSound
    {
        get => (waitingSound?.Clip, waitingSound?.Pitch ?? 1, waitingSound?.OnComplete);
        // A new word replaces the waiting clip and restarts the delay, but the callbacks are
        // joined: both callers are answered after the new word, the earlier one first.
        set => waitingSound = new(value.Clip, false, value.Pitch, waitingSound?.OnComplete + value.OnComplete) { Remaining = delayThreshold };
    }

    /// <summary>False lets the next activity introduce itself again.</summary>
    public bool PlayIntroductionOnce
    {
        set => Session.Get<Memory>().HasAlreadyIntroduced = value;
    }

    /// <param name="voiceOversDatasets">Only where an activity has words of its own; all others are found by themselves.</param>
    public void Initialize(BaseNarratorData? narratorData, IReadOnlyList<AbstractVoiceOversDataset>? voiceOversDatasets = null)
    {
        this.narratorData = narratorData;
        this.voiceOversDatasets = voiceOversDatasets ?? [];
    }

    public bool TryConvertNarratorData<T>([NotNullWhen(true)] out T? convertedData) where T : BaseNarratorData
    {
        // The cast gives null both for missing data and for data of another type; the checks below
        // tell the two apart in the log.
        convertedData = narratorData as T;
        if (narratorData == null)
            Log.Warning("Narrator data isn't set");
        else if (convertedData == null)
            Log.Error("Invalid narrator data type");
        return convertedData != null;
    }

    /// <summary>The game is won.</summary>
    public void EndReminders() => isWon = true;

    protected override void OnStep()
    {
        // The sentence is looked at before the word. If both fall due in one step, the word finds
        // a sentence playing and is only waited for in silence.
        if (IsDue(waitingNarration))
        {
            var line = waitingNarration;
            // Emptied before playing, or the same line would be due again in the next step.
            waitingNarration = null;
            PlayNarratorSound(line.Clip, line.ForcePlay, line.OnComplete);
        }
        if (IsDue(waitingSound))
        {
            var line = waitingSound;
            waitingSound = null;
            PlayVoiceOver(line.Clip, line.Pitch, line.OnComplete);
        }
        // Runs before the speaking state is passed on: a callback may start the next line in this
        // very step, and the mix then sees no gap between the two.
        WaitForNarratorEnd();
        RemindOfTask();
        Session.Get<Memory>().IsSpeaking = heard != null;
        MixerSnapshot.MakeRoomForVoices(heard != null);
    }

    /// <summary>
    /// Also counts down, so it may be called only once per step for each slot. Half a step of
    /// tolerance keeps a rounding rest from costing one more step: with steps of 0.02 s, a rest of
    /// 0.001 s is already due.
    /// </summary>
    private static bool IsDue([NotNullWhen(true)] DelayedLine? line)
    {
        if (line == null)
            return false;
        if (line.Remaining < Clock.StepSeconds / 2)
            return true;
        line.Remaining -= Time.Delta;
        return false;
    }

    private void WaitForNarratorEnd()
    {
        // Only collects. A callback in this loop could add to lines while they are being walked
        // through, which throws.
        foreach (var line in lines)
        {
            line.Remaining -= Time.Delta;
            if (line.Remaining < Clock.StepSeconds / 2)
                said.Add(line);
        }
        if (said.Count == 0)
            return;
        // First all are over, then they are told: an answer may ask for the next line, or stop the rest.
        lines.RemoveAll(said.Contains);
        // Cleared before the callbacks, so that a word or an unforced sentence asked for in one of
        // them is not turned away by the line that has just ended.
        if (heard != null && said.Contains(heard))
            heard = null;
        // Takes from the front each time instead of using foreach, because a callback that stops a
        // kind of line removes entries from this list through Forget.
        while (said is [var line, ..])
        {
            said.RemoveAt(0);
            if (line.OnComplete != null)
                Session.Guard(line.OnComplete, $"after a line of {this}");
        }
    }

    // ---- Sentences

    private void PlayActivityAnnouncement(Action? onComplete)
    {
        // The callback has already been queued by HasNarratorData when it returns false; calling
        // it here too would answer twice.
        if (!HasNarratorData(onComplete))
            return;
        var memory = Session.Get<Memory>();
        if (memory.HasAlreadyIntroduced)
        {
            // Answered within the request itself, while silent lines are answered from a later
            // countdown.
            onComplete?.Invoke();
            return;
        }
        memory.HasAlreadyIntroduced = true;
        Narrate(narratorData.ActivityIntroductionClips, onComplete);
    }

    private void PlayPartAnnouncement(int part, Action? onComplete)
    {
        if (!HasNarratorData(onComplete))
            return;
        // A part without an introduction is no error: the caller goes on at once.
        if (narratorData.TryGetPartIntroductionClips(part, out var clips))
            Narrate(clips, onComplete);
        else
            onComplete?.Invoke();
    }

    private void PlayNarratorPositiveFeedback(bool forcePlay, Action? onComplete)
    {
        if (HasNarratorData(onComplete))
            PlayNarratorSound(narratorData.PositiveFeedbackClips.GetRandomItemFromList(), forcePlay, onComplete);
    }

    private void PlayNarratorNegativeFeedback(bool forcePlay, Action? onComplete)
    {
        if (HasNarratorData(onComplete))
            PlayNarratorSound(narratorData.NegativeFeedbackClips.GetRandomItemFromList(), forcePlay, onComplete);
    }

    private void PlayNarratorSound(SoundClip? clip, bool forcePlay, Action? onComplete)
    {
        // A sentence takes over from a word even without forcePlay; only another sentence needs
        // it. If turned away, the caller still waits as long as the clip would have lasted.
        if (clip != null && (forcePlay || !IsPlayingNarration))
            Narrate([clip], onComplete);
        else
            StaySilent(NarratorState.PlayingNarration, clip, 1, onComplete);
    }

    private void PlayDelayedNarratorSound(SoundClip? clip, bool forcePlay, float delayDuration, Action? onComplete)
    {
        // Unforced requests are checked twice: here, and again when the delay is over, since
        // another sentence may have begun in the meantime.
        if (!forcePlay && IsPlayingNarration)
        {
            StaySilent(NarratorState.PlayingNarration, clip, 1, onComplete);
            return;
        }
        if (delayDuration <= 0)
        {
            Log.Warning($"Method PlayDelayedNarratorSound was called for clip {clip} without delay.Maybe you should use method PlayNarratorSound");
            PlayNarratorSound(clip, forcePlay, onComplete);
            return;
        }
        // Only one sentence can wait. A newer one replaces clip and delay, and the callback of the
        // replaced one is kept and runs before the new one.
        waitingNarration = new(clip, forcePlay, 1, waitingNarration?.OnComplete + onComplete) { Remaining = delayDuration };
    }

    /// <summary>
    /// The clips are alternatives, not a sequence: one is picked and said.
    /// </summary>
    private void Narrate(IReadOnlyList<SoundClip> clips, Action? onComplete)
    {
        if (clips.GetRandomItemFromList() is not { } clip)
        {
            StaySilent(NarratorState.PlayingNarration, null, 1, onComplete);
            return;
        }
        // Both fades come before the new clip starts, so that they are aimed at what was playing
        // until now. The line that is cut off stays in lines, and its caller is answered with this
        // one.
        AudioController.TryFadeVoiceOverSound();
        AudioController.TryFadeNarratorSound(); // nobody understands two at once
        AudioController.TryPlayNarratorSound(clip, out _);
        Begin(NarratorState.PlayingNarration, clip.Length, onComplete);
    }

    // ---- Words

    private void PlayVoiceOver(SoundClip? clip, float pitch, Action? onComplete)
    {
        // A missing clip and a running sentence end alike: no sound, but the callback is kept.
        if (clip == null || IsPlayingNarration)
        {
            StaySilent(NarratorState.PlayingVoiceOver, clip, pitch, onComplete);
            return;
        }
        AudioController.TryPlayVoiceOverSound(clip, out _, 1, pitch);
        // Pitch changes the speed as well: a clip of 1.2 s at pitch 1.5 is over after 0.8 s.
        Begin(NarratorState.PlayingVoiceOver, clip.Length / pitch, onComplete);
    }

    private void PlayVoiceOver(SoundClip? clip, bool withDelay, float delayDuration, float pitch, Action? onComplete)
    {
        if (!withDelay)
        {
            PlayVoiceOver(clip, pitch, onComplete);
            return;
        }
        // Must come before WaitingSound, whose setter reads it.
        delayThreshold = delayDuration;
        WaitingSound = (clip, pitch, onComplete);
    }

    /// <summary>
    /// An unknown name gives a null clip, which is answered without sound and without a wait for
    /// its length.
    /// </summary>
    private void PlayVoiceOverSound<TDataset, TName>(TName name, bool withDelay, float delayDuration, float pitch, Action? onComplete)
        where TDataset : AbstractVoiceOversDataset, new() where TName : struct, Enum =>
        PlayVoiceOver(TryGetVoiceOversDataset<TDataset>().TryGetVoiceOverData(name)?.GetRandomVoiceOverClip(), withDelay, delayDuration, pitch, onComplete);

    private void PlayPluralVoiceOverSound<TDataset, TName>(TName name, bool pluralSound, bool withDelay, float delayDuration, Action? onComplete)
        where TDataset : AbstractVoiceOversDataset, new() where TName : struct, Enum =>
        PlayVoiceOver(PickWord(TryGetVoiceOversDataset<TDataset>().TryGetVoiceOverData(name), pluralSound), withDelay, delayDuration, 1, onComplete);

    /// <summary>The colour first, then the word: red, tomato.</summary>
    private void PlayCombinedVoiceOverSounds<TDataset, TName>(TName name, bool pluralSound, bool withDelay, float delayDuration, Action? onComplete)
        where TDataset : AbstractVoiceOversDataset, new() where TName : struct, Enum
    {
        var data = TryGetVoiceOversDataset<TDataset>().TryGetVoiceOverData(name);
        // Serves as the callback of the colour, so onComplete is handed on only with the word and
        // runs once. If a sentence cuts the colour off, the word follows after the sentence; if
        // words are stopped, it is dropped together with the colour.
        void SayWord() => PlayVoiceOver(PickWord(data, pluralSound), withDelay, delayDuration, 1, onComplete);
        if (data is CombinedVoiceOverData<TName> { ColorName: not ColorName.None and var color })
            PlayVoiceOver(TryGetVoiceOversDataset<ColorSentenceVoiceOversDataset>().TryGetVoiceOverData(color)?.GetRandomVoiceOverClip(), withDelay, delayDuration, 1, SayWord);
        else
            SayWord();
    }

    /// <summary>
    /// Falls back to the singular where the data has no plural, and to null where there is no data.
    /// </summary>
    private static SoundClip? PickWord<TName>(BaseVoiceOverData<TName>? data, bool pluralSound) where TName : struct, Enum =>
        pluralSound && data is PluralVoiceOverData<TName> plural ? plural.GetRandomPluralVoiceOverClip() : data?.GetRandomVoiceOverClip();

    /// <summary>
    /// The activity's own datasets go before the shared one of the session. OfType accepts derived
    /// types too, so the first match in the list decides.
    /// </summary>
    private TDataset TryGetVoiceOversDataset<TDataset>() where TDataset : AbstractVoiceOversDataset, new() =>
        voiceOversDatasets.OfType<TDataset>().FirstOrDefault() ?? Session.Get<TDataset>();

    // ---- Lines

    private void Begin(NarratorState kind, float seconds, Action? onComplete)
    {
        // Those whose line was cut off wait for this one: an answer now could cut this one off in turn.
        foreach (var line in lines)
            line.Remaining = MathF.Max(line.Remaining, seconds);
        // The line before this one stays in lines but is no longer the one heard, so its end does
        // not change State. If it had 0.4 s left and this one takes 2 s, both are answered in the
        // same step, the older first.
        heard = new(kind, onComplete) { Remaining = seconds };
        lines.Add(heard);
    }

    /// <summary>
    /// Keeps a caller waiting without sound and leaves heard alone. Without a callback there is
    /// nobody to answer, so nothing is recorded. A null clip has no length and is due at the next
    /// countdown.
    /// </summary>
    private void StaySilent(NarratorState kind, SoundClip? clip, float pitch, Action? onComplete)
    {
        if (onComplete != null)
            lines.Add(new(kind, onComplete) { Remaining = clip == null ? 0 : clip.Length / pitch });
    }

    /// <summary>
    /// On true the compiler knows that narratorData is set. On false the callback is already taken
    /// care of, and the caller has only to return.
    /// </summary>
    [MemberNotNullWhen(true, nameof(narratorData))]
    private bool HasNarratorData(Action? onComplete)
    {
        if (narratorData != null)
            return true;
        Log.Warning("Narrator data isn't set");
        StaySilent(NarratorState.PlayingNarration, null, 1, onComplete);
        return false;
    }

    // ---- Stops: games ask for them when nobody waits any longer, so they take the callbacks with them

    private void StopSoundsOnSceneLoad()
    {
        StopCurrentNarratorSound();
        StopCurrentVoiceOverSound();
    }

    private void CancelDelayedNarrator() => waitingNarration = null;

    private void StopCurrentNarratorSound()
    {
        // The waiting sentence goes too, or it would start after the stop.
        CancelDelayedNarrator();
        AudioController.TryFadeNarratorSound();
        Forget(NarratorState.PlayingNarration);
    }

    private void StopCurrentVoiceOverSound()
    {
        waitingSound = null;
        AudioController.TryFadeVoiceOverSound();
        Forget(NarratorState.PlayingVoiceOver);
    }

    /// <summary>
    /// Silent waits of this kind go as well. The list said is included because a stop may come from
    /// a callback while the others in it are still to be told.
    /// </summary>
    private void Forget(NarratorState kind)
    {
        lines.RemoveAll(line => line.Kind == kind);
        said.RemoveAll(line => line.Kind == kind);
        if (heard?.Kind == kind)
            heard = null;
    }
}
