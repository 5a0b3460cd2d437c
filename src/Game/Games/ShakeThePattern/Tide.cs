namespace Activities.ShakeThePattern;

/// <summary>The sea drifts to and fro.</summary>
public sealed class Tide : Component
{
    private const float Reach = 0.12f;
    private const float Seconds = 5;

    private const float SecondsToCalm = 1;

    private float time;
    private float speed = 1;

    /// <summary>It comes to rest: below a large see-through picture, every wave would mean to paint all of that anew.</summary>
    public bool IsCalm { get; set; }

    // Its distance from the camera puts it in its place anew each time.
    protected override void OnLateStep()
    {
        speed = Math.Clamp(speed + (IsCalm ? -1 : 1) * Session.Clock.Delta / SecondsToCalm, 0, 1);
        time = (time + Session.Ornaments.Delta * speed) % Seconds;
        Node.X += Reach * MathF.Sin(time / Seconds * MathF.Tau);
    }
}
