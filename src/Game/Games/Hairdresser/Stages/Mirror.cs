using Activities;
using Audio;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>One, two, three: the mirror.</summary>
internal static class Mirror
{
    public static void Add(Salon salon)
    {
        var frame = salon.Scene.Add("Mirror");
        frame.AddParts(MirrorFrame, Salon.Frame);
        frame.Active = false;

        salon.Script.AddMilestone("Mirror")
            .Say("MirrorIntroduction")
            .Then(Reveal)
            .Wait(1.5f)
            .Tell("Beautiful")
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Reveal()
        {
            salon.Head.Child("Cape")!.Active = false;
            frame.Active = true;
            frame.Y = 11;
            frame.MoveYTo(0, 0.6f, Ease.OutBounce).Play();
            foreach (var strand in salon.Locks)
                strand.Push(80);
        }

        void Celebrate()
        {
            salon.Guest.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
