namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Brings a strip into a pose, stroke by stroke. Its bones come one after the other, and the last bit by itself.</summary>
public sealed class HairStripToTargetBrusher(HairStripPoseController poses) : IHairStripRotator
{
    private const float BrushStrength = 0.45f; // of the way, for each unit of a stroke
    private const float AutoSnapSpeed = 2; // of the way in a second
    private const float SecondsApart = 0.1f;

    private readonly float[] angles = new float[BonesHolder.Count]; // by which each is still behind
    private BonesHolder bonesHolder = null!;
    private bool isBrushed;

    public HairPose TargetPose { get; private set; } = HairPose.Combed;

    /// <summary>A bone as near as this has been brushed enough.</summary>
    public float AutoSnapAngleTolerance { get; private set; } = 10;

    public void SetTargetPose(HairPose pose) => TargetPose = pose;

    public void SetAutoSnapAngleTolerance(float degrees) => AutoSnapAngleTolerance = degrees;

    public void Initialize(BonesHolder bonesHolder)
    {
        this.bonesHolder = bonesHolder;
        SyncAnglesToCurrentPose();
    }

    /// <summary>Whatever else has moved the strip, strokes begin from there.</summary>
    public void SyncAnglesToCurrentPose()
    {
        isBrushed = false;
        Array.Clear(angles);
    }

    /// <param name="swipe">In any direction: small hands brush upwards, too.</param>
    public void Brush(Vector2 swipe)
    {
        if (swipe == default)
            return;
        isBrushed = true;
        Move(swipe.Length() * BrushStrength);
    }

    public bool IsBrushedToTarget() => IsWithin(AutoSnapAngleTolerance);

    public ReadOnlySpan<float> GetBonesAngles()
    {
        if (isBrushed && IsBrushedToTarget())
        {
            Move(AutoSnapSpeed * Time.Delta);
            isBrushed = !IsWithin(0); // then water and warm air may have it
        }
        for (var i = 0; i < angles.Length; i++)
            angles[i] -= angles[i] * MathF.Min(1, Time.Delta / (SecondsApart * i)); // the first one at once
        return angles;
    }

    private bool IsWithin(float tolerance)
    {
        for (var i = 0; i < BonesHolder.Count; i++)
        {
            if (MathF.Abs(poses.AngleTo(TargetPose, i)) > tolerance)
                return false;
        }
        return true;
    }

    private void Move(float share)
    {
        for (var i = 0; i < angles.Length; i++)
            angles[i] += bonesHolder.DefaultRotations[i];
        poses.Approach(TargetPose, share);
        for (var i = 0; i < angles.Length; i++)
            angles[i] -= bonesHolder.DefaultRotations[i];
    }
}
