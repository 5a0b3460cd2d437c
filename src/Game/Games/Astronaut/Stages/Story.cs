using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Two pictures, before anything is to be done: the planets danced until they fell asleep, and here is a rocket.</summary>
internal static class Story
{
    private const float RocketSize = 0.62f;
    private const int OverPicture = Mission.Behind + 3; // fingers reach them before the picture

    private static readonly Color dusk = Color.Hex("#8C88D8");
    private static readonly Vector3 rocketPlace = Props.At(960, 720); // its window is where a hand points

    private static readonly (DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)[] planets =
    [
        (PlanetCandy, PlanetCandyAsleep, 330, 390, 0.96f), (PlanetRing, PlanetRingAsleep, 750, 220, 0.84f), (PlanetLava, PlanetLavaAsleep, 1170, 220, 0.86f),
        (PlanetGarden, PlanetGardenAsleep, 1590, 380, 1.04f), (PlanetCrystal, PlanetCrystalAsleep, 460, 830, 0.9f), (PlanetStar, PlanetStarAsleep, 1480, 830, 0.9f),
    ];

    public static void Add(Mission mission)
    {
        var book = mission.Places.Add("Story");
        mission.Enter(book);
        var show = SlideShowCinematic.Add(book, Mission.Behind);
        show.IsHeld = true;

        Bedtime? bedtime = null;
        var sky = show.AddSlide("Planets", () =>
        {
            Say("StoryAwake");
            bedtime!.Begin();
        });
        sky.AddBackdrop(Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(sky);
        bedtime = sky.Add("Bedtime").Add(new Bedtime { Planets = AddPlanets(sky, planets, OverPicture) });
        var rocket = Mission.AddRocket(sky, rocketPlace, RocketSize, 0, isManned: false);
        rocket.Active = false;
        bedtime.AllAsleep += () =>
        {
            show.IsHeld = false;
            Say("Introduction");
            bedtime.Run(ComeAndKnock(rocket));
        };
        sky.Add(new LaterPictures { Sprites = [PlanetFaceLaugh, PlanetFaceYawn], Effects = [Planet.ThreeStars] });

        WumbleNPCAnimator? hero = null;
        var pad = show.AddSlide("Rocket", () =>
        {
            Say("StoryRocket");
            hero!.MeetThePlayer();
        });
        pad.AddBackdrop(BgLaunch).Get<SpriteRenderer>()!.Color = dusk;
        AddPlanets(pad, planets.Select(static (planet, i) => planet with { X = 230 + 300 * i, Y = 250 - 80 * (i % 2), Scale = 0.42f }));
        pad.PutShadow(Props.At(1050, 890), 5, 0);
        Mission.AddRocket(pad, Props.At(1050, 880), 1.1f, 0, isManned: false);
        pad.PutShadow(Props.At(620, 970), 5, 0);
        hero = pad.AddWumbleNpc("Astronaut", WumbleSkins.FlowerFluff, Props.At(620, 970), height: 5.6f);
        Mission.DressBody(Mission.FigureOf(hero));

        var watch = new CompleteCinematicAction { CinematicPlayer = show };
        mission.Script.AddMilestone("Story").Then(watch).IfSkipped(show.ShowLast);
        watch.Node.Add(new TutorialHandController
        {
            MainAction = watch,
            Remind = () =>
            {
                if (!show.IsHeld)
                    Say("IntroductionReminder");
            },
        });
    }

    private static Planet[] AddPlanets(Node sky, IEnumerable<(DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)> all, int order = 0) =>
        [.. all.Select(planet => Planet.Add(sky, "Planet", planet.Awake, planet.Asleep, Props.At(planet.X, planet.Y), planet.Scale, order))];

    /// <summary>From below, and against the picture with its nose: somebody has to open.</summary>
    private static IEnumerator<Wait?> ComeAndKnock(Node rocket)
    {
        var knock = (AudioPlayerFunctionality)"role-play/Boing";
        var size = rocket.Scale;
        rocket.Active = true;
        rocket.Position = rocketPlace - new Vector3(0, 11, 0);
        rocket.MoveTo(rocketPlace, 1.2f, Ease.OutBack).Play();
        yield return Yielder.Wait(1.3f);
        while (true)
        {
            for (var i = 0; i < 2; i++)
            {
                knock.Play();
                Motion.Sequence(rocket.ScaleTo(size * new Vector3(1.16f, 1.1f, 1), 0.12f, Ease.OutSine), rocket.ScaleTo(size, 0.2f, Ease.InSine)).Play();
                yield return Yielder.Wait(0.4f);
            }
            yield return Yielder.Wait(2.4f);
        }
    }

    private static void Say(string line) => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Astronaut, line), forcePlay: true);
}
