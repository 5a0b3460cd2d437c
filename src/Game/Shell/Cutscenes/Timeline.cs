namespace Cutscenes;

/// <summary>A film: movements and calls at their times, built from <see cref="Motion.Sequence"/> and its kind.</summary>
public sealed record Timeline(string Name, Motion Motion)
{
    public float Length => Motion.Length;
}
