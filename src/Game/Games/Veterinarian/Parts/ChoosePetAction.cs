namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>
/// A tap chooses, and so does a pull: the same finger then carries the chosen one on. Who carries another one instead takes that one.
/// </summary>
public sealed class ChoosePetAction : ClickOrSwipeAction
{
    private const float Pull = 0.5f;

    /// <summary>What can be dragged once somebody is chosen.</summary>
    public required Node Patient { get; init; }

    /// <summary>It begs, and whoever has no wish takes this one.</summary>
    public required Pet Eager { get; init; }

    /// <summary>Later, when the choice is made: whether this one can still be taken instead.</summary>
    public required Func<Pet, bool> TryTakeInstead { get; init; }

    public override IEnumerable<Chance> Chances => [new(Eager.Node)];

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var pet in InteractionDetectors)
            Follow(pet);
    }

    private void Follow(InteractionDetector pet)
    {
        Vector2 start = default;
        var isPulled = false;
        pet.OnTouchDown += (_, place) => (start, isPulled) = (place, false);
        pet.OnTouchMove += (finger, place) =>
        {
            if (!isPulled && Vector2.Distance(start, place) > Pull)
            {
                isPulled = IsWorking || TryTakeInstead(pet.Get<Pet>()!);
                if (IsWorking)
                    HandleClick(pet);
            }
            if (!isPulled || Patient.Get<DraggableObject>() is not { IsDraggingAllowed: true } patient)
                return;
            if (!patient.IsDragging)
                patient.InteractionDetectorFunctionality.TouchDownDetected(finger, start);
            patient.InteractionDetectorFunctionality.TouchDragDetected(finger, place);
        };
        pet.OnTouchUp += (finger, place) =>
        {
            if (isPulled)
                Patient.Get<DraggableObject>()?.InteractionDetectorFunctionality.TouchUpDetected(finger, place);
        };
    }
}
