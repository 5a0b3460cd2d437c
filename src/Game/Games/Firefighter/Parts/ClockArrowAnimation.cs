namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The hand on the wall goes on by a second each second.</summary>
public sealed class ClockArrowAnimation : Component
{
    private const float DegreesPerSecond = 6;

    protected override void OnStep() => Node.Angle = -DegreesPerSecond * (int)(Time.Now % 60);
}
