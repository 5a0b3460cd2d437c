/*
 * Builds the eight buildings of the upper street in order of growing x. Add calls one method for
 * each; that method makes a Place, puts loose parts on it and hands over either a Machine, for
 * what taps switch on and off, or a function that builds a motion which runs once. Nothing is kept
 * here: the parts live on as locals caught by those functions.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>From the windmill to the rocket.</summary>
public static class UpperStreet
{
    private const float Ground = 590;
    /// <summary>
    /// Shared by the windmill and the Ferris wheel: at 90 a full turn of 360 takes 4 seconds.
    /// </summary>
    private const float TurnSpeed = 90;

    public static void Add(Town town)
    {
        AddWindmill(town);
        AddBarn(town);
        AddSchool(town);
        AddFireStation(town);
        AddPoliceStation(town);
        AddFerrisWheel(town);
        AddObservatory(town);
        AddRocketPad(town);
    }

    private static void AddWindmill(Town town)
    {
        var mill = Place.Add(town, "Windmill", Windmill, 140, 260, Ground, "Sandbox/Windmill");
        var sails = mill.Put(WindmillSails, 90, 128, 290, 328);
        sails.OnJoint().Wheel(40);
        // The angle is worked out afresh from the seconds, not added up step by step: 2 seconds
        // give -180.
        mill.ToggleOnClick(new Machine { Move = (seconds, _) => sails.Angle = -TurnSpeed * seconds });
    }

    private static void AddBarn(Town town)
    {
        var barn = Place.Add(town, "Barn", Barn, 590, 258, Ground, "Sandbox/Sheep");
        var door = barn.Put(BarnDoor, 734, 464, 800, 468);
        // Read once, while the door is shut. Read inside the function, it would depend on where
        // the door happens to be at that tap.
        var shut = door.X;
        barn.Gift = TownEffects.Milk;
        barn.StartOnClick(() => Motion.Sequence(door.MoveXTo(shut + 1.24f, 0.4f, Ease.OutQuad), Motion.Pause(2.5f), door.MoveXTo(shut, 0.5f, Ease.InOutSine)));
    }

    private static void AddSchool(Town town)
    {
        var school = Place.Add(town, "School", School, 1100, 194, Ground, "Sandbox/SchoolBell");
        var bell = school.Put(SchoolBell, 1306, 266, 1340, 272);
        school.Gift = TownEffects.Lessons;
        school.StartOnClick(() => bell.Swing(24, 5, 2.4f));
    }

    private static void AddFireStation(Town town)
    {
        var station = Place.Add(town, "FireStation", FireStation, 1656, 226, Ground, "Sandbox/FireStation");
        var door = station.Put(FireStationDoor, 1738, 438, 1829, 442);
        station.Gift = TownEffects.Water;
        // The pivot at y 442 lies close to the drawing's own y of 438, so shrinking to a fifth of
        // its height draws the door upwards. Open and shut again takes 0.6 + 3 + 0.7 = 4.3
        // seconds.
        station.StartOnClick(() => Motion.Sequence(door.ScaleTo(new Vector3(1, 0.2f, 1), 0.6f, Ease.InOutSine), Motion.Pause(3), door.ScaleTo(1, 0.7f, Ease.OutBounce)));
    }

    private static void AddPoliceStation(Town town)
    {
        var station = Place.Add(town, "PoliceStation", PoliceStation, 2206, 266, Ground, "Sandbox/PoliceStation");
        var light = station.Put(PoliceStationLight, 2418, 232, 2450, 276);
        station.Gift = TownEffects.Stars;
        station.StartOnClick(() => light.Flip(3.6f, 6));
    }

    private static void AddFerrisWheel(Town town)
    {
        var wheel = Place.Add(town, "FerrisWheel", FerrisWheel, 2826, 300, Ground, "Sandbox/FerrisWheel");
        // Its pivot is the hub. Each cabin's pivot lies about 182 from it, the first 178 across
        // and 38 down, so they all ride on one circle.
        var ring = wheel.Put(FerrisWheelRing, 2830, 128, 3030, 328);
        (DrawingName Drawing, float X, float Y, float PivotX, float PivotY)[] cabins =
        [
            (FerrisWheelCabinTomato, 3178, 360, 3208, 366), (FerrisWheelCabinSunny, 3099, 475, 3129, 481), (FerrisWheelCabinLagoon, 2962, 500, 2992, 506),
            (FerrisWheelCabinRose, 2847, 421, 2877, 427), (FerrisWheelCabinTomato, 2822, 284, 2852, 290), (FerrisWheelCabinSunny, 2901, 170, 2931, 175),
            (FerrisWheelCabinLagoon, 3038, 144, 3068, 150), (FerrisWheelCabinRose, 3152, 223, 3183, 229),
        ];
        var seats = wheel.Invite(0.42f);
        foreach (var (drawing, x, y, pivotX, pivotY) in cabins)
        {
            var cabin = wheel.Put(drawing, x, y, pivotX, pivotY, 0.72f);
            cabin.SetParent(ring);
            // The ring carries the cabin round and would also turn it over; this sets its world
            // angle back to 0 in the late step.
            cabin.Add(new StaysUpright());
            // Feet stand 0.78 below the cabin's pivot, and the lower half of the cabin is drawn
            // again to hide them.
            seats.Seat(cabin, new(0, -0.78f, 0), 0.5f);
        }
        ring.OnJoint().Wheel(60);
        // Same spot and pivot as the ring, and its child, so the lights stay on it while it turns.
        var lights = wheel.Put(FerrisWheelRingLights, 2830, 128, 3030, 328);
        lights.SetParent(ring);
        wheel.ToggleOnClick(new Machine { Move = (seconds, _) => ring.Angle = -TurnSpeed * seconds, Lights = lights }, music: SoundClip.Find("sounds/Sandbox/FerrisWheel"));
    }

    private static void AddObservatory(Town town)
    {
        var dome = Place.Add(town, "Observatory", Observatory, 3450, 284, Ground, "Sandbox/Observatory");
        var telescope = dome.Put(ObservatoryTelescope, 3620, 260, 3674, 384);
        // The burst is wrapped in Motion.Call so that it comes when the telescope has reached 30,
        // not when the sequence is built. The last turn ends at 0, ready for the next tap.
        dome.StartOnClick(() => Motion.Sequence(telescope.TurnTo(30, 0.5f, Ease.InOutSine), Motion.Call(() => dome.Burst(TownEffects.FallingStar, 3800, 120)), telescope.TurnTo(-15, 1.2f, Ease.InOutSine), Motion.Pause(0.6f), telescope.TurnTo(0, 0.6f, Ease.InOutSine)));
    }

    private static void AddRocketPad(Town town)
    {
        var pad = Place.Add(town, "RocketPad", RocketPad, 4064, 260, Ground, "Sandbox/Rocket");
        var flame = pad.Put(RocketPadFlame, 4238, 538, 4280, 540);
        var rocket = pad.Put(RocketPadRocket, 4184, 244, 4280, 544);
        // No flame shows before the start; the sequence grows it to 1 and ends by shrinking it to
        // 0 again.
        flame.Scale = default;
        // An empty node that holds flame and rocket, so that one shake and one climb move both
        // while the pad stays.
        var ship = pad.Node.Add("Ship");
        flame.SetParent(ship);
        rocket.SetParent(ship);
        // Shake 0.6, climb 1.6, wait 2, return 2 and flame out 0.3: 6.5 seconds in all, ending as
        // it began.
        pad.StartOnClick(() => Motion.Sequence(
            Motion.Together(ship.ShakePosition(new(0.03f, 0, 0), 0.6f, 30, fades: false), flame.ScaleTo(1, 0.6f, Ease.OutQuad)),
            Motion.Call(() => pad.Burst(TownEffects.Smoke, 4280, 570)),
            ship.MoveYTo(9, 1.6f, Ease.InCubic),
            Motion.Pause(2),
            ship.MoveYTo(0, 2, Ease.OutCubic),
            Motion.Call(() => pad.Burst(TownEffects.Smoke, 4280, 570)),
            flame.ScaleTo(0, 0.3f, Ease.InQuad)));
    }
}
