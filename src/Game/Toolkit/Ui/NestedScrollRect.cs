namespace Utility;

/// <summary>
/// A scroll view inside another that scrolls the other way, like a row of cards in a list of rows. When a drag begins,
/// its direction decides once which of the two it belongs to.
/// </summary>
public class NestedScrollRect : ScrollView
{
    /// <summary>In virtual pixels: so near to its end, the content rests there at once.</summary>
    private const float StopThreshold = 10;

    /// <summary>Gets the drags that aren't this one's own: the nearest one around this, unless another was set and is there.</summary>
    public ScrollView? ParentScrollRect
    {
        get => field is { IsActiveAndEnabled: true } ? field : OuterView();
        set;
    }

    public override void OnDragBegan(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.Start);
        if (Horizontal && way.X > way.Y || Vertical && way.Y > way.X)
            base.OnDragBegan(pointer);
        else if (ParentScrollRect is { } outer)
            (pointer.PassOn, pointer.PassOnTo) = (true, outer.Node);
        else
            Log.Warning($"{Node.Path}: no enclosing scroll view was found to route the event to");
    }

    protected override void MoveContent(Vector2 position)
    {
        if (Movement == ScrollMovement.Elastic && !IsHeld && WayBack(position) is var back && back != default && back.Length() < StopThreshold)
        {
            position += back;
            Velocity = default;
        }
        base.MoveContent(position);
    }
}
