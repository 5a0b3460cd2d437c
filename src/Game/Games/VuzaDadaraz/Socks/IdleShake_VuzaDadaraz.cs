namespace Activities.VuzaDadaraz;

/// <summary>"Take me": a thing wobbles while it waits. Two at a time, then all rest: a picture in which much moves is dear.</summary>
public sealed class IdleShake_VuzaDadaraz : Component
{
    private const int AtOnce = 2;
    private const float TurnSeconds = 5;
    private const float RestShare = 0.5f;
    private const float RandomnessSeedModifier = 1000;

    private float time;
    private float rotSeed;
    private float scaleSeed;
    private bool isAtRest = true;

    /// <summary>In degrees.</summary>
    public float RotationAmplitude { get; init; } = 5;

    public float RotationSpeed { get; init; } = 2;

    public float ScaleAmplitude { get; init; } = 0.05f;

    public float ScaleSpeed { get; init; } = 1.5f;

    /// <summary>From 0, an even swing, to 1.</summary>
    public float Randomness { get; init; } = 0.3f;

    public float RandomSpeed { get; init; } = 0.8f;

    /// <summary>Its place among all that lie there.</summary>
    public (int Place, int Count) Turn { get; set; } = (0, AtOnce);

    public bool IsPaused { get; private set; }

    public void Pause() => IsPaused = true;

    public void Unpause() => IsPaused = false;

    public void StopAndReset()
    {
        Pause();
        Rest();
    }

    protected override void OnCreated()
    {
        rotSeed = Session.Random.Range(0, RandomnessSeedModifier);
        scaleSeed = Session.Random.Range(0, RandomnessSeedModifier);
    }

    protected override void OnStep()
    {
        time += Session.Ornaments.Delta; // also while it is paused, or soon all would move at once
        if (IsPaused)
            return;
        var turns = time / TurnSeconds;
        var begun = turns % 1 / (1 - RestShare);
        var groups = (Turn.Count + AtOnce - 1) / AtOnce;
        if (begun < 1 && (int)turns % groups == Turn.Place / AtOnce)
            Shake(MathF.Sin(begun * MathF.PI));
        else if (!isAtRest)
            Rest();
    }

    private void Shake(float strength)
    {
        isAtRest = false;
        Node.Angle = RotationAmplitude * strength * Swing(RotationSpeed, rotSeed);
        Node.Scale = new(1 + ScaleAmplitude * strength * Swing(ScaleSpeed, scaleSeed));
    }

    private void Rest()
    {
        isAtRest = true;
        Node.Angle = 0;
        Node.Scale = Vector3.One;
    }

    private float Swing(float speed, float seed) =>
        Maths.Lerp(MathF.Sin(time * speed), 2 * Noise.At(seed, time * RandomSpeed) - 1, Math.Clamp(Randomness, 0, 1));
}
