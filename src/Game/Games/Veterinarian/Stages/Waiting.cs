using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three animals wait, two on the bench and one before it. The one that is tapped comes first.</summary>
internal static class Waiting
{
    private const float OnBench = 0.74f;

    private static readonly (Vector3 Place, float Size)[] seats = [(Props.At(190, 836), OnBench), (Props.At(450, 836), OnBench), (Props.At(850, 1000), 1)];

    public static void Add(Clinic clinic)
    {
        clinic.WaitingRoom.Put(Bench, 331, 990, order: Clinic.Seat, pivot: new(315, 390));
        for (var i = 0; i < seats.Length; i++)
        {
            clinic.Pets[i].Node.Position = seats[i].Place;
            clinic.Pets[i].Node.Scale = new(seats[i].Size);
        }
        const string ChoiceKey = "Veterinarian/Patient"; // for a child that goes home meanwhile
        var tap = new ClickOrSwipeAction { InteractionDetectors = [.. clinic.Pets.Select(static pet => pet.Get<InteractionDetector>()!)], Enough = 1 };
        tap.OnClickDetectorClicked += pet => DataTransferService.Current.Set(ChoiceKey, pet.Node.Name);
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
                clinic.Choose(DataTransferService.Current.TryGet(ChoiceKey, out string? name) ? clinic.Pets.First(pet => pet.Node.Name == name) : Session.Current.Random.Pick(clinic.Pets));
            Hop(clinic.Patient, Props.At(560, 1030), 0.9f);
            // The others have the bench for themselves.
            foreach (var (pet, (place, size)) in clinic.Pets.Where(pet => pet != clinic.Chosen).Zip(seats))
                Hop(pet.Node, place, size);

            void Hop(Node who, Vector3 place, float size)
            {
                if (who.Position != place)
                    Motion.Together(who.HopTo(place, 1.5f, seconds, Ease.OutSine), who.ScaleTo(size, seconds, Ease.OutSine)).Play();
            }
        }
    }
}
