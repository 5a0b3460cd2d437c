namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>A visit to the vet, stage by stage.</summary>
public static class VeterinarianScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Veterinarian, "Vet", Palette.Lagoon, "Care", "Caring for an animal gently, step by step");

    public static void Build(Node scene)
    {
        var clinic = new Clinic(scene, new RolePlayScript(scene, CreateData()));
        Waiting.Add(clinic);
        Weighing.Add(clinic);
        Bath.Add(clinic);
        Burrs.Add(clinic);
        Nails.Add(clinic);
        Medicine.Add(clinic);
        Feeding.Add(clinic);
        Farewell.Add(clinic);
    }
}
