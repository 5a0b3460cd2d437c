namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// Comes after all other rotators, and follows them softly. Each bone has a spring of its own, so the tip lags behind and swings on
/// when the head has stopped.
/// </summary>
public sealed class HairStripPhysics : IHairStripRotator
{
    private const float MostSpeed = 900; // degrees a second
    private const float MostMovement = 1; // in one step: further, the whole scene has been put elsewhere

    private readonly Node movementSource;
    private readonly HairStripPoseController poses;
    private readonly float phase;
    private readonly float[] rotations = new float[BonesHolder.Count];
    private readonly float[] speeds = new float[BonesHolder.Count];
    private readonly float[] angles = new float[BonesHolder.Count];
    private BonesHolder bonesHolder = null!;
    private HairPhysicsSettings settings = new();
    private Vector3? latestPlace;
    private Vector2 latestMove;

    /// <param name="movementSource">Grows on the head.</param>
    public HairStripPhysics(Node movementSource, HairStripPoseController poses) =>
        (this.movementSource, this.poses, phase) = (movementSource, poses, movementSource.Session.Random.Range(0, MathF.Tau));

    public void SetSettings(HairPhysicsSettings settings) => this.settings = settings;

    public void Initialize(BonesHolder bonesHolder)
    {
        this.bonesHolder = bonesHolder;
        bonesHolder.Bones.CopyTo(rotations, 0);
        Array.Clear(speeds);
        latestPlace = null;
    }

    /// <summary>Wind, a brush or a shake.</summary>
    /// <param name="force">Its direction and strength in the world.</param>
    public void Push(Vector2 force)
    {
        for (var i = 0; i < speeds.Length; i++)
        {
            var turn = bonesHolder.TurnBy(force, (i + 0.5f) / speeds.Length);
            speeds[i] = Math.Clamp(speeds[i] + turn * (i + 1) / speeds.Length, -MostSpeed, MostSpeed);
        }
    }

    public ReadOnlySpan<float> GetBonesAngles()
    {
        StayBehind();
        var wet = poses[HairPose.Wet];
        var stiffness = MathF.Tau * Maths.Lerp(settings.SpringFrequency, HairPhysicsSettings.Wet.SpringFrequency, wet);
        var damping = 2 * stiffness * Maths.Lerp(settings.DampingRatio, HairPhysicsSettings.Wet.DampingRatio, wet);
        var sway = Maths.Lerp(settings.Sway, HairPhysicsSettings.Wet.Sway, wet);
        for (var i = 0; i < rotations.Length; i++)
        {
            var wanted = bonesHolder.Bones[i] + (i == 0 ? 0 : sway * MathF.Sin(Time.Sway * 1.6f + phase + i));
            speeds[i] += ((wanted - rotations[i]) * stiffness * stiffness - speeds[i] * damping) * Time.Delta;
            rotations[i] += speeds[i] * Time.Delta;
            angles[i] = rotations[i] - bonesHolder.Bones[i];
        }
        return angles;
    }

    // When the head moves.
    private void StayBehind()
    {
        var place = movementSource.WorldPosition;
        var move = (place - (latestPlace ?? place)).XY();
        if (move.Length() > MostMovement)
            move = default;
        Push((latestMove - move) * settings.MovementMultiplier);
        (latestPlace, latestMove) = (place, move);
    }
}
