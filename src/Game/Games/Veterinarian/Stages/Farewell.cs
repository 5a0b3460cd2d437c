using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>All better: a jump for joy, a medal, confetti, and home.</summary>
internal static class Farewell
{
    public static void Add(Clinic clinic)
    {
        var medal = clinic.Body.Add("Medal", Pet.PlaceOf(new(256, 385)));
        medal.Scale = new(0.6f);
        medal.Add(new SpriteRenderer { Sprite = ((Sprite)Medal) with { Pivot = new(0.5f, 0.97f) }, Order = Clinic.Tool });

        clinic.Script.AddMilestone("Farewell")
            .Then(new PlayAudioAction("Veterinarian/AnimalHappy"))
            .Then(clinic.Praise)
            .Tell("Better")
            .Then(ObjectAppearAction.Grow(medal))
            .Then(Celebrate)
            .Tell("Medal")
            .Then(clinic.Praise)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Celebrate()
        {
            clinic.Chosen!.Rejoice();
            clinic.Doctor.PlayReaction(NPCResponseType.Success);
            medal.PunchAngles(new(0, 0, 14), 1.6f, 2).Play();
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            Audio.AudioController.TryPlayGenericSoundByName(Audio.GenericSoundName.LevelComplete);
        }
    }
}
