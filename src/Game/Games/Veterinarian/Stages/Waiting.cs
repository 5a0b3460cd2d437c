using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three animals wait side by side. The one that is tapped comes first.</summary>
internal static class Waiting
{
    private static readonly float[] seats = [176, 470, 764];

    public static void Add(Clinic clinic)
    {
        clinic.WaitingRoom.Put(Bench, 470, 990, order: Clinic.Seat, pivot: new(440, 390));
        for (var i = 0; i < seats.Length; i++)
        {
            clinic.Pets[i].Node.Position = Props.At(seats[i], 830);
            clinic.Pets[i].Node.Scale = new(0.74f);
        }
        const string ChoiceKey = "Veterinarian/Patient"; // for a child that goes home meanwhile
        var tap = new ChoosePetAction { Patient = clinic.Patient, InteractionDetectors = [.. clinic.Pets.Select(static pet => pet.Get<InteractionDetector>()!)], Enough = 1 };
        tap.OnClickDetectorClicked += pet => DataTransferService.Current.Set(ChoiceKey, pet.Node.Name);
        clinic.LetBeg(tap, () => Session.Current.Random.Pick(clinic.Pets));

        clinic.Script.AddMilestone("Waiting")
            .Then(() => clinic.Doctor.MeetThePlayer())
            .Do("Waiting", tap, introduction: "Introduction")
            .Then(Choose)
            .Then(clinic.Praise)
            .Then(LookAtChosen)
            .IfSkipped(Choose);

        void Choose()
        {
            if (clinic.Chosen == null)
                clinic.Choose(DataTransferService.Current.TryGet(ChoiceKey, out string? name) ? clinic.Pets.First(pet => pet.Node.Name == name) : Session.Current.Random.Pick(clinic.Pets));
        }

        void LookAtChosen()
        {
            foreach (var pet in clinic.Pets.Where(pet => pet != clinic.Chosen))
                pet.LookTo(clinic.Patient.WorldPosition.X);
        }
    }
}
