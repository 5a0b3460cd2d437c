using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The phone rings: somebody has lost a toy. Then the uniform.</summary>
internal static class Station
{
    private const float HeroSize = 1.02f;

    private static readonly Vector3 heroPlace = Props.At(1090, 1000);

    public static void Add(Patrol patrol)
    {
        var room = patrol.AddPlace("Station", BgStation);
        patrol.Enter(room, heroPlace, HeroSize);
        room.Put(Desk, 40, 620, 1, Patrol.Behind, Vector2.Zero);
        room.Put(PhoneBase, 160, 304, 1, Patrol.Behind + 1, Vector2.Zero);
        room.Put(HookRack, 1290, 226, 1, Patrol.Behind, Vector2.Zero);
        var handset = room.Put(PhoneHandset, 420, 340, 1, Patrol.Behind + 2, new(220, 80));
        handset.Add(new BoxCollider { Offset = new(0, -1.4f), Size = new(5, 4.4f) });
        handset.Add(new InteractionOutline());
        handset.Angle = -5;
        var ringing = handset.TurnTo(5, 0.07f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var waves = room.Put(RingWaves, 420, 330, order: Patrol.Behind + 3);
        waves.Scale = new(0.9f);
        waves.ScaleTo(1.1f, 0.35f, Ease.OutSine).Loop();

        var pieces = new[]
        {
            AddPiece("Cap", UniformCap, 1374, 392, 0.56f, new(180, 40), -5, 150, Patrol.PutOnCap),
            AddPiece("Jacket", UniformJacket, 1606, 372, 0.92f, new(180, 40), 0, 470, Patrol.PutOnJacket),
            AddPiece("Badge", UniformBadge, 1804, 390, 1.16f, new(60, 10), 6, 490, Patrol.PutOnBadge),
        };
        var (cap, jacket, badge) = (pieces[0].Drag, pieces[1].Drag, pieces[2].Drag);

        patrol.Script.AddMilestone("Station")
            .Tell("Introduction")
            .Do("Phone", new ClickOrSwipeAction { InteractionDetectors = [handset.Add(new InteractionDetector())], ClickSound = "Police/Phone" })
            .Then(() => ringing.Stop())
            .Then(new ObjectsEnableSwitchAction { Off = [waves] })
            .Tell($"Lost{patrol.LostToy}")
            .Tell("PhoneDone")
            .Do("Uniform", new DragToTargetAction { DraggableObjects = [cap, jacket], DraggedToTargetEffects = [Effects.Stars], Arrived = PutOn })
            .Do("Badge", new DragToTargetAction { DraggableObjects = [badge], DraggedToTargetEffects = [Effects.Stars], Arrived = PutOn })
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("UniformDone")
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [waves] })
            .IfSkipped(() =>
            {
                foreach (var (drag, _, wear) in pieces.Where(static piece => piece.Drag.Node.Active).OrderBy(static piece => piece.Name == "Badge"))
                {
                    drag.Node.Active = false;
                    wear(patrol.HeroFigure);
                }
            });

        (DraggableToTargetObject Drag, string Name, Action<SkeletonRenderer> Wear) AddPiece(string name, DrawingName drawing, float x, float y, float scale, Vector2 pivot, float angle, float height, Action<SkeletonRenderer> wear)
        {
            var piece = room.Put(drawing, x, y, scale, Patrol.Tool, pivot, angle);
            piece.Add(new BoxCollider { Offset = new(0, name == "Jacket" ? -1.2f : -0.5f), Size = name == "Jacket" ? new(3.4f, 3) : new(2.4f, 2) });
            piece.Add(new ToolFeedback { Lean = 0.5f });
            // On the figure's own sheet, which stands on its 625th row.
            var place = room.Add($"{name} here", heroPlace + new Vector3(0, (625 - height) / 100 * HeroSize, 0));
            place.Add(new BoxCollider { Size = new(4.6f, 2.6f), CatchesTouches = false });
            return (piece.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()) }), name, wear);
        }

        void PutOn(DraggableToTargetObject piece)
        {
            piece.Node.Active = false;
            var (_, name, wear) = pieces.First(each => each.Drag == piece);
            wear(patrol.HeroFigure);
            patrol.Hero.Node.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 4).Play();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Police, $"{name}On"));
        }
    }
}
