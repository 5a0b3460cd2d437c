using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Grey planets wake up at a touch.</summary>
internal static class Planets
{
    private static readonly Color asleep = Color.Hex("#77748C");

    private static readonly (string Name, DrawingName Drawing, float X, float Y, float Scale)[] all =
    [
        ("Candy", PlanetCandy, 330, 330, 0.9f), ("Ring", PlanetRing, 880, 280, 0.9f), ("Garden", PlanetGarden, 1480, 320, 1),
        ("Crystal", PlanetCrystal, 520, 800, 0.86f), ("Lava", PlanetLava, 1090, 760, 0.92f), ("Star", PlanetStar, 1640, 810, 0.84f),
    ];

    public static void Add(Mission mission)
    {
        var sky = mission.AddPlace("Planets", Wumbles.Art.Games.CountingGalaxy.BgSpace);
        var planets = all.Select(AddPlanet).ToArray();
        var wake = new ClickOrSwipeAction { InteractionDetectors = planets, ClickSound = "Astronaut/Planet", ClickParticleEffects = [Effects.Stars] };
        wake.OnClickDetectorClicked += planet =>
        {
            WakeUp(planet.Node, 0.5f);
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Astronaut, planet.Node.Name));
        };

        mission.Script.AddMilestone("Planets")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Do("Planet", wake)
            .Wait(2.5f)
            .Tell("PlanetDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(() =>
            {
                foreach (var planet in planets)
                    WakeUp(planet.Node, 0);
            });

        InteractionDetector AddPlanet((string Name, DrawingName Drawing, float X, float Y, float Scale) planet)
        {
            var node = sky.Add($"Planet{planet.Name}", Props.At(planet.X, planet.Y));
            node.Scale = new(planet.Scale);
            node.Add(new SpriteRenderer { Sprite = planet.Drawing, Order = Mission.Thing, Color = asleep });
            node.Add(new CircleCollider { Size = 2 });
            return node.Add(new InteractionDetector());
        }

        static void WakeUp(Node planet, float seconds)
        {
            var renderer = planet.Get<SpriteRenderer>()!;
            Motion.Of(seconds, Ease.OutSine, t => renderer.Color = Color.Lerp(asleep, Color.White, t), planet).Play();
            planet.PunchScale(new(0.14f, 0.14f, 0), 0.6f, 3).Play();
            planet.MoveYTo(planet.Y + 0.15f, 1.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
    }
}
