namespace Zudadezadar;

/// <summary>What the narrator says on an occasion: of several recordings another one each time.</summary>
public sealed class VoiceoverFunctionality(IReadOnlyList<SoundClip> lines) : AudioPlayerFunctionalityBase([new(lines, new())])
{
    /// <param name="line">Recorded for this activity, as "BathReminder".</param>
    public VoiceoverFunctionality(ActivityName activity, string line) : this(BaseNarratorData.Recorded(activity, line))
    {
    }

    /// <summary>Needn't be said each time: where it was heard a few minutes ago, nobody says it.</summary>
    public bool IsRemark { get; init; }

    public IReadOnlyList<SoundClip> Lines => Settings[0].Clips;

    /// <summary>There is something to say.</summary>
    public bool IsRecorded => Lines.Count > 0;

    /// <summary>The child has heard it tonight.</summary>
    public bool IsKnown => Session.Current.Get<Variety>().IsKnown(Lines);

    /// <summary>What was asked for last; null for a remark that rests.</summary>
    public SoundClip? Latest { get; private set; }

    /// <summary>A line of which there is no need each time.</summary>
    public static VoiceoverFunctionality Remark(ActivityName activity, string line) => new(activity, line) { IsRemark = true };

    /// <summary>Unless somebody speaks.</summary>
    public override void Play() => Play(forcePlay: false);

    /// <inheritdoc cref="VoiceoverController.PlayVoiceover"/>
    public void Play(bool forcePlay, Action? onComplete = null)
    {
        var variety = Session.Current.Get<Variety>();
        Latest = IsRemark ? variety.PickRested(Lines) : variety.Pick(Lines);
        if (Latest != null || !IsRecorded)
            AudioManager.PlayVoiceover(Latest, forcePlay, onComplete);
        else if (onComplete != null)
            DelayedActionsManager.DelayedCall(onComplete, 1);
    }
}
