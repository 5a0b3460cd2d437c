using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Grey planets wake up at a touch.</summary>
internal static class Planets
{
    private static readonly (string Name, DrawingName Awake, DrawingName Asleep, float Scale)[] all =
    [
        ("Candy", PlanetCandy, PlanetCandyAsleep, 0.9f), ("Ring", PlanetRing, PlanetRingAsleep, 0.9f), ("Garden", PlanetGarden, PlanetGardenAsleep, 1),
        ("Crystal", PlanetCrystal, PlanetCrystalAsleep, 0.86f), ("Lava", PlanetLava, PlanetLavaAsleep, 0.92f), ("Star", PlanetStar, PlanetStarAsleep, 0.84f),
    ];

    private static readonly Color night = Color.Hex("#8E88B8");

    private static readonly Vector2[] places = [new(340, 330), new(890, 290), new(1480, 320), new(520, 800), new(1090, 760), new(1640, 800)];

    public static void Add(Mission mission)
    {
        var sky = mission.Places.Add("Planets", Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(sky);
        var backdrop = sky.Child("Backdrop")!.Get<Backdrop>()!;
        backdrop.Color = night;
        var planets = all.Zip(places.Shuffled(), AddPlanet).ToArray();
        var wake = new ClickOrSwipeAction { InteractionDetectors = [.. planets.Select(static planet => planet.Get<InteractionDetector>()!)], ClickSoundPlayer = "Astronaut/Planet", ClickParticleEffects = [Effects.Stars] };
        wake.OnClickDetectorClicked += touched =>
        {
            Light((float)wake.ClickedDetectorsList.Count / planets.Length);
            new VoiceoverFunctionality(ActivityName.Professions_Astronaut, touched.Node.Name).Play();
        };

        mission.Script.AddMilestone("Planets")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Do("Planet", wake)
            .Wait(2.5f)
            .Then(DanceInTurn)
            .Tell("PlanetDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(() => Light(1))
            .IfSkipped(() =>
            {
                foreach (var planet in planets)
                    planet.BeAwake();
            });

        // The sky gets brighter with each that is awake.
        void Light(float share) => NodeMotions.Between(backdrop, 0.8f, Ease.InOutSine, () => backdrop.Color, Color.Lerp(night, Color.White, share), color => backdrop.Color = color).Play();

        Planet AddPlanet((string Name, DrawingName Awake, DrawingName Asleep, float Scale) planet, Vector2 place)
        {
            var made = Planet.Add(sky, $"Planet{planet.Name}", planet.Awake, planet.Asleep, Props.At(place.X, place.Y), planet.Scale, Mission.Thing);
            made.Node.Add(new CircleCollider { Radius = Planet.Reach });
            made.Node.Add(new InteractionDetector());
            made.Node.Add(new PlanetClickHandler());
            return made;
        }

        void DanceInTurn()
        {
            for (var i = 0; i < planets.Length; i++)
                WaitAndDo.Wait(0.15f * i, planets[i].Dance, planets[i]);
        }
    }
}
