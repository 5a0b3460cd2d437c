using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three animals sit on the bench. The one that is tapped comes first.</summary>
internal static class Waiting
{
    private static readonly float[] seats = [140, 325, 515];

    public static void Add(Clinic clinic)
    {
        clinic.WaitingRoom.Put(Bench, 331, 990, order: Clinic.Seat, pivot: new(315, 390));
        for (var i = 0; i < seats.Length; i++)
        {
            clinic.Pets[i].Node.Position = Props.At(seats[i], 832);
            clinic.Pets[i].Node.Scale = new(0.6f);
        }
        var tap = new ClickOrSwipeAction { InteractionDetectors = [.. clinic.Pets.Select(static pet => pet.Node.Add(new InteractionDetector()))], Enough = 1 };
        tap.OnClickDetectorClicked += pet => clinic.Choose(pet.Get<Pet>()!);

        clinic.Script.AddMilestone("Waiting")
            .Then(() => clinic.Doctor.MeetThePlayer())
            .Tell("Introduction")
            .Do("Waiting", tap)
            .Then(clinic.Praise)
            .Then(() => clinic.Patient.HopTo(InFront, 1.5f, 0.6f, Ease.OutSine).Play())
            .Tell("WaitingDone")
            .IfSkipped(() =>
            {
                if (clinic.Chosen == null)
                    clinic.Choose(Session.Current.Random.Pick(clinic.Pets));
                clinic.Patient.WorldPosition = InFront;
            });
    }

    private static Vector3 InFront => Props.At(480, 1010);
}
