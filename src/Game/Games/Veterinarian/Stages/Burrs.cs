using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Prickly burrs hide in the fur. They belong into the bowl.</summary>
internal static class Burrs
{
    private static readonly Vector3 bowlPlace = Props.At(560, 862);

    public static Milestone Add(Clinic clinic)
    {
        clinic.Table.Put(Mat, 1000, 800, 0.92f, Clinic.Furniture, new(500, 115));
        var room = clinic.Table.Add("Burrs");
        room.Active = false;
        room.PutShadow(bowlPlace - new Vector3(0, 1.38f, 0), 3, Clinic.Furniture);
        var bowl = room.Add("Bowl", bowlPlace);
        AddBowl(BowlBack, Clinic.Front);
        AddBowl(BowlFront, Clinic.Foam);
        room.Add("Paw at the bowl").Add(new HoldingArm { Wumble = clinic.Doctor.SpineController, Thing = bowl, Grip = new(-1.7f, -0.1f), IsOverEdge = true, Sleeve = Clinic.Sleeve, BelowCheek = Clinic.BelowCheek, Order = Clinic.Foam, Longest = Clinic.ArmLength });
        DraggableToTargetObject[] burrs = [.. Pet.BurrPlaces.Select((spot, i) => AddBurr(spot, new(-0.9f + 0.6f * i, 0.15f * (i % 2), 0)))];

        return clinic.Script.AddMilestone("Burrs")
            .Behind(clinic.Script.TransitionScreen, SitOnTheTable)
            .Do("Burrs", new DragToTargetAction { DraggableToTargetObjects = burrs, DraggedToTargetSoundPlayer = "Veterinarian/BurrPop", DraggedToTargetEffectsPlayer = [Effects.Sparkle], ParentAfterDrag = bowl, Arrived = DropIn })
            .Then(clinic.Praise)
            .Tell("BurrsDone")
            .Then(new PlayAnimationsAction(room.Sink()))
            .IfSkipped(SitOnTheTable)
            .IfSkipped(ClearAway)
            .Milestone;

        DraggableToTargetObject AddBurr(Vector2 spot, Vector3 inBowl)
        {
            var burr = clinic.Body.Add("Burr", Pet.PlaceOf(spot));
            burr.Scale = new(Pet.BurrSize);
            burr.Angle = Session.Current.Random.Range(-40f, 40);
            var picture = burr.Add(new SpriteRenderer { Sprite = Burr, Order = Clinic.OverFront });
            burr.Add(new CircleCollider { Radius = 1.5f });
            burr.Active = false;
            burr.Add(new SpriteRendererOutlineCreator());
            var place = bowl.Add("Place", inBowl);
            place.Add(new BoxCollider { Offset = -inBowl.XY(), Size = new(5, 3.6f), CatchesTouches = false }); // beside the bowl is near enough
            var drag = burr.Add(new PulledBurr { Target = place.Add(new DraggableTarget()) });
            drag.OnDragStarted += () => clinic.Chosen!.Feel(Mood.Brave, 1);
            drag.OnDragStarted += () => picture.Order = Clinic.Tool + 2; // before the paw at the bowl
            drag.OnDragEnded += () => picture.Order = Clinic.OverFront;
            return drag;
        }

        void SitOnTheTable()
        {
            clinic.SitOnTheTable(1000, 838, 1.22f, 330);
            room.Active = true;
            clinic.Chosen!.LoseBurrs(); // in place of those that only adorn it
            for (var i = 0; i < burrs.Length; i++)
            {
                burrs[i].Node.Active = true;
                if (i < 2)
                    burrs[i].Node.SetParent(clinic.Chosen.Head);
            }
        }

        void DropIn(DraggableToTargetObject burr)
        {
            clinic.Chosen!.Feel(Mood.Tickled, 1.2f);
            clinic.Chosen.Shake();
            bowl.PunchAngles(new(0, 0, 3), 0.4f, 5).Play();
        }

        void ClearAway()
        {
            room.Active = false;
            foreach (var burr in burrs)
                burr.Node.Active = false;
        }

        void AddBowl(DrawingName drawing, int order)
        {
            Sprite sprite = drawing;
            bowl.Add("Side").Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(190 / sprite.Size.X, 1 - 46 / sprite.Size.Y) }, Order = order });
        }
    }
}
