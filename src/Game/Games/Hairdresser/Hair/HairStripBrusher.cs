namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Bends a strip where the brush is.</summary>
public sealed class HairStripBrusher : IHairStripRotator
{
    private const float BrushStrength = 16; // degrees for each unit of a stroke
    private const float RelaxSpeed = 8;
    private const float MaxRotationAngle = 30; // of one bone
    private const float MaxBend = 60; // of all together, or hair stands off like leaves
    private const float HeldFor = 0.1f; // seconds after the latest stroke

    private readonly float[] targetBend = new float[BonesHolder.Count];
    private readonly float[] currentBend = new float[BonesHolder.Count];
    private BonesHolder bonesHolder = null!;
    private float held;

    /// <summary>Off: it falls back when the brush leaves.</summary>
    public bool StaysBent { get; init; } = true;

    public void Initialize(BonesHolder bonesHolder) => this.bonesHolder = bonesHolder;

    /// <param name="along">Where the brush is, as a share of the strip from its root.</param>
    /// <param name="swipe">Its way in the world.</param>
    public void Brush(float along, Vector2 swipe)
    {
        held = HeldFor;
        var bone = bonesHolder.BoneAt(along);
        var others = targetBend.Sum() - targetBend[bone];
        var bend = Math.Clamp(targetBend[bone] + bonesHolder.TurnBy(swipe, along) * BrushStrength, -MaxRotationAngle, MaxRotationAngle);
        targetBend[bone] = Math.Clamp(bend, -MaxBend - others, MaxBend - others);
    }

    public ReadOnlySpan<float> GetBonesAngles()
    {
        if (!StaysBent && (held -= Time.Delta) <= 0)
            Array.Clear(targetBend);
        for (var i = 0; i < currentBend.Length; i++)
            currentBend[i] += (targetBend[i] - currentBend[i]) * MathF.Min(1, RelaxSpeed * Time.Delta);
        return currentBend;
    }
}
