using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Dirty socks come in, are washed and dried, and lie in their basket again.</summary>
public sealed class SorterReferences_VuzaDadaraz : Component
{
    public const int BasketFrontOrder = 28;

    public const int BasketBackOrder = 20;
    private const int PileOrder = 24;
    private const float BasketScale = 0.88f;
    private const float BasketWidth = 5;
    private const float ClockSeconds = 1.75f;
    private const float SmellSeconds = 1.8f;
    private const float FarStep = 1.85f; // the view lies farther right, too

    public static readonly Vector3 BasketPlace = new(-6.3f, -4.86f, 0);

    private static readonly Vector3 beforeTheDay = BasketPlace - new Vector3(30, 0, 0); // outside any window, while the curtain opens
    private static readonly Vector3 pileInBasket = new(0, 2.35f, 0);
    private static readonly Vector3 traySpout = new(-1.1f, 0.13f, 0); // from the washer
    private static readonly Vector3 toTheLeft = new(-5.92f, -3.03f, 0); // of the left machine, whichever that is
    private static readonly Vector3 beforeMachine = new(-6.3f, -6.76f, 0);
    private static readonly Vector3 besideBoth = new(-3.95f, -4.2f, 0);
    private static readonly Vector2[] machinePlaces = [new(0.25f, 2.48f), new(6.18f, 2.48f)];

    private readonly List<Node> smells = [];

    public required Machine Washer { get; init; }

    public required Machine Dryer { get; init; }

    public required SockPile_VuzaDadaraz Pile { get; init; }

    public required Node Basket { get; init; }

    public required WumbleReferences_VuzaDadaraz Helper { get; init; }

    public required DetergentBottle_VuzaDadaraz Bottle { get; init; }

    public required Clock_VuzaDadaraz Clock { get; init; }

    /// <summary>The dryer stands between it and the Wumble.</summary>
    public bool IsWasherFar => Washer.Node.X > Dryer.Node.X;

    /// <summary>What the child has to do now.</summary>
    public Chore? Chore { get; private set; }

