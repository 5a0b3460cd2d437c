namespace Activities;

/// <summary>
/// A wheel of entries that a finger turns. Its object is the wheel's middle, far below the screen; the entries stand on
/// its rim. It glides on, slows down and rests with one entry on top. A few views serve any number of entries.
/// </summary>
public abstract class CircularScrollMenuControllerBase<TItem> : Component, IScrollMenuController, IDragHandler
    where TItem : CircularScrollMenuItemBase
{
    private const float MinAngleDeltaThreshold = 0.0001f;
    private const int StandstillSteps = 3; // a finger that has not moved for so long pushes nothing when it leaves

    private readonly List<CarouselItem> items = [];
    private Action<string>? onItemClick;
    private float scrollAngleOffset;
    private float dragVelocity; // degrees a second
    private float lastMovement;
    private long lastMovementStep;
    private bool isDragging;
    private bool scrollActive;
    private bool needsUpdate;
    private int lastCenterStep = int.MinValue;

    /// <summary>A place on the wheel with its view.</summary>
    protected sealed class CarouselItem(TItem menuItem)
    {
        public TItem MenuItem { get; } = menuItem;

        /// <summary>In steps from the wheel's beginning.</summary>
        internal int VirtualIndex;

        /// <summary>The entry, before wrapping.</summary>
        internal int CurrentItemIndex;

        /// <summary>The entry that the view shows; -1 draws it anew.</summary>
        internal int LastConfiguredIndex = -1;
    }

    /// <summary>Builds one view below the given object.</summary>
    public required Func<Node, TItem> ItemPrefab { get; init; }

    public int VisibleCount { get; init; } = 7;

    public float Radius { get; init; } = 2400;

    /// <summary>Degrees from one entry to the next.</summary>
    public float AngleSpacing { get; init; } = 13;

    public float SnapSpeed { get; init; } = 8;

    /// <summary>How many steps past the visible part a view goes before it is used at the other end.</summary>
    public float RecycleAngleBuffer { get; init; } = 1.2f;

    /// <summary>Degrees for a virtual pixel.</summary>
    public float DragStrengthModifier { get; init; } = 0.05f;

    public float DragReleaseStrengthModifier { get; init; } = 1.7f;

    /// <summary>Degrees a second above which it glides.</summary>
    public float InertiaSlowingThreshold { get; init; } = 5;

    /// <summary>Below this speed, or this near to a step, it rests.</summary>
    public float InertiaStoppingThreshold { get; init; } = 0.1f;

    /// <summary>What a step leaves of a glide's speed.</summary>
    public float InertiaSlowDownCoef { get; init; } = 0.9f;

    public float MinItemScale { get; init; } = 0.65f;

    public float MaxItemScale { get; init; } = 1.2f;

    protected abstract int ItemCount { get; }

    protected abstract string GetItemNameByIndex(int index);

    /// <returns>That of the first entry for an unknown name.</returns>
    protected virtual int GetItemIndexInData(string itemName) => Enumerable.Range(0, ItemCount).FirstOrDefault(index => GetItemNameByIndex(index) == itemName);

    /// <summary>Draws an entry into a view and binds its click.</summary>
    protected abstract void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick);

    private int CenterIndex => VisibleCount / 2;

    private int CenterStep => (int)MathF.Round(scrollAngleOffset / AngleSpacing);

    private float VisibleAngle => AngleSpacing * (CenterIndex + 1);

    public virtual void Init(Action<string> onItemClick)
    {
        this.onItemClick = onItemClick;
        if (Node.Rect is { } rect)
            rect.Offset = new(0, -Radius);
        if (ItemCount <= 0)
        {
            Log.Error($"{Node.Name}: ItemCount is 0; circular menu will not initialize items.");
            return;
        }
        for (var i = 0; i < VisibleCount; i++)
        {
            var view = ItemPrefab(Node);
            view.Node.Wake();
            items.Add(new(view) { VirtualIndex = i, CurrentItemIndex = i });
        }
        UpdateTransforms();
    }

    public virtual void ShowItems(string itemNameToCenter)
    {
        var index = Math.Max(GetItemIndexInData(itemNameToCenter), 0);
        for (var i = 0; i < items.Count; i++)
        {
            items[i].VirtualIndex = i;
            items[i].CurrentItemIndex = index - CenterIndex + i;
            items[i].LastConfiguredIndex = -1;
        }
        isDragging = needsUpdate = false;
        dragVelocity = 0;
        scrollAngleOffset = AngleSpacing * CenterIndex;
        lastCenterStep = CenterStep;
        RecycleItems();
        UpdateTransforms();
        scrollActive = true;
    }

    public virtual void HideItems() => scrollActive = needsUpdate = isDragging = false;

    public virtual string GetNextItemName(string currentItemName) => GetItemNameByIndex(WrapIndex(GetItemIndexInData(currentItemName) + 1));

    public virtual string GetPreviousItemName(string currentItemName) =>
        GetItemNameByIndex(WrapIndex(Math.Max(GetItemIndexInData(currentItemName), 0) - 1));

    public void OnDragBegan(PointerEvent pointer)
    {
        dragVelocity = lastMovement = 0;
        isDragging = needsUpdate = true;
    }

    public void OnDragged(PointerEvent pointer)
    {
        lastMovement = pointer.Delta.X;
        lastMovementStep = Time.Step;
        scrollAngleOffset -= lastMovement * DragStrengthModifier;
        ApplyAngleChange();
    }

    public void OnDragEnded(PointerEvent pointer)
    {
        isDragging = false;
        dragVelocity = Time.Step - lastMovementStep > StandstillSteps ? 0 : -lastMovement * DragReleaseStrengthModifier;
        needsUpdate = MathF.Abs(dragVelocity) > InertiaStoppingThreshold
            || MathF.Abs(scrollAngleOffset - CenterStep * AngleSpacing) >= InertiaStoppingThreshold;
    }

    protected override void OnStep()
    {
        if (!scrollActive || !needsUpdate || isDragging)
            return;
        var before = scrollAngleOffset;
        if (MathF.Abs(dragVelocity) > InertiaSlowingThreshold)
        {
            scrollAngleOffset += dragVelocity * Time.Delta;
            dragVelocity *= InertiaSlowDownCoef;
        }
        else
        {
            Snap();
        }
        if (MathF.Abs(scrollAngleOffset - before) > MinAngleDeltaThreshold)
            ApplyAngleChange();
    }

    private void Snap()
    {
        var target = CenterStep * AngleSpacing;
        scrollAngleOffset += (target - scrollAngleOffset) * Math.Clamp(Time.Delta * SnapSpeed, 0, 1);
        if (MathF.Abs(scrollAngleOffset - target) >= InertiaStoppingThreshold)
            return;
        scrollAngleOffset = target;
        dragVelocity = 0;
        needsUpdate = false;
    }

    private void ApplyAngleChange()
    {
        if (CenterStep != lastCenterStep)
        {
            lastCenterStep = CenterStep;
            AudioController.TryPlayGenericSoundByName(GenericSoundName.RotatingObjectClick);
        }
        RecycleItems();
        UpdateTransforms();
    }

    private float AngleOf(CarouselItem item) => item.VirtualIndex * AngleSpacing - scrollAngleOffset;

    private void RecycleItems()
    {
        var limit = AngleSpacing * (RecycleAngleBuffer + CenterIndex);
        foreach (var item in items)
        {
            var angle = AngleOf(item);
            var move = angle < -limit ? VisibleCount : angle > limit ? -VisibleCount : 0;
            item.VirtualIndex += move;
            item.CurrentItemIndex += move;
        }
    }

    private void UpdateTransforms()
    {
        foreach (var item in items)
        {
            var angle = AngleOf(item);
            var node = item.MenuItem.Node;
            node.Active = MathF.Abs(angle) <= VisibleAngle;
            if (!node.Active)
                continue;
            var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
            node.Position = new(Radius * sin, Radius * cos, node.Z);
            // The button's own size: it springs back to it after a press.
            var scale = new Vector3(Maths.Lerp(MaxItemScale, MinItemScale, MathF.Abs(angle) / VisibleAngle));
            item.MenuItem.Button.CancelScaleTween();
            item.MenuItem.Button.InitScale = scale;
            node.Scale = scale;
            var wrapped = WrapIndex(item.CurrentItemIndex);
            if (wrapped == item.LastConfiguredIndex)
                continue;
            item.LastConfiguredIndex = wrapped;
            ConfigureMenuItem(item, wrapped, NotifyItemClick);
        }
    }

    private void NotifyItemClick(string name) => onItemClick?.Invoke(name);

    private int WrapIndex(int index) => (index % ItemCount + ItemCount) % ItemCount;
}
