namespace Activities.VuzaDadaraz;

/// <summary>The Wumble that helps in the laundry, and its long arms.</summary>
public sealed class WumbleReferences_VuzaDadaraz
{
    private const float FaceHeight = 2.6f;
    private const float BasketWidth = 5;

    public required WumbleAnimator_VuzaDadaraz WumbleAnimator { get; init; }

    public required HoldingArm PawForBottle { get; init; }

    public required HoldingArm PawForClock { get; init; }

    public Node Wumble => WumbleAnimator.Node;

    /// <summary>Where it comes from with its basket: just outside the window.</summary>
    public Vector3 WumbleInitialLocation => SorterReferences_VuzaDadaraz.BasketPlace with { X = Wumble.Session.MainCamera!.Outside(Direction.Left, BasketWidth) };

    /// <summary>In virtual pixels from the middle of the room.</summary>
    public Vector2 Face => (Wumble.WorldPosition.XY() + new Vector2(0, FaceHeight * Wumble.Scale.Y)) * Sprite.PixelsPerUnit;

    public static WumbleReferences_VuzaDadaraz Add(SorterReferences_VuzaDadaraz laundry, WumbleSkins skin)
    {
        var animator = WumbleAnimator_VuzaDadaraz.Add(laundry.Room, skin, laundry.Basket.Node);
        return new()
        {
            WumbleAnimator = animator,
            PawForBottle = animator.Node.Add("Paw for the bottle").Add(new HoldingArm
            {
                Wumble = animator.SpineController,
                Thing = laundry.DetergentBottle.ScalePivot,
                Grip = DetergentBottle_VuzaDadaraz.Grip,
                Order = DetergentBottle_VuzaDadaraz.Order - 1,
                ReachSeconds = 0.25f,
                IsEnabled = false,
            }),
            PawForClock = animator.Node.Add("Paw for the clock").Add(new HoldingArm
            {
                Wumble = animator.SpineController,
                Thing = laundry.Clock.Node,
                Order = Clock_VuzaDadaraz.Order - 1,
                Home = new(544, 368),
                MostSwing = 15, // or it cheers with the clock before its face
                IsEnabled = false,
            }),
        };
    }
}
