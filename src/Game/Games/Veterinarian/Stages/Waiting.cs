/*
 * Seats the pets on the bench and adds the milestone in which one of them becomes the patient. A
 * tap stores the pet's name in clinic.Day, and Choose then turns that name into clinic.Chosen.
 * TryTakeInstead allows a change of mind for as long as clinic.MayStillChoose agrees, which the
 * weighing stage decides.
 */
using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three animals sit side by side. The one that is tapped is the patient; those with a medal only show it.</summary>
internal static class Waiting
{
    /// <summary>
    /// Paired by index with clinic.Pets, which must therefore hold at least three.
    /// </summary>
    private static readonly float[] seats = [176, 470, 764];

    public static void Add(Clinic clinic)
    {
        clinic.WaitingRoom.Put(Bench, 470, 990, order: Clinic.Seat, pivot: new(440, 390));
        for (var i = 0; i < seats.Length; i++)
        {
            clinic.Pets[i].Node.Position = Props.At(seats[i], 830);
            clinic.Pets[i].Node.Scale = new(Clinic.SizeOnBench);
        }
        // Cured pets are left out here, so neither a tap nor the eager fallback can pick one.
        Pet[] waiting = [.. clinic.Pets.Where(static pet => !pet.IsCured)];
        var eager = Session.Current.Random.Pick(waiting);
        var tap = new ChoosePetAction { Patient = clinic.Patient, Eager = eager, TryTakeInstead = TryTakeInstead, InteractionDetectors = [.. waiting.Select(static pet => pet.Get<InteractionDetector>()!)], Enough = 1 };
        tap.OnClickDetectorClicked += pet => clinic.Day.Patient = pet.Node.Name;
        clinic.LetBeg(tap, () => eager);

        clinic.Script.AddMilestone("Waiting")
            .Then(() => clinic.Doctor.MeetThePlayer())
            .Do("Waiting", tap, introduction: "Introduction")
            .Then(Choose)
            .Then(clinic.Praise)
            .Then(LookAtChosen)
            .IfSkipped(Choose);

        void Choose()
        {
            // Also runs when the stage is skipped. If the stored name fits no waiting pet, the
            // eager one is taken; a pet already chosen is kept.
            if (clinic.Chosen == null)
                clinic.Choose(Array.Find(waiting, pet => pet.Node.Name == clinic.Day.Patient) ?? eager);
        }

        bool TryTakeInstead(Pet pet)
        {
            if (pet == clinic.Chosen || !clinic.MayStillChoose())
                return false;
            clinic.Choose(pet);
            return true;
        }

        void LookAtChosen()
        {
            foreach (var pet in clinic.Pets.Where(pet => pet != clinic.Chosen))
                pet.LookTo(clinic.Patient.WorldPosition.X);
        }
    }
}
