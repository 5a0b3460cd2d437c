namespace Activities.HappyScales;

/// <summary>
/// Carries things in two rows, one behind the other, and knows what they weigh together. Whatever is let go anywhere on
/// it, or a finger's width beside it, comes to lie on it.
/// </summary>
public sealed class ScalePlate : Component
{
    /// <summary>Its half that lies before the things on it.</summary>
    public const string FrontName = "Front";

    private const float ImpactSeconds = 0.1f;
    private const float RowDepth = 0.1f;
    private const float SinksForEachWeight = 0.04f;
    private const float Depth = 0.7f;

    private readonly List<WeighItem> onScaleItems = [];
    private Tween impactTween;
    private Tween glowTween;
    private bool snapForward;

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

    public int CurrentWeight => onScaleItems.Sum(item => item.Weight);

    public int ItemsPlacedCount => onScaleItems.Count;

    /// <summary>What stays on the table isn't meant for it, nor what is carried down from it.</summary>
    public bool Accepts(DraggableWorldObject thing) =>
        thing is WeighItem item && (item.TakenOff == this ? item.Aim.Middle.Y > Floor.Y - Depth : item.IsLifted);

    public void Catch(DraggableWorldObject thing)
    {
        OnCaught?.Invoke();
        ((WeighItem)thing).FlyOnto(this);
    }

    public void Shine(bool isOn) => Glow.FadeTo(isOn ? 1 : 0, isOn ? 0.1f : 0.15f, Ease.OutQuad).Play(ref glowTween);

    /// <summary>The place nearest to a thing where it covers the others least, and nothing lies on the rim.</summary>
    public Vector2 FreeSpot(WeighItem item)
    {
        const int Places = 9;
        var (best, cost) = (Floor, float.MaxValue);
        var reach = MathF.Max(0, HalfWidth - item.Width / 2);
        for (var i = 0; i < Places; i++)
        {
            var spot = Floor + new Vector2((i / (Places - 1f) * 2 - 1) * reach, 0);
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
        AnimateImpact(item.Weight);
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

    // What is heavy is felt: it sounds lower, and the plate gives way further.
    private void AnimateImpact(int weight)
    {
        AudioController.TryPlaySound(Session.Random.Pick(SoundClip.Recordings("sounds/HappyScales/PlateSound")), pitch: MathF.Max(0.7f, 1.15f - 0.06f * weight));
        foreach (var item in onScaleItems)
            item.TryBounceItem();
        if (impactTween.IsRunning)
            return;
        var home = Node.Position;
        var sinks = SinksForEachWeight * (1 + weight);
        impactTween = Motion.Of(2 * ImpactSeconds, Ease.Linear, t => Node.Position = home - new Vector3(0, sinks * 4 * t * (1 - t), 0), Node).Play();
    }
}
