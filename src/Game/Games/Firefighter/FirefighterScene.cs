namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The bell rings: a drive through the town, a house on fire, and a kitten in a tree.</summary>
public static class FirefighterScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Firefighter, "Firefighter", Palette.Tomato, "Rescue", "Staying calm, getting ready, and helping others");

    public static void Build(Node scene)
    {
        var brigade = new Brigade(scene, new RolePlayScript(scene, CreateData()));
        Station.Add(brigade);
        Drive.Add(brigade);
        BurningHouse.Add(brigade);
        Rescue.Add(brigade);
    }
}
