namespace Activities.VuzaDadaraz;

/// <summary>All socks at once. They look different in the basket, in the hand, and when they are washed.</summary>
public sealed class SockPile : DraggableWorldObject
{
    private Sprite restingPicture = null!;
    private Sprite carriedPicture = null!;

    public required SpriteRenderer Picture { get; init; }

    /// <summary>Whether it lies where it was to go.</summary>
    public bool HasLanded { get; private set; }

    public static SockPile Add(Node room, int order)
    {
        var node = room.Add("Socks");
        node.Scale = new(0.88f);
        node.Add(new CircleCollider { Size = 1.9f });
        node.Add(new HeldLook { Scale = 1.1f });
        return node.Add(new SockPile { Picture = node.Add(new SpriteRenderer { Order = order }), ReturnOnRelease = true, ReturnDuration = 0.8f, ZDragOffset = 0, IsInteractive = false, ClickSound = Audio.GenericSoundName.Pop01 });
    }

    /// <summary>It lies here and waits to be carried.</summary>
    public void Offer(Vector3 place, Sprite resting, Sprite carried)
    {
        (restingPicture, carriedPicture) = (resting, carried);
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

    public void Rest() => Picture.Sprite = restingPicture;

    protected override void BeginDragging()
    {
        base.BeginDragging();
        Picture.Sprite = carriedPicture;
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (!HasLanded)
            Rest();
    }
}
