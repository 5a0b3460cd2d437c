/*
 * Builds a draggable product on a shelf and plays its movements: leaning while dragged, wobbling,
 * jumping into the cart and popping up again in its place. The overridden drag hooks add glow,
 * lean and OnTouched to the base class's states. Both forms of JumpInto end in Jump, which locks
 * the item and hands its data to the cart on landing. Wobbling and straightening share
 * rotateTween, which is completed before a new wobble or a drag turns the node.
 */
using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>A product on its shelf. It can be pulled in any direction; what lies around it moves the aisle.</summary>
public sealed class StoreItem : DraggableWorldObject
{
    public const float JumpSeconds = 0.6f;

    private const float UsualScale = 0.56f;
    private const float HeldScale = 1.36f;
    private const float HalfHeight = 1.28f;
    private const float ScaleDurationSeconds = 0.25f;
    private const float Lean = 14;
    private const float LeanPerSpeed = 1.5f;
    private const float LeanSpeed = 12;
    private const int Order = 10;

    private Tween moveTween;
    private Tween rotateTween;

    public required StoreItemData Data { get; init; }

    public required Node Glow { get; init; }

    /// <summary>On its shelf.</summary>
    public bool IsThere => Node.Active && IsInteractive && IsIdle;

    /// <summary>On its way into the cart.</summary>
    public bool IsJumping => moveTween.IsRunning;

    /// <summary>A finger has come or gone.</summary>
    public event Action<bool>? OnTouched;

    /// <param name="foot">Where it stands.</param>
    public static StoreItem Add(Node shelf, StoreItemData data, Vector2 foot)
    {
        // The node's own point lies data.Foot above the board, measured in the node's units, hence
        // the factor of its scale.
        var node = shelf.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * UsualScale, 0));
        node.Scale = new(UsualScale);
        var glow = node.Add("Glow");
        glow.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 1, Size = new(4.4f), Color = Color.Hex("#FFF3C9") });
        glow.Active = false;
        var shadow = node.Add("Shadow", new(0, -data.Foot, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Order = Order - 2, Size = new(2.3f, 0.36f) });
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = Order });
        // Reaches from -data.Foot up to HalfHeight: with a Foot of 1 the height is 2.28 and the
        // offset 0.14, which spans -1 to 1.28.
        node.Add(new BoxCollider { Size = new(2.5f, HalfHeight + data.Foot), Offset = new(0, (HalfHeight - data.Foot) / 2) }); // down to the board, which is the aisle's
        node.Add(new HeldLook { Shadow = shadow, Scale = HeldScale });
        return node.Add(new StoreItem
        {
            Data = data,
            Glow = glow,
            ReturnOnRelease = true,
            ReturnDuration = 0.5f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
        });
    }

    /// <summary>Into the cart, wherever that has rolled to.</summary>
    public void JumpInto(ShoppingCart cart) => Jump(cart, Node.HopTo(() => cart.Opening, 1.2f, JumpSeconds, Ease.InOutSine), JumpSeconds);

    /// <summary>First into a paw, which holds it for a moment.</summary>
    public void JumpInto(ShoppingCart cart, Func<Vector3> paw, float catchSeconds, float holdSeconds) => Jump(cart, Motion.Sequence(
        Node.HopTo(paw, 0.6f, catchSeconds, Ease.OutSine),
        Motion.Of(holdSeconds, Ease.Linear, _ => Node.WorldPosition = paw(), Node),
        Node.HopTo(() => cart.Opening, 1.2f, JumpSeconds, Ease.Linear)), catchSeconds + holdSeconds + JumpSeconds);

    /// <summary>Somebody has eaten it: there is another one on the shelf.</summary>
    public void HideToInitialPosition()
    {
        Node.WorldPosition = InitPosition;
        // A scale tween that is still running would overwrite the zero from which the item pops
        // up.
        CancelScaleTween();
        Node.Scale = Vector3.Zero;
        ScaleToInit(Ease.OutBack);
    }

    public void Wobble()
    {
        rotateTween.Complete();
        rotateTween = Node.PunchAngles(new(0, 0, 12), 0.8f, 5).Play();
    }

    protected override void BeginHolding(Vector2 screenPos)
    {
        base.BeginHolding(screenPos);
        OnTouched?.Invoke(true);
    }

    protected override void BeginIdle()
    {
        // Read before the base call, so it tells which state is being left. After a return,
        // BeginReturning has already reported the release, and it isn't reported twice.
        var wasTouched = CurrentState is DraggableObjectState.Holding or DraggableObjectState.Dragging;
        base.BeginIdle();
        if (wasTouched)
            OnTouched?.Invoke(false);
    }

    protected override void BeginReturning()
    {
        base.BeginReturning();
        OnTouched?.Invoke(false);
    }

    protected override void BeginDragging()
    {
        rotateTween.Complete();
        base.BeginDragging();
        Glow.Active = true;
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        // Measured before the base call moves the node, as the distance would be lost afterwards.
        // The lower limit on the time keeps a frame of zero length from dividing by zero.
        var speed = (targetPos.X - Node.WorldPosition.X) / MathF.Max(Time.Delta, 0.001f);
        base.ApplyDragPosition(targetPos);
        // Eases towards the lean at a pace that doesn't depend on the frame rate. A speed of 4
        // aims at 6 degrees, from about 9.3 on it stays at 14, and a frame of 1/60 second covers
        // about 18 percent of what is left.
        Node.Angle += (Math.Clamp(speed * LeanPerSpeed, -Lean, Lean) - Node.Angle) * (1 - MathF.Exp(-LeanSpeed * Time.Delta));
    }

    protected override void EndDragging()
    {
        Glow.Active = false;
        Node.TurnTo(0, ScaleDurationSeconds, Ease.OutQuad).Play(ref rotateTween);
        base.EndDragging();
    }

    private void Jump(ShoppingCart cart, Motion way, float seconds)
    {
        IsInteractive = CanDrag = Get<Collider>()!.IsEnabled = false; // what it flies past can still be touched
        Get<HeldLook>()!.Lift();
        way.Play(ref moveTween, () =>
        {
            Node.Active = false;
            cart.AddItem(Data);
        });
        // Delayed so that the shrinking ends together with the jump: for 0.6 seconds it starts at
        // 0.35. So seconds has to cover the whole way, catching and holding included, and be no
        // less than ScaleDurationSeconds.
        Node.ScaleTo(UsualScale, ScaleDurationSeconds, Ease.InSine).Play(seconds - ScaleDurationSeconds);
    }
}
