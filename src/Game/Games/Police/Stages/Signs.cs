using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind blew the road signs off their posts.</summary>
internal static class Signs
{
    private const float Reach = 2; // of a post, for a sign that is another's

    private static readonly (string Name, DrawingName Post, DrawingName Sign, float X)[] all =
        [("Stop", SignPostStop, RoadSignStop, 480), ("Crossing", SignPostCrossing, RoadSignCrossing, 960), ("Children", SignPostChildren, RoadSignChildren, 1440)];

    private static readonly float[] lyingPlaces = [520, 850, 1180];

    public static void Add(Patrol patrol)
    {
        var street = patrol.Places.Add("Road signs", BgDriveSky);
        street.Put(BgDriveHills, 960, 540, order: -60);
        street.Add("Houses").Add(new Backdrop { Sprite = BgDriveStreet2, Order = -59 });
        var posts = all.Select(sign => street.Put(sign.Post, sign.X, 690, 1, Patrol.Behind, new(120, 540))).ToArray();
        var places = lyingPlaces.Shuffled().ToArray();
        DraggableToTargetObject[] signs = [];
        signs = [.. all.Select(AddSign)];

        patrol.Script.AddMilestone("Signs")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Signs", new DragToTargetAction { DraggableObjects = signs, DraggedToTargetEffects = [Effects.Sparkle], DraggedToTargetSound = "Police/Clonk", Arrived = Swing })
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("SignsDone")
            .IfSkipped(Arrive);

        void Arrive() => patrol.Places.Enter(street, Props.At(1730, 1010), 0.8f);

        DraggableToTargetObject AddSign((string Name, DrawingName Post, DrawingName Sign, float X) sign, int i)
        {
            var place = street.Add($"{sign.Name} here", Props.At(sign.X, 270));
            place.Add(new CircleCollider { Size = 1.3f, CatchesTouches = false });
            var thing = street.Put(sign.Sign, places[i], 930, 0.95f, Patrol.Tool, angle: 14);
            thing.Add(new CircleCollider { Size = 1.3f });
            thing.Add(new ToolFeedback { Lean = 0.5f });
            var drag = thing.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()), RotateToTarget = true, ScaleToTarget = true });
            drag.OnReturningToStart += Decline;
            return drag;
        }

        void Swing(DraggableToTargetObject thing)
        {
            thing.Node.Get<ToolFeedback>()!.IsEnabled = false;
            thing.Node.Angle = 0;
            thing.Node.PunchAngles(new(0, 0, 8), 0.8f, 3).Play();
            patrol.Praise();
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Police, $"Sign{all[Array.IndexOf(signs, thing)].Name}"));
        }

        // The post shakes its head, and the sign floats up once more, small, to be looked at.
        void Decline(DraggableToTargetObject thing)
        {
            var place = thing.Node.WorldPosition;
            var other = Array.FindIndex(signs, sign => sign != thing && Vector3.Distance(sign.Target.Node.WorldPosition, place) < Reach);
            if (other < 0)
                return;
            posts[other].PunchAngles(new(0, 0, 5), 0.6f, 5).Play();
            patrol.Hero.PlayReaction(NPCResponseType.BadChoice);
            NarrationRequests.RequestNarration(Audio.BaseNarratorData.Line(ActivityName.Professions_Police, "SignOther"));
            FlyingSign.Play(street, thing.Node.Get<SpriteRenderer>()!.Sprite!, place, Patrol.Tool + 1);
        }
    }
}
