namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The bell rings: a drive through the town, a house on fire, and a kitten in a tree.</summary>
public static class FirefighterScene
{
    public static void Build(Node scene)
    {
        var brigade = new Brigade(scene, new RolePlayScript(scene, FirefighterData.Create()));
        Station.Add(brigade);
        Drive.Add(brigade);
        BurningHouse.Add(brigade);
        Rescue.Add(brigade);
    }
}
