/*
 * Builds the places of the park, each by a method of its own that Add calls, from drawings and
 * pivots in pixels of the map. Most tricks are made anew at each tap by the function given to
 * StartOnClick; the fountain and the carousel have a Machine that runs until the next tap. Where a
 * part moves for ever and also answers a tap, the two movements are on separate nodes, one inside
 * the other, so that they add up and do not overwrite each other.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Between the road and the rails.</summary>
public static class Park
{
    private const float Ground = 1000;

    public static void Add(Town town)
    {
        AddPond(town);
        AddSeesaw(town);
        AddSwing(town);
        AddIceCreamCart(town);
        AddFountain(town);
        AddCarousel(town);
        AddMarketStall(town);
        AddStation(town);
        AddBalloon(town);
    }

    private static void AddPond(Town town)
    {
        var pond = Place.Add(town, "Pond", Pond, 78, 820, 850, "role-play/Duck", isFlat: true); // what swims on it is in front of it
        // The duck is added once, here; only its PaddleAbout is called at each tap.
        pond.StartOnClick(Duck.Add(pond, PondDuck).PaddleAbout);
    }

    private static void AddSeesaw(Town town)
    {
        var seesaw = Place.Add(town, "Seesaw", Seesaw, 654, 914, Ground, "role-play/Boing");
        var plank = seesaw.Put(SeesawPlank, 666, 848, 850, 928);
        // These seats and those for friends lie on one slope, 0.2 up for each unit to the right:
        // 0.48 over 2.4 here, 0.18 over 0.9 below. A seat off this slope would not fit the line of
        // the others.
        seesaw.Seat().Add(plank, WumbleSkins.CandyFluff, new(-1.2f, -0.14f, 0)).Add(plank, WumbleSkins.FlowerFluff, new(1.2f, 0.34f, 0));
        seesaw.Invite(0.75f).Seat(plank, new(-0.45f, 0.02f, 0)).Seat(plank, new(0.45f, 0.2f, 0));
        seesaw.StartOnClick(() => plank.Swing(20, 4, 3.2f));
    }

    private static void AddSwing(Town town)
    {
        var tree = Place.Add(town, "SwingTree", SwingTree, 1094, 644, Ground, "Sandbox/Swing");
        var swing = tree.Put(SwingTreeSwing, 1290, 814, 1341, 818);
        tree.Seat().Add(swing, WumbleSkins.PrincessFluff, new(0, -1.55f, 0), 1.05f);
        // The joint sways for ever by 4 degrees, and a tap swings the part inside it, riders
        // included. The sway is 0 at both ends, so it repeats without a jerk.
        swing.OnJoint().Swing(4, 1, 3).Adorn();
        tree.StartOnClick(() => swing.Swing(22, 4, 5, fades: true));
    }

    private static void AddIceCreamCart(Town town)
    {
        var cart = Place.Add(town, "IceCreamCart", IceCreamCart, 1548, 708, Ground, "Sandbox/IceCream");
        var cone = cart.Put(IceCreamCartCone, 1672, 686, 1720, 872);
        cart.IsTasty = true;
        cart.StartOnClick(() => Motion.Sequence(cone.Hop(), cone.Swing(10, 2, 0.8f, fades: true)));
    }

    private static void AddFountain(Town town)
    {
        var fountain = Place.Add(town, "Fountain", Fountain, 1974, 788, 1004, "Sandbox/Fountain");
        var water = fountain.Put(FountainWater, 2028, 692, 2170, 894);
        // The joint breathes between 1 and 0.96, and the Machine sets the scale of the water
        // itself; the two multiply.
        water.OnJoint().ScaleTo(new Vector3(1, 0.96f, 1), 0.5f, Ease.InOutSine).Adorn(Cycle.Yoyo);
        // At full strength the height goes between 1.07 and 1.23. At strength 0 it is exactly 1,
        // so the water comes to rest as it was drawn.
        fountain.ToggleOnClick(new Machine
        {
            Move = (seconds, strength) => water.Scale = new(1, 1 + strength * (0.15f + 0.08f * MathF.Sin(4 * seconds)), 1),
            Lights = fountain.Put(FountainLights, 1974, 788, 2172, 1004),
        }, music: SoundClip.Find("sounds/Sandbox/Fountain"));
    }

    private static void AddCarousel(Town town)
    {
        var carousel = Place.Add(town, "Carousel", Carousel, 2474, 800, Ground, "Sandbox/Carousel");
        Node[] horses =
        [
            carousel.Put(CarouselHorseCream, 2496, 822, 2544, 896, 0.8f), carousel.Put(CarouselHorseSky, 2578, 838, 2626, 912, 0.8f),
            carousel.Put(CarouselHorseYellow, 2662, 836, 2710, 910, 0.8f), carousel.Put(CarouselHorseRose, 2736, 818, 2784, 892, 0.8f),
        ];
        // Put after the horses, so that it covers them where they meet.
        carousel.Put(CarouselRoof, 2464, 684, 2660, 810);
        var saddles = carousel.Invite(0.5f);
        foreach (var horse in horses)
            saddles.Seat(horse, new(0, -0.1f, 0), 0.55f);
        // Taken before the first ride. Ride counts from these places and not from the last step,
        // so the horses do not drift away, and strength 0 sets them back exactly.
        var places = horses.Select(static horse => horse.Position).ToArray();
        carousel.ToggleOnClick(new Machine { Move = Ride, Lights = carousel.Put(CarouselRoofLights, 2464, 684, 2660, 810) }, music: SoundClip.Find("sounds/Sandbox/Carousel"));

        void Ride(float seconds, float strength)
        {
            // All go 0.4 to each side together, once in 3 seconds, and 0.16 up and down once a
            // second. Each horse is one radian behind the one before it, so they rise in turn. At
            // 0.75 seconds and full strength the first is 0.4 to the right and 0.16 down.
            for (var i = 0; i < horses.Length; i++)
                horses[i].Position = places[i] + strength * new Vector3(0.4f * MathF.Sin(seconds * MathF.Tau / 3), 0.16f * MathF.Sin(seconds * MathF.Tau - i), 0);
        }
    }

    private static void AddMarketStall(Town town)
    {
        var stall = Place.Add(town, "MarketStall", MarketStall, 3064, 786, Ground, "Sandbox/Market");
        var awning = stall.Put(MarketStallAwning, 3078, 732, 3250, 748);
        stall.IsTasty = true;
        // The burst is a step of the movement, so it comes when the movement runs and not when it
        // is made. The last flap ends at height 1, as the awning began.
        stall.StartOnClick(() => Motion.Sequence(Motion.Call(() => stall.Burst(TownEffects.Fruits, 3250, 880)), Flap(0.8f), Flap(1), Flap(0.8f), Flap(1)));

        Motion Flap(float height) => awning.ScaleTo(new Vector3(1, height, 1), 0.16f, Ease.InOutSine);
    }

    private static void AddStation(Town town)
    {
        var train = TownTrain.Add(town);
        var station = Place.Add(town, "Station", Station, 3488, 760, 1030, "role-play/Whistle");
        var hands = station.Put(StationClockHands, 3724, 782, 3749, 807);
        // The train sets off only when the hands have made their two turns, after 1.6 seconds.
        station.StartOnClick(() => Motion.Sequence(hands.Turn(1.6f, 2), Motion.Call(train.Cross)));
    }

    private static void AddBalloon(Town town)
    {
        var field = Place.Add(town, "BalloonField", BalloonField, 4202, 920, Ground, "role-play/Burner");
        var balloon = field.Put(BalloonFieldBalloon, 4202, 618, 4330, 966);
        // Replaces the front that Place.Add made from the field's drawing by one that reaches up
        // to the balloon's top.
        field.Front = Rect.Between(Props.At(4210, Ground).XY(), Props.At(4450, 618).XY());
        // Carries the balloon and its passenger, so that they rise as one. It stands where the
        // balloon was, and must be made before the balloon is moved into it.
        var flight = field.Node.Add("Flight", balloon.Position);
        field.Seat(WumbleSpineAnimationsMixType.IdleStandingMix).Add(flight, WumbleSkins.SuperFluff, new(0, 0.45f, 0), 1.05f);
        balloon.SetParent(flight);
        var place = flight.Y;
        flight.Swing(1.5f, 1, 4).Adorn();
        // Up, a swing at the top, and down: 9 seconds. Only the balloon swings there, while the
        // gentle sway of the flight goes on beneath it.
        field.StartOnClick(() => Motion.Sequence(flight.MoveYTo(place + 3, 3, Ease.InOutSine), balloon.Swing(5, 2, 3), flight.MoveYTo(place, 3, Ease.InOutSine)));
    }
}
