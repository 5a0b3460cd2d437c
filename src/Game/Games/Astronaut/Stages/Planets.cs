using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Grey planets wake up at a touch.</summary>
internal static class Planets
{
    private static readonly (string Name, DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale)[] all =
    [
        ("Candy", PlanetCandy, PlanetCandyAsleep, 330, 330, 0.9f), ("Ring", PlanetRing, PlanetRingAsleep, 880, 280, 0.9f), ("Garden", PlanetGarden, PlanetGardenAsleep, 1480, 320, 1),
        ("Crystal", PlanetCrystal, PlanetCrystalAsleep, 520, 800, 0.86f), ("Lava", PlanetLava, PlanetLavaAsleep, 1090, 760, 0.92f), ("Star", PlanetStar, PlanetStarAsleep, 1640, 810, 0.84f),
    ];

    public static void Add(Mission mission)
    {
        var sky = mission.Places.Add("Planets", Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(sky);
        var planets = all.Select(AddPlanet).ToArray();
        var wake = new ClickOrSwipeAction { InteractionDetectors = [.. planets.Select(static planet => planet.Get<InteractionDetector>()!)], ClickSound = "Astronaut/Planet", ClickParticleEffects = [Effects.Stars] };
        wake.OnClickDetectorClicked += touched =>
        {
            touched.Get<Planet>()!.WakeUp();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Astronaut, touched.Node.Name));
        };

        mission.Script.AddMilestone("Planets")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Do("Planet", wake)
            .Wait(2.5f)
            .Then(DanceInTurn)
            .Tell("PlanetDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(() =>
            {
                foreach (var planet in planets)
                    planet.BeAwake();
            });

        Planet AddPlanet((string Name, DrawingName Awake, DrawingName Asleep, float X, float Y, float Scale) planet)
        {
            var made = Planet.Add(sky, $"Planet{planet.Name}", planet.Awake, planet.Asleep, Props.At(planet.X, planet.Y), planet.Scale, Mission.Thing);
            made.Node.Add(new CircleCollider { Radius = 2 });
            made.Node.Add(new InteractionDetector());
            return made;
        }

        void DanceInTurn()
        {
            for (var i = 0; i < planets.Length; i++)
            {
                var planet = planets[i];
                Motion.Sequence(Motion.Pause(0.15f * i), Motion.Call(planet.Dance)).Play();
            }
        }
    }
}
