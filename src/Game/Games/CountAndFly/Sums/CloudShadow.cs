namespace Activities.CountAndFly;

/// <summary>Lies on the clouds while something hovers at its place above.</summary>
public sealed class CloudShadow : Component
{
    private const float Height = -4.78f; // in its row
    private const int Order = -97; // just before the clouds
    private const float Reach = 3.5f;

    private SpriteRenderer picture = null!;

    /// <summary>What may hover there.</summary>
    public required Func<Node?> Of { get; init; }

    /// <summary>Where it does so, in the world.</summary>
    public required Vector2 Place { get; init; }

    public static void Add(Node row, Vector2 place, Func<Node?> of)
    {
        var node = row.Add("Shadow on clouds", new(place.X, Height, 0));
        node.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(3.9f, 0.55f), Order = Order });
        node.Add(new CloudShadow { Of = of, Place = place + row.WorldPosition.XY() });
    }

    protected override void OnCreated() => picture = Get<SpriteRenderer>()!;

    protected override void OnLateStep()
    {
        var way = Of() is { IsDestroyed: false, ActiveInTree: true } thing ? Vector2.Distance(thing.WorldPosition.XY(), Place) : Reach;
        picture.Alpha = 0.75f * Math.Clamp(1 - way / Reach, 0, 1);
    }
}