    public static SorterReferences_VuzaDadaraz Add(Node scene, WumbleSkins skin)
    {
        var room = scene.Add("Laundry");
        var wall = room.AddBackdrop(BgLaundry).Get<SpriteRenderer>()!;
        var basket = room.Add("Basket", beforeTheDay);
        basket.Scale = new(BasketScale);
        basket.Add("Shadow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(5.4f, 0.62f), Order = BasketBackOrder - 1 });
        var glow = basket.Add("Glow", new(0, 1.9f, 0));
        glow.Add(new SpriteRenderer { Sprite = BottleGlow, Size = new(8.4f, 7), Order = BasketBackOrder - 2 });
        glow.Active = false;
        basket.Add("Back", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = BasketSunnyBack, Order = BasketBackOrder });
        basket.Add("Front", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = BasketSunnyFront, Order = BasketFrontOrder });
        basket.Add(new BoxCollider { Size = new(4.8f, 4), Offset = new(0, 2), CatchesTouches = false });
        room.Add(new LaterPictures { Sprites = [Smell, PileBasketDirty, PileBasketClean, PileCarriedDirty, PileCarriedWet, PileCarriedClean, DetergentOpen, ButtonOn, ButtonPressed] });
        var places = machinePlaces.Shuffled();
        var washer = Machine.Add(room, isWasher: true, places[0]);
        var bottle = DetergentBottle_VuzaDadaraz.Add(room, washer.Node);
        var clock = Clock_VuzaDadaraz.Add(room, wall);
        return room.Add(new SorterReferences_VuzaDadaraz
        {
            Washer = washer,
            Dryer = Machine.Add(room, isWasher: false, places[1]),
            Pile = SockPile_VuzaDadaraz.Add(room, PileOrder),
            Basket = basket,
            Helper = WumbleReferences_VuzaDadaraz.Add(room, skin, basket, bottle, clock),
            Bottle = bottle,
            Clock = clock,
        });
    }

    /// <summary>The Wumble pushes the basket in, and hops onto the socks.</summary>
    public IEnumerator<Wait?> SocksArrive()
    {
        const float seconds = 1.8f;
        Basket.Position = OutOfSight();
        Pile.Offer(Basket.WorldPosition + pileInBasket, PileBasketDirty, PileCarriedDirty);
        Pile.IsInteractive = false;
        AddSmell();
        Basket.MoveTo(BasketPlace, seconds, Ease.OutSine).Play();
        Pile.Node.MoveWorldTo(BasketPlace + pileInBasket, seconds, Ease.OutSine).Play();
        Helper.Push(seconds);
        yield return Wait.Seconds(seconds + 0.1f);
        yield return Wait.For(Helper.HopIn(isEmpty: false));
        KeepsCompany.Let(Helper.Wumble);
        yield return Wait.Seconds(0.4f);
    }

    public IEnumerator<Wait?> PutSocksInWasher()
    {
        Washer.Open();
        Washer.ShowLabel(true);
        Pile.Offer(BasketPlace + pileInBasket, PileBasketDirty, PileCarriedDirty);
        Pile.OnDragStart += StandOnFloor;
        Pile.CameBack += StandOnSocks;
        yield return Wait.For(Carry(Washer.Drum, "WashingPickUpDirtyClothes", "WashingPlaceDirtyClothesIntoWashingMachine", Washer));
        Pile.OnDragStart -= StandOnFloor;
        Pile.CameBack -= StandOnSocks;
        foreach (var smell in smells)
            smell.Destroy();
        Helper.CheerInBasket();
        yield return Wait.Seconds(0.5f);
        Washer.Close();
        Washer.ShowLabel(false);
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(Helper.HopOutTo(toTheLeft + new Vector3(IsWasherFar ? FarStep : 0, 0, 0), 1.06f));
        Basket.MoveTo(OutOfSight(), 0.7f, Ease.InSine).Play();

        void StandOnFloor(Node _) => Helper.StandOnFloor(true);

        void StandOnSocks() => Helper.StandOnFloor(false);
    }

    public IEnumerator<Wait?> PourDetergent()
    {
        SoundData_VuzaDadaraz.Play("WashingOpenWashingMachineDrawer");
        var paw = Helper.PawForBottle;
        Helper.Wumble.ForceSimpleIdleAnimation(); // leaning over, it would have the long arm across its face
        paw.IsEnabled = true;
        yield return Wait.Seconds(paw.ReachSeconds);
        Bottle.ComeTo(Washer.Node.WorldPosition + traySpout);
        yield return Wait.Seconds(0.6f);
        Bottle.IsInteractive = true;
        Chore = new(Bottle.Middle);
        yield return Wait.Until(() => Bottle.IsPouring);
        Chore = null;
        Helper.Wumble.BeginFollowingWithBone(Bottle.Tray);
        yield return Wait.Until(() => Bottle.IsEmpty);
        Helper.Wumble.StopFollowingWithBone();
        SoundData_VuzaDadaraz.Play("WashingCloseWashingMachineDrawer");
        paw.LetsGo = true;
        yield return Wait.Seconds(paw.ReachSeconds);
        paw.IsEnabled = false;
    }

    public IEnumerator<Wait?> TurnOn(Machine machine)
    {
        var isPressed = false;
        machine.Button.AddTriggerAction(() => isPressed = true);
        machine.LightButton();
        Chore = new(machine.Button.Node);
        yield return Wait.Until(() => isPressed);
        Chore = null;
        machine.Start();
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>One looks on, and the Wumble holds the clock.</summary>
    public IEnumerator<Wait?> Watch(Machine machine)
    {
        var paw = Helper.PawForClock;
        Helper.StepUpTo(machine.Node.Position + beforeMachine);
        (paw.IsEnabled, paw.LetsGo) = (true, false);
        Helper.Wumble.BeginFollowingWithBone(machine.Load.Node);
        yield return Wait.For(Clock.Turn(ClockSeconds));
        machine.Stop();
        Helper.Wumble.StopFollowingWithBone();
        Helper.Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.For(Clock.Ring());
        paw.IsEnabled = false;
    }

    /// <summary>Somebody has washed them already: the day begins at the washer.</summary>
    public IEnumerator<Wait?> FindSocksWashed()
    {
        Basket.Position = OutOfSight();
        Helper.Wumble.Node.WorldPosition = besideBoth with { X = Basket.X };
        Washer.HasSocks = true;
        KeepsCompany.Let(Helper.Wumble);
        yield return Wait.For(PutSocksInDryer());
    }

    public IEnumerator<Wait?> PutSocksInDryer()
    {
        Helper.WalkTo(besideBoth, 0.88f);
        Washer.Open();
        Dryer.Open();
        yield return Wait.Seconds(0.5f);
        Dryer.ShowLabel(true);
        Pile.OfferFrom(Washer, PileCarriedWet);
        yield return Wait.For(Carry(Dryer.Drum, "DryingPickUpWetClothes", "DryingPlaceWetClothesIntoDryer", Dryer));
        Helper.Wumble.PlayReaction(NPCResponseType.Success);
        Washer.Close();
        Dryer.Close();
        Dryer.ShowLabel(false);
        yield return Wait.Seconds(0.8f);
    }

    public IEnumerator<Wait?> TakeOutSocks()
    {
        Dryer.Open();
        Basket.MoveTo(BasketPlace, 0.6f, Ease.OutSine).Play();
        Helper.WalkTo(BasketPlace + new Vector3(3, 0.6f, 0), 0.92f);
        yield return Wait.Seconds(0.8f);
        yield return Wait.For(Helper.HopIn(isEmpty: true));
        Pile.OfferFrom(Dryer, PileCarriedClean);
        Basket.Part("Glow").Active = true;
        yield return Wait.For(Carry(Basket, "DryingPickUpWetClothes", "DryingCompleted", machine: null));
        Basket.Part("Glow").Active = false;
        Pile.Picture.Sprite = PileBasketClean;
        Pile.Node.MoveWorldTo(BasketPlace + pileInBasket, 0.2f, Ease.OutQuad).Play();
        Helper.StandOnFloor(false);
        yield return Wait.Seconds(0.3f);
        Helper.CheerInBasket();
        Dryer.Close();
        yield return Wait.Seconds(1);
    }

    private Vector3 OutOfSight() => BasketPlace with { X = Session.MainCamera!.Outside(Direction.Left, BasketWidth) };

    private void AddSmell()
    {
        foreach (var x in (float[])[-2, 1.9f])
        {
            var smell = Pile.Node.Add("Smell", new(x, 0.9f, 0));
            var picture = smell.Add(new SpriteRenderer { Sprite = Smell, Order = PileOrder + 3 });
            Motion.Together(smell.MoveYTo(2.1f, SmellSeconds, Ease.OutSine), picture.FadeTo(0, SmellSeconds, Ease.InQuad)).Loop(delay: x > 0 ? SmellSeconds / 2 : 0);
            smells.Add(smell);
        }
    }

    /// <summary>The child pulls the socks there.</summary>
    private IEnumerator<Wait?> Carry(Node goal, string pickUpSound, string placeSound, Machine? machine)
    {
        var isDropped = false;
        Pile.OnDragStart += Begin;
        Pile.OnDragEnd += End;
        machine?.Invite(true);
        if (goal.Get<Collider>() == null)
            goal.Add(new CircleCollider { Radius = 1.9f, CatchesTouches = false });
        var target = goal.Add(new DropTarget { Dropped = _ => isDropped = true });
        Chore = new(Pile.Node, goal);
        yield return Wait.Until(() => isDropped);
        Chore = null;
        target.IsEnabled = false;
        Pile.OnDragStart -= Begin;
        Pile.OnDragEnd -= End;
        Pile.Land();
        SoundData_VuzaDadaraz.Play(placeSound);
        if (machine == null)
            yield break;
        machine.Invite(false);
        Pile.Node.Active = false;
        machine.HasSocks = true;
        machine.Load.Node.PunchScale(new(0.1f, 0.1f, 0), 0.3f, 4).Play();

        void Begin(Node _)
        {
            SoundData_VuzaDadaraz.Play(pickUpSound);
            machine?.Invite(true, isCarrying: true);
        }

        void End(Node _) => machine?.Invite(true);
    }
}
