namespace Activities.CountingBites;

/// <summary>A piece of food on the plate.</summary>
public sealed class Ingredient : DraggableWorldObject
{
    private const float SquishZOffset = 0.01f;
    private const float PictureSize = 0.7f;

    private static readonly Vector2 boundsPadding = new(0.75f, 0.75f);
    private static readonly Vector3 shadowPlace = new(0.05f, -0.13f, 0);

    private Func<Ingredient, bool>? mayStay;
    private Rect feedingArea;
    private Tween nudgeTween;

    public required SpriteRenderer SpriteRenderer { get; init; }

    public required SpriteRenderer Shadow { get; init; }

    public ParticleTemplate SquishParticles { get; init; } = Effects.Pop;

    public IngredientData? IngredientData { get; private set; }

    /// <summary>It was tapped, or pulled to the Wumble.</summary>
    public event Action<Ingredient>? OnConsumeAttempt;

    /// <summary>It was tapped and is on its way.</summary>
    public bool IsTryingConsume { get; private set; }

    /// <summary>Where it lies, also while it is dragged.</summary>
    public Vector2 Home => InitPosition.XY();

    /// <summary>For a copy in the user interface.</summary>
    public Vector2 SizeOnScreen => SpriteRenderer.Size!.Value * InitScale.X * Sprite.PixelsPerUnit;

    // Its edge is enough.
    private bool IsAtWumble => feedingArea.Overlaps(Get<CircleCollider>()!.WorldBounds);

    public static Ingredient Add(Node parent)
    {
        var node = parent.Add("Ingredient");
        var shadow = node.Add("Shadow").Add(new SpriteRenderer { Color = Color.Hex("#2A1408").WithAlpha(0.2f), Order = 1 });
        return node.Add(new Ingredient
        {
            SpriteRenderer = node.Add(new SpriteRenderer { Order = 2 }),
            Shadow = shadow,
            ClickSound = GenericSoundName.None,
            DragStartSound = GenericSoundName.ExtraPop01,
            TapsMaySlide = true,
        });
    }

    /// <param name="mayStay">Asked where it is let go; otherwise it returns.</param>
    /// <param name="feedingArea">Pulled there, it is given to the Wumble.</param>
    public void Initialize(IngredientData data, Func<Ingredient, bool> mayStay, Rect feedingArea)
    {
        this.mayStay = mayStay;
        this.feedingArea = feedingArea;
        IngredientData = data;
        SpriteRenderer.Sprite = data.IngredientSprite;
        SpriteRenderer.Size = data.IngredientSprite!.WorldSize * PictureSize;
        (Shadow.Sprite, Shadow.Size) = (SpriteRenderer.Sprite, SpriteRenderer.Size); // its own shape: it lies flat
        Node.Add(new CircleCollider { Radius = SpriteRenderer.Size.Value.X / 2 });
        AddTriggerAction(TryConsume);
    }

    /// <summary>The light comes from above, however the piece lies.</summary>
    public void PlaceShadow()
    {
        Shadow.Node.WorldPosition = Node.WorldPosition + shadowPlace * InitScale.X;
    }

    public void TryConsume()
    {
        if (IsTryingConsume)
            return;
        IsTryingConsume = true;
        OnConsumeAttempt?.Invoke(this);
    }

    public void CancelConsuming() => IsTryingConsume = false;

    public void ShakeNo() => Nudge(new(0.12f, 0, 0), 0.4f);

    /// <summary>The answer to a right tap, before the arm is there.</summary>
    public void Hop() => Nudge(new(0, 0.25f, 0), 0.3f);

    /// <summary>An arm will come for it: nobody can touch it any more.</summary>
    public void BeTaken()
    {
        nudgeTween.Complete();
        IsInteractive = CanDrag = false;
        Node.Get<CircleCollider>()!.IsEnabled = false;
    }

    /// <summary>No arm was free: it is eaten where it lies.</summary>
    public void Squish()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/squish"));
        ParticlesPlayer.PlayParticlesSimple(SquishParticles, Node.WorldPosition + new Vector3(0, 0, SquishZOffset), IngredientData!.InactiveColor, 1);
        Node.Destroy();
    }

    protected override void BeginDragging()
    {
        nudgeTween.Complete();
        base.BeginDragging();
    }

    protected override void EndDragging()
    {
        if (!IsTakenAway && IsAtWumble)
            TryConsume();
        ReturnOnRelease = !IsTryingConsume && mayStay?.Invoke(this) == false;
        if (!ReturnOnRelease)
            CacheInitPosition();
        base.EndDragging();
    }

    protected override void UpdateReturningState()
    {
        base.UpdateReturningState();
        PlaceShadow();
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var (lowerLeft, upperRight) = CameraUtils.GetMainCameraBounds();
        base.ApplyDragPosition(Vector2.Clamp(targetPos.XY(), lowerLeft + boundsPadding, upperRight - boundsPadding).WithZ(targetPos.Z));
        PlaceShadow();
        if (IsAtWumble)
            EndDragging(); // snatched from the finger: small hands don't let go in time
    }

    // Under a finger or on its way home it moves already.
    private void Nudge(Vector3 way, float seconds)
    {
        if (CurrentState is DraggableObjectState.Dragging or DraggableObjectState.Returning)
            return;
        nudgeTween.Complete();
        nudgeTween = Node.PunchPosition(way, seconds, frequency: 6).Play();
    }
}
