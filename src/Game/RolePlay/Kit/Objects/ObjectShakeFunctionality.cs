/*
 * Moves an object by a small random offset at each update of a motion, and remembers that offset
 * so the next update can take it back.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shakes an object, which ends where it began, also when others have moved it meanwhile.</summary>
public sealed class ObjectShakeFunctionality
{
    public const float DefaultDuration = 0.1f;
    public const float DefaultMagnitude = 0.08f;

    private readonly TweenHolder shaking = new();
    private Node? shaken;
    private Vector3 offset;

    public bool IsShaking => shaking.ContainsTween();

    public void Shake(Node objectToShake, float duration = DefaultDuration, float magnitude = DefaultMagnitude, Action? onComplete = null)
    {
        // This must come before shaken is replaced, as it takes the offset back from the object
        // shaken before.
        Stop();
        shaken = objectToShake;
        // At t = 1 the magnitude is 0, which removes the last offset.
        shaking.SetTweenToHold(Motion.Of(duration, Ease.Linear, t => MoveOff(t >= 1 ? 0 : magnitude), objectToShake).Play(onComplete));
    }

    public void Stop()
    {
        shaking.StopTween();
        MoveOff(0);
    }

    private void MoveOff(float magnitude)
    {
        if (shaken == null)
            return;
        var random = shaken.Session.Random;
        var next = magnitude == 0 ? Vector3.Zero : new Vector3(random.Range(-magnitude, magnitude), random.Range(-magnitude, magnitude), 0);
        // Only the difference is added, so movement by others is kept: from offset 0.05 to -0.02
        // the object moves by -0.07.
        shaken.Position += next - offset;
        offset = next;
    }
}
