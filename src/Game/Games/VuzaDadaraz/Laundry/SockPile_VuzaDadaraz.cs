namespace Activities.VuzaDadaraz;

/// <summary>All socks at once. They look different in the basket, in the hand, and when they are washed.</summary>
public sealed class SockPile_VuzaDadaraz : DraggableWorldObject
{
    private const float Scale = 0.8f;
    private const int BehindWall = -1000;

    private Sprite? restingPicture;
    private Sprite carriedPicture = null!;
    private Machine? machine;
    private bool isReturning;

    public required SpriteRenderer Picture { get; init; }

    /// <summary>Whether it lies where it was to go.</summary>
    public bool HasLanded { get; private set; }

    /// <summary>In a drum one sees the single socks. The pile is there all the same, for the helping hand to show.</summary>
    private bool IsBehindWall
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Picture.Order += value ? BehindWall : -BehindWall; // others change it, too
        }
    }

    /// <summary>Nobody carries it any more, and it isn't where it was to go.</summary>
    public event Action? CameBack;

    public static SockPile_VuzaDadaraz Add(Node room, int order)
    {
        var node = room.Add("Socks");
        node.Scale = new(Scale);
        node.Add(new CircleCollider { Radius = 2.1f });
        node.Add(new HeldLook { Scale = 1.15f });
        return node.Add(new SockPile_VuzaDadaraz { Picture = node.Add(new SpriteRenderer { Order = order }), ReturnOnRelease = true, ReturnDuration = 0.8f, ZDragOffset = 0, IsInteractive = false, ClickSound = Audio.GenericSoundName.Pop01 });
    }

    /// <summary>It lies in its basket and waits to be carried.</summary>
    public void Offer(Vector3 place, Sprite resting, Sprite carried) => Offer(place, resting, carried, null);

    /// <summary>It lies in a drum, sock by sock.</summary>
    public void OfferFrom(Machine from, Sprite carried) => Offer(from.Drum.WorldPosition, null, carried, from);

    public void Land()
    {
        HasLanded = true;
        IsInteractive = false;
    }

    protected override void BeginDragging()
    {
        isReturning = false;
        Picture.Sprite = carriedPicture;
        IsBehindWall = false;
        if (machine != null)
        {
            machine.HasSocks = false;
            Node.Scale *= 0.65f; // it grows in the hand
        }
        base.BeginDragging();
    }

    protected override void BeginReturning()
    {
        base.BeginReturning();
        isReturning = true;
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (!isReturning)
            return;
        isReturning = false;
        Rest();
        CameBack?.Invoke();
    }

    private void Offer(Vector3 place, Sprite? resting, Sprite carried, Machine? from)
    {
        (restingPicture, carriedPicture, machine) = (resting, carried, from);
        HasLanded = false;
        Node.Active = true;
        Node.WorldPosition = place;
        CacheInitPosition();
        IsInteractive = true;
        Rest();
    }

    private void Rest()
    {
        Picture.Sprite = restingPicture ?? carriedPicture;
        IsBehindWall = restingPicture == null;
        if (machine != null)
            machine.HasSocks = true;
    }
}
