/*
 * Runs a sorting game of several rounds and ties the watching Wumble to it. Initialize prepares
 * the parts and listens to their controller; ContinueInitializationNextFrame then starts the
 * theme's sounds and the intro, and the parts begin only after that. From there on events drive
 * it: a sorted item gets a reaction and is tracked, a wrong box gets a shake, a sound, a look and
 * spoken feedback.
 */
using Activities.Toolkit;

namespace Activities.SortingWorld;

/// <summary>Toys are tidied up: by colour, by shape and by size.</summary>
public sealed class SortingWorldActivityManager : MultiplePartsActivityController<SortingWorldActivityData, SortingPart, SortingWorldPartName>
{
    private const string DropOffItemsSortedLabelSuffix = "items_sorted";
    private const float LookSeconds = 1.5f;

    /// <summary>Watches, and is glad with the child.</summary>
    public WumbleNPCAnimator Watcher { get; set; } = null!;

    /// <summary>
    /// SortingWorldScene.Build sets it after the component has been added, so it must not be read
    /// before TryInitializeIntro.
    /// </summary>
    public SortingIntroBase Intro { get; set; } = null!;

    public required CameraController CameraController { get; init; }

    protected override void Initialize()
    {
        base.Initialize();
        ForceInitPartIntroductionsList(); // each round has another rule
        foreach (var part in PartsController.ActivityParts)
        {
            part.ShowsFirstStep = CurrentLevel == 1;
            part.IsLast = part == PartsController.ActivityParts[^1];
            part.OnAllSorted = () => Watcher.PlayReaction(NPCResponseType.Success); // without a word: the next round's rule would cut it off
        }
        // With another kind of controller neither event is heard.
        if (!TryConvertPartsController(out SortingWorldPartsController? parts))
            return;
        parts.OnTrackDropOffPoint += HandleItemSorted;
        parts.OnSortFailure += NotifySortFailure;
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        var theme = SortingThemesDataset.All[ActivityData!.ThemeName];
        AudioController.TryPlayBackgroundAdditionalMusic(theme.AdditionalSoundtrackClip);
        AudioController.TryPlaySound(theme.AmbienceClip, loop: true);
        NarrationRequests.AnnounceActivity();
        Run(TryInitializeIntro());
    }

    private IEnumerator<Wait?> TryInitializeIntro()
    {
        if (TryConvertPartsController(out SortingWorldPartsController? parts) && parts.TryGetSortingFirstPartBoxes(out var boxes))
            yield return Wait.For(Intro.PlayIntro(boxes));
        // Reached without an intro as well, when there are no boxes to show; otherwise the parts
        // would not begin.
        PartsController.Begin();
    }

    private void HandleItemSorted(int partIndex, int itemsSortedCount)
    {
        Watcher.PlayReaction(NPCResponseType.GoodChoice);
        TrackItemSortedDropOff(partIndex, itemsSortedCount);
    }

    /// <summary>
    /// Part numbers start at 1 in the label: part index 0 with 3 items gives
    /// "1_part_3_items_sorted".
    /// </summary>
    private void TrackItemSortedDropOff(int partIndex, int itemsSortedCount) => TrackDropOffPoint($"{partIndex + 1}_part_{itemsSortedCount}_{DropOffItemsSortedLabelSuffix}");

    private void NotifySortFailure(SortBox box)
    {
        CameraController.ShakeCamera();
        AudioController.TryPlaySound(SoundClip.Find("voice/Wumble/Oh-2"));
        // Runs beside the lines below, so the feedback does not wait for the look to end.
        Run(LookAt(box.Node));
        NarrationRequests.GiveNegativeFeedback();
    }

    private IEnumerator<Wait?> LookAt(Node box)
    {
        Watcher.BeginFollowingWithBone(box);
        yield return Wait.Seconds(LookSeconds);
        Watcher.StopFollowingWithBone();
    }
}
