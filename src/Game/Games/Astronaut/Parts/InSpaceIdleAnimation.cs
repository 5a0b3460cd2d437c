namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Floats about its place, and turns to and fro, each thing in its own time.</summary>
public sealed class InSpaceIdleAnimation : Component
{
    private Vector3? initialPosition;
    private Vector3 leftAt;
    private Vector3 phases;
    private bool isWorking;

    public float DriftAmplitude { get; init; } = 0.5f;

    /// <summary>Radians a second.</summary>
    public float DriftSpeed { get; init; } = 1;

    /// <summary>In degrees.</summary>
    public float RotationAmplitude { get; init; } = 10;

    /// <summary>Radians a second.</summary>
    public float RotationSpeed { get; init; } = 0.5f;

    /// <summary>Whoever has shown it may still put it elsewhere.</summary>
    public static void WaitFrameAndDo(Action? onComplete) => WaitAndDo.WaitNextFrame(onComplete);

    // It went off as it hung there, and begins anew at its place, unless somebody has given it another one meanwhile.
    protected override void OnEnabled()
    {
        if (initialPosition is { } place && Node.Position == leftAt)
            (Node.Position, Node.Angle) = (place, 0);
        WaitFrameAndDo(Begin);
    }

    protected override void OnDisabled() => (isWorking, leftAt) = (false, Node.Position);

    protected override void OnStep()
    {
        if (!isWorking)
            return;
        var time = Time.Sway;
        Node.Position = initialPosition!.Value + DriftAmplitude * new Vector3(MathF.Sin(time * DriftSpeed + phases.X), 0.7f * MathF.Sin(time * DriftSpeed * 1.2f + phases.Y), 0);
        Node.Angle = RotationAmplitude * MathF.Sin(time * RotationSpeed + phases.Z);
    }

    private void Begin()
    {
        if (!IsActiveAndEnabled || isWorking)
            return;
        (initialPosition, phases, isWorking) = (Node.Position, new(Phase(), Phase(), Phase()), true);

        float Phase() => Session.Random.Range(0, MathF.Tau);
    }
}
