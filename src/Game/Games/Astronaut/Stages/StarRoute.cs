using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A road made of stars leads past the sleeping planets.</summary>
internal static class StarRoute
{
    private const float StarEvery = 1.3f;
    private const float RocketSize = 0.62f;

    private static readonly Spline[] ways =
    [
        Spline.Through([.. Points((330, 840), (600, 900), (860, 700), (760, 400), (1010, 240), (1330, 420), (1350, 740), (1660, 800))]),
        Spline.Through([.. Points((330, 330), (590, 230), (830, 380), (800, 700), (1080, 870), (1370, 720), (1340, 400), (1660, 300))]),
    ];

    private static readonly (DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)[][] planets =
    [
        [(PlanetCandy, PlanetCandyAsleep, 380, 500, 0.62f), (PlanetCrystal, PlanetCrystalAsleep, 1060, 560, 0.6f), (PlanetGarden, PlanetGardenAsleep, 1630, 320, 0.7f)],
        [(PlanetCandy, PlanetCandyAsleep, 390, 700, 0.62f), (PlanetCrystal, PlanetCrystalAsleep, 1070, 560, 0.6f), (PlanetGarden, PlanetGardenAsleep, 1630, 760, 0.7f)],
    ];

    public static void Add(Mission mission)
    {
        var sky = mission.Places.Add("Star road", Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(sky);
        var choice = mission.Scene.Session.Random.Next(ways.Length);
        var way = ways[choice];
        foreach (var (awake, asleep, x, y, scale) in planets[choice])
        {
            var planet = Planet.Add(sky, "Planet", awake, asleep, Props.At(x, y), scale, Mission.Behind).Node;
            planet.MoveYTo(planet.Y + 0.12f, 1.7f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        var end = sky.Add("End of the road", way.At(1).WithZ(0));
        end.Add(new CircleCollider { Radius = 0.35f, CatchesTouches = false });
        Planet.Add(sky, "Goal", PlanetStar, PlanetStarAsleep, end.Position + new Vector3(1, 0.1f, 0), 0.62f, Mission.Behind);

        var flight = sky.Add("Flight");
        var (hull, passenger, fire) = Mission.AddFlyingRocket(flight, RocketSize, Mission.Thing);
        fire.Active = false;
        flight.Add(new CircleCollider { Radius = 1.7f });
        var rocket = flight.Add(new RocketShip { SplineToFollow = way, Hull = hull, Passenger = passenger, Fire = fire, Next = sky.Add("Next star"), Target = end.Add(new DraggableTarget()), AutoSnap = true });
        var stars = new List<RouteStar>();
        for (var distance = 1.6f; distance < way.Length - 1.4f; distance += StarEvery)
            stars.Add(AddStar(way.ParameterAt(distance)));
        sky.Add(new LaterPictures { Sprites = [RouteStarLit] });

        mission.Script.AddMilestone("Star road")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Do("Fly", new FlyAlongAction(rocket) { DraggableObjects = [rocket], DraggedToTargetEffects = [Effects.Stars], DragStartedSound = null })
            .Then(() => flight.HopTo(flight.Position, 0.6f, 0.5f, Ease.Linear).Play())
            .Then(() => sky.Session.Random.Pick(stars).Run(Twinkle()))
            .Tell("FlyDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [end] })
            .IfSkipped(() => stars.ForEach(static star => star.LightUp()));

        RouteStar AddStar(float t)
        {
            var star = sky.Put(Wumbles.Art.Games.Astronaut.RouteStar, 960, 540, 0.85f, Mission.Thing - 1, new(64, 66), sky.Session.Random.Range(-14f, 14));
            star.Position = way.At(t).WithZ(0);
            return star.Add(new RouteStar { Rocket = rocket, T = t, Number = stars.Count });
        }

        // Once more along the road, as a greeting.
        IEnumerator<Wait?> Twinkle()
        {
            foreach (var star in stars)
            {
                star.Node.PunchScale(new(0.5f, 0.5f, 0), 0.5f, 3).Play();
                yield return Wait.Seconds(0.07f);
            }
        }
    }

    private static IEnumerable<Vector2> Points(params (float X, float Y)[] points) => points.Select(static point => Props.At(point.X, point.Y).XY());
}
