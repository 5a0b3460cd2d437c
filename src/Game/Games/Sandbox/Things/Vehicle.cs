namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Takes friends along who are let go at it. While somebody is in it, it is drawn open.</summary>
public sealed class Vehicle : Component
{
    private const float Reach = 1.2f;
    private const float BoardSeconds = 0.45f, BoardHeight = 1.2f;
    private const float Ride = 3;

    private readonly List<(SandboxDynamicItem Friend, Vector3 Start, float Seconds)> riders = [];
    private Node? back;
    private Sprite? closed;

    public required SandboxDynamicItem Item { get; init; }

    private Seats Seats => Item.Kind.Seats!;

    private SpriteRenderer Picture => Item.Pose.Picture.GetBelow<SpriteRenderer>()!;

    /// <returns>False when nothing near has a free seat.</returns>
    public static bool Board(SandboxDynamicItem friend, float reach = Reach)
    {
        var near = friend.Town.Items.Where(item => friend.Kind.IsAlive && !item.IsHeld && Distance(item) < reach).OrderBy(Distance).Select(static item => item.Node.Get<Vehicle>());
        if (near.FirstOrDefault(static vehicle => vehicle != null && vehicle.riders.Count < vehicle.Seats.Places.Count) is not { } vehicle)
            return false;
        vehicle.Take(friend);
        return true;

        float Distance(SandboxDynamicItem item) => Vector3.Distance(item.Middle, friend.Middle);
    }

    /// <summary>Goes on a little with whoever is in it.</summary>
    public void SetOff()
    {
        Item.Kind.Sound.Play();
        Item.Do(static item => Tricks.Drive(item, Ride));
    }

    public void LetOut(SandboxDynamicItem friend)
    {
        riders.RemoveAll(rider => rider.Friend == friend);
        friend.Vehicle = null;
        friend.Sorting.OrderOffset = Town.Standing;
        if (riders.Count == 0)
            Open(false);
    }

    /// <summary>They stay when it goes back into the chest.</summary>
    public void LetAllOut()
    {
        foreach (var (friend, _, _) in riders.ToArray())
            friend.Do(item => item.Leap(item.Town.Ground.Below(Node.Position), 0.3f, 0.3f));
    }

    protected override void OnLateStep()
    {
        if (back != null)
            Follow(back, back.Get<SortingGroupOrderByY>()!, Node.Position + Item.Body.Position, -2);
        for (var i = 0; i < riders.Count; i++)
        {
            var (friend, start, seconds) = riders[i];
            seconds = MathF.Min(seconds + Time.Delta, BoardSeconds);
            riders[i] = (friend, start, seconds);
            var t = seconds / BoardSeconds;
            var seat = (Seats.Places[i] - Item.Kind.Feet) * new Vector2(1, -1) * Item.Kind.Size / Sprite.PixelsPerUnit;
            Follow(friend.Node, friend.Sorting, Vector3.Lerp(start, Node.Position + Item.Body.Position + seat.WithZ(0), t) + new Vector3(0, 4 * BoardHeight * t * (1 - t), 0), -1);
        }
    }

    protected override void OnDestroyed() => back?.Destroy();

    private void Take(SandboxDynamicItem friend)
    {
        friend.StandStill();
        friend.Vehicle = this;
        friend.Pose.Shadow.Active = false;
        riders.Add((friend, friend.Node.Position, 0));
        Open(true);
    }

    private void Open(bool isOpen)
    {
        closed ??= Picture.Sprite;
        Picture.Sprite = isOpen ? (Sprite)Seats.Open with { Pivot = closed!.Pivot } : closed;
        if (back == null && Seats.Back is { } drawing)
        {
            back = Item.Town.Scene.Add("Back", Node.Position);
            back.Add(new SortingGroupOrderByY());
            back.Put(drawing, 960, 540, Item.Kind.Size, pivot: Item.Kind.Feet);
        }
        back?.Active = isOpen;
    }

    // As if it stood where the vehicle does, and a little behind.
    private void Follow(Node node, SortingGroupOrderByY sorting, Vector3 place, int order)
    {
        node.Position = place;
        sorting.OrderOffset = Item.Sorting.OrderOffset + order + SortingGroupOrderByY.GetSortingOrder(Node.Y) - SortingGroupOrderByY.GetSortingOrder(place.Y);
    }
}

/// <param name="Open">How it is drawn in front of its riders.</param>
/// <param name="Back">And behind them.</param>
/// <param name="Places">For their feet, in its drawing.</param>
public sealed record Seats(DrawingName Open, DrawingName? Back, params IReadOnlyList<Vector2> Places);
