namespace Zudadezadar.Gameplay.Shared;

/// <summary>From a socket to whatever is carried about, in a soft bow.</summary>
public sealed class Cable : Ribbon
{
    public required Node End { get; init; }

    /// <summary>How it leaves the socket.</summary>
    public required Vector2 Way { get; set; }

    /// <summary>How it arrives, seen from the end's own object.</summary>
    public Vector2 Arrival { get; init; } = new(0, 3.2f);

    /// <param name="share">Of the way from the socket.</param>
    /// <returns>In the world.</returns>
    public Vector3 At(float share) => Node.ToWorld(PlaceAt(share).WithZ(0));

    protected override Vector2 PlaceAt(float share)
    {
        var end = Node.ToLocal(End.WorldPosition).XY();
        var before = Node.ToLocal(End.ToWorld(Arrival.WithZ(0))).XY();
        var (a, b, c) = (Vector2.Lerp(default, Way, share), Vector2.Lerp(Way, before, share), Vector2.Lerp(before, end, share));
        return Vector2.Lerp(Vector2.Lerp(a, b, share), Vector2.Lerp(b, c, share), share);
    }
}
