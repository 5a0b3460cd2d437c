using Wumbles.Engine.Testing;

namespace Activities.SortingWorld;

/// <summary>A row of boxes, and toys that belong into them.</summary>
public sealed class SortingPart : ActivityPartBase<SortingWorldPartName>, IOffersTouches
{
    private const float BoxSpacing = 0.25f;
    private const float BoxesY = -5.22f;
    private const float Jitter = 0.25f;
    private const float SinkSeconds = 0.7f;
    private const float CheerSeconds = 1.4f;
    private const float FirstHintSeconds = 1.5f;

    private static readonly Rect sky = new(-6.2f, -1, 14.4f, 4);

    private int itemsSortedCount;

    public required IReadOnlyList<SortBox> Boxes { get; init; }

    public required IReadOnlyList<SortItem> Items { get; init; }

    /// <summary>The boxes have come by another way already.</summary>
    public bool BoxesAreThere { get; set; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstStep { get; set; }

    public Action<int>? OnItemSorted { get; set; }

    public Action? OnItemSortFailure { get; set; }

    public Action? OnAllSorted { get; set; }

    public static SortingPart Add(Node parent, SortingDeal deal, SortingThemeData theme)
    {
        var part = parent.Add($"By {deal.Type}");
        var boxes = deal.Boxes.Select(attributes => SortBox.Add(part, attributes)).ToArray();
        var x = -(boxes.Sum(box => box.Width) + BoxSpacing * (boxes.Length - 1)) / 2;
        foreach (var box in boxes)
        {
            box.TargetPosition = new(x + box.Width / 2, BoxesY, 0);
            x += box.Width + BoxSpacing;
        }
        var items = deal.Items.Select((attributes, i) => SortItem.Add(part, attributes, theme.Toy(attributes), Place(i, deal.Items.Count, parent.Session.Random), isMarked: deal.Type == SortType.Color)).ToArray();
        return parent.Add(new SortingPart { PartObject = part, Boxes = boxes, Items = items });
    }

    public override void Initialize()
    {
        foreach (var box in Boxes)
        {
            box.Node.Add(new DropTarget
            {
                Accepts = thing => thing is SortItem item && item.Attributes.Matches(box.SortAttributes),
                Dropped = thing => Sort((SortItem)thing, box),
                Refused = _ => Fail(box),
            });
        }
        Hint = new() { Target = () => NextItem()?.Node, Goal = () => BoxFor(NextItem()!).Node };
        PartObjectEnabled = false;
    }

    public override void Begin(Action<ActivityPartBase<SortingWorldPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(Reveal());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        foreach (var item in Items.Where(item => item is { IsInteractive: true, IsIdle: true }))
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

    private IEnumerator<Wait?> Reveal()
    {
        if (!BoxesAreThere)
        {
            foreach (var box in Boxes)
                box.Drop();
            AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/BoxesAppearSound"));
            yield return Wait.Seconds(0.5f);
        }
        foreach (var box in Boxes)
            box.RevealLabel();
        for (var i = 0; i < Items.Count; i++)
            Items[i].Reveal(i * 0.08f);
        if (!ShowsFirstStep)
            yield break;
        yield return Wait.Seconds(FirstHintSeconds);
        if (Session.Input.IdleSeconds > FirstHintSeconds)
            Hint.ShowNow();
    }

    /// <summary>Two rows, each toy above a gap of the other row: none hides another.</summary>
    private static Vector3 Place(int i, int count, Random random)
    {
        var x = sky.X + (i + 0.5f) * sky.Width / count;
        var y = i % 2 == 0 ? sky.Y + sky.Height - 1 : sky.Y + 1;
        return new(x + random.Range(-Jitter, Jitter), y + random.Range(-Jitter, Jitter), 0);
    }

    private SortBox BoxFor(SortItem item) => Boxes.First(box => item.Attributes.Matches(box.SortAttributes));

    private SortItem? NextItem() => Items.FirstOrDefault(item => item.IsInteractive);

    private void Sort(SortItem item, SortBox box)
    {
        item.FallInto(box);
        box.Consume(item.Picture.Sprite!);
        itemsSortedCount++;
        Progress = itemsSortedCount / (float)Items.Count;
        Hint.NoteProgress();
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortSuccessSound"), pitch: 1 + 0.06f * itemsSortedCount);
        OnItemSorted?.Invoke(itemsSortedCount);
        if (itemsSortedCount == Items.Count)
            Run(Finish());
    }

    private void Fail(SortBox box)
    {
        MistakesCount++;
        box.Refuse();
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SortFailureSound"));
        OnItemSortFailure?.Invoke();
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(0.5f);
        OnAllSorted?.Invoke();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        for (var i = 0; i < Boxes.Count; i++)
            Boxes[i].Cheer(i * 0.1f);
        yield return Wait.Seconds(CheerSeconds);
        if (DisablePartObjectOnComplete)
        {
            foreach (var box in Boxes)
                box.Sink();
            AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/BoxesAppearSound"));
            yield return Wait.Seconds(SinkSeconds);
        }
        Complete();
    }
}
