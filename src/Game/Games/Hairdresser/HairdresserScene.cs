using Zudadezadar.Gameplay.Hairdresser.Stages;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A shaggy guest leaves with hair like nobody else's.</summary>
public static class HairdresserScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Hairdresser, "Hairdresser", Color.Hex("#B57BD8"), "Care", "Steady hands, and trying out ideas");

    public static void Build(Node scene)
    {
        var salon = new Salon(scene, new RolePlayScript(scene, CreateData()));
        Arrival.Add(salon);
        Styling.Add(salon);
        Mirror.Add(salon);
    }
}
