namespace Activities.HappyScales;

/// <summary>Carries things in two rows, one behind the other, and knows what they weigh together.</summary>
public sealed class ScalePlate : Component
{
    /// <summary>Its half that lies before the things on it.</summary>
    public const string FrontName = "Front";

    private const float ImpactSeconds = 0.1f;
    private const float RowDepth = 0.1f;
    private const float Sinks = 0.08f;

    private readonly List<WeighItem> onScaleItems = [];
    private Tween impactTween;
    private bool snapForward;

    public Direction Side { get; init; }

    /// <summary>How far from its middle things can stand.</summary>
    public required float HalfWidth { get; init; }

    /// <summary>Where things stand, from the plate's own point.</summary>
    public required Vector2 FloorOffset { get; init; }

    /// <summary>Its own pictures lie around this: the back before, the front after.</summary>
    public required int Order { get; init; }

    public event Action<bool, int>? OnItemPlaced;

    public event Action<bool, int>? OnItemRemoved;

    public event Action<Direction, int>? OnPlateWeightUpdated;

    public Vector2 Floor => Node.WorldPosition.XY() + FloorOffset;

    public int CurrentWeight => onScaleItems.Sum(item => item.Weight);

    public int ItemsPlacedCount => onScaleItems.Count;

    /// <summary>The place nearest to a thing where it covers the others least.</summary>
    public Vector2 FreeSpot(WeighItem item)
    {
        const int Places = 9;
        var (best, cost) = (Floor, float.MaxValue);
        for (var i = 0; i < Places; i++)
        {
            var spot = Floor + new Vector2((i / (Places - 1f) * 2 - 1) * HalfWidth, 0);
            var way = MathF.Abs(spot.X - item.Node.WorldPosition.X) * 0.15f;
            foreach (var other in onScaleItems)
                way += MathF.Max(0, (other.Width + item.Width) / 2 - MathF.Abs(other.Node.WorldPosition.X - spot.X));
            if (way < cost)
                (best, cost) = (spot, way);
        }
        return best;
    }

    public void Take(WeighItem item)
    {
        AnimateImpact();
        var spot = FreeSpot(item) - new Vector2(0, snapForward ? RowDepth : 0);
        item.Node.SetParent(Node);
        item.Node.WorldPosition = item.Node.WorldPosition with { Y = spot.Y };
        item.Node.MoveXTo(spot.X - Node.WorldPosition.X, 0.12f, Ease.OutQuad).Play();
        item.SetOrder(Order + (snapForward ? 1 : 0));
        snapForward = !snapForward;
        onScaleItems.Add(item);
        item.OnNotOnScaleBegin += RemoveItemFromScale;
        OnPlateWeightUpdated?.Invoke(Side, CurrentWeight);
        OnItemPlaced?.Invoke(item.HasNumberVisual, CurrentWeight);
    }

    private void RemoveItemFromScale(WeighItem item)
    {
        item.OnNotOnScaleBegin -= RemoveItemFromScale;
        onScaleItems.Remove(item);
        OnPlateWeightUpdated?.Invoke(Side, CurrentWeight);
        OnItemRemoved?.Invoke(item.HasNumberVisual, CurrentWeight);
    }

    private void AnimateImpact()
    {
        AudioController.TryPlaySound(Session.Random.Pick(SoundClip.Recordings("sounds/HappyScales/PlateSound")));
        foreach (var item in onScaleItems)
            item.TryBounceItem();
        if (impactTween.IsRunning)
            return;
        var home = Node.Position;
        impactTween = Motion.Of(2 * ImpactSeconds, Ease.Linear, t => Node.Position = home - new Vector3(0, Sinks * 4 * t * (1 - t), 0), Node).Play();
    }
}
