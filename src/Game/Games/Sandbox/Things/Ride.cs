namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Takes friends along who are let go at it.</summary>
public abstract class Ride : Component
{
    private const float Reach = 1.2f;
    private const float Leap = 3; // whoever gets on is no further from its seat
    private const float BoardSeconds = 0.45f, BoardHeight = 1.2f;

    private readonly List<(SandboxDynamicItem Friend, int Seat, Vector3 Start, float Seconds)> riders = [];

    public required Town Town
    {
        get;
        init
        {
            field = value;
            value.Rides.Add(this); // before it wakes: who was in it yesterday gets on while the town is built
        }
    }

    public bool IsEmpty => riders.Count == 0;

    private bool HasRoom => riders.Count < Seats;

    protected abstract int Seats { get; }

    protected virtual bool IsWelcoming => true;

    /// <summary>Of what they are in the town.</summary>
    protected virtual float SizeOfFriends => 1;

    /// <summary>Theirs.</summary>
    protected abstract int Order { get; }

    /// <returns>False when nothing near has a free seat.</returns>
    public static bool Board(SandboxDynamicItem friend, float reach = Reach)
    {
        if (!friend.Kind.IsAlive)
            return false;
        var ride = friend.Town.Rides.Where(ride => ride.IsWelcoming && ride.HasRoom && ride.DistanceTo(friend) < reach).MinBy(ride => ride.DistanceTo(friend));
        ride?.Take(friend);
        return ride != null;
    }

    /// <summary>For who was only tapped, perhaps on the way to its seat.</summary>
    public bool TakeBack(SandboxDynamicItem friend)
    {
        if (!Town.Rides.Contains(this) || !HasRoom || DistanceTo(friend) > Leap)
            return false;
        Take(friend);
        return true;
    }

    public abstract float DistanceTo(SandboxDynamicItem friend);

    /// <summary>It moves, so that whoever has come has something of it.</summary>
    public abstract void SetOff();

    public void LetOut(SandboxDynamicItem friend)
    {
        riders.RemoveAll(rider => rider.Friend == friend);
        friend.Ride = null;
        friend.Node.Scale = Vector3.One;
        friend.Sorting.OrderOffset = Town.Standing;
        SeatsChanged();
    }

    /// <summary>They stay when it goes back into the chest.</summary>
    public void LetAllOut()
    {
        foreach (var (friend, _, _, _) in riders.ToArray())
            friend.Do(item => item.Leap(item.Town.Ground.Below(Node.Position), 0.3f, 0.3f));
    }

    protected override void OnDestroyed() => Town.Rides.Remove(this);

    protected override void OnLateStep()
    {
        for (var i = 0; i < riders.Count; i++)
        {
            var (friend, seat, start, seconds) = riders[i];
            seconds = MathF.Min(seconds + Time.Delta, BoardSeconds);
            riders[i] = (friend, seat, start, seconds);
            var t = seconds / BoardSeconds;
            friend.Node.Scale = new(Maths.Lerp(1, SizeOfFriends, t));
            Follow(friend.Node, friend.Sorting, Vector3.Lerp(start, PlaceOf(seat), t) + new Vector3(0, 4 * BoardHeight * t * (1 - t), 0), Order);
        }
    }

    /// <summary>Where feet stand on a seat.</summary>
    protected abstract Vector3 PlaceOf(int seat);

    protected abstract void SeatsChanged();

    protected bool IsTaken(int seat)
    {
        foreach (var rider in riders)
        {
            if (rider.Seat == seat)
                return true;
        }
        return false;
    }

    /// <param name="order">In place of the one that its height would give.</param>
    protected static void Follow(Node node, SortingGroupOrderByY sorting, Vector3 place, int order)
    {
        node.Position = place;
        sorting.OrderOffset = order - SortingGroupOrderByY.GetSortingOrder(place.Y);
    }

    private void Take(SandboxDynamicItem friend)
    {
        friend.StandStill();
        friend.Ride = this;
        friend.Pose.Shadow.Active = false;
        var seat = Enumerable.Range(0, Seats).Where(seat => !IsTaken(seat)).MinBy(seat => Vector3.Distance(PlaceOf(seat), friend.Node.Position));
        riders.Add((friend, seat, friend.Node.Position, 0));
        SeatsChanged();
    }
}
