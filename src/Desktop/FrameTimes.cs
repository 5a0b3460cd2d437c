namespace Wumbles.Desktop;

/// <summary>What one turn of the window's loop took, in milliseconds.</summary>
/// <param name="Steps">Steps of the game in this turn.</param>
/// <param name="IsDrawn">False if nothing had changed.</param>
public readonly record struct FrameTimes(int Steps, double StepMs, double DrawMs, bool IsDrawn);
