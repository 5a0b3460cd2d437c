using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Back on the ground in the evening, with the crystals. The planets that were woken wave from the sky.</summary>
internal static class Home
{
    private const float HeroSize = 0.88f;

    private const float RocketX = 620;

    private static readonly Vector3 heroPlace = Props.At(1240, 985);

    private static readonly Color dusk = Color.Hex("#C9C4F2");

    private static readonly (DrawingName Awake, DrawingName Asleep, float X, float Y)[] planets =
        [(PlanetCandy, PlanetCandyAsleep, 300, 260), (PlanetRing, PlanetRingAsleep, 870, 130), (PlanetGarden, PlanetGardenAsleep, 1100, 230), (PlanetCrystal, PlanetCrystalAsleep, 1330, 130), (PlanetLava, PlanetLavaAsleep, 1550, 250), (PlanetStar, PlanetStarAsleep, 1740, 420)];

    public static void Add(Mission mission)
    {
        var home = mission.Places.Add("Home", BgLaunch);
        home.Child("Backdrop")!.Get<SpriteRenderer>()!.Color = dusk;
        var sky = planets.Select(planet => Planet.Add(home, "Planet", planet.Awake, planet.Asleep, Props.At(planet.X, planet.Y), 0.4f, Mission.Behind)).ToArray();
        home.PutShadow(Props.At(RocketX, 890), 6, Mission.Behind + 3);
        var rocket = Mission.AddRocket(home, Props.At(RocketX, 880), 1.26f, Mission.Figure);
        var box = AddBox(home);
        home.Add(new LaterPictures { Sprites = [PlanetFaceDown] });
        var photo = Photo.Add(home, Mission.Figure + 3, isSmall: true); // on the rocket's door
        var landing = new RocketLandingAnimation(rocket);
        landing.OnAnimationCompleted += _ => WaitAndDo.Wait(Mission.UntilSteamClears, StepOut);

        mission.Script.AddMilestone("Home")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Wait(2.4f + Mission.UntilSteamClears)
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
            rocket.Child("Seat")!.Active = false;
            (box.Active, box.Scale) = (true, new(0));
            box.ScaleTo(1, 0.5f, Ease.OutBack).Play();
            photo.ObjectToSet = mission.Memory;
            photo.Frame.Active = photo.ObjectToSet != null;
            (photo.Frame.Position, photo.Frame.Scale, photo.Frame.Angle) = (Props.At(RocketX, 530), new(0), -4);
            photo.Frame.ScaleTo(0.34f, 0.5f, Ease.OutBack).Play();
            foreach (var planet in sky)
                planet.LookDown();
            var hero = mission.Hero.Node;
            hero.Active = true;
            hero.WorldPosition = rocket.WorldPosition;
            var jump = new JumpAnimation { ObjectRoot = hero, TargetPosition = () => heroPlace, JumpHeight = 1.4f, JumpDuration = 0.6f };
            jump.OnAnimationCompleted += _ => mission.Praise();
            jump.PlayAnimation();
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

    /// <summary>The crystals, before the rocket that brought them. Hidden until it has landed.</summary>
    private static Node AddBox(Node home)
    {
        const float Size = 0.8f, Middle = 960, Ground = 540; // within the box
        var box = home.Add("Box", Props.At(RocketX, 975));
        box.PutShadow(Props.At(Middle, Ground - 6), 5.2f, Mission.Figure + 5);
        box.Put(SampleBoxBack, Middle, Ground, Size, Mission.Figure + 5, new(300, 270));
        foreach (var (stone, fromMiddle) in new[] { (StoneRose, -134), (StoneLagoon, 0), (StoneSunny, 134) })
            box.Put(stone, Middle + fromMiddle, Ground - 105, 0.74f, Mission.Figure + 6, new(128, 214));
        box.Put(SampleBoxFront, Middle, Ground, Size, Mission.Figure + 7, new(300, 270));
        box.Active = false;
        return box;
    }
}
