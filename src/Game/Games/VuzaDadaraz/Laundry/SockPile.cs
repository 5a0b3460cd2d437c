namespace Activities.VuzaDadaraz;

/// <summary>All socks at once. They look different in the basket, in the hand, and when they are washed.</summary>
public sealed class SockPile : DraggableWorldObject
{
    private const int HeldOrder = 60;

    private Sprite restingPicture = null!;
    private Sprite carriedPicture = null!;
    private int restingOrder;

    public required SpriteRenderer Picture { get; init; }

    /// <summary>Whether it lies where it was to go.</summary>
    public bool HasLanded { get; private set; }

    public static SockPile Add(Node room)
    {
        var node = room.Add("Socks");
        node.Scale = new(0.88f);
        node.Add(new CircleCollider { Size = 1.9f });
        return node.Add(new SockPile { Picture = node.Add(new SpriteRenderer()), ReturnOnRelease = true, ReturnDuration = 0.8f, IsInteractive = false, ClickSound = Audio.GenericSoundName.Pop01 });
    }

    /// <summary>It lies here and waits to be carried.</summary>
    public void Offer(Vector3 place, Sprite resting, Sprite carried, int order)
    {
        (restingPicture, carriedPicture, restingOrder) = (resting, carried, order);
        HasLanded = false;
        Node.Active = true;
        Node.WorldPosition = place;
        CacheInitPosition();
        IsInteractive = true;
        Rest();
    }

    public void Land()
    {
        HasLanded = true;
        IsInteractive = false;
    }

    public void Rest() => (Picture.Sprite, Picture.Order) = (restingPicture, restingOrder);

    protected override void BeginDragging()
    {
        base.BeginDragging();
        (Picture.Sprite, Picture.Order) = (carriedPicture, HeldOrder);
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (!HasLanded)
            Rest();
    }

    protected override void ApplyDragPosition(Vector3 targetPos) => base.ApplyDragPosition(targetPos with { Z = 0 });
}
