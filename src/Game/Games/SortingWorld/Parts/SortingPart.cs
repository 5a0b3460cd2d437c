using Wumbles.Engine.Testing;

namespace Activities.SortingWorld;

/// <summary>A row of boxes, and toys that belong into them.</summary>
public sealed class SortingPart : ActivityPartBase<SortingWorldPartName>, IOffersTouches
{
    private const float BoxSpacing = 0.25f;
    private const float BoxesY = -5.22f;
    private const float Jitter = 0.2f;
    private const int LineOrder = 4;
    private const float CheerSeconds = 0.8f;
    private const float LastCheerSeconds = 1.4f; // the best moment, before the end screen covers it

    private static readonly Rect sky = new(-6.2f, -0.8f, 14.4f, 4);
    private static readonly Rect wall = new(-5, -0.8f, 10.4f, 4); // between shelf and window

    // The middle of each pair's line.
    private static readonly Vector2[] twoPairs = [new(-2.4f, 0.5f), new(2.4f, 0.5f)];
    private static readonly Vector2[] threePairs = [new(-2.5f, 1.7f), new(2.5f, 1.7f), new(0, -0.8f)];
    private static readonly Vector2[] fourPairs = [new(-2.3f, 1.7f), new(2.3f, 1.7f), new(-3.1f, -0.8f), new(3.1f, -0.8f)];

    private int itemsSortedCount;

    public required IReadOnlyList<SortBox> Boxes { get; init; }

