namespace Activities.HappyScales;

/// <summary>
/// Carries things in two rows, one behind the other and higher, and knows what they weigh together. Whatever is let go anywhere on
/// it, or a finger's width beside it, comes to lie on it.
/// </summary>
public sealed class ScalePlate : Component
{
    /// <summary>Its half that lies before the things on it.</summary>
    public const string FrontName = "Front";

    private const float ScaleDurationSeconds = 0.1f;
    private const float RowHeight = 1.15f; // the one behind: so each number is seen
    private const float LooksOver = 0.9f; // of who stands right before it: so each face and number is seen
    private const float LooksOverStalk = 0.7f; // on which nothing can stand
    private const float ThingWidth = 1.2f;
    private const float SinksForEachWeight = 0.04f;
    private const float Depth = 0.7f;

    private readonly IReadOnlyList<SoundClip> plateSounds = SoundClip.Recordings("sounds/HappyScales/PlateSound");
    private readonly List<WeighItem> onScaleItems = [];
    private Tween scaleTween;
    private Tween glowTween;

    public ScalePlate()
    {
        ItemDetector = new() { Accepts = Accepts, Dropped = Catch, Entered = (_, isAccepted) => Shine(isAccepted) };
        ItemDetector.OnItemDetected += OnItemDetected;
        ItemDetector.OnItemLeft += _ => Shine(false);
    }

    /// <summary>Belongs onto the same object, with the area in which the plate catches.</summary>
    public WeighItemDetector ItemDetector { get; }

    public Direction Side { get; init; }

    /// <summary>From its middle to its rim.</summary>
    public required float HalfWidth { get; init; }

    /// <summary>Where things stand, from the plate's own point.</summary>
    public required Vector2 FloorOffset { get; init; }

    /// <summary>Its own pictures lie around this: the back before, the front after.</summary>
    public required int Order { get; init; }

    /// <summary>How high above it a thing flies that was let go below its rim, and for how long it rises.</summary>
    public required (float Height, float Seconds) Throw { get; init; }

    /// <summary>Shines while a thing is held where the plate would catch it.</summary>
    public required SpriteRenderer Glow { get; init; }

    /// <summary>Something was let go on it and is on its way.</summary>
    public event Action? OnCaught;

    public event Action<bool, int>? OnItemPlaced;

    public event Action<bool, int>? OnItemRemoved;

    public event Action<Direction, int>? OnPlateWeightUpdated;

    public Vector2 Floor => Node.WorldPosition.XY() + FloorOffset;

    /// <summary>The middle of the row to which the next thing comes.</summary>
    public Vector2 SnapPosition => Floor + new Vector2(0, onScaleItems.Count < PlacesInFront ? 0 : RowHeight);

    public int CurrentWeight => onScaleItems.Sum(item => item.Weight);

    public int ItemsPlacedCount => onScaleItems.Count;

    private int PlacesInFront => (int)(2 * HalfWidth / ThingWidth);

    /// <summary>What stays on the table isn't meant for it, nor what is carried down from it.</summary>
    private bool Accepts(DraggableWorldObject thing) =>
        thing is WeighItem item && (item.TakenOff == this ? item.Aim.Middle.Y > Floor.Y - Depth : item.IsLifted);

    private void Catch(DraggableWorldObject thing)
    {
        OnCaught?.Invoke();
        ((WeighItem)thing).FlyOnto(this);
    }

    private void Shine(bool isOn) => Glow.FadeTo(isOn ? 1 : 0, isOn ? 0.1f : 0.15f, Ease.OutQuad).Play(ref glowTween);

    /// <summary>It has landed.</summary>
    private void OnItemDetected(WeighItem item)
    {
        item.Node.SetParent(Node);
        onScaleItems.Add(item);
        TryAnimateItemImpact(item);
        item.OnNotOnScaleBegin += RemoveItemFromScale;
        UpdatePlateWeight();
        OnItemPlaced?.Invoke(item.HasNumberVisual, CurrentWeight);
    }

    private void RemoveItemFromScale(WeighItem item)
    {
        item.OnNotOnScaleBegin -= RemoveItemFromScale;
        onScaleItems.Remove(item);
        UpdatePlateWeight();
        OnItemRemoved?.Invoke(item.HasNumberVisual, CurrentWeight);
        if (onScaleItems.Count >= PlacesInFront)
            Arrange(null); // who stood behind comes down
    }

    private void UpdatePlateWeight() => OnPlateWeightUpdated?.Invoke(Side, CurrentWeight);

    // What is heavy is felt: it sounds lower, and the plate gives way further.
    private void TryAnimateItemImpact(WeighItem landed)
    {
        var weight = landed.Weight;
        AudioController.TryPlaySound(plateSounds.GetRandomItemFromList(), pitch: MathF.Max(0.7f, 1.15f - 0.06f * weight));
        Arrange(landed);
        if (scaleTween.IsRunning)
            return;
        var home = Node.Position;
        var sinks = SinksForEachWeight * (1 + weight);
        scaleTween = Motion.Of(2 * ScaleDurationSeconds, Ease.Linear, t => Node.Position = home - new Vector3(0, sinks * 4 * t * (1 - t), 0), Node).Play();
    }

    // Who came first stands in front. The others look out between them, or over them where there are as many.
    private void Arrange(WeighItem? landed)
    {
        WeighItem[] front = [.. onScaleItems.Take(PlacesInFront).OrderBy(static item => item.Node.X)];
        WeighItem[] behind = [.. onScaleItems.Skip(PlacesInFront).OrderBy(static item => item.Node.X)];
        var places = StandingRoom.Share([.. front.Select(static item => (item.Node.X, item.Width))], -HalfWidth, HalfWidth);
        for (var i = 0; i < front.Length; i++)
            Place(front[i], new(places[i], FloorOffset.Y), Order + 1);
        for (var i = 0; i < behind.Length; i++)
        {
            var gap = i + (front.Length - 1 - behind.Length) / 2; // the ones in the middle first
            Place(behind[i], FloorOffset + (behind.Length < front.Length
                ? new Vector2((places[gap] + places[gap + 1]) / 2, RowHeight)
                : new Vector2(places[i], (front[i].Data.ItemType == WeighItemName.StoreItem ? LooksOverStalk : LooksOver) * front[i].Height)), Order);
        }

        void Place(WeighItem item, Vector2 place, int order)
        {
            item.SetOrder(order);
            if (item == landed)
                item.AdjustSnapPosition(place);
            else
                item.TryBounceItem(place);
        }
    }
}
