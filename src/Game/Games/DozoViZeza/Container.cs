namespace Activities.DozoViZeza;

/// <summary>A bowl full of one food. A tap anywhere on it hands out the next piece, and so does a pull.</summary>
public sealed class Container : Component, IDragHandler
{
    private const int BackOrder = 20;
    private const int FrontOrder = 40;
    private const float FillDelay = 0.05f;

    /// <summary>The row at the back comes first.</summary>
    private static readonly Vector2[] places = [new(-0.66f, 1.7f), new(0.02f, 1.76f), new(0.68f, 1.68f), new(-1, 1.48f), new(-0.36f, 1.44f), new(0.34f, 1.46f), new(0.98f, 1.5f)];

    private readonly Ingredient?[] pile = new Ingredient?[places.Length];
    private Ingredient? pulled;

    public required Food Food { get; init; }

    public required AnimatableButton ClickableArea { get; init; }

    public static Container Add(Node counter, Food food, Vector2 foot, float scale)
    {
        var node = counter.Add($"Bowl of {food.Name}", foot.WithZ(0));
        node.Scale = new(scale);
        // The drawing's middle lies 1.14 above its foot.
        node.Add("Back", new(0, 1.14f, 0)).AddParts(food.Bowl, BackOrder, "back");
        node.Add("Front", new(0, 1.14f, 0)).AddParts(food.Bowl, FrontOrder, "front");
        node.Add(new BoxCollider { Size = new(3.6f, 2.7f), Offset = new(0, 1.1f) });
        return node.Add(new Container { Food = food, ClickableArea = node.Add(new AnimatableButton { ScaleDownMultiplier = 0.96f }) });
    }

    /// <summary>Foods pop up one after another.</summary>
    public void SpawnNewIngredients(Action<Ingredient> onMade)
    {
        for (var i = 0; i < places.Length; i++)
        {
            if (pile[i] is { IsAdded: false })
                continue;
            var piece = Ingredient.Add(Node, Food, places[i], Session.Random.Range(-40f, 40f), BackOrder + 1 + i);
            var size = piece.Node.Scale;
            piece.Node.Scale = Vector3.Zero;
            piece.InitScale = size;
            piece.Node.ScaleTo(size, 0.25f, Ease.OutBack).Play(i * FillDelay);
            pile[i] = piece;
            onMade(piece);
        }
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PickUp"));
    }

    // Not when it is pressed: each tap on the bowl would become a drag, as the finger isn't on the piece.
    void IDragHandler.OnDragBegan(PointerEvent pointer)
    {
        // A piece under the finger comes by itself: a second one would be served with it.
        pulled = pointer.Pressed == Node ? Nearest(Session.MainCamera!.ScreenToWorld(pointer.Start)) : null;
        pulled?.ComeToHand(pointer);
    }

    // From then on the piece watches the finger itself.
    void IDragHandler.OnDragged(PointerEvent pointer)
    {
    }

    void IDragHandler.OnDragEnded(PointerEvent pointer) => pulled?.OnReleased(pointer);

    public Ingredient? Next() => Array.FindLast(pile, IsThere);

    public Ingredient? Nearest(Vector3 place) => pile.Where(IsThere).MinBy(piece => Vector2.DistanceSquared(piece!.Node.WorldPosition.XY(), place.XY()));

    private static bool IsThere(Ingredient? piece) => piece is { IsAdded: false, IsIdle: true };
}
