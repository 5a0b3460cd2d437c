using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>One, two, three: the mirror.</summary>
internal static class Mirror
{
    private const float RoomSize = 0.86f;

    public static void Add(Salon salon)
    {
        var frame = salon.Scene.Add("Mirror");
        frame.AddParts(MirrorFrame, Salon.Frame);
        // Wide windows see more of it.
        var wall = frame.Part("frame").Get<SpriteRenderer>()!;
        wall.IsEnabled = false;
        wall.Node.Add(new Backdrop { Sprite = wall.Sprite, Order = Salon.Frame });
        frame.Active = false;

        salon.Script.AddMilestone("Mirror")
            .Tell("MirrorIntroduction")
            .Then(Reveal)
            .Wait(1.2f)
            .Then(() => salon.Guest.PlayReaction(NPCResponseType.Success))
            .Tell("Beautiful")
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Wait(0.8f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Reveal()
        {
            var cape = salon.Head.Child("Cape")!;
            cape.MoveYTo(-10, 0.4f, Ease.InBack).Play(() => cape.Active = false);
            salon.Room.ScaleTo(RoomSize, 0.6f, Ease.InOutSine).Play();
            frame.Active = true;
            frame.Y = 14;
            frame.MoveYTo(0, 0.7f, Ease.OutBounce).Play();
            frame.Part("glow").Get<SpriteRenderer>()!.FadeTo(0.5f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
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
