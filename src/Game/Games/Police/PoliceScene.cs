namespace Zudadezadar.Gameplay.Police;

/// <summary>A child has lost a toy, and the wind has been in town.</summary>
public static class PoliceScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Police, "Police", Palette.Sky, "Town", "Road signs, careful driving, and finding what was lost");

    public static void Build(Node scene)
    {
        var patrol = new Patrol(scene, new RolePlayScript(scene, CreateData()));
        Station.Add(patrol);
        Drive.Add(patrol);
        Leaves.Add(patrol);
        Signs.Add(patrol);
        Attic.Add(patrol);
    }
}
