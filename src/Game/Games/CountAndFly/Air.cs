namespace Activities.CountAndFly;

/// <summary>What lies behind everything in the sky. It hangs on the camera, and takes another colour the higher that flies.</summary>
public sealed class Air : Component
{
    private const float GradientHeight = 4 * CountAndFlyRowInstance.DistanceBetweenEquations; // the shortest flight sees all of it

    /// <summary>Laid over the drawing, from the ground up.</summary>
    public required IReadOnlyList<Color> Gradient { get; init; }

    public required Backdrop Backdrop { get; init; }

    protected override void OnLateStep()
    {
        var place = Math.Clamp(Node.WorldPosition.Y / GradientHeight, 0, 1) * (Gradient.Count - 1);
        var below = Math.Min((int)place, Gradient.Count - 2);
        Backdrop.Color = Color.Lerp(Gradient[below], Gradient[below + 1], place - below);
    }
}
