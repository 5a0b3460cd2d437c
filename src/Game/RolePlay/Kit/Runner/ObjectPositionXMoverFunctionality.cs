namespace Zudadezadar.Gameplay.Shared;

/// <summary>Pushes an object along the road. From standstill it takes a while to get to full speed.</summary>
/// <param name="accelerationCurve">The share of the speed that is reached after a share of that while. Left out, it begins and ends softly.</param>
/// <param name="direction">1 to the right, -1 to the left, 0 for none.</param>
public sealed class ObjectPositionXMoverFunctionality(Node objectToMove, float speed = 5, float accelerationTime = 0.5f, Func<float, float>? accelerationCurve = null, int direction = 1)
{
    private readonly Func<float, float> accelerationCurve = accelerationCurve ?? SmoothStep;
    private int direction = Math.Sign(direction);
    private float elapsedTime;

    public void SetDirection(int direction) => this.direction = Math.Sign(direction);

    public void StartAtFullSpeed() => elapsedTime = accelerationTime;

    public void ResetMovement() => elapsedTime = 0;

    /// <summary>One step.</summary>
    public void UpdateMovement()
    {
        elapsedTime += Time.Delta;
        var share = accelerationTime <= 0 ? 1 : Math.Clamp(elapsedTime / accelerationTime, 0, 1);
        objectToMove.WorldPosition += new Vector3(accelerationCurve(share) * speed * direction * Time.Delta, 0, 0);
    }

    private static float SmoothStep(float share) => share * share * (3 - 2 * share);
}
