namespace Activities.CountingGalaxy;

/// <summary>What has flown apart.</summary>
public enum ObjectSkinName
{
    Star = 0,
    Planet = 1,
    Galaxy = 2,
    Candy = 3,
    Cupcake = 4,
    Cake = 5,
}
