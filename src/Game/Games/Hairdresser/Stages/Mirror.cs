using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>One, two, three: the mirror. The next guest has come in meanwhile.</summary>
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
        around.Index = falling.Index + 1;
        var wall = around.Add(new Backdrop { Sprite = salon.Scene.Session.Get<Drawings>().Background(BgMirror), Order = Salon.Frame, Alpha = 0 });
        frame.Active = false;

        var waiting = salon.Things.Add("Waiting");
        var next = salon.Wumble.Follow(waiting, Props.At(1364, 356), 0.92f, behind: 10);
        next.Figure.Node.Add(new BoxCollider { Offset = new(0, 3), Size = new(5, 6) });
        next.Figure.Node.Add(new InteractionDetector());
        next.Figure.Node.Add(new KeepsCompany { Wumble = next.Figure });
        var bubble = waiting.Put(WishBubble, 1610, 372, 1.05f, Salon.Counter, new(64, 196));
        bubble.Put(Brush, 984, 430, 0.17f, Salon.Counter + 1, angle: -16);
        bubble.Put(ScissorsShort, 1042, 436, 0.2f, Salon.Counter + 1, angle: 20);
        bubble.Add(new BoxCollider { Offset = new(0.4f, 1), Size = new(2.2f, 2) });
        var wish = bubble.Add(new InteractionDetector());
        waiting.Active = bubble.Active = false;

        frame.Add(new LaterPictures { Sprites = [PhotoBack, PhotoFront] });
        var hair = salon.Wumble.Locks;

        salon.Script.AddMilestone("Mirror")
            .Then(next.QueueUp) // also for a child that goes home now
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
            .Then(ShowWish)
            .Then(new AdmireAction { Salon = salon, Waiting = next, Wish = wish })
            .IfSkipped(next.QueueUp)
            .IfSkipped(next.Call)
            .IfSkipped(new EndVisitAction { Script = salon.Script, SomebodyWaits = static () => true });

        void Reveal()
        {
            salon.ShutEyes();
            salon.LowerChair(true); // the frame would cut off a high hat
            waiting.Active = true;
            waiting.Y = -6; // it looks out from behind the counter, with its hair in place
            waiting.MoveYTo(0, 0.6f, Ease.OutBack).Play(0.3f);
            var cape = salon.Head.Child("Cape")!;
            cape.MoveYTo(-10, 0.4f, Ease.InBack).Play(() => cape.Active = false);
            salon.Room.ScaleTo(RoomSize, 0.6f, Ease.InOutSine).Play();
            frame.Active = true;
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
            Motion.Together(paper.MoveTo(Props.At(350, 655), 0.6f, Ease.OutBack), paper.TurnTo(7, 1.2f, Ease.OutElastic)).Play();
        }

        void ShowWish()
        {
            bubble.Active = true;
            bubble.Scale = new(0.1f);
            bubble.ScaleTo(1.05f, 0.5f, Ease.OutBack).Play();
            next.Figure.PlayReaction(NPCResponseType.Success);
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
