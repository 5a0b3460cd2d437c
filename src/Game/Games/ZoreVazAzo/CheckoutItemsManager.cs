/*
 * Makes the products, spreads them along the belt, and sends them on to the bag. Initialize has to
 * run before the spawning, which drops only what is in the list by then. There are two ways into
 * the bag: a clicked item jumps to the scan target and on from there, while a carried one goes
 * when it raises OnScannedItemRelease. Both end in MoveItemToShoppingBag, which raises
 * OnItemMovementStarted.
 */
using Activities.Products;
using Wumbles.Engine.Testing;

namespace Activities.ZoreVazAzo;

/// <summary>Lets shopping fall onto the belt, and sends what was scanned into the bag.</summary>
public sealed class CheckoutItemsManager : Component, IOffersTouches
{
    private const float SpawnDelaySeconds = 0.3f;
    private const float BeltLeft = -8.5f;
    private const float BeltRight = -0.4f;
    private const int Few = 5;
    private const float ScaleOfFew = 1.2f;

    /// <summary>The lower, the bigger and the nearer.</summary>
    private static readonly ItemLayer[] itemLayers = [new(-2.5f, 0.62f, 20), new(-3.1f, 0.7f, 24), new(-2.8f, 0.66f, 22)];

    private readonly List<CheckoutItem> items = [];

    public required ItemScanner Scanner { get; init; }

    public required ShoppingBag Bag { get; init; }

    public int InitializedItemsCount => items.Count;

    public event Action<Node>? OnItemDragStart;

    public event Action? OnItemMovementStarted;

    public event Action? OnItemReturned;

    /// <summary>Not scanned yet.</summary>
    public IEnumerable<CheckoutItem> OpenItems => items.Where(static item => item is { IsInteractive: true, IsIdle: true, CurrentItemState: StoreItemState.Default });

    public void Initialize(int itemsCount)
    {
        // Five items give 8.1 / 4 = 2.025, so the first stands at -8.5 and the last at -0.4. With
        // a single item the divisor stays 1 instead of 0.
        var step = (BeltRight - BeltLeft) / MathF.Max(itemsCount - 1, 1);
        for (var i = 0; i < itemsCount; i++)
        {
            // A product without data leaves its place on the belt empty and the list shorter, so
            // InitializedItemsCount can be less than itemsCount.
            if (StoreItemsDataset.TryGetRandomItemData() is not { } data)
                continue;
            // The layers repeat, so the fourth item takes the first one again. Up to five items
            // are enlarged: 0.62 becomes 0.744.
            var (foot, scale, order) = itemLayers[i % itemLayers.Length];
            var item = CheckoutItem.Add(Node, data, new(BeltLeft + i * step, foot), itemsCount <= Few ? scale * ScaleOfFew : scale, order);
            item.OnItemClick += _ => MoveItemToScan(item);
            item.OnDragStart += NotifyItemDragStart;
            item.OnItemReturned += NotifyItemReturned;
            item.OnScannedItemRelease += MoveItemToShoppingBag;
            item.Node.Active = false;
            items.Add(item);
        }
    }

    public void TryBeginSpawnItems() => Run(SpawnItems());

    public void OfferTouches(List<RobotTouch> touches)
    {
        foreach (var item in OpenItems)
        {
            touches.Add(RobotTouch.Tap(item.Node));
            touches.Add(RobotTouch.Drag(RobotTouch.OnScreen(item.Node), Session.MainCamera!.WorldToScreen(Scanner.ScanTarget), item.Node.Name));
        }
    }

    private void NotifyItemDragStart(Node item) => OnItemDragStart?.Invoke(item);

    private void NotifyItemReturned() => OnItemReturned?.Invoke();

    private IEnumerator<Wait?> SpawnItems()
    {
        foreach (var item in items)
        {
            item.Drop(() => AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/AppearSound")));
            yield return Wait.Seconds(SpawnDelaySeconds);
        }
    }

    /// <summary>A tap is enough: it finds the way itself.</summary>
    private void MoveItemToScan(CheckoutItem item) => item.JumpToTargetPosition(() => Scanner.ScanTarget, () =>
    {
        // A tapped item isn't dragged into the light, so the detector is told by hand. Detection
        // comes before the move to the bag, whose listeners ask for the success screen.
        Scanner.ItemDetector.Detect(item);
        MoveItemToShoppingBag(item);
        Scanner.ItemDetector.Leave(item);
    });

    private void MoveItemToShoppingBag(CheckoutItem item)
    {
        item.JumpIntoBag(Bag);
        OnItemMovementStarted?.Invoke();
    }
}
