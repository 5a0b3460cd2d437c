using System.Numerics;

namespace Wumbles.Engine;

/// <summary>How far each joint is from rest, and which slots are seen.</summary>
internal sealed class Pose(int bones, int slots)
{
    public readonly float[] Angles = new float[bones];
    public readonly Vector2[] Moves = new Vector2[bones];
    public readonly Vector2[] Scales = new Vector2[bones];
    public readonly bool[] Shown = new bool[slots];

    public void Rest(Figure figure)
    {
        Array.Clear(Angles);
        Array.Clear(Moves);
        Array.Fill(Scales, Vector2.One);
        for (var i = 0; i < Shown.Length; i++)
            Shown[i] = !figure.Slots[i].IsHidden;
    }

    public void CopyFrom(Pose other)
    {
        other.Angles.CopyTo(Angles, 0);
        other.Moves.CopyTo(Moves, 0);
        other.Scales.CopyTo(Scales, 0);
        other.Shown.CopyTo(Shown, 0);
    }

    /// <summary>Goes from another pose to this one. What is seen switches halfway, so that there is never a second mouth.</summary>
    public void BlendFrom(Pose other, float share)
    {
        for (var i = 0; i < Angles.Length; i++)
        {
            Angles[i] = Maths.Lerp(other.Angles[i], Angles[i], share);
            Moves[i] = Vector2.Lerp(other.Moves[i], Moves[i], share);
            Scales[i] = Vector2.Lerp(other.Scales[i], Scales[i], share);
        }
        if (share < 0.5f)
            other.Shown.CopyTo(Shown, 0);
    }
}
