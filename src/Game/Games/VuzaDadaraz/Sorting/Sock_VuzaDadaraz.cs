namespace Activities.VuzaDadaraz;

/// <summary>A clean sock that lies about.</summary>
public sealed class Sock_VuzaDadaraz : DraggableWorldObject
{
    private static readonly Vector2 shadowFall = new(0.12f, -0.14f);

    /// <summary>Its design, such as "stars".</summary>
    public required string Design { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>Until it is put away.</summary>
    public required Node Shadow { get; init; }

    public bool IsWhite => Design.StartsWith("white", StringComparison.Ordinal);

    public bool IsSorted { get; private set; }

    /// <summary>Where it lies unless it is carried.</summary>
    public Vector3 Home => InitPosition;

    public static Sock_VuzaDadaraz Add(Node parent, string design, Vector3 at, float scale, int order, float angle = 0)
    {
        var node = parent.Add($"Sock {design}", at);
        node.Scale = new(scale);
        node.Angle = angle;
        node.Add(new CircleCollider { Radius = 1.3f });
        var shadow = node.Add("Shadow", Vector2.Transform(shadowFall, Matrix3x2.CreateRotation(-angle * MathF.PI / 180)).WithZ(0)); // however it is turned
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.VuzaDadaraz.SockShadow, Order = order - 1 });
        node.Add(new HeldLook { Shadow = shadow });
        return node.Add(new Sock_VuzaDadaraz
        {
            Design = design,
            Picture = node.Add(new SpriteRenderer { Sprite = SockDesigns.Sock(design), Order = order }),
            Shadow = shadow,
            InitScale = new(scale), // it may appear from nothing
            ReturnOnRelease = true,
            ReturnDuration = 0.8f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
        });
    }

    /// <summary>Nobody takes it out again.</summary>
    public void Settle()
    {
        IsSorted = true;
        IsInteractive = CanDrag = false;
        Shadow.Active = false;
        CancelScaleTween();
    }
}
