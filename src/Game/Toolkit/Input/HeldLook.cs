namespace Utility;

/// <summary>In the hand a thing lies on top, is larger, and its shadow falls lower; then all is as it was.</summary>
public sealed class HeldLook : Component
{
    private const float ShadowSeconds = 0.15f;

    private static readonly Vector2 fall = new(0.16f, -0.3f);

    private DraggableWorldObject thing = null!;
    private bool isHeld;
    private bool isOnTop;
    private Vector3 usualScale;
    private Vector3 shadowPlace;
    private Tween shadowTween;

    /// <summary>Of its usual size.</summary>
    public float Scale { get; init; } = 1.25f;

    /// <summary>Added to that of its pictures, also on the way home, where it crosses others.</summary>
    public int Order { get; init; } = 50;

    public Node? Shadow { get; init; }

    /// <summary>Dragging does so by itself; this is for what finds its way after a tap.</summary>
    public void Lift()
    {
        if (isHeld)
            return;
        isHeld = true;
        PutOnTop(true);
        usualScale = thing.InitScale;
        thing.InitScale *= Scale;
        thing.ScaleToInit(Ease.OutBack);
        // However the thing is turned, the light comes from the upper left.
        MoveShadowTo(shadowPlace + Vector2.Transform(fall, Matrix3x2.CreateRotation(-Node.Angle * MathF.PI / 180)).WithZ(0));
    }

    /// <summary>At once, for what was taken away while it was lifted and is used again.</summary>
    public void PutDown()
    {
        PutOnTop(false);
        if (!isHeld)
            return;
        isHeld = false;
        thing.InitScale = usualScale;
        MoveShadowTo(shadowPlace);
    }

    protected override void OnStarted()
    {
        thing = Get<DraggableWorldObject>()!;
        shadowPlace = Shadow?.Position ?? default;
        thing.OnDragStart += _ => Lift();
        thing.OnDragEnd += _ => LetGo();
    }

    protected override void OnStep()
    {
        if (!isHeld && thing.IsIdle)
            PutOnTop(false);
    }

    private void LetGo()
    {
        isHeld = false;
        thing.InitScale = usualScale;
        thing.ScaleToInit(Ease.OutQuad);
        MoveShadowTo(shadowPlace);
        OnStep(); // whoever takes it now gives it an order of its own
    }

    private void PutOnTop(bool isOn)
    {
        if (isOnTop == isOn)
            return;
        isOnTop = isOn;
        foreach (var picture in Node.AllBelow<Renderer>(inactiveToo: true))
            picture.Order += isOn ? Order : -Order;
    }

    private void MoveShadowTo(Vector3 place) => Shadow?.MoveTo(place, ShadowSeconds, Ease.OutQuad).Play(ref shadowTween);
}
