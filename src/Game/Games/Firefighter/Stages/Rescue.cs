/*
 * Builds the garden scene and adds two milestones to the brigade's script: the kitten is dragged
 * from the tree to the blanket, then the hero gets a medal and the main menu loads. On the way the
 * script calls Bounce for the landing and HopOnArm for the jump to the hero. Both play into the
 * shared tween `jumping`. If the rescue is skipped, SitOnArm stops that tween and puts the kitten
 * on the arm without any jumps.
 */
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A kitten sits in a tree, two friends hold a blanket, and the chief has a medal.</summary>
internal static class Rescue
{
    private const float Trunk = 1640;
    private const float IntoBlanket = 0.62f;
    private const float OnArm = 0.74f; // the kitten's size, so that the medal is seen beside it

    public static void Add(Brigade brigade)
    {
        var garden = brigade.Places.Add("Garden", BgGarden);
        Engine.Add(garden, WumbleSkins.OrangeFluff, Props.At(-420, 890), 0.66f, Brigade.Behind);
        // The pivot pixel (1640, 1320) is put at (1640, 1080), so at scale 1 the drawing keeps its
        // own x, and its top edge lies at 1080 - 1320 = -240.
        var tree = garden.Put(Tree, Trunk, 1080, 1, Brigade.Behind + 1, new(Trunk, 1320)); // its top is seen in tall windows
        var blanket = RescueBlanket.Add(brigade, garden);

        var kitten = garden.Put(Kitten, 846, 456, 0.9f, Brigade.Tool, new(130, 290));
        kitten.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(2.8f, 3.2f) });
        kitten.Add(new DraggingStartAnimator { Lean = 0.8f });
        var soft = blanket.Node.Add("On the blanket", new(0, -0.1f, 0));
        soft.Add(new BoxCollider { Offset = new(0, 0.6f), Size = new(2, 1.8f), CatchesTouches = false }); // the kitten itself is as wide as a paw on both sides
        // Its collider stays on even when it may not be dragged, because the touch handlers below
        // still answer: with a meow until it is on the blanket, with a purr after that.
        var carry = kitten.Add(new TreeKitten { Tree = tree, Target = soft.Add(new DraggableTarget()), DisableColliderWhenDraggingNotAllowed = false });
        AudioPlayerFunctionality meow = "Firefighter/Meow", purr = "characters/Purr";
        var touch = kitten.Add(new InteractionDetector());
        touch.OnTouchDown += (_, _) => (carry.IsDraggedToTarget ? purr : meow).Play();
        touch.OnClick += () => kitten.PunchAngles(new(0, 0, 12), 0.6f, 8).Play();
        carry.Pulled += blanket.TakeStep;
        carry.OnReturningToStart += _ =>
        {
            if (carry.IsFree)
                brigade.Script.Remark("RescueMiss");
        };
        blanket.Falling = carry;
        garden.Add(new LaterPictures { Sprites = [KittenHappy], Effects = [Brigade.Hearts] });

        var arm = new ForearmSeat(brigade.Hero, Brigade.Figure + 3);
        Tween jumping = default;

        // Bounce and HopOnArm only start their motions and return, so the script can't tell when
        // those end. The wait of 1.2 seconds covers the 0.7 second hop to the arm.
        brigade.Script.AddMilestone("Rescue")
            .Behind(brigade.Script.TransitionScreen, blanket.Hold)
            .Do("Rescue", new DragToTargetAction { DraggableToTargetObjects = [carry], DragStartedSoundPlayer = null, DraggedToTargetEffectsPlayer = [Effects.Stars] })
            .Then(Bounce)
            .Tell("Saved")
            .Then(HopOnArm)
            .Wait(1.2f)
            .IfSkipped(blanket.Hold)
            .IfSkipped(SitOnArm);
        brigade.Script.AddMilestone("Farewell")
            .Then(new AwardMedalAction(garden, Medal) { Wearer = brigade.Hero, Friends = [blanket.Friend], CompleteActionOnStart = true })
            .Tell("Medal")
            .Then(() => blanket.Friend.PlayReaction(NPCResponseType.Success))
            .Then(Purr)
            .Tell("Farewell")
            .Wait(0.6f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void BeSafe()
        {
            kitten.Get<SpriteRenderer>()!.Sprite = ((Sprite)KittenHappy) with { Pivot = new(0.5f, 0.02f) };
            kitten.Get<DraggingStartAnimator>()!.IsEnabled = false;
            kitten.Angle = 0;
        }

        void Bounce()
        {
            BeSafe();
            kitten.SetParent(blanket.Node);
            // Each landing sags the blanket for a moment before the next hop, and the second hop
            // is lower than the first. It takes 0.18 + 0.7 + 0.14 + 0.45 + 0.15 = 1.62 seconds
            // until Purr runs.
            Motion.Sequence(
                Motion.Call(() => blanket.Sag(true)), Motion.Pause(0.18f),
                Motion.Call(() => blanket.Sag(false)), kitten.HopTo(() => soft.WorldPosition, 1.8f, 0.7f, Ease.Linear),
                Motion.Call(() => blanket.Sag(true)), Motion.Pause(0.14f),
                Motion.Call(() => blanket.Sag(false)), kitten.HopTo(() => soft.WorldPosition, 0.8f, 0.45f, Ease.Linear),
                Motion.Call(() => blanket.Sag(true)), kitten.MoveYTo(-IntoBlanket, 0.15f, Ease.OutSine)).Play(ref jumping, Purr);
            brigade.Hero.PlayReaction(NPCResponseType.GoodChoice);
            blanket.Friend.PlayReaction(NPCResponseType.GoodChoice);
        }

        // One last boing, and it is where it wants to be.
        void HopOnArm()
        {
            kitten.SetParent(garden);
            arm.StretchOut();
            // The order changes 0.5 seconds into the 0.7 second flight, so that the kitten lands
            // in front of the hero's figure but one step behind the forearm, which has Figure + 3.
            Motion.Sequence(
                Motion.Call(() => blanket.Sag(false)),
                Motion.Together(
                    kitten.HopTo(() => arm.Place, 2.2f, 0.7f, Ease.Linear),
                    kitten.ScaleTo(OnArm, 0.7f, Ease.InOutSine),
                    Motion.Sequence(Motion.Pause(0.5f), Motion.Call(() => kitten.Get<SpriteRenderer>()!.Order = Brigade.Figure + 2)))).Play(ref jumping, () =>
                    {
                        arm.Seat(kitten);
                        Purr();
                    });
        }

        void SitOnArm()
        {
            // This comes first, or a running hop would go on moving and scaling the seated kitten.
            // The rest sets directly what the jumps would have left: picture, angle, parent, size
            // and order.
            jumping.Stop();
            BeSafe();
            blanket.Sag(false);
            kitten.SetParent(garden);
            kitten.Scale = new(OnArm);
            kitten.Get<SpriteRenderer>()!.Order = Brigade.Figure + 2;
            arm.StretchOut();
            arm.Seat(kitten);
        }

        void Purr()
        {
            kitten.PunchScale(new(0.06f, -0.05f, 0), 0.5f, 4).Play();
            purr.Play();
            ParticlesPlayer.PlayParticlesSimple(Brigade.Hearts, kitten.WorldPosition + new Vector3(0, 2.4f, 0));
        }
    }
}
