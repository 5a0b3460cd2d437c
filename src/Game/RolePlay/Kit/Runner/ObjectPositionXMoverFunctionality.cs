namespace Zudadezadar.Gameplay.Shared;

/// <summary>Pushes an object along the road. From standstill it takes a while to get to full speed.</summary>
public sealed class ObjectPositionXMoverFunctionality(Node objectToMove, float speed, float accelerationTime = 0.5f)
{
    private float elapsedTime;

    /// <summary>1 to the right, -1 to the left, 0 for none.</summary>
    public int Direction { get; set; } = 1;

    public void StartAtFullSpeed() => elapsedTime = accelerationTime;

    public void ResetMovement() => elapsedTime = 0;

    /// <summary>One step.</summary>
    public void UpdateMovement()
    {
        elapsedTime += Time.Delta;
        var share = accelerationTime <= 0 ? 1 : Math.Clamp(elapsedTime / accelerationTime, 0, 1);
        objectToMove.WorldPosition += new Vector3(share * share * (3 - 2 * share) * speed * Direction * Time.Delta, 0, 0);
    }
}
