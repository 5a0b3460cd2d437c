using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The phone rings: somebody has lost a toy. Then the uniform.</summary>
internal static class Station
{
    private const float HeroSize = 1;

    private static readonly Vector3 heroPlace = Props.At(1010, 1010);

    public static void Add(Patrol patrol)
    {
        var room = patrol.Places.Add("Station", BgStation);
        patrol.Places.Enter(room, heroPlace, HeroSize);
        room.Put(Desk, 40, 620, 1, Patrol.Behind, Vector2.Zero);
        room.Put(HookRack, 1290, 226, 1, Patrol.Behind, Vector2.Zero);
        var phone = room.Add("Phone").Add(new DeskPhone(room, patrol.Hero));
        phone.Handset.Add(new BoxCollider { Offset = new(0, -1.4f), Size = new(5, 4.4f) });
        phone.Handset.Add(new SpriteRendererOutlineCreator());
        var thought = patrol.AddThought(room, Props.At(1190, 196), Patrol.Tool + 2);

        var wardrobe = new Wardrobe(room, patrol.Hero, heroPlace, HeroSize, ActivityName.Professions_Police);
        var cap = Add(UniformCap, 1374, 392, 0.56f, new(180, 40), -5, new(2.6f, 2), new(76, 44, 360, 224), TargetCap, "Cap", Patrol.PutOnCap, 1);
        var jacket = Add(UniformJacket, 1606, 372, 0.92f, new(180, 40), 0, new(3.4f, 3), new(0, 364, 512, 250), TargetJacket, "Jacket", Patrol.PutOnJacket, 1.15f);
        var badge = Add(UniformBadge, 1804, 390, 1.16f, new(60, 10), 6, new(1.8f, 1.8f), new(311, 450, 82, 82), TargetBadge, "Badge", Patrol.PutOnBadge, 0.68f);

        // The star comes last. Until then it only swings under a finger, which would take the jacket beside it otherwise.
        var early = badge.Node.Add("Too early");
        var star = (BoxCollider)badge.ObjectCollider!;
        early.Add(new BoxCollider { Offset = star.Offset, Size = star.Size });
        early.Add(new InteractionDetector()).OnTouchDown += (_, _) => badge.Node.PunchAngles(new(0, 0, 8), 0.5f, 4).Play();

        patrol.Script.AddMilestone("Station")
            .Then(() =>
            {
                phone.Ring();
                patrol.Hero.BeginFollowingWithBone(phone.Handset);
            })
            .Do("Phone", new ClickOrSwipeAction { InteractionDetectors = [phone.Handset.Add(new InteractionDetector())], ClickSoundPlayer = "role-play/PickUp" }, introduction: "Introduction")
            .Then(PickUp)
            .Wait(0.6f)
            .Tell($"Lost{patrol.LostToy}")
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.GoodChoice))
            .Tell("PhoneDone")
            .Then(HangUp)
            .Do("Uniform", new DragToTargetAction { DraggableToTargetObjects = [cap, jacket], DraggedToTargetEffectsPlayer = [Effects.Stars], Arrived = wardrobe.PutOn })
            .Then(() => early.Active = false)
            .Do("Badge", new DragToTargetAction { DraggableToTargetObjects = [badge], DraggedToTargetEffectsPlayer = [Effects.Stars], Arrived = wardrobe.PutOn })
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.Success))
            .HearOut() // the star is still being praised
            .Tell("UniformDone")
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [thought] })
            .IfSkipped(phone.PutBack)
            .IfSkipped(patrol.Hero.StopFollowingWithBone)
            .IfSkipped(wardrobe.PutOnAll);

        DraggableToTargetObject Add(DrawingName drawing, float x, float y, float scale, Vector2 pivot, float angle, Vector2 size, Rect body, DrawingName outline, string name, Action<SkeletonRenderer> wear, float wornSize)
        {
            var piece = room.Put(drawing, x, y, scale, Patrol.Tool, pivot, angle);
            piece.Add(new BoxCollider { Offset = piece.Get<SpriteRenderer>()!.Bounds.Center, Size = size / scale });
            return wardrobe.Add(name, piece, body, outline, wear, wornSize);
        }

        // It listens with its eyes on what comes to its mind.
        void PickUp()
        {
            phone.PickUp();
            patrol.Hero.BeginFollowingWithBone(thought);
            WaitAndDo.Wait(0.8f, () => thought.Active = true, phone);
        }

        void HangUp()
        {
            phone.HangUp();
            patrol.Hero.StopFollowingWithBone();
            thought.Get<ObjectDisappearAnimation>()!.PlayAnimation();
        }
    }
}
