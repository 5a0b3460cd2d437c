namespace Activities.VuzaDadaraz;

/// <summary>"Take me": a thing wobbles while it waits.</summary>
public sealed class IdleShake_VuzaDadaraz : Component
{
    private const float RandomnessSeedModifier = 1000;

    private float time;
    private float rotSeed;
    private float scaleSeed;

    /// <summary>In degrees.</summary>
    public float RotationAmplitude { get; init; } = 5;

    public float RotationSpeed { get; init; } = 2;

    public float ScaleAmplitude { get; init; } = 0.05f;

    public float ScaleSpeed { get; init; } = 1.5f;

    /// <summary>From 0, an even swing, to 1.</summary>
    public float Randomness { get; init; } = 0.3f;

    public float RandomSpeed { get; init; } = 0.8f;

    public bool IsPaused { get; private set; }

    public void Pause() => IsPaused = true;

    public void Unpause() => IsPaused = false;

    public void StopAndReset()
    {
        Pause();
        Node.Angle = 0;
        Node.Scale = Vector3.One;
    }

    protected override void OnCreated()
    {
        rotSeed = Session.Random.Range(0, RandomnessSeedModifier);
        scaleSeed = Session.Random.Range(0, RandomnessSeedModifier);
    }

    protected override void OnStep()
    {
        if (IsPaused)
            return;
        time += Session.Ornaments.Delta;
        Node.Angle = RotationAmplitude * Swing(RotationSpeed, rotSeed);
        Node.Scale = new(1 + ScaleAmplitude * Swing(ScaleSpeed, scaleSeed));
    }

    private float Swing(float speed, float seed) =>
        Maths.Lerp(MathF.Sin(time * speed), 2 * Noise.At(seed, time * RandomSpeed) - 1, Math.Clamp(Randomness, 0, 1));
}
