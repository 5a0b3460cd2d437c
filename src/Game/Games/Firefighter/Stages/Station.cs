/*
 * Sets up the station room with its bell, truck and three pieces of gear, and adds the milestone
 * that leads through them. The alarm plays until the bell is clicked or swiped, then each piece
 * dragged to the hero goes through PutOn to the wardrobe, and at last JumpIn takes the hero to the
 * truck. The local functions share the room, wardrobe and truck made here. The skip steps silence
 * the alarm, make room in the truck and put on all the gear.
 */
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The bell rings, and the firefighter gets dressed.</summary>
internal static class Station
{
    private static readonly Vector3 heroPlace = Props.At(1040, 1010);

    private const float HeroSize = 0.96f;
    /// <summary>
    /// The hero is scaled by it too when jumping in, so that the driver keeps in proportion to the
    /// truck.
    /// </summary>
    private const float EngineSize = 0.94f;

    public static void Add(Brigade brigade)
    {
        var room = brigade.Places.Add("Station", BgStation);
        var engine = Engine.Add(room, WumbleSkins.OrangeFluff, Props.At(-250, 940), EngineSize, Brigade.Behind);
        room.Put(Wumbles.Art.Games.Firefighter.Clock, 1436, 140, order: Brigade.Behind);
        room.Put(ClockHand, 1436, 140, order: Brigade.Behind).Add(new ClockArrowAnimation());
        room.Put(HookRack, 1640, 350, order: Brigade.Behind);
        var bell = room.Add("Bell", Props.At(1040, 194));
        bell.Scale = new(0.98f);
        bell.AddParts(AlarmBell, Brigade.Behind + 1);
        bell.Add(new BoxCollider { Size = new(3.2f, 3.6f) });
        bell.Add(new SpriteRendererOutlineCreator());
        // One order below the bell's parts, so that the light shines from behind them. The alarm
        // animation below is given this node as its light.
        var glow = room.Put(Wumbles.Art.Particles.Glow, 1040, 194, 1, Brigade.Behind);
        glow.Get<SpriteRenderer>()!.Color = Palette.Sunny;
        var touch = bell.Add(new InteractionDetector());
        var alarm = bell.Add(new AlarmAnimation { Light = glow, StopAfterClick = touch });
        brigade.Places.Enter(room, heroPlace, HeroSize);

        var wardrobe = new Wardrobe(room, brigade.Hero, heroPlace, HeroSize, ActivityName.Professions_Firefighter);
        Add(GearHelmet, 1330, 376, 0.86f, new(200, 100), 8, new(3.4f, 2), new(56, 44, 400, 204), TargetHelmet, "GearHelmet", Brigade.DressHead);
        Add(GearJacket, 1646, 396, 0.94f, new(180, 40), 0, new(3.4f, 3), new(0, 364, 512, 250), TargetJacket, "GearJacket", Brigade.DressBody);
        Add(GearBoots, 1650, 920, 0.94f, new(165, 100), 0, new(3.4f, 2), new(0, 530, 512, 110), null, "GearBoots", Brigade.DressFeet);

        brigade.Script.AddMilestone("Station")
            .Then(alarm.PlayAnimation)
            .Do("Alarm", new ClickOrSwipeAction { InteractionDetectors = [touch], ClickSoundPlayer = "role-play/PickUp" }, introduction: "Introduction")
            .Then(alarm.StopAnimation) // a swipe is enough for it, too
            .Then(brigade.Praise)
            .Tell("AlarmDone")
            .Do("Gear", new DragToTargetAction { DraggableToTargetObjects = wardrobe.Pieces, DraggedToTargetEffectsPlayer = [Effects.Stars], Arrived = PutOn })
            .Then(() => brigade.Hero.PlayReaction(NPCResponseType.Success))
            .HearOut()
            .Tell("GearDone")
            .Then(JumpIn)
            .Wait(1.1f)
            .IfSkipped(alarm.StopAnimation)
            .IfSkipped(() => engine.MakeRoom())
            .IfSkipped(wardrobe.PutOnAll);

        // The boots are known by their node's name alone. If that changes, they are still put on,
        // but the stamping is lost.
        void PutOn(DraggableToTargetObject piece)
        {
            wardrobe.PutOn(piece);
            if (piece.Node.Name == "GearBoots")
                Motion.Sequence(Stamp(-0.6f), Stamp(0.6f)).Play();
        }

        // The hop starts and ends at heroPlace, so the hero stamps on the spot, and dust rises on
        // landing. PutOn plays it for -0.6 and then 0.6, one puff to each side, in 0.34 seconds.
        Motion Stamp(float side) => Motion.Sequence(
            brigade.Hero.Node.HopTo(heroPlace, 0.14f, 0.17f, Ease.Linear),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, heroPlace + new Vector3(side, 0.1f, 0))));

        void JumpIn()
        {
            var hero = brigade.Hero.Node;
            var seat = engine.MakeRoom();
            var shadow = hero.Child("Shadow")!;
            // Takes 0.25 + 0.6 = 0.85 seconds, which the script's wait of 1.1 seconds after JumpIn
            // has to cover.
            Motion.Sequence(Motion.Pause(0.25f), Motion.Call(LeaveTheFloor), Motion.Together(
                hero.HopTo(seat, 2.6f, 0.6f, Ease.Linear),
                hero.ScaleTo(EngineSize * Engine.DriverSize, 0.6f, Ease.InQuad))).Play(() => shadow.Active = true);

            void LeaveTheFloor()
            {
                // The shadow is the hero's child and would fly up too. It is hidden for the
                // flight, while a copy stays on the floor, shrinks away in 0.3 seconds and is
                // destroyed.
                shadow.Active = false;
                var left = room.PutShadow(heroPlace, 5 * HeroSize, Brigade.Figure - 1);
                left.ScaleTo(0, 0.3f, Ease.OutSine).Play(left.Destroy);
            }
        }

        void Add(DrawingName drawing, float x, float y, float scale, Vector2 pivot, float angle, Vector2 size, Rect body, DrawingName? outline, string name, Action<SkeletonRenderer> wear)
        {
            var gear = room.Put(drawing, x, y, scale, Brigade.Tool, pivot, angle);
            // The pivots are not in the middle of the drawings, so the box is moved to the centre
            // of the picture's bounds, or it would lie beside the gear.
            gear.Add(new BoxCollider { Offset = gear.Get<SpriteRenderer>()!.Bounds.Center, Size = size });
            wardrobe.Add(name, gear, body, outline, wear);
        }
    }
}