    public required IReadOnlyList<SortItem> Items { get; init; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstStep { get; set; }

    /// <summary>On which twins stand; they come with them.</summary>
    public required Node Lines { get; init; }

    /// <summary>Asks about what counts here.</summary>
    public required IReadOnlyList<SoundClip> Reminder { get; init; }

    public Action<int>? OnItemSorted { get; set; }

    /// <summary>Told where one sees why: by size where the toy belongs, else the sign of the one that doesn't take it.</summary>
    public Action<SortBox>? OnItemSortFailure { get; set; }

    public Action? OnAllSorted { get; set; }

    /// <summary>Takes the full boxes along and brings those of the next part.</summary>
    public Func<IEnumerator<Wait?>>? ClearAway { get; set; }

    public static SortingPart Add(Node parent, SortingDeal deal, SortingThemeData theme)
    {
        var part = parent.Add($"By {deal.Type}");
        var boxes = deal.Boxes.Select(attributes => SortBox.Add(part, attributes, deal.BoxScale(attributes.Size))).ToArray();
        var x = -(boxes.Sum(box => box.Width) + BoxSpacing * (boxes.Length - 1)) / 2;
        foreach (var box in boxes)
        {
            box.TargetPosition = new(x + box.Width / 2, BoxesY, 0);
            x += box.Width + BoxSpacing;
        }
        var lines = part.Add("Lines");
        lines.Active = false;
        var places = deal.Type == SortType.Size ? PlaceTwins(lines, deal, theme.Line) : [.. deal.Items.Select((_, i) => Place(theme.IsRoom ? wall : sky, i, deal.Items.Count, parent.Session.Random))];
        var items = deal.Items.Select((attributes, i) => SortItem.Add(part, deal, attributes, theme, places[i])).ToArray();
        return parent.Add(new SortingPart { PartObject = part, Boxes = boxes, Items = items, Lines = lines, Reminder = BaseNarratorData.Recorded(theme.Activity, $"{deal.Type}Reminder") });
    }

    public override void Initialize()
    {
        foreach (var box in Boxes)
        {
            box.Node.Add(new DropTarget
            {
                Accepts = thing => thing is SortItem item && item.Attributes.Matches(box.SortAttributes),
                Dropped = thing => HandleItemSorted((SortItem)thing, box),
                Refused = thing => HandleItemSortFailure((SortItem)thing, box),
            });
        }
        Hint = new() { Target = () => OpenItems.Select(static item => item.Node), Goal = toy => BoxFor(toy.Get<SortItem>()!).Node, Remind = () => NarrationRequests.RequestNarration(Session.Random.Pick(Reminder)) };
        PartObjectEnabled = false;
    }

    public override void Begin(Action<ActivityPartBase<SortingWorldPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        BeginSortingGameplay();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        foreach (var item in OpenItems)
            touches.Add(RobotTouch.Drag(RobotTouch.OnScreen(item.Node), RobotTouch.OnScreen(Session.Random.Pick(Boxes).Node) + new Vector2(0, 120), item.Node.Name));
    }

    protected override void OnStep()
    {
        if (!InProgress)
            return;
        SortItem? held = null;
        for (var i = 0; i < Items.Count; i++) // each step: an enumerator would be garbage
            held = Items[i].IsDragging ? Items[i] : held;
        for (var i = 0; i < Boxes.Count; i++)
            Boxes[i].IsOpen = held != null && Boxes[i].IsBelow(held.Node.WorldPosition);
    }

    private void BeginSortingGameplay()
    {
        foreach (var box in Boxes)
            box.RevealLabel();
        Lines.Active = true;
        for (var i = 0; i < Items.Count; i++)
            Items[i].Reveal(i * 0.08f);
        if (ShowsFirstStep)
            Hint.ShowSoon();
    }

    /// <summary>Two rows, each toy above a gap of the other row: none hides another.</summary>
    private static Vector3 Place(Rect sky, int i, int count, Random random)
    {
        var x = sky.X + (i + 0.5f) * sky.Width / count;
        var y = i % 2 == 0 ? sky.Y + sky.Height - 1 : sky.Y + 1;
        return new(x + random.Range(-Jitter, Jitter), y + random.Range(-Jitter, Jitter), 0);
    }

    /// <summary>Side by side on a line, with their feet on one height.</summary>
    private static Vector3[] PlaceTwins(Node parent, SortingDeal deal, DrawingName picture)
    {
        const float Beside = 0.9f;
        var middle = SortItem.FootHeight * (deal.ToyScale(SortSizeName.Big) - deal.ToyScale(SortSizeName.Small)) / 2; // the big one, on the left, needs more room
        var lines = deal.Items.Count switch { <= 4 => twoPairs, <= 6 => threePairs, _ => fourPairs };
        foreach (var line in lines)
            parent.Add("Line", new(line.X, line.Y - 0.12f, 0)).Add(new SpriteRenderer { Sprite = picture, Order = LineOrder });
        return [.. deal.Items.Select((item, i) => lines[i / 2].WithZ(0) + new Vector3(middle + (i % 2 == 0 ? -Beside : Beside), 0.06f + SortItem.FootHeight * deal.ToyScale(item.Size), 0))];
    }

    private SortBox BoxFor(SortItem item) => Boxes.First(box => item.Attributes.Matches(box.SortAttributes));

    private IEnumerable<SortItem> OpenItems => Items.Where(static item => item is { IsInteractive: true, IsIdle: true });

    private void HandleItemSorted(SortItem item, SortBox box)
    {
        item.FallInto(box);
        box.Consume(item);
        itemsSortedCount++;
        TakeLineAway(item);
        Progress = itemsSortedCount / (float)Items.Count;
        Hint.NoteProgress();
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortSuccessSound"), pitch: 1 + 0.06f * itemsSortedCount);
        OnItemSorted?.Invoke(itemsSortedCount);
        if (itemsSortedCount == Items.Count)
            Run(Finish());
    }

    /// <summary>It goes with the last toy of its pair, or it would pass for a shelf that waits for something.</summary>
    private void TakeLineAway(SortItem item)
    {
        var pair = Items.ToList().IndexOf(item) / 2;
        if (pair < Lines.Children.Count && !Items[2 * pair].CanDrag && !Items[2 * pair + 1].CanDrag)
            Lines.Children[pair].ScaleTo(0, 0.2f, Ease.InQuad).Play();
    }

    private void HandleItemSortFailure(SortItem item, SortBox box)
    {
        MistakesCount++;
        var isBySize = item.Attributes.Size != SortSizeName.None;
        if (!isBySize)
            box.Refuse();
        Run(isBySize ? item.Try(box) : item.BounceOff(box));
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortFailureSound"));
        OnItemSortFailure?.Invoke(isBySize ? BoxFor(item) : box);
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(0.5f);
        OnAllSorted?.Invoke();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        for (var i = 0; i < Boxes.Count; i++)
            Boxes[i].Cheer(i * 0.1f);
        yield return Wait.Seconds(ClearAway == null ? LastCheerSeconds : CheerSeconds);
        if (ClearAway != null)
            yield return Wait.For(ClearAway());
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/BoxesAppearSound"));
        Complete();
    }
}
