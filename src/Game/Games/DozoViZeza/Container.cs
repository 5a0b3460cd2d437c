namespace Activities.DozoViZeza;

/// <summary>A bowl full of one food. A tap anywhere on it hands out the nearest piece, and so does a pull.</summary>
public sealed class Container : Component, IDragHandler
{
    private const int BackOrder = 20;
    private const int FrontOrder = 40;
    private const float FillDelay = 0.05f;
    private const int Behind = 3; // in the heap, as the next
    private const int InFront = 4;

    private static readonly Vector3 heapMiddle = new(0, 1.6f, 0);
    private static readonly Vector2[] places = DistributeIngredientsInContainer(new(new(-1, 1.72f), new(1, 1.46f)));

    private readonly Ingredient?[] activeIngredients = new Ingredient?[Behind + InFront];
    private ComponentPool<Ingredient>? pooledIngredients;
    private Ingredient? pulled;

    public required Food Food { get; set; }

    public required Plate PlateRef { get; init; }

    public required AnimatableButton ClickableArea { get; init; }

    public static Container Add(Node counter, Food food, Plate plate)
    {
        var node = counter.Add("Bowl");
        SetupBackgroundElements(node, food);
        node.Add(new BoxCollider { Size = new(3.6f, 2.7f), Offset = new(0, 1.1f) });
        var bowl = node.Add(new Container { Food = food, PlateRef = plate, ClickableArea = node.Add(new AnimatableButton { ScaleDownMultiplier = 0.96f }) });
        bowl.ClickableArea.AddTriggerAction(bowl.SendClosestIngredient);
        return bowl;
    }

    /// <summary>Pieces of this food pop up one after another.</summary>
    public void SpawnNewIngredients(Food food)
    {
        Food = food;
        pooledIngredients ??= new(_ => Ingredient.Add(Node, PlateRef), 0, Node);
        TakeBackIngredients(pooledIngredients);
        ActivateIngredients(pooledIngredients);
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PickUp"));
        PlayDust();
    }

    /// <summary>What nobody wanted is gone.</summary>
    public void ClearCurrentIngredients()
    {
        foreach (var piece in activeIngredients)
        {
            if (piece is not { IsAdded: false })
                continue;
            piece.LetGo(); // or the plate would go on waiting for it
            pooledIngredients!.ReturnToPool(piece);
        }
        Array.Clear(activeIngredients);
        PlayDust();
    }

    /// <summary>A guest may wish for more than a bowl holds.</summary>
    protected override void OnStep()
    {
        if (Array.TrueForAll(activeIngredients, static piece => piece is { IsAdded: true }) && PlateRef.Wish!.NeededIngredients.GetValueOrDefault(Food) > 0)
            ActivateIngredients(pooledIngredients!);
    }

    /// <summary>In the colour before which its food is seen best.</summary>
    private static void SetupBackgroundElements(Node bowl, Food food)
    {
        // The drawing's middle lies 1.14 above its foot.
        bowl.Add("Back", new(0, 1.14f, 0)).AddParts(food.Bowl, BackOrder, "back");
        bowl.Add("Front", new(0, 1.14f, 0)).AddParts(food.Bowl, FrontOrder, "front");
    }

    private void ActivateIngredients(ComponentPool<Ingredient> pool)
    {
        for (var i = 0; i < activeIngredients.Length; i++)
        {
            var piece = pool.GetFromPool();
            piece.Node.SetParent(Node, keepWorld: false);
            piece.Initialize(Food, places[i], Session.Random.Range(-40f, 40f), BackOrder + 1 + i);
            piece.ResetScale(i * FillDelay);
            activeIngredients[i] = piece;
        }
    }

    // Not when it is pressed: each tap on the bowl would become a drag, as the finger isn't on the piece.
    void IDragHandler.OnDragBegan(PointerEvent pointer)
    {
        // A piece under the finger comes by itself: a second one would be served with it.
        pulled = pointer.Pressed == Node ? Closest(Session.MainCamera!.ScreenToWorld(pointer.Start)) : null;
        pulled?.ComeToHand(pointer);
    }

    // From then on the piece watches the finger itself.
    void IDragHandler.OnDragged(PointerEvent pointer)
    {
    }

    void IDragHandler.OnDragEnded(PointerEvent pointer) => pulled?.OnReleased(pointer);

    public Ingredient? Next() => Array.FindLast(activeIngredients, IsThere);

    private void SendClosestIngredient() => Closest(ClickableArea.LastClickWorldPosValid)?.TryJumpToPlate();

    private Ingredient? Closest(Vector3 place) =>
        activeIngredients.Where(IsThere).MinBy(piece => Vector2.DistanceSquared(piece!.Node.WorldPosition.XY(), place.XY()));

    private static bool IsThere(Ingredient? piece) => piece is { IsAdded: false, IsIdle: true };

    private void PlayDust() => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.ToWorld(heapMiddle), Food.Crumbs, 1);

    /// <summary>What a guest has carried out of the picture.</summary>
    private static void TakeBackIngredients(ComponentPool<Ingredient> pool)
    {
        for (var i = pool.ActiveObjects.Count - 1; i >= 0; i--)
        {
            if (pool.ActiveObjects[i] is { IsAdded: true, Node.ActiveInTree: false } eaten)
                pool.ReturnToPool(eaten);
        }
    }

    /// <summary>In two rows, so that each piece is seen.</summary>
    private static Vector2[] DistributeIngredientsInContainer(AnchorPoints corners)
    {
        var (from, to) = corners;
        return
        [
            .. Enumerable.Range(0, Behind).Select(i => new Vector2(Maths.Lerp(from.X, to.X, (i + 0.5f) / Behind), from.Y)),
            .. Enumerable.Range(0, InFront).Select(i => new Vector2(Maths.Lerp(from.X, to.X, i / (InFront - 1f)), to.Y)),
        ];
    }
}
