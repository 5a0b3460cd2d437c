using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Takes socks, one by one or all at once. Its own point is the middle of its foot.</summary>
public sealed class Basket_VuzaDadaraz : Component
{
    public const int BackOrder = 20;

    private const float HoverScale = 1.2f;
    private const float HoverAnimationDuration = 0.5f;
    private const float DropSeconds = 0.25f;

    private Tween hoverTween;
    private Tween shakeTween;

    /// <summary>It swells alone, while all else moves the basket itself.</summary>
    public required Node ScalePivot { get; init; }

    public required SortObject_VuzaDadaraz SortObject { get; init; }

    /// <param name="frontOrder">What lies in it is between that and <see cref="BackOrder"/>.</param>
    /// <param name="places">For each thing that it takes, and how it is turned.</param>
    /// <param name="size">Of what lies in it, in the world.</param>
    public static Basket_VuzaDadaraz Add(Node room, BasketVisualColor color, Vector3 foot, float scale, int frontOrder, float size, params (float X, float Y, float Angle)[] places)
    {
        var (name, back, front) = color switch
        {
            BasketVisualColor.Blue => ("White basket", BasketWhiteBack, BasketWhiteFront),
            BasketVisualColor.Red => ("Colourful basket", BasketRainbowBack, BasketRainbowFront),
            _ => ("Basket", BasketSunnyBack, BasketSunnyFront),
        };
        var node = room.Add(name, foot);
        node.Scale = new(scale);
        node.Add(new BoxCollider { Size = new(4.6f, 4), Offset = new(0, 2), CatchesTouches = false });
        var pivot = node.Add("Pivot");
        pivot.Add("Back", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = back, Order = BackOrder });
        pivot.Add("Front", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = front, Order = frontOrder });
        var slots = places.Select(place =>
        {
            var slot = pivot.Add("Place", new(place.X, place.Y, 0));
            (slot.Angle, slot.Scale) = (place.Angle, new(size / scale));
            return slot;
        });
        return node.Add(new Basket_VuzaDadaraz { ScalePivot = pivot, SortObject = node.Add(new SortObject_VuzaDadaraz { SortTransforms = [.. slots], TakesWhatOverlaps = true }) });
    }

    /// <summary>What belongs here is held over it.</summary>
    public void AnimateHover() => ScalePivot.ScaleTo(HoverScale, HoverAnimationDuration, Ease.OutBack).Play(ref hoverTween);

    public void StopHoverAnimation() => ScalePivot.ScaleTo(1, HoverAnimationDuration, Ease.OutQuad).Play(ref hoverTween);

    /// <summary>The next free place in it.</summary>
    public Node GetSockTransform() => SortObject.GetSortTransform();

    public void ResetSortObjectIterator() => SortObject.ResetSortIndex();

    public void Take(Sock_VuzaDadaraz sock, int order)
    {
        sock.Settle();
        sock.SetNewSortingOrder(BackOrder + order);
        sock.Node.SetParent(GetSockTransform());
        Motion.Together(
            sock.Node.MoveTo(Vector3.Zero, DropSeconds, Ease.OutQuad),
            sock.Node.ScaleTo(1, DropSeconds, Ease.OutQuad),
            sock.Node.TurnTo(0, DropSeconds, Ease.OutQuad)).Play();
        shakeTween.Complete();
        shakeTween = Node.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 4).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Node.WorldPosition + new Vector3(0, 3, 0));
    }
}
