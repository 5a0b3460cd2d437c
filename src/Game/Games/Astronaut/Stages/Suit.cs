using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Boots, gloves and helmet lie in the locker.</summary>
internal static class Suit
{
    private const float HeroSize = 1.08f;

    private static readonly Vector3 heroPlace = Props.At(680, 962);

    public static void Add(Mission mission)
    {
        var room = mission.AddPlace("Locker room", BgLocker);
        mission.Enter(room, heroPlace, HeroSize);
        var pieces = new[]
        {
            AddPiece("Boots", LockerBoots, 1430, 842, 1, new(210, 192), new(4, 2), 580, Mission.PutOnBoots),
            AddPiece("Gloves", LockerGloves, 1656, 390, 1, new(145, 88), new(3, 2), 470, Mission.PutOnGloves),
            AddPiece("Helmet", Wumbles.Art.Costumes.SpaceHelmet, 1270, 374, 0.83f, new(230, 234), new(4, 4), 234, Mission.PutOnHelmet),
        };

        mission.Script.AddMilestone("Suit")
            .Then(() => mission.Hero.MeetThePlayer())
            .Tell("Introduction")
            .Do("Suit", new DragToTargetAction { DraggableObjects = [.. pieces.Select(static piece => piece.Drag)], DraggedToTargetEffects = [Effects.Sparkle], DraggedToTargetSound = "Astronaut/Helmet", Arrived = PutOn })
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("SuitDone")
            .IfSkipped(() =>
            {
                foreach (var (drag, _, wear) in pieces.Where(static piece => piece.Drag.Node.Active))
                {
                    drag.Node.Active = false;
                    wear(mission.Hero);
                }
            });

        (DraggableToTargetObject Drag, string Name, Action<WumbleNPCAnimator> Wear) AddPiece(string name, DrawingName drawing, float x, float y, float scale, Vector2 pivot, Vector2 size, float height, Action<WumbleNPCAnimator> wear)
        {
            var piece = room.Put(drawing, x, y, scale, Mission.Tool, pivot);
            piece.Add(new BoxCollider { Offset = name == "Boots" ? new(0, 0.9f) : default, Size = size });
            piece.Add(new ToolFeedback { Lean = 0.5f });
            // On the figure's own sheet, which stands on its 626th row.
            var place = room.Add($"{name} here", heroPlace + new Vector3(0, (626 - height) / 100 * HeroSize, 0));
            place.Add(new BoxCollider { Size = new(5, 2.4f), CatchesTouches = false });
            return (piece.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()) }), name, wear);
        }

        void PutOn(DraggableToTargetObject piece)
        {
            piece.Node.Active = false;
            var (_, name, wear) = pieces.First(each => each.Drag == piece);
            wear(mission.Hero);
            mission.Hero.Node.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 4).Play();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Astronaut, $"{name}On"));
        }
    }
}
