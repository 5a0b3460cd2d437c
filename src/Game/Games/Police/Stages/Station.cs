using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The phone rings: somebody has lost a toy. Then the uniform.</summary>
internal static class Station
{
    private const float HeroSize = 1.02f;

    private static readonly Vector3 heroPlace = Props.At(1090, 1000);

    public static void Add(Patrol patrol)
    {
        var room = patrol.Places.Add("Station", BgStation);
        patrol.Places.Enter(room, heroPlace, HeroSize);
        room.Put(Desk, 40, 620, 1, Patrol.Behind, Vector2.Zero);
        room.Put(PhoneBase, 160, 304, 1, Patrol.Behind + 1, Vector2.Zero);
        room.Put(HookRack, 1290, 226, 1, Patrol.Behind, Vector2.Zero);
        var handset = room.Put(PhoneHandset, 420, 340, 1, Patrol.Tool, new(220, 80));
        handset.Add(new BoxCollider { Offset = new(0, -1.4f), Size = new(5, 4.4f) });
        handset.Add(new InteractionOutline());
        handset.Angle = -5;
        var ringing = handset.TurnTo(5, 0.07f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var hangs = handset.Position;
        var waves = room.Put(RingWaves, 420, 330, order: Patrol.Behind + 3);
        waves.Scale = new(0.9f);
        waves.ScaleTo(1.1f, 0.35f, Ease.OutSine).Loop();
        var thought = patrol.AddThought(room, Props.At(1310, 210), Patrol.Tool + 2);

        var wardrobe = new Wardrobe(room, patrol.Hero, heroPlace, HeroSize, ActivityName.Professions_Police);
        var cap = Add(UniformCap, 1374, 392, 0.56f, new(180, 40), -5, new(2.6f, 2), new(76, 44, 360, 224), TargetCap, "Cap", Patrol.PutOnCap);
        var jacket = Add(UniformJacket, 1606, 372, 0.92f, new(180, 40), 0, new(3.4f, 3), new(0, 364, 512, 250), TargetJacket, "Jacket", Patrol.PutOnJacket);
        var badge = Add(UniformBadge, 1804, 390, 1.16f, new(60, 10), 6, new(1.8f, 1.8f), new(311, 450, 82, 82), TargetBadge, "Badge", Patrol.PutOnBadge);

        patrol.Script.AddMilestone("Station")
            .Do("Phone", new ClickOrSwipeAction { InteractionDetectors = [handset.Add(new InteractionDetector())], ClickSound = "Police/Phone" }, introduction: "Introduction")
            .Then(PickUp)
            .Tell($"Lost{patrol.LostToy}")
            .Tell("PhoneDone")
            .Then(HangUp)
            .Do("Uniform", new DragToTargetAction { DraggableObjects = [cap, jacket], DraggedToTargetEffects = [Effects.Stars], Arrived = wardrobe.PutOn })
            .Do("Badge", new DragToTargetAction { DraggableObjects = [badge], DraggedToTargetEffects = [Effects.Stars], Arrived = wardrobe.PutOn })
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("UniformDone")
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [waves, thought] })
            .IfSkipped(() =>
            {
                ringing.Stop();
                (handset.Position, handset.Angle) = (hangs, 0);
            })
            .IfSkipped(wardrobe.PutOnAll);

        DraggableToTargetObject Add(DrawingName drawing, float x, float y, float scale, Vector2 pivot, float angle, Vector2 size, Rect body, DrawingName outline, string name, Action<SkeletonRenderer> wear)
        {
            var piece = room.Put(drawing, x, y, scale, Patrol.Tool, pivot, angle);
            piece.Add(new BoxCollider { Offset = piece.Get<SpriteRenderer>()!.Bounds.Center, Size = size / scale });
            return wardrobe.Add(name, piece, body, outline, wear);
        }

        // To the officer's ear. What is missing comes to its mind.
        void PickUp()
        {
            ringing.Stop();
            waves.Active = false;
            Motion.Together(handset.HopTo(Props.At(860, 640), 1, 0.45f, Ease.InOutSine), handset.TurnTo(68, 0.45f, Ease.OutSine)).Play();
            thought.Active = true;
            thought.Scale = Vector3.Zero;
            Motion.Sequence(Motion.Pause(0.8f), thought.ScaleTo(1, 0.4f, Ease.OutBack)).Play();
        }

        void HangUp()
        {
            Motion.Together(handset.HopTo(hangs, 1, 0.45f, Ease.InOutSine), handset.TurnTo(0, 0.45f, Ease.OutSine)).Play();
            thought.ScaleTo(0, 0.3f, Ease.InBack).Play(() => thought.Active = false);
        }
    }
}
