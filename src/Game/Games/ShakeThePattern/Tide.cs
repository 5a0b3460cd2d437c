namespace Activities.ShakeThePattern;

/// <summary>The sea drifts to and fro.</summary>
public sealed class Tide : Component
{
    private const float Reach = 0.12f;
    private const float Seconds = 5;

    // Its distance from the camera puts it in its place anew each time.
    protected override void OnLateStep() => Node.X += Reach * MathF.Sin((float)Time.Now / Seconds * MathF.Tau);
}
