namespace Utility;

/// <summary>How far and how fast something drifts. Each object draws its own values.</summary>
public sealed record FloatSettings
{
    public float MinAmplitude { get; init; } = 0.1f;
    public float MaxAmplitude { get; init; } = 0.2f;
    public float MinSpeed { get; init; } = 0.01f;
    public float MaxSpeed { get; init; } = 0.1f;
    public bool FloatXAxis { get; init; } = true;
    public bool FloatYAxis { get; init; } = true;

    public float GenerateAmplitude() => Draw(MinAmplitude, MaxAmplitude);

    public float GenerateSpeed() => Draw(MinSpeed, MaxSpeed);

    private static float Draw(float min, float max) => min == max ? min : Session.Current.Random.Range(min, max);
}

/// <summary>Lets an idle object drift gently about its place.</summary>
public class FloatingObject : Component
{
    private const float NoiseRowX = 100;
    private const float NoiseRowY = 200;

    private Vector3 initLocalPos;
    private float currentDelay;
    private float amplitude;
    private float speed;
    private float time;

    /// <summary>Off: it stays where the drift has taken it.</summary>
    public bool IsFloating { get; set; } = true;

    public FloatSettings FloatSettings { get; init; } = new();

    public float InitDelay { get; init; }

    /// <summary>It only pleases the eye, and rests where the computer is slow or nobody plays.</summary>
    public bool IsOrnament { get; init; }

    /// <summary>Makes the place where it is now the one it drifts about.</summary>
    public void BeginFloating()
    {
        initLocalPos = Node.Position;
        amplitude = FloatSettings.GenerateAmplitude();
        speed = FloatSettings.GenerateSpeed();
        time = Time.Sway * speed;
        IsEnabled = true;
    }

    protected override void OnCreated()
    {
        if (FloatSettings.FloatXAxis || FloatSettings.FloatYAxis)
            return;
        Log.Info("FloatingObject: Both X and Y axes are disabled for floating. Disabling the component...");
        IsEnabled = false;
    }

    protected override void OnStarted() => BeginFloating();

    protected override void OnStep()
    {
        if (!IsFloating)
            return;
        if (currentDelay < InitDelay)
        {
            currentDelay += Time.Delta;
            return;
        }
        time += (IsOrnament ? Session.Ornaments.Delta : Time.Delta) * speed;
        var place = initLocalPos;
        if (FloatSettings.FloatXAxis)
            place.X += (2 * Noise.At(time, NoiseRowX) - 1) * amplitude;
        if (FloatSettings.FloatYAxis)
            place.Y += (2 * Noise.At(time, NoiseRowY) - 1) * amplitude;
        Node.Position = place;
    }
}
