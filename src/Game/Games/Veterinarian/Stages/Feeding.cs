using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three treats for a rumbling tummy, each eaten in three bites.</summary>
internal static class Feeding
{
    private const float SecondsPerBite = 0.5f;
    private const float MouthOpensAt = 3.5f;
    private const float Upright = -90;

    private static readonly Vector2 atMouth = new(334, 316); // the treat lies there, and its end is in the mouth

    public static Milestone Add(Clinic clinic)
    {
        var meal = clinic.Table.Add("Meal");
        meal.Active = false;
        meal.Put(FoodBowlBack, 734, 1000, 0.86f, Clinic.Front, new(170, 165));
        meal.Put(FoodBowlFront, 734, 1000, 0.86f, Clinic.Tool, new(170, 165));
        var place = clinic.Body.Add("Mouth", Pet.PlaceOf(atMouth));
        place.Add(new BoxCollider { Size = new(1.8f, 1.6f), CatchesTouches = false });
        var target = place.Add(new DraggableTarget());
        HoldingArm? atTheMouth = null;
        DraggableToTargetObject? latest = null;
        Tween eating = default;
        DraggableToTargetObject[] treats = [.. new[] { (X: 672f, Y: 896f, Angle: -110f), (796, 896, -70), (734, 880, Upright) }.Select(AddTreat)];

        meal.Add(new LaterPictures { Effects = [Crumbs] });

        return clinic.Script.AddMilestone("Feeding")
            .Behind(clinic.Script.TransitionScreen, Serve)
            .Do("Feed", new DragToTargetAction { DraggableToTargetObjects = treats, DraggedToTargetSoundPlayer = "Veterinarian/Munch", Arrived = Eat })
            .Wait(3 * SecondsPerBite + 1.2f)
            .Then(clinic.Praise)
            .Then(new PlayAnimationsAction(meal.Sink()))
            .IfSkipped(Serve)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [meal, .. treats.Select(static treat => treat.Node)] })
            .Milestone;

        DraggableToTargetObject AddTreat((float X, float Y, float Angle) spot)
        {
            var treat = meal.Add("Treat", Props.At(spot.X, spot.Y));
            treat.Scale = new(0.88f);
            treat.Angle = -spot.Angle;
            var picture = treat.Put(Biscuit, 960, 540, 1, Clinic.Foam);
            treat.Add(new BoxCollider { Size = new(2.6f, spot.Angle == Upright ? 1.2f : 2.2f) }); // it stands before the others, which must stay in reach
            treat.Add(new SpriteRendererOutlineCreator());
            var drag = treat.Add(new DraggableToTargetObject { Target = target, DisableTargetAfterDragged = false, AutoSnap = true, ComesByTap = true });
            var arm = clinic.LetDoctorHold(drag, new(0.9f, 0), 90, picture);
            drag.OnDragEnded += () =>
            {
                clinic.Chosen!.Lean = 0;
                if (!drag.IsDraggedToTarget)
                    return;
                clinic.Chosen.Feel(Mood.Aah, 0.6f); // also for one that flies there by a tap
                arm.Longest = Clinic.ArmLength; // until it is eaten, or the paw fetches the next
                atTheMouth = arm;
                WaitAndDo.Wait(4 * SecondsPerBite, () => arm.Longest = 0);
            };
            drag.OnDragStarted += () =>
            {
                atTheMouth?.Longest = 0;
                eating.Complete(); // nobody holds it any more
                latest = drag;
                treat.TurnTo(0, 0.2f, Ease.OutSine).Play();
            };
            drag.OnReturningToStart += _ => treat.TurnTo(-spot.Angle, 0.4f, Ease.OutSine).Play();
            drag.OnDragMoved += _ =>
            {
                var isNear = Vector3.Distance(treat.WorldPosition, place.WorldPosition) < MouthOpensAt;
                if (isNear)
                    clinic.Chosen!.Feel(Mood.Aah, 0.7f); // until the treat is in it
                clinic.Chosen!.Lean = !isNear ? 0 : treat.WorldPosition.X > clinic.Chosen.Head.WorldPosition.X ? -3 : 3;
            };
            return drag;
        }

        void Serve()
        {
            clinic.SitOnTheTable(948, 872, 1.3f, 1480);
            meal.Active = true;
            Sprite food = clinic.Chosen!.Treat[0], shortest = Biscuit;
            foreach (var treat in treats)
            {
                var picture = PictureOf(treat.Node);
                picture.Sprite = food;
                picture.Node.Angle = -clinic.Chosen.TreatAngle;
                treat.Node.Y += treat.Node.Scale.Y * (food.WorldSize.X - shortest.WorldSize.X) / 2; // a carrot would stick out below the bowl
            }
        }

        void Eat(DraggableToTargetObject treat)
        {
            var bites = Enumerable.Range(1, 3).Select(bite => Motion.Sequence(Motion.Call(() => Bite(treat.Node, bite)), Motion.Pause(SecondsPerBite)));
            Motion.Sequence([.. bites]).Play(ref eating, () => clinic.Chosen!.Feel(Mood.Chew, 1.2f));
            if (treat != latest)
                eating.Complete(); // the next one is on its way already
        }

        void Bite(Node treat, int bite)
        {
            var pet = clinic.Chosen!;
            pet.Feel(Mood.Glad, SecondsPerBite + 0.1f);
            pet.Nod();
            ParticlesPlayer.PlayParticlesSimple(Crumbs, place.WorldPosition);
            if (bite < 3)
                PictureOf(treat).Sprite = pet.Treat[bite];
            else
                treat.Active = false;
        }
    }

    private static SpriteRenderer PictureOf(Node treat) => treat.GetBelow<SpriteRenderer>(inactiveToo: true)!;

    private static ParticleTemplate Crumbs => new(Effects.Pop.Effect with
    {
        Sprites = [Wumbles.Art.Particles.Crumb],
        Colors = [Color.Hex("#E8A64E"), Color.Hex("#C97F35")],
        Burst = 7,
        Life = (0.5f, 0.8f),
        Speed = (0.6f, 2),
        Force = new(0, -9),
        Drag = 0,
        Size = (0.08f, 0.16f),
    });
}
