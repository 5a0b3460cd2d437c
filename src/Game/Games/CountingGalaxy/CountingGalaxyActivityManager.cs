/*
 * Leads a visit from the first film through the counting parts to the last film. Initialize links
 * the parts' events to analytics and to the friend; then the intro begins, its end calls
 * BeginActivityParts, and when all parts are completed HandleAllPartsCompleted starts the outro,
 * which ends in FinishActivity. Beside this runs a chain of spoken intro clips, which goes on only
 * while isAsking is set and is cut by the first number counted. The sound of a film is kept in
 * cutsceneAudio, so that leaving or reloading can stop it.
 */
using Cutscenes;
using Wumbles.Analytics;

namespace Activities.CountingGalaxy;

/// <summary>Something large sneezes and flies apart. The child counts its pieces back in, and travels on to the next.</summary>
public sealed class CountingGalaxyActivityManager : MultiplePartsActivityController<ActivityDataCountingGalaxy, CountingPart, CountingGalaxyPartName>
{
    private const string DropOffNumberSubmittedLabel = "Number Submitted";
    private const string DropOffIntroStartedLabel = "Intro Cutscene Started";
    private const string DropOffIntroCompletedLabel = "Intro Cutscene Completed";
    private const string DropOffOutroStartedLabel = "Outro Cutscene Started";
    private const string DropOffOutroCompletedLabel = "Outro Cutscene Completed";

    private CountingGalaxyNarratorData? convertedNarratorData;
    private AudioObject? cutsceneAudio;
    /// <summary>
    /// True from the beginning of the wait clip until the last sentence has ended or a number is
    /// counted.
    /// </summary>
    private bool isAsking;

    public required SkeletalCutscenesManager CutscenesManager { get; init; }

    /// <summary>The last film.</summary>
    public required CountingGalaxyCutsceneObjectBase Outro { get; init; }

    public required WumbleNPCAnimator Friend { get; init; }

    protected override void Initialize()
    {
        base.Initialize();
        foreach (var part in PartsController.ActivityParts)
        {
            part.OnNumberSubmitted += TrackNumberSubmitAnalytics;
            part.OnNumberSubmitted += (_, _) => EnjoyNumber();
            part.OnNumberRefused += () => Friend.PlayReaction(NPCResponseType.BadChoice);
        }
        PartsController.ActivityParts[^1].OnWhole += () => ActivityUI.ScaleProgressBar(0); // room for a cherry
        if (PartsController is CountingGalaxyPartsController parts)
        {
            parts.OnTravelBegins = () => Friend.PlayReaction(NPCResponseType.Success);
            parts.OnCountingBegins = part => Friend.BeginFollowingWithBone(part.Sign.Light);
        }
        CutscenesManager.Initialize();
        // Without converted narrator data no clip is added and isAsking stays false. The chain
        // starts only from this clip's OnComplete, so its later steps can rely on
        // convertedNarratorData being there.
        if (NarratorPlayer.TryConvertNarratorData(out convertedNarratorData))
            CutscenesManager.TryAddNarratorDataToCutscene(CutsceneType.Intro, [new(convertedNarratorData.IntroWaitClip, ForcePlay: true, OnBegin: () => isAsking = true, OnComplete: ContinueIntroNarration)]);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        BeginInitialCutscene(BeginActivityParts);
    }

    protected override void HandleAllPartsCompleted()
    {
        // The last film needs the large one of the part completed last. If there is none, the
        // visit still ends as a success, but without the film and its two drop-off points.
        if (PartsController is CountingGalaxyPartsController parts && parts.TryGetLastCompletedCountingPart(out var lastPart))
        {
            BeginFinalCutscene(lastPart.GalaxyCenterObject, FinishActivity);
            return;
        }
        Log.Error("No completed counting part found!");
        EndActivitySuccess();
    }

