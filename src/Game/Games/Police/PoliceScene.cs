namespace Zudadezadar.Gameplay.Police;

/// <summary>A child has lost a toy, and the wind has been in town.</summary>
public static class PoliceScene
{
    public static void Build(Node scene)
    {
        var patrol = new Patrol(scene, new RolePlayScript(scene, PoliceData.Create()));
        Station.Add(patrol);
        Drive.Add(patrol);
        Leaves.Add(patrol);
        Signs.Add(patrol);
        Attic.Add(patrol);
    }
}
