namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What all in the town share. Places count in pixels of its map, from the upper left corner (see <see cref="Props.At"/>).</summary>
public sealed class Town
{
    /// <summary>From behind to before. What stands in the town lies far below, by the height of its feet.</summary>
    public const int Standing = -2000, Flying = -800, InTray = 0, Carried = 50, Bubble = 60;

    private const float Nearness = 0.86f; // two streets fit into the view
    private const float Width = 4800, Height = 1600;
    private const float BelowShelf = 160;
    private const float ShelfHeight = 2.5f; // with all that stands there
    private const float EdgeWidth = 1.6f, EdgeSpeed = 9;

    private readonly CameraBounds2D bounds;
    private readonly Bubbles bubbles;

    /// <param name="start">What is seen first.</param>
    public Town(Node scene, Vector3 start)
    {
        Scene = scene;
        Eye = scene.Session.MainCamera!;
        Eye.Size /= Nearness;
        Map = scene.Add("Map");
        bounds = Map.Add(new CameraBounds2D { WorldBounds = Area(0) });
        Eye.Node.Position = bounds.ClampOrthographicCameraPosition(Eye, start.XY()).WithZ(0);
        Pushing = Map.Add(new MapCameraDragController { TargetCamera = Eye, MovementBounds = bounds, DragInput = Map.Add(new TouchDragInput()), PointerDragState = PointerDragState });
        Ground = new(this);
        bubbles = new(scene);
        Tray = Tray.Add(this);
    }

    public Node Scene { get; }

    /// <summary>Ground and houses: whoever pulls at them pushes the town along.</summary>
    public Node Map { get; }

    public Camera Eye { get; }

    public MapCameraDragController Pushing { get; }

    /// <summary>Who pushes it.</summary>
    public SandboxPointerDragState PointerDragState { get; } = new();

    public Ground Ground { get; }

    public TownNarrator Narrator { get; } = new();

    public SandboxDynamicItemsLibrary Library { get; } = new();

    public Tray Tray { get; }

    public List<Place> Places { get; } = [];

    /// <summary>All that can be carried about.</summary>
    public List<SandboxDynamicItem> Items { get; } = [];

    /// <summary>What takes friends along.</summary>
    public List<Ride> Rides { get; } = [];

    /// <summary>Something to look at, and where.</summary>
    public event Action<Vector3>? Happened;

    /// <summary>Something was lifted off the ground; null when it is back.</summary>
    public event Action<SandboxDynamicItem?>? Carrying;

    /// <summary>Its edge.</summary>
    public float Right => bounds.WorldBounds.Right;

    /// <summary>All that the window shows.</summary>
    public Rect View => Eye.WideView;

    /// <summary>The view may go lower then, and the lower street makes way, so that the shelf hides none of its doors.</summary>
    public bool IsShelfOpen
    {
        set
        {
            var wouldHideStreet = value && View.Y < bounds.WorldBounds.Y + ShelfHeight;
            bounds.WorldBounds = Area(value ? BelowShelf : 0);
            if (wouldHideStreet)
                Pushing.Move(new(0, -ShelfHeight));
        }
    }

    /// <summary>Whose touch area lies there, also behind others.</summary>
    public SandboxDynamicItem? ItemAt(Vector2 place, SandboxDynamicItem? except = null)
    {
        foreach (var item in Items)
        {
            if (item != except && item.Dragging.ObjectCollider!.IsUnder(place))
                return item;
        }
        return null;
    }

    /// <summary>The nearest one within a finger's width.</summary>
    public SandboxDynamicItem? ItemNear(Vector2 place)
    {
        SandboxDynamicItem? nearest = null;
        var way = Aim.FingersWidth / Nearness;
        foreach (var item in Items)
        {
            if (item.Dragging.ObjectCollider!.DistanceTo(place) is var distance && distance < way)
                (nearest, way) = (item, distance);
        }
        return nearest;
    }

    /// <summary>Something was touched, and answers.</summary>
    /// <param name="above">Its upper end.</param>
    public void Answer(string name, Vector3 above)
    {
        bubbles.Rise(above);
        Narrator.Tell(name);
        Happened?.Invoke(above);
    }

    /// <summary>Bubbles, without a word.</summary>
    public void Rise(Vector3 above) => bubbles.Rise(above);

    /// <summary>Carried to the edge of the view, something takes it along.</summary>
    public void FollowCarried(Vector3 place)
    {
        var inner = View.Grow(-EdgeWidth);
        var beyond = place.XY() - Vector2.Clamp(place.XY(), inner.Min, inner.Max);
        if (Tray.IsOver(place))
            beyond.Y = 0;
        Pushing.Move(beyond / EdgeWidth * EdgeSpeed * Time.Delta);
    }

    /// <summary>Plays an effect among the things that stand there.</summary>
    /// <param name="feet">What decides who is in front of it.</param>
    public void Burst(ParticleEffect effect, Vector3 place, Vector3 feet) =>
        ParticlesPlayer.PlayParticlesSimple(new(effect, Standing + SortingGroupOrderByY.GetSortingOrder(feet.Y) + 1), place);

    /// <param name="carried">What is in the air now, if anything.</param>
    public void Watch(SandboxDynamicItem? carried) => Carrying?.Invoke(carried);

    public void Notice(Vector3 place) => Happened?.Invoke(place);

    private static Rect Area(float more) => Rect.Between(Props.At(0, Height + more).XY(), Props.At(Width, 0).XY());
}
