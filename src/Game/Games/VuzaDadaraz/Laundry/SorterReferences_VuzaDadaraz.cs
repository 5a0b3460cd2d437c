/*
 * Builds the laundry room once and hands out its things to the steps of the washing. Add hangs the
 * wall, basket, carrying hand, washer, dryer, bottle and clock under one room node and returns
 * them in an object whose properties can't be set again afterwards. The basket begins far to the
 * left, with its collider and its glow off, so a step has to place it before it is seen. The
 * Wumble is made afterwards from Room and Basket, and its moves count on BasketPlace.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>All that stands in the laundry.</summary>
public sealed class SorterReferences_VuzaDadaraz
{
    public const int BasketFrontOrder = 28;

    /// <summary>
    /// The Wumble's place in the basket is reckoned from this constant and not from the basket's
    /// node, so the basket must stand exactly here when the Wumble hops in.
    /// </summary>
    public static readonly Vector3 BasketPlace = new(-6.3f, -4.86f, 0);

    private const float BasketScale = 0.88f;
    private const float PileInBasket = 2.67f;

    private static readonly Vector3 beforeTheDay = BasketPlace - new Vector3(30, 0, 0); // outside any window, while the curtain opens
    private static readonly Vector2 washerPlace = new(0.25f, 2.48f);
    private static readonly Vector2 dryerPlace = new(6.18f, 2.48f);

    public required Node Room { get; init; }

    public required Machine Washer { get; init; }

    public required WasherDrawer WasherDrawer { get; init; }

    public required Machine Dryer { get; init; }

    public required Basket_VuzaDadaraz Basket { get; init; }

    /// <summary>Light behind the basket: bring the socks back.</summary>
    public required Node BasketGlow { get; init; }

    public required SockPile_VuzaDadaraz MainBasketSockPile { get; init; }

    /// <summary>What is carried hangs there.</summary>
    public required Node MainDynamicObjectPivot { get; init; }

    public required DetergentBottle_VuzaDadaraz DetergentBottle { get; init; }

    public required Clock_VuzaDadaraz Clock { get; init; }

    public required BackgroundOpacityChanger_VuzaDadaraz Background { get; init; }

    public static SorterReferences_VuzaDadaraz Add(Node scene)
    {
        var room = scene.Add("Laundry");
        var wall = room.AddBackdrop(BgLaundry);
        var basket = Basket_VuzaDadaraz.Add(room, BasketVisualColor.Orange, beforeTheDay, BasketScale, BasketFrontOrder, SockPile_VuzaDadaraz.Size, (0, PileInBasket, 0));
        // Socks are carried to the basket only in TakeOutSocks, so it starts out as no goal for
        // them.
        basket.SortObject.SetColliderActiveState(false);
        // Shadow and glow hang on the basket's node and so travel with it. Their orders put the
        // glow behind the shadow, and both behind the basket.
        basket.Node.Add("Shadow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(5.4f, 0.62f), Order = Basket_VuzaDadaraz.BackOrder - 1 });
        var glow = basket.Node.Add("Glow", new(0, 1.9f, 0));
        glow.Add(new SpriteRenderer { Sprite = BottleGlow, Size = new(8.4f, 7), Order = Basket_VuzaDadaraz.BackOrder - 2 });
        glow.Active = false;
        var hand = room.Add("Hand");
        hand.Scale = new(SockPile_VuzaDadaraz.Size);
        room.Add(new LaterPictures { Sprites = [Smell, PileBasketDirty, PileBasketClean, PileCarriedDirty, PileCarriedWet, PileCarriedClean, DetergentOpen, ButtonOn, ButtonPressed] });
        // Made before the result, because the drawer has to hang on the washer's node.
        var washer = Machine.Add(room, MachineType.Washer, washerPlace);
        return new()
        {
            Room = room,
            Washer = washer,
            WasherDrawer = Activities.VuzaDadaraz.WasherDrawer.Add(washer.Node),
            Dryer = Machine.Add(room, MachineType.Dryer, dryerPlace),
            Basket = basket,
            BasketGlow = glow,
            MainBasketSockPile = SockPile_VuzaDadaraz.Add(basket.SortObject.SortTransforms[0]),
            MainDynamicObjectPivot = hand,
            DetergentBottle = DetergentBottle_VuzaDadaraz.Add(room),
            Clock = Clock_VuzaDadaraz.Add(room),
            Background = wall.Add(new BackgroundOpacityChanger_VuzaDadaraz()),
        };
    }
}
