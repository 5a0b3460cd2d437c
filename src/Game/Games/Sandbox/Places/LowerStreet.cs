/*
 * Builds the places along the lower street, each by a method of its own that Add calls. Place.Add
 * sets up the place with its drawing, Put lays movable parts in front, in pixels of the map, and
 * StartOnClick is given a function that makes the movement for a tap. The lighthouse has a Machine
 * instead, which runs until the next tap. Parts are put from back to front, so the order of the
 * calls decides what covers what.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Shops, and the sea at their end.</summary>
public static class LowerStreet
{
    /// <summary>
    /// Decides who stands in front. The lighthouse, at 1500, is drawn before these houses, and the
    /// boat, at 1460, behind them.
    /// </summary>
    private const float Ground = 1490;

    public static void Add(Town town)
    {
        AddHouse(town);
        AddVet(town);
        AddBakery(town);
        AddHairdresser(town);
        AddToyShop(town);
        AddJuiceBar(town);
        AddGrocery(town);
        AddLighthouse(town);
        AddBoat(town);
    }

    private static void AddHouse(Town town)
    {
        var house = Place.Add(town, "House", House, 44, 1160, Ground, "Sandbox/Door");
        // Seated before the door is put, so that the door covers the Wumble until it opens. Its
        // place counts from the house's node, hence the subtraction.
        house.Seat(WumbleSpineAnimationsMixType.IdleStandingMix).Add(house.Node, WumbleSkins.CottonCandy, Props.At(250, 1492) - house.Node.Position, 1);
        var door = house.Put(HouseDoor, 210, 1370, 214, 1440);
        house.Gift = TownEffects.Hearts;
        // The pivot is 4 pixels from the door's left edge, so narrowing to 0.15 looks like turning
        // on a hinge. It is whole again after 0.5 + 2.4 + 0.5 = 3.4 seconds.
        house.StartOnClick(() => Motion.Sequence(Open(0.15f, 0.5f), Motion.Pause(2.4f), Open(1, 0.5f)));

        Motion Open(float width, float seconds) => door.ScaleTo(new Vector3(width, 1, 1), seconds, Ease.InOutSine);
    }

    private static void AddVet(Town town)
    {
        var vet = Place.Add(town, "Vet", Vet, 538, 1228, Ground, "Sandbox/Vet");
        var sign = vet.Put(VetSign, 700, 1192, 760, 1252);
        vet.Gift = TownEffects.Hearts;
        vet.StartOnClick(() => sign.Flip(1.2f, 2));
    }

    private static void AddBakery(Town town)
    {
        var bakery = Place.Add(town, "Bakery", Bakery, 1026, 1294, Ground, "Sandbox/Bell");
        var loaf = bakery.Put(BakeryLoaf, 1142, 1200, 1250, 1306);
        bakery.Node.Add("Steam", Props.At(1250, 1215) - bakery.Node.Position).Add(new ParticleSystem { Effect = TownEffects.Steam });
        bakery.IsTasty = true;
        bakery.Gift = TownEffects.Buns;
        bakery.StartOnClick(() => loaf.Hop());
    }

    private static void AddHairdresser(Town town)
    {
        var salon = Place.Add(town, "Hairdresser", Wumbles.Art.Games.Sandbox.Hairdresser, 1536, 1294, Ground, "Sandbox/Scissors");
        var left = salon.Put(HairdresserScissorsLeft, 1702, 1130, 1760, 1244);
        var right = salon.Put(HairdresserScissorsRight, 1702, 1130, 1760, 1244);
        salon.Gift = TownEffects.Curls;
        salon.StartOnClick(() => Motion.Of(1.2f, Ease.Linear, t =>
        {
            // Goes from 0 to 16 degrees and back: at t = 1/6 the cosine is -1, which gives 16, and
            // at t = 1/3 it is 0 again. At t = 1 it ends at 0, so the blades rest as they were
            // drawn.
            var closed = 8 * (1 - MathF.Cos(t * 3 * MathF.Tau)); // three times
            left.Angle = -closed;
            right.Angle = closed;
        }, salon));
    }

    private static void AddToyShop(Town town)
    {
        var shop = Place.Add(town, "ToyShop", ToyShop, 2016, 1220, Ground, "Sandbox/Jack");
        var jack = shop.Put(ToyShopJack, 2180, 1060, 2240, 1232);
        var lid = shop.Put(ToyShopLid, 2170, 1210, 2178, 1228);
        // With no size the jack is unseen until the first tap.
        jack.Scale = default;
        shop.Gift = TownEffects.Toys;
        // The lid has to be open before the jack grows, and closes only when the jack is down to
        // height 0. Together this takes 3.7 seconds.
        shop.StartOnClick(() => Motion.Sequence(
            lid.TurnTo(110, 0.15f, Ease.OutQuad),
            jack.ScaleTo(1, 0.6f, Ease.OutElastic),
            jack.Swing(12, 3, 2.4f, fades: true),
            jack.ScaleTo(new Vector3(1, 0, 1), 0.25f, Ease.InBack),
            lid.TurnTo(0, 0.3f, Ease.OutBounce)));
    }

    private static void AddJuiceBar(Town town)
    {
        var bar = Place.Add(town, "JuiceBar", JuiceBar, 2498, 1294, Ground, "Sandbox/Slurp");
        var straw = bar.Put(JuiceBarStraw, 2716, 1088, 2728, 1168);
        var glass = bar.Put(JuiceBarGlass, 2658, 1154, 2722, 1306);
        bar.IsTasty = true;
        bar.Gift = TownEffects.Juice;
        bar.StartOnClick(() => Motion.Together(glass.Hop(), straw.Hop()));
    }

    private static void AddGrocery(Town town)
    {
        var grocery = Place.Add(town, "Grocery", Grocery, 3016, 1294, Ground, "Sandbox/Trolley");
        var trolley = grocery.Put(GroceryTrolley, 3114, 1168, 3240, 1312);
        // Read once, before any tap. The stops are counted from it, so the trolley cannot wander
        // off over many taps.
        var place = trolley.X;
        grocery.Gift = TownEffects.Shopping;
        grocery.StartOnClick(() => Motion.Sequence(trolley.MoveXTo(place + 0.6f, 0.7f, Ease.InOutSine), trolley.MoveXTo(place - 0.5f, 0.9f, Ease.InOutSine), trolley.MoveXTo(place, 0.5f, Ease.InOutSine)));
    }

    private static void AddLighthouse(Town town)
    {
        var tower = Place.Add(town, "Lighthouse", Lighthouse, 3866, 1090, 1500, "Sandbox/Foghorn");
        var beam = tower.Put(LighthouseBeam, 4010, 1104, 4030, 1178);
        var light = beam.Get<SpriteRenderer>()!;
        // A Machine does not call Move before its first run, so the beam has to be hidden here.
        // Later the falling strength brings it back to 0.
        light.Alpha = 0;
        tower.ToggleOnClick(new Machine
        {
            Move = (seconds, strength) =>
            {
                light.Alpha = strength;
                // A full turn in 4 seconds at full strength. The seconds grow more slowly while
                // the strength is low, so the turning starts and stops softly, too.
                beam.Angles = new(0, 90 * seconds, 0);
            },
        });
    }

    private static void AddBoat(Town town)
    {
        var sea = Place.Add(town, "SailingBoat", SailingBoat, 4186, 1176, 1460, "Sandbox/Boat");
        // The drawing that Place.Add has put is the first child. Here the whole picture moves, not
        // a part in front of it.
        var boat = sea.Node.Children[0];
        boat.Angle = -3;
        boat.TurnTo(3, 1.8f, Ease.InOutSine).Adorn(Cycle.Yoyo);
        // The seats belong to the boat's node, so friends rock and sail along.
        sea.Invite(0.7f).Seat(boat, new(-0.7f, 0.5f, 0), 0.4f).Seat(boat, new(0.6f, 0.5f, 0), 0.4f);
        var place = boat.X;
        // Changes only X, while the endless rocking changes only the angle, so both can run at
        // once.
        sea.StartOnClick(() => Motion.Sequence(boat.MoveXTo(place + 2, 2.2f, Ease.InOutSine), boat.MoveXTo(place, 2.2f, Ease.InOutSine)));
    }
}
