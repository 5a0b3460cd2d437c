namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Granny's car won't start, and leaves as the finest in town.</summary>
public static class MechanicScene
{
    public static void Build(Node scene)
    {
        var garage = new Garage(scene, new RolePlayScript(scene, MechanicData.Create()));
        JumpStart.Add(garage);
        Wash.Add(garage);
        Dents.Add(garage);
        Dressing.Add(garage);
        Drive.Add(garage);
    }
}
