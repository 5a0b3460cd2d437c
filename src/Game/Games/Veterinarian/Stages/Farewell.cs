namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>All better: a medal, cheers, and back on to the bench, where the next visit finds it.</summary>
internal static class Farewell
{
    private const float HopSeconds = 0.6f;
    private const float HopeSeconds = 4; // as long as confetti falls

    public static void Add(Clinic clinic)
    {
        clinic.Script.AddMilestone("Farewell")
            .Then(Remember)
            .Behind(clinic.Script.TransitionScreen, ComeBack)
            .Then(new PlayAudioAction("Veterinarian/AnimalHappy"))
            .Then(clinic.Praise)
            .Tell("Better")
            .Then(() => clinic.Chosen!.AwardMedal())
            .Then(Celebrate)
            .Tell("Medal")
            .Then(SitDown)
            .Wait(HopSeconds)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(Remember)
            .IfSkipped(new LoadMainMenuAction());

        // Also for whoever goes home before the medal.
        void Remember() => clinic.Day.Cure(clinic.Chosen!.Node.Name);

        void ComeBack()
        {
            clinic.Scale.Active = false;
            clinic.Enter(clinic.WaitingRoom, Vector3.Max(clinic.WaitedAt, Props.At(214, 1080)) with { Y = Props.At(0, 1010).Y }, 0.9f, Props.At(1260, 1010), 1);
        }

        void Celebrate()
        {
            Cheer();
            clinic.Chosen!.Rejoice();
            clinic.Doctor.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            Audio.AudioController.TryPlayGenericSoundByName(Audio.GenericSoundName.LevelComplete);
        }

        // Between its friends again. At the end of the day they hop one after the other.
        void SitDown()
        {
            Motion.Together(clinic.Patient.HopTo(clinic.WaitedAt, 1.2f, HopSeconds, Ease.InOutSine), clinic.Patient.ScaleTo(Clinic.SizeOnBench, HopSeconds, Ease.InOutSine)).Play(Cheer);
            clinic.Doctor.PlayReaction(clinic.Day.IsOver ? NPCResponseType.Success : NPCResponseType.GoodChoice);
            if (clinic.Day.IsOver)
                ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
        }

        void Cheer()
        {
            for (var i = 0; i < clinic.Pets.Count; i++)
            {
                var friend = clinic.Pets[i];
                WaitAndDo.Wait(clinic.Day.IsOver ? 0.3f * i : 0, friend.Hop, friend);
                if (friend != clinic.Chosen)
                    friend.Feel(Mood.Aah, HopeSeconds); // even a sore paw is forgotten for a moment
            }
        }
    }
}
