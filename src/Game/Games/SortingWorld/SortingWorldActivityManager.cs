namespace Activities.SortingWorld;

public sealed class SortingWorldPartsController : BasePartsController<ActivityPartBase<SortingWorldPartName>, SortingWorldPartName>;

/// <summary>Toys are tidied up: by colour, by shape and by size.</summary>
public sealed class SortingWorldActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<SortingWorldPartName>, SortingWorldPartName>
{
    private const string ItemsSortedLabelSuffix = " items sorted";

    public SortingThemeData Theme { get; set; } = null!;

    /// <summary>Watches, and is glad with the child.</summary>
    public WumbleNPCAnimator Watcher { get; set; } = null!;

    /// <summary>How the boxes of the first part come in.</summary>
    public Func<IEnumerator<Wait?>> BringBoxes { get; set; } = null!;

    private SortingPart FirstPart => (SortingPart)PartsController.ActivityParts[0];

    protected override void Initialize()
    {
        base.Initialize();
        foreach (var part in PartsController.ActivityParts.Cast<SortingPart>())
        {
            part.OnItemSorted = HandleItemSorted;
            part.OnItemSortFailure = HandleFailure;
            part.OnAllSorted = HandleAllSorted;
        }
        AudioController.TryPlaySound(Theme.Ambience, loop: true, volume: 0.85f);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Run(Opening());
    }

    protected override void HandleAllPartsCompleted()
    {
        const float Space = 20;
        const float MostSpace = 460; // to each side of the Wumble
        var boxes = ((SortingPart)PartsController.ActivityParts[^1]).Boxes;
        var widest = boxes.Max(box => box.Width) * Sprite.PixelsPerUnit + Space;
        var scale = MathF.Min(1, MostSpace / ((boxes.Count + 1) / 2) / widest);
        foreach (var (box, place) in boxes.Zip(Frame.EndScreen!.MakeRoom(boxes.Count, widest * scale, scale)))
            box.ShowAgain(place);
        base.HandleAllPartsCompleted();
    }

    private IEnumerator<Wait?> Opening()
    {
        NarrationRequests.AnnounceActivity();
        FirstPart.PartObjectEnabled = true;
        FirstPart.BoxesAreThere = true;
        FirstPart.ShowsFirstStep = CurrentLevel == 1;
        yield return Wait.For(BringBoxes());
        PartsController.Begin();
    }

    private void HandleItemSorted(int count)
    {
        TrackDropOffPoint($"Part {PartsController.CurrentPartIndex + 1}: {count}{ItemsSortedLabelSuffix}");
        Watcher.PlayReaction(NPCResponseType.GoodChoice);
    }

    private void HandleAllSorted()
    {
        Watcher.PlayReaction(NPCResponseType.Success);
        if (!PartsController.IsLastPart) // the end screen has lines of its own
            NarrationRequests.RequestNarration(SoundClip.Get("voice/Feedback/Positive"));
    }

    private void HandleFailure()
    {
        Watcher.PlayReaction(NPCResponseType.BadChoice);
        NarrationRequests.GiveNegativeFeedback();
    }
}
