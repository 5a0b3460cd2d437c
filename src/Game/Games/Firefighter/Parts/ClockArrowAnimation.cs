namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The hand on the wall shows the seconds of the day.</summary>
public sealed class ClockArrowAnimation : Component
{
    private const float DegreesPerSecond = 6;

    protected override void OnStep() => Node.Angle = -DegreesPerSecond * Session.Clock.Calendar().Second;
}
