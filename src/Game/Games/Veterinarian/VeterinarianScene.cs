/*
 * Builds the clinic and the stages for every complaint in advance, then links them into a route
 * once PatientChosen tells which pet it is.
 */
namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>A visit to the vet, stage by stage. What is done for a pet depends on what it has come with.</summary>
public static class VeterinarianScene
{
    public static BaseActivityData CreateData() =>
        RolePlayData.Create(ActivityName.Professions_Veterinarian, "Vet", Palette.Lagoon, "Care", "Caring for an animal gently, step by step");

    public static void Build(Node scene)
    {
        var clinic = new Clinic(scene, new RolePlayScript(scene, CreateData()));
        Waiting.Add(clinic);
        var weighing = Weighing.Add(clinic);
        var cures = new Dictionary<Complaint, Milestone[]>
        {
            [Complaint.Mud] = [Bath.Add(clinic)],
            [Complaint.Prickles] = [Burrs.Add(clinic), Nails.Add(clinic)],
            [Complaint.SorePaw] = [Medicine.Add(clinic)],
        };
        var feeding = Feeding.Add(clinic);
        Farewell.Add(clinic);
        clinic.PatientChosen += pet =>
        {
            // The route starts again from weighing at each choice. For Prickles it becomes
            // weighing, burrs, nails, feeding. A complaint without an entry in cures would throw
            // here.
            var latest = weighing;
            foreach (var stage in cures[pet.Complaint].Append(feeding))
                latest = latest.NextMilestoneToStart = stage;
        };
    }
}
