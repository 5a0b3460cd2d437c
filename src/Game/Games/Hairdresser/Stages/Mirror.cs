/*
 * Adds the closing milestone: the guest gets to see the mirror, is photographed, says farewell,
 * and the main menu loads. Reveal drops the frame while the room shrinks, Celebrate plays the
 * reaction, confetti and sound, and TakePhoto hangs the picture in the scene. The frame is built
 * hidden in Add and shown only by Reveal. A skip goes straight to the menu without any of the
 * three.
 */
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>One, two, three: the mirror.</summary>
internal static class Mirror
{
    private const float RoomSize = 0.92f;
    private const float FrameSize = 0.975f; // so that no window cuts off a lamp

    public static void Add(Salon salon)
    {
        var frame = salon.Scene.Add("Mirror");
        frame.AddParts(MirrorFrame, Salon.Frame);
        frame.Scale = new(FrameSize);
        // Some windows see more of the salon around it. That doesn't fall from above, but comes once the frame hangs.
        var falling = frame.Part("frame");
        var around = frame.Add("Around");
        // Puts the wall directly after the falling part among the frame's children; that part is
        // switched off once the wall has faded in.
        around.Index = falling.Index + 1;
        var wall = around.Add(new Backdrop { Sprite = salon.Scene.Session.Get<Drawings>().Background(BgMirror), Order = Salon.Frame, Alpha = 0 });
        frame.Active = false;

        frame.Add(new LaterPictures { Sprites = [PhotoBack, PhotoFront] });
        var hair = salon.Wumble.Locks;

        // The order counts: Reveal's fall and fade take 0.9 seconds, within the wait of 1.5. Hair
        // turns bouncy before the celebration, then its rotation is disabled for the photo and
        // enabled again after it.
        salon.Script.AddMilestone("Mirror")
            .Tell("MirrorIntroduction")
            .Then(Reveal)
            .Wait(1.5f)
            .Then(new HairChangePhysicsSettingsAction { Locks = hair, HairPhysicsSettingsToApply = HairPhysicsSettings.Bouncy })
            .Then(Celebrate)
            .Tell("Beautiful")
            .Then(salon.Guest.ForceSimpleIdleAnimation)
            .Wait(0.4f)
            .Then(new HairRotationControllerStateAction { Locks = hair, RotationControllerState = RotationControllerState.Disable }) // hold still!
            .Then(TakePhoto)
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(salon.Scene) { Sound = "role-play/Camera" }))
            .Then(new HairRotationControllerStateAction { Locks = hair, RotationControllerState = RotationControllerState.Enable })
            .Tell("Thanks")
            .Then(() => salon.Guest.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Goodbye, loop: true))
            .Tell("Farewell")
            .Wait(1)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Reveal()
        {
            salon.ShutEyes();
            salon.LowerChair(true); // the frame would cut off a high hat
            // Arrival adds the child named Cape to the head; the two names must stay the same.
            var cape = salon.Head.Child("Cape")!;
            cape.MoveYTo(-10, 0.4f, Ease.InBack).Play(() => cape.Active = false);
            salon.Room.ScaleTo(RoomSize, 0.6f, Ease.InOutSine).Play();
            frame.Active = true;
            // Starts 14 units up, so that the frame falls into view and bounces to rest at 0.
            frame.Y = 14;
            Motion.Sequence(frame.MoveYTo(0, 0.7f, Ease.OutBounce), wall.FadeTo(1, 0.2f, Ease.Linear)).Play(() => falling.Active = false);
            frame.Part("glow").Get<SpriteRenderer>()!.FadeTo(0.5f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }

        void TakePhoto()
        {
            var photo = Photo.Take(salon.Wumble);
            photo.Keep();
            var paper = photo.Hang(salon.Scene, Props.At(350, 0), 1.2f, Salon.Frame + 1);
            paper.Angle = -10;
            // The paper slides for 0.6 seconds but turns for 1.2, so it still swings after it has
            // arrived.
            Motion.Together(paper.MoveTo(Props.At(350, 655), 0.6f, Ease.OutBack), paper.TurnTo(7, 1.2f, Ease.OutElastic)).Play();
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