    private void BeginInitialCutscene(Action onCutsceneEnd)
    {
        TrackDropOffPoint(DropOffIntroStartedLabel);
        CutscenesManager.BeginNextCutscene(onCutsceneEnd);
        NarrationRequests.AnnounceActivity();
        PlayCutsceneAudio("InitialCutscene");
    }

    /// <param name="large">What comes to life.</param>
    private void BeginFinalCutscene(GalaxyCenterObject large, Action onCutsceneEnd)
    {
        TrackDropOffPoint(DropOffOutroStartedLabel);
        // Set before the film begins, which is asked for as the next one and is handed nothing but
        // its callback.
        Outro.Large = large;
        CutscenesManager.BeginNextCutscene(onCutsceneEnd);
        PlayCutsceneAudio("FinalCutscene");
        Friend.PlayReaction(NPCResponseType.Success, loopReaction: true);
    }

    protected override void EndVisit()
    {
        CutscenesManager.ClearCutsceneNarrationTracker();
        base.EndVisit();
    }

    protected override void LeaveActivity()
    {
        TryStopCutsceneAudio();
        base.LeaveActivity();
    }

    protected override void ReloadCurrentScene()
    {
        TryStopCutsceneAudio();
        base.ReloadCurrentScene();
    }

    private void BeginActivityParts()
    {
        // The word takes the place where TrackNumberSubmitAnalytics later puts the number, such as
        // 3.
        AnalyticsTracker.TrackNumberSubmitted(PartsController.CurrentPartName, "Started");
        TrackDropOffPoint(DropOffIntroCompletedLabel);
        Friend.SpineController.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, Friend.PlayRandomIdleAnimation);
        PartsController.Begin();
    }

    private void FinishActivity()
    {
        TrackDropOffPoint(DropOffOutroCompletedLabel);
        EndActivitySuccess();
    }

    private void TrackNumberSubmitAnalytics(CountingGalaxyPartName part, int number)
    {
        AnalyticsTracker.TrackNumberSubmitted(part, $"{number}");
        TrackDropOffPoint($"{DropOffNumberSubmittedLabel} '{number}'");
    }

    private void EnjoyNumber()
    {
        Friend.Mute(); // glad quietly, as the number is said now
        Friend.PlayReaction(NPCResponseType.GoodChoice);
        Friend.Unmute();
        // Who has begun need not be asked, and wants to hear the number.
        isAsking = false;
        // Comes after isAsking is cleared: should stopping a clip still run its onComplete, Ask
        // lets nothing follow.
        NarrationRequests.StopCurrentNarration();
    }

    private void ContinueIntroNarration()
    {
        Ask(convertedNarratorData!.IntroPutClip, PlayObjectNameNarration);
    }

    /// <summary>
    /// Names the large one of the first part, since the chain belongs to the time before any number
    /// is counted.
    /// </summary>
    private void PlayObjectNameNarration() =>
        Ask(convertedNarratorData!.GetObjectNameNarrationClip(PartsController.ActivityParts[0].GalaxyCenterObject.SkinName), PlayIntroSentenceEndNarration);

    private void PlayIntroSentenceEndNarration() => Ask(convertedNarratorData!.IntroBackTogetherClip, () => isAsking = false);

    private void Ask(SoundClip? clip, Action then)
    {
        // Once the chain is cut, neither the clip nor what should follow it is requested, so all
        // later steps fall away too.
        if (isAsking)
            NarrationRequests.RequestNarration(clip, onComplete: then);
    }

    private void PlayCutsceneAudio(string name)
    {
        cutsceneAudio = AudioController.TryPlaySoundOnObject(SoundClip.Find($"sounds/CountingGalaxy/{name}"), Node, spatial: false); // or it would go on in the menu
        if (cutsceneAudio != null)
            cutsceneAudio.OnSoundEndedCustom += _ => cutsceneAudio = null; // from then on it serves for others
    }

    /// <summary>
    /// Does nothing if no sound could be started or it has already ended, as the field is null
    /// then.
    /// </summary>
    private void TryStopCutsceneAudio() => cutsceneAudio?.StopSound();
}
