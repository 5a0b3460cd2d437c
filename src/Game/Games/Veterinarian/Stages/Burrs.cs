using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Prickly burrs hide in the fur. They belong into the bowl.</summary>
internal static class Burrs
{
    private static readonly Vector2[] onFur = [new(356, 146), new(126, 186), new(160, 510), new(330, 470)];

    public static void Add(Clinic clinic)
    {
        var table = clinic.Table;
        table.Put(Mat, 1000, 800, 0.92f, Clinic.Furniture, new(500, 115));
        var bowl = table.Add("Bowl", Props.At(560, 900));
        var back = table.Put(BowlBack, 560, 900, order: Clinic.Front, pivot: new(190, 46));
        var front = table.Put(BowlFront, 560, 900, order: Clinic.Foam, pivot: new(190, 46));
        DraggableToTargetObject[] burrs = [.. onFur.Select((spot, i) => AddBurr(spot, new(-0.9f + 0.6f * i, 0.15f * (i % 2), 0)))];

        clinic.Script.AddMilestone("Burrs")
            .Behind(clinic.Script.TransitionScreen, SitOnTheTable)
            .Do("Burrs", new DragToTargetAction { DraggableObjects = burrs, DraggedToTargetSound = "Veterinarian/BurrPop", DraggedToTargetEffects = [Effects.Sparkle], ParentAfterDrag = bowl, Arrived = DropIn })
            .Then(clinic.Praise)
            .Tell("BurrsDone")
            .Then(ClearAway)
            .IfSkipped(SitOnTheTable)
            .IfSkipped(ClearAway);

        DraggableToTargetObject AddBurr(Vector2 spot, Vector3 inBowl)
        {
            var burr = clinic.Body.Add("Burr", Pet.PlaceOf(spot));
            burr.Scale = new(0.42f);
            burr.Angle = Session.Current.Random.Range(-40f, 40);
            burr.Add(new SpriteRenderer { Sprite = Burr, Order = Clinic.OverFront });
            burr.Add(new CircleCollider { Radius = 1.5f });
            burr.Active = false;
            burr.Add(new InteractionOutline());
            var place = bowl.Add("Place", inBowl);
            place.Add(new BoxCollider { Offset = -inBowl.XY(), Size = new(5, 3.6f), CatchesTouches = false }); // beside the bowl is near enough
            var drag = burr.Add(new DraggableToTargetObject { Target = place.Add(new DraggableTarget()) });
            drag.OnDragStarted += () => clinic.Chosen!.Feel(Mood.Brave, 1);
            return drag;
        }

        void SitOnTheTable()
        {
            clinic.SitOnTheTable(1000, 838, 1.22f, 330);
            foreach (var burr in burrs)
                burr.Node.Active = true;
            foreach (var burr in burrs.Take(2))
                burr.Node.SetParent(clinic.Chosen!.Head);
        }

        void DropIn(DraggableToTargetObject burr)
        {
            clinic.Chosen!.Feel(Mood.Tickled, 1.2f);
            clinic.Chosen.Shake();
            front.PunchAngles(new(0, 0, 3), 0.4f, 5).Play();
        }

        void ClearAway()
        {
            foreach (var node in burrs.Select(static burr => burr.Node).Append(back).Append(front))
                node.Active = false;
        }
    }
}
