namespace Zudadezadar.Gameplay.Police;

/// <summary>A lamp swings on its hook, as far to one side as to the other.</summary>
public sealed class SceneLightAnimation : IdleRotateAnimation
{
    public SceneLightAnimation() => (Angle, RotationDuration) = (5, 1.5f);

    public float Angle { get => RotationAngle / 2; init => RotationAngle = 2 * value; }

    protected override void OnCreated() => Node.Angle = -Angle;
}
