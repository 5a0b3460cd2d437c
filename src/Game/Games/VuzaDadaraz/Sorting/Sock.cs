using Audio;
using Utility;

namespace Activities.VuzaDadaraz;

/// <summary>A clean sock that lies about.</summary>
public sealed class Sock : DraggableWorldObject
{
    private const int HeldOrder = 60;

    private float restingScale;
    private int restingOrder;

    /// <summary>Its design, such as "stars".</summary>
    public required string Design { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required float HeldSize { get; init; }

    public bool IsWhite => Design.StartsWith("white", StringComparison.Ordinal);

    public bool IsSorted { get; private set; }

    public static Sock Add(Node parent, string design, Vector3 at, float scale, float heldScale, int order)
    {
        var node = parent.Add($"Sock {design}", at);
        node.Scale = new(scale);
        node.Add(new CircleCollider { Size = 1.3f });
        return node.Add(new Sock
        {
            Design = design,
            Picture = node.Add(new SpriteRenderer { Sprite = new DrawingName($"games/VuzaDadaraz/sock-{design}"), Order = order }),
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
        IsSorted = true;
        IsInteractive = CanDrag = false;
        CancelScaleTween();
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        Picture.Order = HeldOrder;
        ScaleAnimatedEase(new(HeldSize), 0.15f, ease: Ease.OutBack);
    }

    protected override void EndDragging()
    {
        Picture.Order = restingOrder;
        ScaleAnimatedEase(new(restingScale), 0.2f, ease: Ease.OutQuad);
        base.EndDragging();
    }

    protected override void ApplyDragPosition(Vector3 targetPos) => base.ApplyDragPosition(targetPos with { Z = 0 });
}
