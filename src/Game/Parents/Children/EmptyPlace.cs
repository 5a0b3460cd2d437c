namespace Wumbles.Parents;

/// <summary>Where a child's friend will stand. Its plus breathes and its sparkles twinkle; pressed, the friend hops.</summary>
internal sealed class EmptyPlace : Component
{
    private const float HopHeight = 14;
    private const float HopSeconds = 0.4f;

    private AnimatableButton? button;
    private bool wasPressed;
    private float friendHeight;
    private Tween breath;
    private Tween twinkle;
    private Tween hop;

    public required Node Friend { get; init; }

    public required Node Plus { get; init; }

    public required UiImage Sparkles { get; init; }

    /// <param name="size">Across.</param>
    public static Node Add(Node parent, float size, Vector2 at = default)
    {
        var drawing = Art.Parents.AvatarNone;
        var place = parent.AddUi("EmptyPlace", new(size), at);
        place.Add(new UiImage { Color = Color.Clear });
        var scale = size / ((Sprite)drawing).Size.X;
        place.AddLayer(drawing, "place", scale);
        place.Add(new EmptyPlace
        {
            Friend = place.AddLayer(drawing, "friend", scale).Node,
            Plus = place.AddLayer(drawing, "plus", scale).Node,
            Sparkles = place.AddLayer(drawing, "sparkles", scale),
        });
        return place;
    }

    protected override void OnCreated()
    {
        // Without a button above, this stays null and the friend never hops.
        button = Node.GetAbove<AnimatableButton>();
        // The resting height that hops start from and OnDisabled restores.
        friendHeight = Friend.Y;
    }

    protected override void OnEnabled()
    {
        // Disabling may have stopped the loops anywhere, so both start again from their full
        // values.
        Plus.Scale = Vector3.One;
        Sparkles.Alpha = 1;
        breath = Plus.ScaleTo(1.08f, 1, Ease.InOutSine).Adorn(Cycle.Yoyo);
        twinkle = NodeMotions.Between(Sparkles, 0.7f, Ease.InOutSine, () => Sparkles.Alpha, 0.35f, alpha => Sparkles.Alpha = alpha).Adorn(Cycle.Yoyo);
    }

    protected override void OnDisabled()
    {
        breath.Stop();
        twinkle.Stop();
        hop.Stop();
        Friend.Y = friendHeight;
    }

    protected override void OnStep()
    {
        var isPressed = button is { IsPointerDown: true };
        // Holding the button gives one hop, and a press during a hop is ignored. The sine lifts
        // the friend by 14 after 0.2 seconds and lands it after 0.4.
        if (isPressed && !wasPressed && !hop.IsRunning)
            hop = Motion.Of(HopSeconds, Ease.Linear, share => Friend.Y = friendHeight + HopHeight * MathF.Sin(share * MathF.PI), this).Play();
        wasPressed = isPressed;
    }
}
