using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>All better: back to the others on the bench, with a jump for joy, a medal and confetti.</summary>
internal static class Farewell
{
    public static void Add(Clinic clinic)
    {
        var medal = clinic.Body.Add("Medal", Pet.PlaceOf(new(256, 385)));
        medal.Scale = new(0.6f);
        medal.Add(new SpriteRenderer { Sprite = ((Sprite)Medal) with { Pivot = new(0.5f, 0.97f) }, Order = Clinic.Tool });

        clinic.Script.AddMilestone("Farewell")
            .Behind(clinic.Script.TransitionScreen, ComeBack)
            .Then(new PlayAudioAction("Veterinarian/AnimalHappy"))
            .Then(clinic.Praise)
            .Tell("Better")
            .Then(ObjectAppearAction.Grow(medal))
            .Then(Celebrate)
            .Tell("Medal")
            .Then(clinic.Praise)
            .Then(Cheer)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void ComeBack()
        {
            clinic.Scale.Active = false;
            clinic.Enter(clinic.WaitingRoom, Props.At(1155, 1010), 1.15f, Props.At(1645, 1010), 1);
        }

        void Cheer()
        {
            foreach (var friend in clinic.Pets)
                friend.Hop();
        }

        void Celebrate()
        {
            Cheer();
            clinic.Chosen!.Rejoice();
            clinic.Doctor.PlayReaction(NPCResponseType.Success);
            medal.PunchAngles(new(0, 0, 14), 1.6f, 2).Play();
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            Audio.AudioController.TryPlayGenericSoundByName(Audio.GenericSoundName.LevelComplete);
        }
    }
}
