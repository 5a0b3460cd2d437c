/*
 * Puts down one thing where a finger lands; moving or lifting it adds nothing.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>One thing for each touch.</summary>
public sealed class ClickObjectSpawningTool : ObjectSpawningToolBase
{
    protected override void SetClickListenersState(bool isListening)
    {
        // Taken off in either case, so that starting twice doesn't put down two things for one
        // touch.
        InteractionDetector.OnTouchDown -= HandleInteractionDetected;
        if (isListening)
            InteractionDetector.OnTouchDown += HandleInteractionDetected;
    }

    private void HandleInteractionDetected(int touchId, Vector2 place) => SpawnObject(place);
}
