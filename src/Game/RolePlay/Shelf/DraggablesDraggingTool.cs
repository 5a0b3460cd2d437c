/*
 * Lets one dragged object carry others by passing its own touch on to them. Each move of the touch
 * that drags the tool first looks for new things to take, then hands the position to those in
 * detectedTargets; once the tool is no longer dragged, they get the touch-up as well. Along the
 * way the idle animations of things not yet placed are started and stopped, to show what can still
 * be taken.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A net or a hand that picks up what it touches and carries it where it belongs. What it could take stirs while it is empty.</summary>
public sealed class DraggablesDraggingTool : DraggableObject
{
    /// <summary>
    /// Things taken by this tool whose drag it still feeds. One leaves when its own drag has ended,
    /// or when the tool is let go.
    /// </summary>
    private readonly List<DraggableToTargetObject> detectedTargets = [];
    private PhysicsTargetDetectionFunctionality? targetDetectionFunctionality;

    public bool AllowMultipleObjectsDragging { get; init; }

    /// <summary>What it can carry. Without <see cref="DraggableObject.IsAutoInteractionDetectionEnabled"/> these are for the tool alone.</summary>
    public required IReadOnlyList<DraggableToTargetObject> ObjectsToDragToTarget { get; init; }

    /// <summary>The part that picks up; all of the tool if left out.</summary>
    public Collider? ObjectsDetectionCollider { get; init; }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        SetDraggablesIdleAnimationState(true);
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        base.TouchDragDetected(touchId, position);
        // Another finger must not move the things that are held.
        if (touchId != CurrentTouchId)
            return;
        // Looks before the update, so that a thing just taken gets this position in the same step.
        if (CanDragMoreDraggables())
            TryDetectNewTarget(touchId, position);
        UpdateDetectedTargetsDragging(touchId, position);
    }

    protected override void TouchUpDetected(int touchId, Vector2 position)
    {
        base.TouchUpDetected(touchId, position);
        if (!IsDragging)
            StopDetectedTargetsDragging(touchId, position);
    }

    private bool CanDragMoreDraggables() => AllowMultipleObjectsDragging || detectedTargets.Count == 0;

    private void UpdateDetectedTargetsDragging(int touchId, Vector2 position)
    {
        foreach (var thing in detectedTargets)
            thing.InteractionDetectorFunctionality.TouchDragDetected(touchId, position);
        if (detectedTargets.RemoveAll(static thing => !thing.IsDragging) > 0) // it has found its place on the way
            SetDraggablesIdleAnimationState(true);
    }

    private void StopDetectedTargetsDragging(int touchId, Vector2 position)
    {
        // Walks over a copy, so a touch-up that leads to a change of the list cannot break the
        // loop.
        foreach (var thing in detectedTargets.ToArray())
            thing.InteractionDetectorFunctionality.TouchUpDetected(touchId, position);
        detectedTargets.Clear();
        SetDraggablesIdleAnimationState(false);
    }

    private void TryDetectNewTarget(int touchId, Vector2 position)
    {
        targetDetectionFunctionality ??= new(this, ObjectsDetectionCollider);
        foreach (var thing in ObjectsToDragToTarget)
        {
            // Passes over what is placed, already held, without a collider or not touched. The
            // touch test comes last, so it runs only for things that could be taken.
            if (thing.IsDraggedToTarget || detectedTargets.Contains(thing) || thing.ObjectCollider is not { } collider || !targetDetectionFunctionality.IsTouching(collider))
                continue;
            thing.InteractionDetectorFunctionality.TouchDownDetected(touchId, position);
            // The thing decides itself whether the touch starts a drag; if not, it is not held and
            // can be tried again at the next move.
            if (!thing.IsDragging)
                continue;
            detectedTargets.Add(thing);
            // With several allowed, only the one just taken comes to rest and the others go on
            // stirring. Otherwise all that are not yet placed stop.
            if (AllowMultipleObjectsDragging)
                SetDraggablesIdleAnimationState(false, thing);
            else
                SetDraggablesIdleAnimationState(false);
        }
    }

    private void SetDraggablesIdleAnimationState(bool plays)
    {
        foreach (var thing in ObjectsToDragToTarget)
        {
            if (!thing.IsDraggedToTarget)
                SetDraggablesIdleAnimationState(plays, thing);
        }
    }

    private static void SetDraggablesIdleAnimationState(bool plays, DraggableObject thing)
    {
        foreach (var animation in thing.Node.AllBelow<IDraggableIdleAnimation>())
        {
            if (plays)
                animation.PlayAnimation();
            else
                animation.StopAnimation();
        }
    }
}
