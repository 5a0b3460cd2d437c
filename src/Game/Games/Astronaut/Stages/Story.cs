using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Three pictures, before anything is to be done: the planets danced, they fell asleep, and here is a rocket.</summary>
internal static class Story
{
    private static readonly Color dusk = Color.Hex("#8C88D8");

    private static readonly (DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)[] planets =
    [
        (PlanetCandy, PlanetCandyAsleep, 360, 330, 1), (PlanetGarden, PlanetGardenAsleep, 1530, 320, 1.1f), (PlanetRing, PlanetRingAsleep, 960, 560, 1.3f),
        (PlanetCrystal, PlanetCrystalAsleep, 420, 810, 0.9f), (PlanetStar, PlanetStarAsleep, 1560, 800, 0.9f),
    ];

    public static void Add(Mission mission)
    {
        var book = mission.Places.Add("Story");
        mission.Enter(book);
        var show = SlideShowCinematic.Add(book, Mission.Behind);

        var awake = AddSky("Awake", "StoryAwake");
        foreach (var planet in AddPlanets(awake, planets))
        {
            planet.BeAwake();
            planet.Run(DanceNowAndThen(planet));
        }
        AddPlanets(AddSky("Asleep", "Introduction"), planets);

        var pad = show.AddSlide("Rocket", () => Say("StoryRocket"));
        pad.AddBackdrop(BgLaunch).Get<SpriteRenderer>()!.Color = dusk;
        AddPlanets(pad, planets.Select(static (planet, i) => planet with { X = 260 + 350 * i, Y = 210 + 70 * (i % 2), Scale = 0.42f }));
        pad.PutShadow(Props.At(1050, 890), 5, 0);
        Mission.AddRocket(pad, Props.At(1050, 880), 1.1f, 0, isManned: false);
        pad.PutShadow(Props.At(620, 970), 5, 0);
        var hero = pad.AddWumbleNpc("Astronaut", WumbleSkins.FlowerFluff, Props.At(620, 970), height: 5.6f);
        Mission.DressBody(Mission.FigureOf(hero));

        var watch = new CompleteCinematicAction { CinematicPlayer = show };
        mission.Script.AddMilestone("Story").Then(watch).IfSkipped(show.ShowLast);
        watch.Node.Add(new TutorialHandController { MainAction = watch, Remind = () => Say("IntroductionReminder") });

        Node AddSky(string name, string line)
        {
            var sky = show.AddSlide(name, () => Say(line));
            sky.AddBackdrop(Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
            StarsAnimation.AddTo(sky);
            return sky;
        }
    }

    private static Planet[] AddPlanets(Node sky, IEnumerable<(DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)> all) =>
        [.. all.Select(planet => Planet.Add(sky, "Planet", planet.Awake, planet.Asleep, Props.At(planet.X, planet.Y), planet.Scale, 0))];

    private static IEnumerator<Wait?> DanceNowAndThen(Planet planet)
    {
        while (true)
        {
            yield return Wait.Seconds(planet.Session.Random.Range(0.4f, 2.4f));
            planet.Dance();
        }
    }

    private static void Say(string line) => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Astronaut, line), forcePlay: true);
}
