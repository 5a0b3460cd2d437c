using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A road made of stars leads past the sleeping planets.</summary>
internal static class StarRoute
{
    private const float StarEvery = 1.3f;
    private const float FirstStar = 1.6f, LastStar = 1.4f; // from the start, and from the planet: there the rocket's nose touches it
    private const float AtStar = 0.5f; // so near it is reached
    private const float RocketSize = 0.62f;
    private const float HalfWidth = 1.2f;
    private const float Reach = 3; // a finger on the road beside the rocket takes it along, too

    private const float Middle = 585; // about which a way is turned upside down

    private static readonly (DrawingName Awake, DrawingName Asleep)[] sleepers = [(PlanetCandy, PlanetCandyAsleep), (PlanetCrystal, PlanetCrystalAsleep), (PlanetGarden, PlanetGardenAsleep)];

    /// <summary>They never turn back, or a straight pull would race round the turn. The planets lie in their bends.</summary>
    private static readonly (Vector2[] Way, Vector2[] Planets)[] waves =
    [
        ([new(310, 700), new(620, 330), new(960, 840), new(1290, 330), new(1640, 640)], [new(610, 720), new(965, 400), new(1300, 740)]),
        ([new(310, 420), new(520, 480), new(780, 850), new(1140, 600), new(1390, 300), new(1650, 420)], [new(840, 470), new(440, 780), new(1380, 700)]),
    ];

    public static void Add(Mission mission)
    {
        var sky = mission.Places.Add("Star road", Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(sky);
        var random = mission.Scene.Session.Random;
        var (points, places) = random.Pick(waves);
        var isUpsideDown = random.Next(2) == 0;
        var way = Spline.Through([.. points.Select(point => At(point).XY())]);
        foreach (var ((awake, asleep), place) in sleepers.Shuffled().Zip(places))
        {
            var planet = Planet.Add(sky, "Planet", awake, asleep, At(place), 0.6f, Mission.Behind).Node;
            planet.Add(new InSpaceIdleAnimation { DriftAmplitude = 0.12f, DriftSpeed = 1.8f, RotationAmplitude = 3 });
        }
        var end = sky.Add("End of the road", way.At(1).WithZ(0));
        end.Add(new CircleCollider { Radius = 0.35f, CatchesTouches = false });
        Planet.Add(sky, "Goal", PlanetStar, PlanetStarAsleep, end.Position + new Vector3(1, 0.1f, 0), 0.62f, Mission.Behind);

        var flight = sky.Add("Flight");
        var (hull, passenger, fire) = Mission.AddFlyingRocket(flight, RocketSize, Mission.Thing);
        fire.Active = false;
        AudioPlayerFunctionality engine = "Astronaut/Rocket";
        flight.Add(new CircleCollider { Radius = HalfWidth }); // the hint's hand holds it here
        flight.Add(new CircleCollider { Radius = Reach });
        var rocket = flight.Add(new RocketShip { SplineToFollow = way, Hull = hull, Passenger = passenger, RocketAnimator = new() { Bools = new Dictionary<string, Action<bool>> { [RocketShip.AnimFlyParam] = Fly } }, Arrival = way.ParameterAt(way.Length - LastStar - AtStar), Target = end.Add(new DraggableTarget()), AutoSnap = true });
        var ahead = sky.Add("Next star").Add(new RocketShipTutorialHandMovementHelper { RocketShip = rocket });
        var stars = new List<RouteStar>();
        var gaps = MathF.Round((way.Length - FirstStar - LastStar) / StarEvery);
        for (var i = 0; i <= gaps; i++)
            stars.Add(AddStar(way.ParameterAt(Maths.Lerp(FirstStar, way.Length - LastStar, i / gaps))));
        sky.Add(new LaterPictures { Sprites = [RouteStarLit] });

        mission.Script.AddMilestone("Star road")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Do("Fly", new FlyAlongAction(rocket, ahead) { DraggableToTargetObjects = [rocket], DraggedToTargetEffectsPlayer = [Effects.Stars], DragStartedSoundPlayer = null })
            .Then(() => flight.HopTo(flight.Position, 0.6f, 0.5f, Ease.Linear).Play())
            .Then(() => sky.Session.Random.Pick(stars).Run(Twinkle()))
            .Tell("FlyDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [end] })
            .IfSkipped(() => stars.ForEach(static star => star.LightUp()));

        void Fly(bool isFlying)
        {
            fire.Active = isFlying;
            if (isFlying)
                engine.PlayLooped();
            else
                engine.Stop();
        }

        Vector3 At(Vector2 place) => Props.At(place.X, isUpsideDown ? 2 * Middle - place.Y : place.Y);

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
                yield return Yielder.Wait(0.07f);
            }
        }
    }
}
