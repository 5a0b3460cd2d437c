using Activities;
using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The bell rings, and the firefighter gets dressed.</summary>
internal static class Station
{
    private static readonly Vector3 heroPlace = Props.At(1040, 1010);

    private const float HeroSize = 0.96f;

    public static void Add(Brigade brigade)
    {
        var room = brigade.AddPlace("Station", BgStation);
        Engine.Add(room, WumbleSkins.OrangeFluff, Props.At(-250, 940), 0.94f, Brigade.Behind);
        room.Put(Wumbles.Art.Games.Firefighter.Clock, 1436, 140, order: Brigade.Behind);
        room.Put(HookRack, 1640, 350, order: Brigade.Behind);
        var bell = room.Put(AlarmBell, 1040, 26, 0.98f, Brigade.Figure + 1, new(150, 0));
        bell.Add(new BoxCollider { Offset = new(0, -1.8f), Size = new(3, 3.6f) });
        bell.Angle = -7;
        var ringing = bell.TurnTo(7, 0.12f, Ease.InOutSine).Loop(Cycle.Yoyo);
        bell.Add(new InteractionOutline());
        brigade.Enter(room, heroPlace, HeroSize);

        var clothes = new[]
        {
            AddGear("Helmet", GearHelmet, 1330, 376, 0.86f, new(200, 100), 8, 130, Brigade.DressHead),
            AddGear("Jacket", GearJacket, 1646, 396, 0.94f, new(180, 40), 0, 440, Brigade.DressBody),
            AddGear("Boots", GearBoots, 1650, 920, 0.94f, new(165, 100), 0, 590, Brigade.DressFeet),
        };

        brigade.Script.AddMilestone("Station")
            .Tell("Introduction")
            .Do("Alarm", new ClickOrSwipeAction { InteractionDetectors = [bell.Add(new InteractionDetector())], ClickSound = "Firefighter/Bell" })
            .Then(() => ringing.Stop())
            .Then(brigade.Praise)
            .Tell("AlarmDone")
            .Do("Gear", new DragToTargetAction { DraggableObjects = [.. clothes.Select(static gear => gear.Drag)], DraggedToTargetEffects = [Effects.Stars], Arrived = PutOn })
            .Then(() => brigade.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("GearDone")
            .IfSkipped(() =>
            {
                foreach (var (drag, _, wear) in clothes.Where(static gear => gear.Drag.Node.Active))
                {
                    drag.Node.Active = false;
                    wear(brigade.HeroFigure);
                }
            });

        (DraggableToTargetObject Drag, string Name, Action<SkeletonRenderer> Wear) AddGear(string name, DrawingName drawing, float x, float y, float scale, Vector2 pivot, float angle, float height, Action<SkeletonRenderer> wear)
        {
            var gear = room.Put(drawing, x, y, scale, Brigade.Tool, pivot, angle);
            gear.Add(new BoxCollider { Offset = name == "Jacket" ? new(0, -1.2f) : default, Size = new(3.4f, name == "Jacket" ? 3 : 2) });
            gear.Add(new ToolFeedback { Lean = 0.5f });
            // On the figure's own sheet, which stands on its 625th row.
            var place = room.Add($"{name} here", heroPlace + new Vector3(0, (625 - height) / 100 * HeroSize, 0));
            place.Add(new BoxCollider { Size = new(4.6f, 2.6f), CatchesTouches = false });
            return (gear.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()) }), name, wear);
        }

        void PutOn(DraggableToTargetObject gear)
        {
            gear.Node.Active = false;
            var (_, name, wear) = clothes.First(each => each.Drag == gear);
            wear(brigade.HeroFigure);
            brigade.Hero.Node.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 4).Play();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Firefighter, $"Gear{name}"));
        }
    }
}
