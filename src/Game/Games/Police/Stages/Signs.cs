using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind blew the road signs off their posts.</summary>
internal static class Signs
{
    private const string OnGrass = "Shadow on the grass";

    private static readonly (string Name, DrawingName Post, DrawingName Sign)[] all =
        [("Stop", SignPostStop, RoadSignStop), ("Crossing", SignPostCrossing, RoadSignCrossing), ("Children", SignPostChildren, RoadSignChildren)];

    /// <summary>Clear of lamps and trees.</summary>
    private static readonly float[] places = [800, 1150, 1500];

    public static void Add(Patrol patrol)
    {
        var street = patrol.Places.Add("Road signs", BgDriveSky);
        street.Put(BgDriveHills, 960, 540, order: -60);
        street.Add("Houses").Add(new Backdrop { Sprite = BgDriveStreet2, Order = -59 });
        var standing = places.Shuffled().ToArray();
        var shift = patrol.Scene.Session.Random.Range(1, places.Length); // no sign lies below its own post
        var posts = all.Select((sign, i) => SignPost.Add(street, sign.Post, standing[i])).ToArray();
        DraggableToTargetObject[] signs = [];
        signs = [.. all.Select(AddSign)];
        foreach (var i in Enumerable.Range(0, posts.Length))
            AnswerOtherSigns(i);

        patrol.Script.AddMilestone("Signs")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Signs", new DragToTargetAction { DraggableToTargetObjects = signs, DraggedToTargetEffectsPlayer = [Effects.Sparkle], DraggedToTargetSoundPlayer = "Police/Clonk", Arrived = Hang })
            .Wait(0.9f)
            .Then(SwingAll)
            .Then(() => patrol.Hero.PlayReaction(NPCResponseType.Success))
            .HearOut() // what the last sign says
            .Tell("SignsDone")
            .IfSkipped(Arrive)
            .IfSkipped(HangTheRest);

        void Arrive()
        {
            patrol.Places.Enter(street, Props.At(330, 1020), 0.96f);
            patrol.HeroFigure.TakeOff("hat"); // a leaf, if there is one
        }

        DraggableToTargetObject AddSign((string Name, DrawingName Post, DrawingName Sign) sign, int i)
        {
            var thing = street.Put(sign.Sign, standing[(i + shift) % places.Length], 930, 0.95f, Patrol.Tool, angle: 14);
            thing.Add(new CircleCollider { Radius = 1.3f });
            thing.PutShadow(new(0, -1, 0), 2.4f, Patrol.Behind).Name = OnGrass;
            thing.Add(new DraggingStartAnimator { Lean = 0.5f });
            var drag = thing.Add(new DraggableToTargetObject { Target = posts[i].AddTarget(), RotateToTarget = true, ScaleToTarget = true, ComesByTap = true });
            posts[i].WaitFor(drag);
            return drag;
        }

        void Hang(DraggableToTargetObject thing)
        {
            var i = Array.IndexOf(signs, thing);
            thing.Node.Angle = 0;
            Fix(i);
            patrol.Praise();
            Patrol.Say($"Sign{all[i].Name}");
        }

        void HangTheRest()
        {
            for (var i = 0; i < signs.Length; i++)
            {
                if (signs[i].IsDraggedToTarget)
                    continue;
                (signs[i].Node.Position, signs[i].Node.Angle, signs[i].Node.Scale) = (signs[i].Target.Node.Position, 0, Vector3.One);
                Fix(i);
            }
        }

        void Fix(int i)
        {
            signs[i].Node.Get<DraggingStartAnimator>()!.IsEnabled = false;
            signs[i].Node.Child(OnGrass)!.Active = false;
            posts[i].Hold();
        }

        // From left to right.
        void SwingAll()
        {
            foreach (var (post, i) in posts.OrderBy(static post => post.Node.X).Select(static (post, i) => (post, i)))
                WaitAndDo.Wait(0.2f * i, post.Swing, post);
        }

        // The post shakes its head, and so does the officer.
        void AnswerOtherSigns(int i)
        {
            var around = posts[i].AddSurroundings();
            var detector = new DraggableDroppedToColliderDetector { DetectionCollider = around, DraggableObjectsToDetect = [.. signs.Where(sign => sign != signs[i])] };
            detector.OnDraggableDropped += _ => posts[i].Decline();
            around.Node.Add(detector);
            around.Node.Add(new DraggableDroppedSpineAnimationPlayer { SpineAnimationsPlayer = patrol.Hero });
            around.Node.Add(new DraggableDroppedAudioPlayer { AudioPlayer = Patrol.Voice("SignOther") });
            around.Node.Add(new DraggableDroppedObjectSpawner { ObjectsToSpawn = [ShowTheWay] });
        }

        void ShowTheWay(DraggableObject thing) =>
            FlyingSign.Add(street, thing.Node.Get<SpriteRenderer>()!.Sprite!, ((DraggableToTargetObject)thing).Target.Node.Position, Patrol.Tool + 2).PlayAnimation();
    }
}
