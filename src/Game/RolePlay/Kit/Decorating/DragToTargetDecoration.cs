namespace Zudadezadar.Gameplay.Shared;

/// <summary>A piece that is put onto something: it sits there itself, and whatever sat there before flies home.</summary>
public sealed class DragToTargetDecoration : DraggableObject, IResettable
{
    private DecorationPlace? place;
    private Node home = null!;
    private Vector3 placeAtHome;
    private Vector3 sizeAtHome;
    private int orderAtHome;
    private Tween moving;

    /// <summary>In the units of what wears it: the object to which the places belong.</summary>
    public required float SizeThere { get; init; }

    public required int OrderThere { get; init; }

    /// <summary>Heard when a child has put it there.</summary>
    public AudioPlayerFunctionality DraggedToTargetAudioPlayer { get; init; } = "role-play/PutDown";

    public bool IsDecorationSet => place != null;

    /// <summary>The finger has gone without carrying it anywhere.</summary>
    public bool IsTapped { get; private set; }

    public event Action<DragToTargetDecoration>? OnDraggedToTarget;

    public void ShowDecoration(DecorationPlace target)
    {
        target.Piece?.HideDecoration();
        (place, target.Piece) = (target, this);
        Node.SetParent(target.Node.Parent!); // which may move
        Node.Get<SpriteRenderer>()!.Order = OrderThere;
        Motion.Together(
            Node.MoveTo(target.Node.Position, 0.15f, Ease.OutQuad),
            Motion.Sequence(Node.ScaleTo(SizeThere * 1.25f, 0.12f, Ease.OutQuad), Node.ScaleTo(SizeThere, 0.25f, Ease.OutBack))).Play(ref moving);
        OnDraggedToTarget?.Invoke(this);
    }

    public void HideDecoration()
    {
        TakeOff();
        Motion.Together(Node.MoveTo(placeAtHome, 0.5f, Ease.OutSine), Node.ScaleTo(sizeAtHome, 0.5f, Ease.OutSine)).Play(ref moving);
    }

    /// <summary>In the hand it has the size that it will have there.</summary>
    public void GrowFor(DecorationPlace target) => Node.ScaleTo(SizeThere * target.Node.Parent!.WorldScale.X, 0.15f, Ease.OutBack).Play(ref moving);

    public void ResetObject() => HideDecoration();

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<InteractionDetector>()!.OnDetectorClick += _ => IsTapped = true; // told of just before the finger leaves it
        (home, placeAtHome, sizeAtHome, orderAtHome) = (Node.Parent!, Node.Position, Node.Scale, Node.Get<SpriteRenderer>()!.Order);
    }

    protected override void DraggingStarted()
    {
        IsTapped = false;
        TakeOff();
        base.DraggingStarted();
    }

    // Where it goes depends on all others (see DragToTargetDecorationsActivator).
    protected override bool TryReturnToStartPosition() => false;

    private void TakeOff()
    {
        if (place != null)
            place.Piece = null;
        place = null;
        Node.SetParent(home);
        Node.Angle = 0; // a head may be tilted
        Node.Get<SpriteRenderer>()!.Order = orderAtHome;
    }
}
