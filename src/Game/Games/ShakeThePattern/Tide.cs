namespace Activities.ShakeThePattern;

/// <summary>The sea drifts to and fro.</summary>
public sealed class Tide : Component
{
    private const float Reach = 0.12f;
    private const float Seconds = 5;

    private float time;

    // Its distance from the camera puts it in its place anew each time.
    protected override void OnLateStep()
    {
        time = (time + Session.Ornaments.Delta) % Seconds;
        Node.X += Reach * MathF.Sin(time / Seconds * MathF.Tau);
    }
}
