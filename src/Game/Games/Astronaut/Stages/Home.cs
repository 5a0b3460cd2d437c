using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Back on the ground in the evening, with the crystals. The planets that were woken wave from the sky.</summary>
internal static class Home
{
    private const float HeroSize = 0.88f;

    private static readonly Vector3 heroPlace = Props.At(1070, 970);

    private static readonly Color dusk = Color.Hex("#8C88D8");

    private static readonly (DrawingName Awake, DrawingName Asleep, float X, float Y)[] planets =
        [(PlanetCandy, PlanetCandyAsleep, 330, 250), (PlanetRing, PlanetRingAsleep, 580, 130), (PlanetGarden, PlanetGardenAsleep, 860, 200), (PlanetCrystal, PlanetCrystalAsleep, 1130, 120), (PlanetLava, PlanetLavaAsleep, 1390, 210), (PlanetStar, PlanetStarAsleep, 1640, 300)];

    public static void Add(Mission mission)
    {
        var home = mission.Places.Add("Home", BgLaunch);
        home.Child("Backdrop")!.Get<SpriteRenderer>()!.Color = dusk;
        var sky = planets.Select(planet => Planet.Add(home, "Planet", planet.Awake, planet.Asleep, Props.At(planet.X, planet.Y), 0.4f, Mission.Behind)).ToArray();
        home.PutShadow(Props.At(700, 890), 5, Mission.Behind + 3);
        var rocket = Mission.AddRocket(home, Props.At(700, 880), 0.95f, Mission.Figure);
        home.PutShadow(Props.At(1560, 984), 5.4f, Mission.Thing);
        home.Put(SampleBoxBack, 1560, 990, 0.84f, Mission.Thing, new(300, 270));
        foreach (var (stone, x) in new[] { (StoneRose, 1420), (StoneLagoon, 1560), (StoneSunny, 1700) })
            home.Put(stone, x, 880, 0.78f, Mission.Thing + 1, new(128, 214));
        home.Put(SampleBoxFront, 1560, 990, 0.84f, Mission.Thing + 2, new(300, 270));
        var photo = Photo.Add(home, Mission.Figure + 3, isSmall: true); // on the rocket's door
        var landing = new RocketLandingAnimation(rocket);
        landing.OnAnimationCompleted += _ => StepOut();

        mission.Script.AddMilestone("Home")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Wait(2.4f)
            .Tell("Home")
            .Then(Celebrate)
            .Tell("Farewell")
            .Wait(0.8f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Arrive()
        {
            mission.Enter(home, heroPlace, HeroSize, Mission.Thing + 1);
            mission.Hero.Node.Active = false;
            foreach (var planet in sky)
                planet.BeAwake();
            landing.PlayAnimation();
        }

        void StepOut()
        {
            rocket.Child("Passenger")!.Active = false;
            photo.Print = mission.Memory;
            photo.Frame.Active = photo.Print != null;
            (photo.Frame.Position, photo.Frame.Scale, photo.Frame.Angle) = (Props.At(700, 610), new(0), -4);
            photo.Frame.ScaleTo(0.44f, 0.5f, Ease.OutBack).Play();
            var hero = mission.Hero.Node;
            hero.Active = true;
            hero.WorldPosition = rocket.WorldPosition;
            hero.HopTo(heroPlace, 1.4f, 0.6f, Ease.Linear).Play(mission.Praise);
        }

        void Celebrate()
        {
            mission.Hero.PlayReaction(NPCResponseType.Success);
            foreach (var planet in sky)
                planet.Dance();
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
