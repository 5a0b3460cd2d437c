/*
 * Makes a sock that can be dragged and looks lifted while it is held. Add sets the resting scale
 * and order, BeginDragging swaps them for the held look, and EndDragging brings them back. Settle
 * ends all this for good once the sock has been put away.
 */
namespace Activities.VuzaDadaraz;

/// <summary>A clean sock that lies about.</summary>
public sealed class Sock : DraggableWorldObject
{
    private const int HeldOrder = 60;
    private const float ShadowSeconds = 0.15f;

    private static readonly Vector2 restingShadow = new(0.12f, -0.14f);
    private static readonly Vector2 heldShadow = new(0.3f, -0.42f);

    /// <summary>
    /// EndDragging goes back to this scale and to restingOrder, so both must match what Add gave
    /// the node and the picture.
    /// </summary>
    private float restingScale;
    private int restingOrder;
    private Tween shadowTween;

    /// <summary>Its design, such as "stars".</summary>
    public required string Design { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>Until it is put away.</summary>
    public required Node Shadow { get; init; }

    public required float HeldSize { get; init; }

    /// <summary>
    /// Goes by the start of the design's name: "white-lines" is white, "bee" is not.
    /// </summary>
    public bool IsWhite => Design.StartsWith("white", StringComparison.Ordinal);

    public bool IsSorted { get; private set; }

    public static Sock Add(Node parent, string design, Vector3 at, float scale, float heldScale, int order, float angle = 0)
    {
        var node = parent.Add($"Sock {design}", at);
        node.Scale = new(scale);
        node.Angle = angle;
        node.Add(new CircleCollider { Size = 1.3f });
        var shadow = node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.VuzaDadaraz.SockShadow, Order = order - 1 });
        return node.Add(new Sock
        {
            Design = design,
            Picture = node.Add(new SpriteRenderer { Sprite = new DrawingName($"games/VuzaDadaraz/sock-{design}"), Order = order }),
            Shadow = shadow,
            HeldSize = heldScale,
            restingScale = scale,
            restingOrder = order,
            ReturnOnRelease = true,
            ReturnDuration = 0.8f,
            ClickSound = GenericSoundName.Pop01,
        });
    }

    /// <summary>Nobody takes it out again.</summary>
    public void Settle()
    {
        // Set only here, and SortingRoom waits for it on each sock.
        IsSorted = true;
        IsInteractive = CanDrag = false;
        Shadow.Active = false;
        // Letting go starts a scale tween of 0.2 seconds, which would otherwise work against the
        // scaling in a basket.
        CancelScaleTween();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Needs the node's angle, which Add sets before it adds this component.
        Shadow.Position = InOwnSpace(restingShadow);
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        MoveShadowTo(heldShadow);
        // Resting orders start at 5, so the held picture comes out on top. The shadow keeps its
        // low order.
        Picture.Order = HeldOrder;
        ScaleAnimatedEase(new(HeldSize), 0.15f, ease: Ease.OutBack);
    }

    protected override void EndDragging()
    {
        MoveShadowTo(restingShadow);
        Picture.Order = restingOrder;
        ScaleAnimatedEase(new(restingScale), 0.2f, ease: Ease.OutQuad);
        base.EndDragging();
    }

    /// <summary>
    /// Keeps the sock in the plane of the room, whatever depth the drag position has.
    /// </summary>
    protected override void ApplyDragPosition(Vector3 targetPos) => base.ApplyDragPosition(targetPos with { Z = 0 });

    /// <summary>
    /// Takes the offset as seen on screen. For a sock turned by 90 degrees, (0.12, -0.14) becomes
    /// (-0.14, -0.12) in its own space.
    /// </summary>
    private void MoveShadowTo(Vector2 way) => Shadow.MoveTo(InOwnSpace(way), ShadowSeconds, Ease.OutQuad).Play(ref shadowTween);

    /// <summary>However the sock is turned, the light comes from the upper left.</summary>
    private Vector3 InOwnSpace(Vector2 way) => Vector2.Transform(way, Matrix3x2.CreateRotation(-Node.Angle * MathF.PI / 180)).WithZ(0);
}
