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
        Pet? chosen = null;
        var tap = new ClickOrSwipeAction { InteractionDetectors = [.. clinic.Pets.Select(static pet => pet.Get<InteractionDetector>()!)], Enough = 1 };
        tap.OnClickDetectorClicked += pet => chosen = pet.Get<Pet>();
        clinic.LetBeg(tap, () => Session.Current.Random.Pick(clinic.Pets));

        clinic.Script.AddMilestone("Waiting")
            .Then(() => clinic.Doctor.MeetThePlayer())
            .Do("Waiting", tap, introduction: "Introduction")
            .Then(() => ComeForward(0.6f))
            .Then(clinic.Praise)
            .Tell("WaitingDone")
            .IfSkipped(() => ComeForward(0));

        void ComeForward(float seconds)
        {
            if (clinic.Chosen == null)
                clinic.Choose(chosen ?? Session.Current.Random.Pick(clinic.Pets));
            Motion.Together(clinic.Patient.HopTo(Props.At(480, 1020), 1.5f, seconds, Ease.OutSine), clinic.Patient.ScaleTo(0.8f, seconds, Ease.OutSine)).Play();
        }
    }
}
