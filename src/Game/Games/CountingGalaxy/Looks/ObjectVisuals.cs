using static Wumbles.Art.Games.CountingGalaxy;
using Particles = Wumbles.Art.Particles;

namespace Activities.CountingGalaxy;

/// <summary>How each kind looks, whole and in pieces.</summary>
public static class ObjectVisuals
{
    public static IReadOnlyDictionary<ObjectSkinName, (CenterObjectVisuals Center, NumberObjectVisuals Numbers)> All { get; } = new Dictionary<ObjectSkinName, (CenterObjectVisuals, NumberObjectVisuals)>
    {
        [ObjectSkinName.Star] = (
            new(CountingGalaxyPartName.StarsCounting, BigStar, new(1.96f, 1.99f, 1.76f), new(new(0, -0.32f)), Particles.Star, Palette.SunnyLight),
            new([LittleStarSunny, LittleStarSky, LittleStarRose, LittleStarLeaf, LittleStarTangerine], new(0, -0.1f))),
        [ObjectSkinName.Planet] = (
            new(CountingGalaxyPartName.PlanetsCounting, BigPlanet, new(2.47f, 1.72f, 1.72f), new(new(0, -0.2f)), Particles.Dot, Palette.PlumLight),
            new([LittlePlanetSky, LittlePlanetTomato, LittlePlanetLeaf, LittlePlanetSunny, LittlePlanetRose, LittlePlanetLagoon], new(0, -0.02f))),
        [ObjectSkinName.Galaxy] = (
            new(CountingGalaxyPartName.GalaxiesCounting, BigGalaxy, new(2.47f, 2.47f, 2.47f), new(new(0, -0.2f)), Particles.Sparkle, Palette.SkyLight),
            new([LittleGalaxySky, LittleGalaxyRose, LittleGalaxySunny, LittleGalaxyLagoon, LittleGalaxyPlum], Vector2.Zero)),
        [ObjectSkinName.Candy] = (
            new(CountingGalaxyPartName.CandiesCounting, BigCandy, new(2.55f, 1.77f, 1.77f), new(new(0, -0.25f)), Particles.Heart, Color.Hex("#F0527F")),
            new([LittleCandyRose, LittleCandySky, LittleCandySunny, LittleCandyLagoon, LittleCandyPlum], Vector2.Zero) { DotsScale = 0.6f }),
        [ObjectSkinName.Cupcake] = (
            new(CountingGalaxyPartName.CupcakesCounting, BigCupcake, new(2, 2.5f, 2.63f), new(new(0, -1.26f)), TrailSprinkle, Color.Hex("#F0527F")) { FigureMiddle = new(256, 316) },
            new([LittleCupcakeLagoon, LittleCupcakeRose, LittleCupcakeSunny, LittleCupcakeSky, LittleCupcakePlum], new(0, -0.4f)) { DotsScale = 0.56f }),
        [ObjectSkinName.Cake] = (
            new(CountingGalaxyPartName.CakesCounting, BigCake, new(1.87f, 1.13f, 1.89f) { Roundness = 6 }, new(new(0, -0.46f)), Particles.Heart, Color.Hex("#F0527F")) { FigureMiddle = new(256, 390) },
            new([LittleCakePlum, LittleCakeRose, LittleCakeLagoon, LittleCakeSky, LittleCakeLeaf], new(0, -0.5f), EnableCandle: true)),
    };
}
