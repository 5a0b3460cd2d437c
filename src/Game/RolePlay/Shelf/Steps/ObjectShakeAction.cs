/*
 * Shakes several objects at once, each with a functionality of its own, and completes when none is
 * shaking any more. Starting again or stopping ends the shakes that are under way.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class ObjectShakeAction : ActionBase
{
    private ObjectShakeFunctionality[] shakeFunctionality = [];

    public required IReadOnlyList<Node> ObjectsToShake { get; init; }

    public float Duration { get; init; } = ObjectShakeFunctionality.DefaultDuration;

    public float Magnitude { get; init; } = ObjectShakeFunctionality.DefaultMagnitude;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        // Must come before the array is replaced, or the earlier shakes could no longer be reached
        // to stop them.
        StopShaking();
        shakeFunctionality = [.. ObjectsToShake.Select(static _ => new ObjectShakeFunctionality())];
        for (var i = 0; i < shakeFunctionality.Length; i++)
            shakeFunctionality[i].Shake(ObjectsToShake[i], Duration, Magnitude);
        // With no objects the condition holds from the outset.
        CompleteWhen(() => !Array.Exists(shakeFunctionality, static shake => shake.IsShaking));
    }

    public override void StopAction()
    {
        base.StopAction();
        StopShaking();
    }

    private void StopShaking()
    {
        foreach (var shake in shakeFunctionality)
            shake.Stop();
    }
}
