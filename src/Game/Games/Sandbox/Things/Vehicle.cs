namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A thing in which friends ride. While somebody is in it, it is drawn open.</summary>
public sealed class Vehicle : Ride
{
    private const float Way = 3;

    private Node? back;
    private Sprite? closed;

    public required SandboxDynamicItem Item { get; init; }

    protected override int Seats => Places.Places.Count;

    protected override bool IsWelcoming => !Item.IsHeld;

    protected override int Order => Item.Sorting.OrderOffset + SortingGroupOrderByY.GetSortingOrder(Item.Node.Y) - 1;

    private Seats Places => Item.Kind.Seats!;

    private SpriteRenderer Picture => Item.Pose.Picture.GetBelow<SpriteRenderer>()!;

    /// <summary>Goes on a little with whoever is in it.</summary>
    public override void SetOff()
    {
        Item.Kind.Sound.Play();
        Item.Do(static item => Tricks.Drive(item, Way));
    }

    protected override void OnLateStep()
    {
        if (back != null)
            Follow(back, back.Get<SortingGroupOrderByY>()!, Node.Position + Item.Body.Position, Order - 1);
        base.OnLateStep();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        back?.Destroy();
    }

    protected override Vector3 PlaceOf(int seat)
    {
        var place = (Places.Places[seat] - Item.Kind.Feet) * new Vector2(1, -1) * Item.Kind.Size / Sprite.PixelsPerUnit;
        return Node.Position + Item.Body.Position + place.WithZ(0);
    }

    public override float DistanceTo(SandboxDynamicItem friend) => Vector3.Distance(Item.Middle, friend.Middle);

    protected override void SeatsChanged()
    {
        closed ??= Picture.Sprite;
        Picture.Sprite = IsEmpty ? closed : (Sprite)Places.Open with { Pivot = closed!.Pivot };
        if (back == null && Places.Back is { } drawing)
        {
            back = Town.Scene.Add("Back", Node.Position);
            back.Add(new SortingGroupOrderByY());
            back.Put(drawing, 960, 540, Item.Kind.Size, pivot: Item.Kind.Feet);
        }
        back?.Active = !IsEmpty;
    }
}

/// <param name="Open">How it is drawn in front of its riders.</param>
/// <param name="Back">And behind them.</param>
/// <param name="Places">For their feet, in its drawing.</param>
public sealed record Seats(DrawingName Open, DrawingName? Back, params IReadOnlyList<Vector2> Places);
