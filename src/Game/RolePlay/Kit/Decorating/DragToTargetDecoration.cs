namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A piece that is put onto something: let go near a place that suits it, it sits there, and whatever sat there before flies home.
/// So does the piece itself from anywhere else, and at a reset.
/// </summary>
public sealed class DragToTargetDecoration : DraggableObject, IResettable, IRestorable
{
    private const float Free = 0.4f, Nearest = 0.7f; // how much is seen of the places

    private DecorationPlace? place;
    private (DecorationPlace Place, float Angle)? beforeReset;
    private Node home = null!;
    private Vector3 placeAtHome;
    private Vector3 sizeAtHome;
    private int orderAtHome;
    private Tween moving;

    /// <summary>All that suit it.</summary>
    public required IReadOnlyList<DecorationPlace> Places { get; init; }

    /// <summary>In the units of what wears it: the object to which the places belong.</summary>
    public required float SizeThere { get; init; }

    public required int OrderThere { get; init; }

    /// <summary>From its middle to the place, in the world.</summary>
    public float Reach { get; init; } = 2.6f;

    public bool IsDecorationSet => place != null;

    public bool IsEmpty => !IsDecorationSet;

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

    public void ResetObject()
    {
        beforeReset = place == null ? null : (place, Node.Angle);
        HideDecoration();
    }

    public void Restore()
    {
        if (beforeReset is { } before)
        {
            ShowDecoration(before.Place);
            Node.Angle = before.Angle;
        }
        Forget();
    }

    public void Forget() => beforeReset = null;

    protected override void OnCreated()
    {
        base.OnCreated();
        (home, placeAtHome, sizeAtHome, orderAtHome) = (Node.Parent!, Node.Position, Node.Scale, Node.Get<SpriteRenderer>()!.Order);
        OnDragMoved += _ => ShowPlaces(Target());
    }

    protected override void DraggingStarted()
    {
        TakeOff();
        Node.ScaleTo(SizeThere * Places[0].Node.Parent!.WorldScale.X, 0.15f, Ease.OutBack).Play(ref moving);
        ShowPlaces(null);
        base.DraggingStarted();
    }

    protected override bool TryReturnToStartPosition()
    {
        foreach (var other in Places)
            other.Show(0);
        if (Target() is { } target)
        {
            ParticlesPlayer.PlayParticlesSimple(Effects.Stars, target.Node.WorldPosition);
            ShowDecoration(target);
        }
        else
        {
            HideDecoration();
        }
        return false;
    }

    private void TakeOff()
    {
        if (place != null)
            place.Piece = null;
        place = null;
        Node.SetParent(home);
        Node.Angle = 0; // a head may be tilted
        Node.Get<SpriteRenderer>()!.Order = orderAtHome;
    }

    private void ShowPlaces(DecorationPlace? nearest)
    {
        foreach (var other in Places)
            other.Show(other == nearest ? Nearest : other.IsFree ? Free : 0);
    }

    private DecorationPlace? Target()
    {
        var best = Places.Where(static other => other.CanBeSeen).MinBy(other => Vector3.Distance(other.Node.WorldPosition, Node.WorldPosition));
        return best != null && Vector3.Distance(best.Node.WorldPosition, Node.WorldPosition) <= Reach ? best : null;
    }
}
