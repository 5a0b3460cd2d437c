/*
 * Gives every counting part a name by what is counted.
 */
namespace Activities.CountingGalaxy;

public enum CountingGalaxyPartName
{
    StarsCounting = 0,
    PlanetsCounting = 1,
    GalaxiesCounting = 2,
    CandiesCounting = 3,
    CupcakesCounting = 4,
    CakesCounting = 5,
}
