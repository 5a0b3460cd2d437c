using Activities.Toolkit;

namespace Activities.SortingWorld;

public sealed class SortingWorldPartsController : BasePartsController<ActivityPartBase<SortingWorldPartName>, SortingWorldPartName>;

/// <summary>Toys are tidied up: by colour, by shape and by size.</summary>
public sealed class SortingWorldActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<SortingWorldPartName>, SortingWorldPartName>
{
    private const string ItemsSortedLabelSuffix = "items_sorted";
    private const float ShakeStrength = 0.08f;
    private const float ShakeSeconds = 0.3f;
    private const float LookSeconds = 1.5f;

    public SortingThemeData Theme { get; set; } = null!;

    /// <summary>Watches, and is glad with the child.</summary>
    public WumbleNPCAnimator Watcher { get; set; } = null!;

    public required CameraController CameraController { get; init; }

    /// <summary>Takes the full boxes away, if there are any, and brings empty ones.</summary>
    public Func<IReadOnlyList<SortBox>, IReadOnlyList<SortBox>, IEnumerator<Wait?>> BringBoxes { get; set; } = null!;

    private SortingPart FirstPart => (SortingPart)PartsController.ActivityParts[0];

    protected override void Initialize()
    {
        base.Initialize();
        ForceInitPartIntroductionsList(); // each round has another rule
        SortingPart? previous = null;
        if (!Theme.IsSpace)
        {
            var last = (SortingPart)PartsController.ActivityParts[^1];
            last.ClearAway = () => BringBoxes(last.Boxes, []); // the train fetches these, too
        }
        foreach (var part in PartsController.ActivityParts.Cast<SortingPart>())
        {
            if (previous is { } full)
                full.ClearAway = () => Exchange(full, part);
            previous = part;
            part.ShowsFirstStep = CurrentLevel == 1;
            part.OnItemSorted = TrackItemSortedDropOff;
            part.OnItemSortFailure = NotifySortFailure;
            part.OnAllSorted = HandleAllSorted;
        }
        AudioController.TryPlaySound(Theme.AmbienceClip, loop: true, volume: 0.85f);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        AudioController.TryPlayBackgroundAdditionalMusic(Theme.AdditionalSoundtrackClip);
        Run(TryInitializeIntro());
    }

    protected override void HandleAllPartsCompleted()
    {
        const float Space = 20;
        const float Scale = 0.72f; // behind them stand guests
        SortBox[] boxes = [.. ((SortingPart)PartsController.ActivityParts[^1]).Boxes.OrderBy(box => box.Width)]; // the largest would hide a guest on the left
        var widest = boxes.Max(box => box.Width) * Sprite.PixelsPerUnit + Space;
        foreach (var box in boxes)
            box.ShowSignInPlaceOfLabel();
        foreach (var (box, place) in boxes.Zip(Frame.EndScreen!.MakeRoom(boxes.Length, widest * Scale, Scale)))
            box.ShowAgain(place);
        base.HandleAllPartsCompleted();
    }

    private IEnumerator<Wait?> TryInitializeIntro()
    {
        NarrationRequests.AnnounceActivity();
        FirstPart.PartObjectEnabled = true;
        yield return Wait.For(BringBoxes([], FirstPart.Boxes));
        PartsController.Begin();
    }

    private IEnumerator<Wait?> Exchange(SortingPart full, SortingPart next)
    {
        next.PartObjectEnabled = true;
        return BringBoxes(full.Boxes, next.Boxes);
    }

    private void TrackItemSortedDropOff(int count)
    {
        TrackDropOffPoint($"{PartsController.CurrentPartIndex + 1}_part_{count}_{ItemsSortedLabelSuffix}");
        Watcher.PlayReaction(NPCResponseType.GoodChoice);
    }

    private void HandleAllSorted()
    {
        Watcher.PlayReaction(NPCResponseType.Success);
        if (!PartsController.IsLastPart) // the end screen has lines of its own
            NarrationRequests.RequestNarration(Session.Random.Pick(SoundClip.Recordings("voice/Feedback/Positive")));
    }

    private void NotifySortFailure(SortBox box)
    {
        CameraController.ShakeCamera(ShakeStrength, ShakeSeconds);
        AudioController.TryPlaySound(SoundClip.Find("voice/Wumble/Oh-2"));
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
