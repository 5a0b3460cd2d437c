namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Has free seats on parts that move: on a plank, in a cabin, on a wagon.</summary>
public sealed class Attraction : Ride
{
    private readonly List<(Node Part, Vector3 Feet, Node? Rim)> seats = [];

    public required float FriendSize { get; init; }

    /// <summary>Friends are drawn behind all of it, and not before it.</summary>
    public bool IsBefore { get; init; }

    /// <summary>From how high above a seat friends drop onto it.</summary>
    public float DropHeight { get; init; }

    /// <summary>Somebody has got on.</summary>
    public required Action Joined { get; init; }

    protected override int Seats => seats.Count;

    protected override float SizeOfFriends => FriendSize;

    protected override int Order => Node.Get<SortingGroupOrderByY>()!.CurrentSortingOrder + (IsBefore ? -1 : 1);

    /// <param name="feet">Seen from the part.</param>
    /// <param name="rim">How much of the part's drawing hides their feet, from below.</param>
    public Attraction Seat(Node part, Vector3 feet, float rim = 0)
    {
        seats.Add((part, feet, rim > 0 ? AddRim(part, rim) : null));
        return this;
    }

    public override void SetOff() => Joined();

    protected override void OnLateStep()
    {
        base.OnLateStep();
        foreach (var (part, _, rim) in seats)
        {
            if (rim is not { Active: true })
                continue;
            Follow(rim, rim.Get<SortingGroupOrderByY>()!, part.WorldPosition, Order + 1);
            rim.Angle = part.WorldAngle;
        }
    }

    protected override Vector3 PlaceOf(int seat) => seats[seat].Part.ToWorld(seats[seat].Feet);

    /// <summary>To a free seat, or to its doorstep.</summary>
    public override float DistanceTo(SandboxDynamicItem friend)
    {
        var least = Vector3.Distance(Node.Position, friend.Node.Position);
        for (var i = 0; i < seats.Count; i++)
        {
            if (IsTaken(i))
                continue;
            var way = friend.Middle - PlaceOf(i);
            way.Y -= Math.Clamp(way.Y, 0, DropHeight);
            least = MathF.Min(least, way.Length());
        }
        return least;
    }

    protected override void SeatsChanged()
    {
        for (var i = 0; i < seats.Count; i++)
            seats[i].Rim?.Active = IsTaken(i);
    }

    // The lower part of its drawing once more.
    private Node AddRim(Node part, float share)
    {
        var whole = part.Get<SpriteRenderer>()!.Sprite!;
        var rim = Town.Scene.Add("Rim", part.WorldPosition);
        rim.Scale = part.WorldScale;
        rim.Active = false;
        rim.Add(new SortingGroupOrderByY());
        rim.Add("Picture").Add(new SpriteRenderer { Sprite = whole with { Size = whole.Size * new Vector2(1, share), Uv = new(0, 1 - share, 1, share), Pivot = whole.Pivot / new Vector2(1, share) } });
        return rim;
    }
}
