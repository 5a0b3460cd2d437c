using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind blew the road signs off their posts.</summary>
internal static class Signs
{
    private static readonly (string Name, DrawingName Post, DrawingName Sign, float X, float LiesAt)[] all =
        [("Stop", SignPostStop, RoadSignStop, 480, 1180), ("Crossing", SignPostCrossing, RoadSignCrossing, 960, 520), ("Children", SignPostChildren, RoadSignChildren, 1440, 850)];

    public static void Add(Patrol patrol)
    {
        var street = patrol.AddPlace("Road signs", BgDriveSky);
        street.Put(BgDriveHills, 960, 540, order: -60);
        street.Put(BgDriveStreet2, 960, 540, order: -59);
        var signs = all.Select(AddSign).ToArray();

        patrol.Script.AddMilestone("Signs")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Signs", new DragToTargetAction { DraggableObjects = signs, DraggedToTargetEffects = [Effects.Sparkle], Arrived = Swing })
            .Then(patrol.Praise)
            .Tell("SignsDone")
            .IfSkipped(Arrive);

        void Arrive() => patrol.Enter(street, Props.At(1730, 1010), 0.8f);

        DraggableToTargetObject AddSign((string Name, DrawingName Post, DrawingName Sign, float X, float LiesAt) sign)
        {
            street.Put(sign.Post, sign.X, 690, 1, Patrol.Behind, new(120, 540));
            var place = street.Add($"{sign.Name} here", Props.At(sign.X, 270));
            place.Add(new CircleCollider { Size = 1.3f, CatchesTouches = false });
            var thing = street.Put(sign.Sign, sign.LiesAt, 930, 0.9f, Patrol.Tool, angle: 14);
            thing.Add(new CircleCollider { Size = 1.3f });
            thing.Add(new ToolFeedback { Lean = 0.5f });
            return thing.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()), RotateToTarget = true, ScaleToTarget = true });
        }

        void Swing(DraggableToTargetObject thing)
        {
            thing.Node.Get<ToolFeedback>()!.IsEnabled = false;
            thing.Node.Angle = 0;
            thing.Node.PunchAngles(new(0, 0, 8), 0.8f, 3).Play();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Police, $"Sign{all[Array.IndexOf(signs, thing)].Name}"));
        }
    }
}
