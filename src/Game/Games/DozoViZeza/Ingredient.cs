/*
 * Handles one piece of food from bowl to plate. Add builds its node once, and Initialize fills it
 * with a food and makes it touchable, for a new piece or a used one. From there a tap goes through
 * Click and TryJumpToPlate to the plate, while a drag runs through BeginDragging,
 * ApplyDragPosition and EndDragging. The plate decides: if it accepts, it calls JumpTo, which
 * locks the piece by IsAdded, flies it over and reports the landing.
 */
namespace Activities.DozoViZeza;

/// <summary>A piece of food: dragged to the plate, or tapped and it jumps there.</summary>
public sealed class Ingredient : DraggableWorldObject
{
    private const float JumpDuration = 0.5f;
    private const float InBowl = 0.45f;
    private const int HandOrder = 70;
    private const float ShadowSeconds = 0.2f;
    private const float ShadowAboveFoot = 0.08f;
    private const float ComeSeconds = 0.12f;

    /// <summary>
    /// In the piece's own units: at the bowl scale of 0.45 it lies 0.675 lower in the bowl's units.
    /// </summary>
    private static readonly Vector3 shadowInHand = new(0, -1.5f, 0);

    private Tween shadowTween;
    /// <summary>
    /// Zero in an ordinary drag, so that ApplyDragPosition then shifts nothing.
    /// </summary>
    private Vector3 fromFinger; // when it was pulled out by its bowl
    private float comeTime;

    public Food Food { get; private set; } = null!;

    public required Plate PlateRef { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>In the bowl it has none.</summary>
    public required SpriteRenderer Shadow { get; init; }

    /// <summary>It lies on the plate, or is on its way there.</summary>
    public bool IsAdded
    {
        // Touch and drag follow this flag, so a piece on its way can't be grabbed again until
        // Initialize clears it.
        get;
        private set
        {
            field = value;
            IsInteractive = CanDrag = !value;
        }
    }

    public event Action<Ingredient>? OnIngredientPicked;

    public event Action? OnIngredientDropped;

    public static Ingredient Add(Node bowl, Plate plate)
    {
        var node = bowl.Add("Food");
        node.Scale = new(InBowl);
        node.Add(new CircleCollider { Radius = 1.1f });
        var picture = node.Add(new SpriteRenderer());
        var shadow = node.Add("Shadow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(2.4f, 0.5f) });
        node.Add(new HeldLook { Scale = 1.4f });
        var piece = node.Add(new Ingredient { PlateRef = plate, Picture = picture, Shadow = shadow, ReturnOnRelease = true, ReturnDuration = 0.9f, ZDragOffset = 0, ClickSound = GenericSoundName.None, TapsMaySlide = true });
        piece.OnIngredientPicked += _ => plate.Shine(true);
        piece.OnIngredientDropped += () => plate.Shine(false);
        return piece;
    }

    /// <summary>It lies in its bowl, for the first time or once more.</summary>
    public void Initialize(Food food, Vector2 place, float angle, int order)
    {
        // The place counts from the parent the node has now, as none is set here; JumpTo leaves
        // the piece under the plate.
        IsAdded = false;
        Food = food;
        Picture.Sprite = food.Picture;
        (Node.Position, Node.Angle) = (place.WithZ(0), angle);
        (Picture.Order, Shadow.Order) = (order, order - 1);
        (Shadow.Node.Position, Shadow.Alpha) = (shadowInHand, 0);
        // Comes after the new position is set, so that this is the one remembered.
        CacheInitPosition();
    }

    /// <summary>Pops up.</summary>
    public void ResetScale(float delay)
    {
        Node.Scale = Vector3.Zero;
        Node.ScaleTo(InitScale, 0.25f, Ease.OutBack).Play(delay);
    }

    /// <summary>It goes by itself, if it is wanted there.</summary>
    public void TryJumpToPlate()
    {
        // Once the wish is fulfilled a tap does nothing; the head shakes only while the plate
        // still waits and turns this piece down.
        if (!PlateRef.IsPlatePrepared && !PlateRef.TryAddIngredient(this, jumps: true))
            ShakeHead();
    }

    /// <summary>It stays on the plate from now on.</summary>
    /// <param name="order">Of the shadows; food lies above.</param>
    /// <param name="onLanded">It lies there now.</param>
    public void JumpTo(PlatePlace place, int order, bool jumps, Action onLanded)
    {
        var seconds = jumps ? JumpDuration : 0.15f;
        var at = place.At.WithZ(0);
        // Set before the flight begins, because the plate refuses a piece that is already added
        // and would otherwise count a second tap in mid-air.
        IsAdded = true;
        // Otherwise a scaling still under way would pull against the one to the plate's size.
        CancelScaleTween();
        Node.SetParent(PlateRef.Node);
        Picture.Order = HandOrder;
        Motion.Together(
            Node.HopTo(() => PlateRef.Node.ToWorld(at), jumps ? 1.6f : 0.2f, seconds, Ease.OutSine),
            Node.ScaleTo(place.Scale, seconds, Ease.OutSine),
            Node.TurnTo(0, seconds, Ease.OutSine)).Play(() =>
            {
                // Only now does it leave the high order of the flight. The plate passes 4, so
                // shadows get 4 and a piece of rank 2 gets 4 + 1 + 2 = 7.
                Picture.Order = order + 1 + place.Rank;
                Shadow.Order = order;
                // The shadow moves from its place in the hand to the foot of this food: a Foot of
                // 1 gives y = -0.92.
                Shadow.Node.Position = new(0, ShadowAboveFoot - Food.Foot, 0);
                FadeShadowTo(1);
                Node.PunchScale(new Vector3(0.15f, -0.15f, 0) * place.Scale, 0.25f, 5).Play();
                AudioController.TryPlayGenericSoundByName(jumps ? GenericSoundName.Pop03 : GenericSoundName.Pop02);
                PlayDropParticles();
                onLanded();
            });
    }

    /// <summary>A finger that pulls at the bowl gets this piece at once.</summary>
    public void ComeToHand(PointerEvent pointer)
    {
        OnPressed(pointer);
        // The press may not have taken hold, and then no drag may begin.
        if (CurrentState != DraggableObjectState.Holding)
            return;
        // The gap between piece and finger, measured at the piece's own depth; ApplyDragPosition
        // closes it bit by bit instead of letting the piece leap.
        fromFinger = Node.WorldPosition - Session.MainCamera!.ScreenToWorld(pointer.Position, Node.WorldPosition.Z);
        comeTime = 0;
        BeginDragging();
    }

    public override void Click()
    {
        base.Click();
        TryJumpToPlate();
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        FadeShadowTo(0.7f);
        OnIngredientPicked?.Invoke(this);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        comeTime += Time.Delta;
        // The share of the gap taken away grows from 0 to 1 in 0.12 seconds: after 0.06 seconds it
        // is half, and from 0.12 on it stays whole.
        base.ApplyDragPosition(targetPos - fromFinger * Math.Min(comeTime / ComeSeconds, 1));
    }

    protected override void EndDragging()
    {
        // Cleared for the next drag, which may start on the piece itself and must not be shifted.
        fromFinger = Vector3.Zero;
        FadeShadowTo(0);
        base.EndDragging();
        OnIngredientDropped?.Invoke();
    }

    private void PlayDropParticles() => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition, Food.Crumbs, 0.7f);

    private void FadeShadowTo(float alpha) => Shadow.FadeTo(alpha, ShadowSeconds, Ease.OutQuad).Play(ref shadowTween);
}
