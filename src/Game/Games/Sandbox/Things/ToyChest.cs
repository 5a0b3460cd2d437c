using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// Opens the shelf. Some of its things look out, and come along with a finger that pulls at them; what is let go over it goes back in.
/// It stands in the corner, and can be pulled along the lower edge if it hides somebody there.
/// </summary>
public sealed class ToyChest : Component, IDragHandler
{
    private const float Size = 1.02f;
    private const float HalfWidth = 1.6f, Height = 2.2f;
    private const float Rim = 1.1f; // above it one pulls at who looks out, below it at the chest
    private const float GlideSpeed = 9;
    private const float SecondsBetweenPeeps = 6, PeepHeight = 0.2f;

    private static readonly Vector3 corner = Props.At(1752, 1064); // of the screen; a wider window has its own
    private static readonly Vector2 foot = new(150, 236);
    /// <summary>Where they stand, and the middle of what one sees of them.</summary>
    private static readonly (string Name, Vector2 Feet, Vector2 Seen, float Angle, float Size)[] dwellers =
    [
        ("Balloons", new(206, 140), new(200, 17), 12, 0.62f), ("Cow", new(96, 166), new(108, 100), -8, 0.56f),
        ("Hen", new(172, 160), new(200, 100), 6, 0.46f), ("Rabbit", new(240, 176), new(262, 110), 8, 0.44f),
    ];

    private float pulled; // from its corner
    private int? puller;
    private float rest = SecondsBetweenPeeps;
    private Tween clap;
    private Tween ducking;

    public required Town Town { get; init; }

    /// <summary>Those who look out.</summary>
    public required Node Dwellers { get; init; }

    /// <summary>Nobody is in there while they stand on the shelf, for which it makes room in its corner.</summary>
    public bool IsEmpty
    {
        get;
        set
        {
            field = value;
            Dwellers.Active = true;
            Dwellers.ScaleTo(new Vector3(1, value ? 0 : 1, 1), 0.2f, value ? Ease.InSine : Ease.OutBack).Play(ref ducking, () => Dwellers.Active = !value);
        }
    }

    private float Corner => corner.X + Session.Screen.Margin.X / Sprite.PixelsPerUnit;

    public Vector3 Middle => Node.ToWorld(new(0, 1, 0));

    public static ToyChest Add(Town town, Node tray, Action tapped)
    {
        var node = tray.Add("Chest", corner);
        node.Scale = new(Size);
        node.Put(ToyChestBack, 960, 540, order: 2, pivot: foot);
        var inside = node.Add("Dwellers");
        var chest = node.Add(new ToyChest { Town = town, Dwellers = inside });
        foreach (var (name, feet, _, angle, size) in dwellers)
        {
            var dweller = TraySlot.Add(town, inside, town.Library.Find(name), InChest(feet), order: 3).Node;
            dweller.Scale = new(size / TraySlot.SizeInTray);
            dweller.Angle = angle;
        }
        node.Put(ToyChestFront, 960, 540, order: 4, pivot: foot);
        node.Add(new BoxCollider { Offset = new(0, 1.1f), Size = new(2.8f, 2.3f) });
        node.Add(new AnimatableButton()).OnClick += tapped;
        return chest;
    }

    /// <summary>Where feet stand so that it hides none of what comes down there: at most a little further up.</summary>
    public Vector3 ClearOf(Vector3 feet)
    {
        var here = Node.ToLocal(feet);
        return MathF.Abs(here.X) < HalfWidth && here.Y < Height ? Node.ToWorld(here with { Y = Height }) : feet;
    }

    public void Clap()
    {
        clap.Stop();
        Node.Scale = new(Size);
        clap = Node.PunchScale(new(0.06f, -0.1f, 0), 0.5f, 4).Play();
    }

    public void OnDragBegan(PointerEvent pointer)
    {
        if (IsEmpty)
            return;
        var start = PlaceOf(pointer.Start);
        var here = Node.ToLocal(start.WithZ(0));
        if (here.Y < Rim)
        {
            puller ??= pointer.Id;
            return;
        }
        var nearest = dwellers.MinBy(dweller => Vector3.Distance(InChest(dweller.Seen), here));
        Dwellers.Children[Array.IndexOf(dwellers, nearest)].Get<TraySlot>()!.OnTouchDown(pointer.Id, start);
    }

    public void OnDragged(PointerEvent pointer)
    {
        foreach (var dweller in Dwellers.AllBelow<TraySlot>())
            dweller.OnTouchMove(pointer.Id, PlaceOf(pointer.Position));
        if (pointer.Id != puller)
            return;
        var leftmost = HalfWidth - Session.Screen.WindowSize.X / 2 / Sprite.PixelsPerUnit;
        pulled = Math.Clamp(pulled + pointer.Delta.X / Sprite.PixelsPerUnit, leftmost - Corner, 0);
    }

    public void OnDragEnded(PointerEvent pointer)
    {
        foreach (var dweller in Dwellers.AllBelow<TraySlot>())
            dweller.OnTouchUp(pointer.Id, PlaceOf(pointer.Position));
        if (pointer.Id == puller)
            puller = null;
    }

    protected override void OnCreated() => Node.X = Corner;

    protected override void OnStep()
    {
        var place = Corner + (IsEmpty ? 0 : pulled);
        Node.X = puller != null || MathF.Abs(place - Node.X) < 0.01f ? place : Maths.Lerp(Node.X, place, 1 - MathF.Exp(-GlideSpeed * Time.Delta));
        rest -= Time.Delta;
        if (rest > 0 || IsEmpty)
            return;
        rest = SecondsBetweenPeeps;
        var dweller = Session.Random.Pick(Dwellers.Children);
        var home = dweller.Y;
        Motion.Sequence(dweller.MoveYTo(home + PeepHeight, 0.25f, Ease.OutBack), Motion.Pause(1), dweller.MoveYTo(home, 0.3f, Ease.InOutSine)).Play();
    }

    private static Vector3 InChest(Vector2 place) => Props.At(960 + place.X - foot.X, 540 + place.Y - foot.Y);

    private Vector2 PlaceOf(Vector2 finger) => Town.Eye.ScreenToWorld(finger).XY();
}
