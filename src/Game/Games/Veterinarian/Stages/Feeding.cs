using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Three biscuits for a rumbling tummy.</summary>
internal static class Feeding
{
    private static readonly Vector2 mouth = new(256, 300);

    public static void Add(Clinic clinic)
    {
        var meal = clinic.Table.Add("Meal");
        meal.Active = false;
        meal.Put(FoodBowlBack, 560, 960, order: Clinic.Front, pivot: new(170, 85));
        meal.Put(FoodBowlFront, 560, 960, order: Clinic.Tool, pivot: new(170, 85));
        var place = clinic.Body.Add("Mouth", Pet.PlaceOf(mouth));
        place.Add(new BoxCollider { Size = new(3, 2.6f), CatchesTouches = false });
        var target = place.Add(new DraggableTarget());
        DraggableToTargetObject[] biscuits = [.. new[] { 490f, 630, 560 }.Select((x, i) =>
        {
            var biscuit = meal.Put(Biscuit, x, 890 - 20 * i, 0.7f, Clinic.Foam, angle: 30 * (1 - i));
            biscuit.Add(new BoxCollider { Size = new(2.6f, 1.9f) });
            biscuit.Add(new InteractionOutline());
            return biscuit.Add(new DraggableToTargetObject { Target = target, DisableTargetAfterDragged = false });
        })];

        clinic.Script.AddMilestone("Feeding")
            .Then(Serve)
            .Do("Feed", new DragToTargetAction { DraggableObjects = biscuits, DraggedToTargetSound = "Veterinarian/Munch", Arrived = Eat })
            .Then(clinic.Praise)
            .Then(new ObjectsEnableSwitchAction { Off = [meal] })
            .IfSkipped(Serve)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [meal] });

        void Serve()
        {
            clinic.SitOnTheTable();
            meal.Active = true;
        }

        void Eat(DraggableToTargetObject biscuit)
        {
            biscuit.Node.Active = false;
            clinic.Chosen!.Munch();
        }
    }
}
