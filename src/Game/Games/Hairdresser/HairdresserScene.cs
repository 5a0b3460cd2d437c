using Zudadezadar.Gameplay.Hairdresser.Stages;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A shaggy guest leaves with hair like nobody else's.</summary>
public static class HairdresserScene
{
    public static void Build(Node scene)
    {
        var salon = new Salon(scene, new RolePlayScript(scene, HairdresserData.Create()));
        Arrival.Add(salon);
        Styling.Add(salon);
        Mirror.Add(salon);
    }
}
