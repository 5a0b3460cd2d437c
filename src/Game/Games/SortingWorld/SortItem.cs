using Audio;
using Utility;
using Wumbles;

namespace Activities.SortingWorld;

/// <summary>A toy that hovers until it is pulled into a box.</summary>
public sealed class SortItem : DraggableWorldObject
{
    private const float UsualScale = 0.72f;
    private const float HeldScale = 0.9f;
    private const float FallSeconds = 0.5f;
    private const int Order = 40;
    private const int HeldOrder = 60;

    private Tween hoverTween;
    private Tween swayTween;
    private float size = 1;

    public required SortAttributes Attributes { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public static SortItem Add(Node parent, SortAttributes attributes, DrawingName toy, Vector3 at)
    {
        var node = parent.Add($"{attributes.Color} {attributes.Shape}", at);
        var size = attributes.Size switch { SortSizeName.Small => 0.72f, SortSizeName.Big => 1.3f, _ => 1 };
        node.Add("Glow").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 1, Size = new(4.2f), Alpha = 0.6f });
        var picture = node.Add(new SpriteRenderer { Sprite = toy, Order = Order });
        var mark = node.Add("Mark", new(0.55f, -0.62f, 0));
        mark.Scale = new(0.26f);
        mark.Add(new SpriteRenderer { Sprite = ColorMarks.Of(attributes.Color), Order = Order + 1 });
        node.Add(new CircleCollider { Size = 1.3f });
        node.Scale = Vector3.Zero;
        return node.Add(new SortItem { Attributes = attributes, Picture = picture, size = size, ReturnOnRelease = true, ReturnDuration = 0.9f, ClickSound = GenericSoundName.Pop01, IsInteractive = false });
    }

    /// <summary>It falls from the sky and hovers.</summary>
    public void Reveal(float delay)
    {
        var home = InitPosition;
        InitScale = new(UsualScale * size);
        Node.WorldPosition = home + new Vector3(0, 7, 0);
        Node.MoveWorldTo(home, FallSeconds, Ease.OutBack).Play(delay, onDone: () =>
        {
            IsInteractive = true;
            AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop02);
            Hover();
        });
        Show(FallSeconds, delay);
        swayTween = Node.TurnTo(Session.Random.Range(-15f, 15f), Session.Random.Range(0.6f, 0.85f), Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    /// <summary>It drops behind the rim.</summary>
    public void FallInto(SortBox box)
    {
        IsInteractive = CanDrag = false;
        swayTween.Stop();
        CancelScaleTween();
        Motion.Together(
            Node.MoveWorldTo(box.Node.WorldPosition + new Vector3(0, 1.8f, 0), 0.2f, Ease.InQuad),
            Node.ScaleTo(0.2f, 0.2f, Ease.InQuad)).Play(() => Node.Active = false);
    }

    protected override void BeginDragging()
    {
        hoverTween.Stop();
        base.BeginDragging();
        SetOrder(HeldOrder);
        InitScale = new(HeldScale * size);
        ScaleToInit(Ease.OutBack);
    }

    protected override void EndDragging()
    {
        SetOrder(Order);
        InitScale = new(UsualScale * size);
        base.EndDragging();
    }

    protected override void ApplyDragPosition(Vector3 targetPos) => base.ApplyDragPosition(targetPos with { Z = 0 });

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (!CanDrag)
            return;
        ScaleToInit(Ease.OutQuad);
        Hover();
    }

    private void Hover()
    {
        hoverTween.Stop();
        hoverTween = Node.MoveWorldTo(InitPosition + new Vector3(0, 0.2f, 0), Session.Random.Range(1.23f, 1.67f), Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    private void SetOrder(int order)
    {
        var by = order - Picture.Order;
        foreach (var renderer in Node.AllBelow<SpriteRenderer>())
            renderer.Order += by;
    }
}
