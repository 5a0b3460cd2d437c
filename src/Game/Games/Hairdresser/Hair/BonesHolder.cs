namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// The bones of a strip, from its root. The first one's angle is the strip's direction, in degrees clockwise from the right; each of
/// the others adds to it.
/// </summary>
public sealed class BonesHolder
{
    public const int Count = 4;

    private const float CurlSpeed = 4;

    private float left = 1; // share of its shape after a cut

    /// <summary>As they are turned now.</summary>
    public float[] Bones { get; } = new float[Count];

    /// <summary>As they lie when nothing moves them.</summary>
    public float[] DefaultRotations { get; } = new float[Count];

    /// <summary>How thick the strip is.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>With less weight on it, a strip soon takes all of its shape again.</summary>
    /// <param name="share">Of its length, that is left.</param>
    public void CutOff(float share) => left *= share;

    public void Curl(float seconds) => left += (1 - left) * MathF.Min(1, CurlSpeed * seconds);

    /// <param name="along">Share of the strip, from its root.</param>
    public int BoneAt(float along) => Math.Min((int)(along * left * Count), Count - 1);

    /// <summary>It changes from the middle of one bone to that of the next, so that nothing breaks.</summary>
    /// <param name="along">Share of the strip, from its root.</param>
    public float DirectionAt(float along)
    {
        var place = Math.Clamp(along * left * Count - 0.5f, 0, Count - 1);
        var direction = Bones[0];
        for (var i = 1; i < Count; i++)
            direction += Bones[i] * Math.Clamp(place - i + 1, 0, 1);
        return direction;
    }

    /// <returns>How far a pull in the world turns the strip there: nothing if it goes along with it.</returns>
    public float TurnBy(Vector2 pull, float along)
    {
        var (sin, cos) = MathF.SinCos(DirectionAt(along) * Maths.DegreesToRadians);
        return -cos * pull.Y - sin * pull.X;
    }
}
