namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The planets sleep, and somebody flies up to wake them.</summary>
public static class AstronautScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Astronaut, "Astronaut", Color.Hex("#3A53B4"), "Stars", "Preparing a journey, counting down, and exploring space");

    public static void Build(Node scene)
    {
        var mission = new Mission(scene, new RolePlayScript(scene, CreateData()));
        Story.Add(mission);
        Suit.Add(mission);
        Launch.Add(mission);
        Rocks.Add(mission);
        DustyWindow.Add(mission);
        StarRoute.Add(mission);
        Planets.Add(mission);
        Moon.Add(mission);
        Home.Add(mission);
    }
}
