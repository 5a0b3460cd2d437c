/*
 * Puts the activity together: Build makes one Garage with its script and hands it to five stages,
 * from JumpStart to Drive, so that they share the same car and mechanic.
 */
namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Granny's car won't start, and leaves as the finest in town.</summary>
public static class MechanicScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Mechanic, "Mechanic", Palette.Lagoon, "RolePlay", "Mending step by step, and designing a car");

    public static void Build(Node scene)
    {
        var garage = new Garage(scene, new RolePlayScript(scene, CreateData()));
        JumpStart.Add(garage);
        Wash.Add(garage);
        Dents.Add(garage);
        Dressing.Add(garage);
        Drive.Add(garage);
    }
}
