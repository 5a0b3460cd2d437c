using Wumbles.Engine.Testing;

namespace Activities.SortingWorld;

/// <summary>A row of boxes, and toys that belong into them.</summary>
public sealed class SortingPart : GuidedPart<SortingWorldPartName>
{
    private int itemsSortedCount;

    public required SortBoxesManager BoxesManager { get; init; }

    public required SortItemsManager ItemsManager { get; init; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstStep { get; set; }

    /// <summary>Then one looks at what is tidy.</summary>
    public bool IsLast { get; set; }

    public Action<int>? OnItemSorted { get; set; }

    /// <summary>Told where one sees why: by size where the toy belongs, else the sign of the one that doesn't take it.</summary>
    public Action<SortBox>? OnItemSortFailure { get; set; }

    public Action? OnAllSorted { get; set; }

    public IReadOnlyList<SortBox> SortBoxes => BoxesManager.Boxes;

    public static SortingPart Add(Node parent, SortingWorldPartDifficultyData settings, AvailableSortAttributes attributes, SortingThemeData theme, SpokenLine reminder)
    {
        var part = parent.Add($"By {settings.SortType}");
        return parent.Add(new SortingPart
        {
            PartObject = part,
            BoxesManager = SortBoxesManager.Add(part, attributes.GetBoxes(settings.SortType)),
            ItemsManager = SortItemsManager.Add(part, settings, attributes, theme),
            Reminder = reminder,
        });
    }

    public override void Initialize()
    {
        base.Initialize();
        foreach (var box in SortBoxes)
        {
            box.Node.Add(new DropTarget
            {
                Accepts = thing => thing is SortItem item && item.Attributes.Matches(box.SortAttributes),
                Dropped = thing => Sort((SortItem)thing, box),
                Refused = thing => Sort((SortItem)thing, box),
                Entered = (_, _) => box.IsOpen = true, // which one is right is the riddle
                Left = _ => box.IsOpen = false,
            });
        }
        PartObjectEnabled = false;
    }

    public override void Begin(Action<ActivityPartBase<SortingWorldPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        BoxesManager.ShowBoxes(BeginSortingGameplay);
    }

    /// <summary>Into any box: children err, too.</summary>
    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        foreach (var item in ItemsManager.OpenItems)
            touches.Add(RobotTouch.Drag(RobotTouch.OnScreen(item.Node), RobotTouch.OnScreen(Session.Random.Pick(SortBoxes).Node) + new Vector2(0, 120), item.Node.Name));
    }

    protected override IEnumerable<Chore> FindChores() => ItemsManager.OpenItems.Select(item => new Chore(item.Node, BoxFor(item).Node));

    // Twins can only be compared while both wait, and a big one doesn't fit into the small basket.
    protected override void Remind()
    {
        SortItem[] open = [.. ItemsManager.OpenItems];
        if (!InProgress || open.Length == 0)
            return;
        var line = !open[0].IsTwin ? Reminder!.Name
            : open.All(static toy => toy.Attributes.Size == SortSizeName.Small) ? "SmallReminder"
            : open.DistinctBy(static toy => toy.Attributes with { Size = default }).Count() < open.Length ? "TwinsReminder"
            : "Size";
        NarrationRequests.RequestNarration(BaseNarratorData.Line(Reminder!.Activity, line));
    }

    private void BeginSortingGameplay()
    {
        BoxesManager.RevealAllLabels();
        ItemsManager.RevealItems();
        if (ShowsFirstStep)
            Hint.ShowSoon();
    }

    private SortBox BoxFor(SortItem item) => SortBoxes.First(box => item.Attributes.Matches(box.SortAttributes));

    private void Sort(SortItem item, SortBox box)
    {
        if (item.TrySortIntoBox(box))
            HandleItemSorted(item);
        else
            HandleItemSortFailure(item, box);
    }

    private void HandleItemSorted(SortItem item)
    {
        NotifyItemSorted();
        ItemsManager.TakeLineAway(item);
        Progress = itemsSortedCount / (float)ItemsManager.Items.Count;
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortSuccessSound"), pitch: 1 + 0.06f * itemsSortedCount);
        TryHideBoxes();
    }

    private void NotifyItemSorted()
    {
        itemsSortedCount++;
        OnItemSorted?.Invoke(itemsSortedCount);
    }

    private void TryHideBoxes()
    {
        if (itemsSortedCount >= ItemsManager.Items.Count)
            Run(HideBoxes());
    }

    private IEnumerator<Wait?> HideBoxes()
    {
        yield return Wait.Seconds(0.5f); // the last toy is in its box
        OnAllSorted?.Invoke();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        if (IsLast)
            yield return Wait.Seconds(0.8f);
        BoxesManager.HideBoxes(CompletePart);
    }

    private void CompletePart()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/BoxesAppearSound"));
        Complete();
    }

    private void HandleItemSortFailure(SortItem item, SortBox box)
    {
        Hint.NoteMistake(); // trying is no mistake for the parents' report
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortFailureSound"));
        OnItemSortFailure?.Invoke(item.IsTwin ? BoxFor(item) : box);
    }
}
