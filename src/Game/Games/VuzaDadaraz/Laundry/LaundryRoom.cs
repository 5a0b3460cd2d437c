/*
 * Holds the laundry room and the steps of washing and drying as routines, to be run one after
 * another: arrival, washer, detergent, switching on, clock, dryer, switching on, clock, and back
 * to the basket. One Pile stands for the socks wherever they are carried; inside a machine it is
 * hidden and the machine's own load is shown. Carry does the pulling for three of the steps. While
 * a routine waits for the child, Chore names what is to be touched and, for a drag, where it goes;
 * otherwise it is null.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Dirty socks come in, are washed and dried, and lie in their basket again.</summary>
public sealed class LaundryRoom : Component
{
    /// <summary>
    /// Between the basket's back at 30 and its front at 32, so that the socks lie inside it.
    /// </summary>
    private const int PileOrder = 31;
    private const float BasketScale = 0.88f;
    private const float WumbleHeight = 5.5f;
    private const float ClockSeconds = 1.75f;
    private const float SmellSeconds = 1.8f;

    /// <summary>
    /// Used both as a place within the room and as a world position for the pile, so the room has
    /// to stay at the origin without scaling.
    /// </summary>
    private static readonly Vector3 basketPlace = new(-6.3f, -4.86f, 0);
    private static readonly Vector3 pileInBasket = new(0, 2.4f, 0);
    private static readonly Vector3 wumblePlace = new(-6.3f, -2.5f, 0);
    private static readonly Vector3 offLeft = new(-7, 0, 0);
    private static readonly Vector3 traySpout = new(-1.1f, 2.5f, 0);

    private readonly List<Node> smells = [];

    public required Machine Washer { get; init; }

    public required Machine Dryer { get; init; }

    public required SockPile Pile { get; init; }

    public required Node Basket { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public required DetergentBottle Bottle { get; init; }

    public required LaundryClock Clock { get; init; }

    /// <summary>What the child has to do now.</summary>
    public Chore? Chore { get; private set; }

    public static LaundryRoom Add(Node scene)
    {
        var room = scene.Add("Laundry");
        room.AddBackdrop(BgLaundry);
        var basket = room.Add("Basket", basketPlace);
        basket.Scale = new(BasketScale);
        basket.Add("Back", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = BasketSunnyBack, Order = 30 });
        basket.Add("Front", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = BasketSunnyFront, Order = 32 });
        // Carry finds this collider and therefore adds no circle of its own to the basket.
        basket.Add(new BoxCollider { Size = new(4.8f, 4), Offset = new(0, 2), CatchesTouches = false });
        room.Add(new LaterPictures { Sprites = [Smell, PileBasketDirty, PileBasketClean, PileCarriedDirty, PileCarriedWet, PileCarriedClean, DetergentOpen, ButtonOn, ButtonPressed] });
        // Made before the rest, because the bottle needs its node.
        var washer = Machine.Add(room, isWasher: true, new(0.25f, 2.48f));
        return room.Add(new LaundryRoom
        {
            Washer = washer,
            Dryer = Machine.Add(room, isWasher: false, new(6.3f, 2.48f)),
            Pile = SockPile.Add(room, PileOrder),
            Basket = basket,
            Wumble = room.AddWumbleNpc("Wumble", WumbleSkins.FlowerFluff, wumblePlace, WumbleHeight, order: 20),
            Bottle = DetergentBottle.Add(room, washer.Node),
            Clock = LaundryClock.Add(room),
        });
    }

    /// <summary>The Wumble pushes the basket in.</summary>
    public IEnumerator<Wait?> SocksArrive()
    {
        Pile.Offer(Basket.WorldPosition + pileInBasket, PileBasketDirty, PileCarriedDirty);
        // It cannot be pulled while the basket is still being pushed in.
        Pile.IsInteractive = false;
        AddSmell();
        Basket.Position = basketPlace + offLeft;
        // Two units further out than the basket, so that the Wumble comes behind it. It also walks
        // 0.3 seconds longer and catches up at the end.
        Wumble.Node.Position = wumblePlace + offLeft - new Vector3(2, 0, 0);
        Wumble.PlayPushRightAnimation();
        const float seconds = 1.8f;
        Basket.MoveTo(basketPlace, seconds, Ease.OutSine).Play();
        // Read after the basket has been moved off, so that the pile starts above it. Both then
        // travel for the same time with the same ease and stay together.
        Pile.Node.WorldPosition = Basket.WorldPosition + pileInBasket;
        Pile.Node.MoveWorldTo(basketPlace + pileInBasket, seconds, Ease.OutSine).Play();
        Wumble.Node.MoveTo(wumblePlace, seconds + 0.3f, Ease.OutSine).Play();
        yield return Wait.Seconds(seconds + 0.3f);
        Wumble.PlayRandomIdleAnimation();
        KeepsCompany.Let(Wumble);
        yield return Wait.Seconds(0.6f);
    }

    public IEnumerator<Wait?> PutSocksInWasher()
    {
        Washer.Open();
        Washer.ShowLabel(true);
        Pile.Offer(basketPlace + pileInBasket, PileBasketDirty, PileCarriedDirty);
        yield return Wait.For(Carry(Washer.Drum, "WashingPickUpDirtyClothes", "WashingPlaceDirtyClothesIntoWashingMachine", Washer));
        // The smells hang on the pile, which is used again for wet and clean socks, so they have
        // to go here.
        foreach (var smell in smells)
            smell.Destroy();
        Washer.Close();
        Washer.ShowLabel(false);
        yield return Wait.Seconds(0.8f);
    }

    public IEnumerator<Wait?> PourDetergent()
    {
        LaundrySounds.Play("WashingOpenWashingMachineDrawer");
        Bottle.FlyTo(Node.ToWorld(traySpout));
        // The bottle gets time to fly over before it can be touched.
        yield return Wait.Seconds(0.6f);
        Bottle.IsInteractive = true;
        Chore = new(Bottle.Middle);
        // Two waits, so that the hint ends as soon as the pouring begins and the drawer closes
        // when the bottle is empty.
        yield return Wait.Until(() => Bottle.IsPouring);
        Chore = null;
        yield return Wait.Until(() => Bottle.IsEmpty);
        LaundrySounds.Play("WashingCloseWashingMachineDrawer");
        yield return Wait.Seconds(0.4f);
    }

    public IEnumerator<Wait?> TurnOn(Machine machine)
    {
        var isPressed = false;
        // The button's action just sets a flag for the wait below. It is added before the button
        // lights up, so no early press is lost.
        machine.Button.AddTriggerAction(() => isPressed = true);
        machine.LightButton();
        Chore = new(machine.Button.Node);
        yield return Wait.Until(() => isPressed);
        Chore = null;
        machine.Start();
        yield return Wait.Seconds(0.5f);
    }

    public IEnumerator<Wait?> WatchTheClock(Machine machine)
    {
        yield return Wait.For(Clock.Turn(ClockSeconds));
        // The machine runs on through the clock's ringing and fading, not just through
        // ClockSeconds.
        machine.Stop();
    }

    public IEnumerator<Wait?> PutSocksInDryer()
    {
        Washer.Open();
        Dryer.Open();
        Dryer.ShowLabel(true);
        yield return Wait.Seconds(0.4f);
        // The load in the drum makes way for the pile, which is offered at the same spot, so the
        // socks are not seen twice.
        Washer.Inside.Active = false;
        Pile.Offer(Washer.Drum.WorldPosition, PileCarriedWet, PileCarriedWet);
        yield return Wait.For(Carry(Dryer.Drum, "DryingPickUpWetClothes", "DryingPlaceWetClothesIntoDryer", Dryer));
        Washer.Close();
        Dryer.Close();
        Dryer.ShowLabel(false);
        yield return Wait.Seconds(0.8f);
    }

    public IEnumerator<Wait?> TakeOutSocks()
    {
        Dryer.Open();
        yield return Wait.Seconds(0.4f);
        Dryer.Inside.Active = false;
        Pile.Offer(Dryer.Drum.WorldPosition, PileCarriedClean, PileCarriedClean);
        // Without a machine, Carry leaves the pile visible, and the lines below settle it in the
        // basket.
        yield return Wait.For(Carry(Basket, "DryingPickUpWetClothes", "DryingCompleted", machine: null));
        Pile.Picture.Sprite = PileBasketClean;
        Pile.Node.MoveWorldTo(basketPlace + pileInBasket, 0.2f, Ease.OutQuad).Play();
        Dryer.Close();
        yield return Wait.Seconds(1);
    }

    private void AddSmell()
    {
        foreach (var x in (float[])[-2, 1.9f])
        {
            var smell = Pile.Node.Add("Smell", new(x, 0.9f, 0));
            var picture = smell.Add(new SpriteRenderer { Sprite = Smell, Order = PileOrder + 3 });
            // The right one starts 0.9 seconds later, half a round, so that the two rise in turn.
            Motion.Together(smell.MoveYTo(2.1f, SmellSeconds, Ease.OutSine), picture.FadeTo(0, SmellSeconds, Ease.InQuad)).Loop(delay: x > 0 ? SmellSeconds / 2 : 0);
            smells.Add(smell);
        }
    }

    /// <summary>The child pulls the socks there.</summary>
    private IEnumerator<Wait?> Carry(Node goal, string pickUpSound, string placeSound, Machine? machine)
    {
        // Set by the drop target and polled below; a drag that ends elsewhere leaves it false, and
        // the child can try again.
        var isDropped = false;
        void Begin(Node _)
        {
            LaundrySounds.Play(pickUpSound);
            machine?.Invite(true);
        }
        void End(Node _) => machine?.Invite(false);
        Pile.OnDragStart += Begin;
        Pile.OnDragEnd += End;
        // The target needs an area in which to be hit, so a goal without a collider gets a circle.
        if (goal.Get<Collider>() == null)
            goal.Add(new CircleCollider { Size = 1.9f, CatchesTouches = false });
        var target = goal.Add(new DropTarget { Dropped = _ => isDropped = true });
        Chore = new(Pile.Node, goal);
        yield return Wait.Until(() => isDropped);
        Chore = null;
        // The target stays on its goal. Left enabled, the dryer's drum could catch the pile again
        // when the clean socks are pulled out of it.
        target.IsEnabled = false;
        // The pile is shared by all the carries, so handlers left behind would play old sounds and
        // invite the wrong machine next time.
        Pile.OnDragStart -= Begin;
        Pile.OnDragEnd -= End;
        Pile.Land();
        LaundrySounds.Play(placeSound);
        Wumble.PlayReaction(NPCResponseType.Success);
        if (machine == null)
            yield break;
        // The pile is exchanged for the load in the drum. It is hidden here, and a later step
        // offers it again.
        Pile.Node.Active = false;
        machine.Inside.Active = true;
        machine.Inside.PunchScale(new(0.1f, 0.1f, 0), 0.3f, 4).Play();
    }
}
