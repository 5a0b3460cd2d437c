namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Trembles until it is stopped, and then stands as before. It adds to whatever else moves the object.</summary>
public sealed class IdleShakeAnimationFunctionality
{
    private readonly TweenHolder activeTween = new();
    private Node? shaken;
    private Vector3 offset;
    private float turned;

    /// <summary>In degrees.</summary>
    public float RotationShakeAmount { get; set; } = 2;

    /// <summary>Seconds from one side to the other.</summary>
    public float RotationShakeDuration { get; set; } = 0.1f;

    public Vector2 PositionShakeAmount { get; set; } = new(0.1f, 0.15f);

    public float PositionShakeDurationX { get; set; } = 0.2f;

    public float PositionShakeDurationY { get; set; } = 0.05f;

    /// <summary>By so much, up or down, each shake differs from the last one.</summary>
    public float ShakeRandomVariation { get; set; } = 0.2f;

    public bool IsPlaying => activeTween.ContainsTween();

    public void SetSettings(float rotationAmount, float rotationDuration, Vector2 positionAmount, float positionDurationX, float positionDurationY) =>
        (RotationShakeAmount, RotationShakeDuration, PositionShakeAmount, PositionShakeDurationX, PositionShakeDurationY) = (rotationAmount, rotationDuration, positionAmount, positionDurationX, positionDurationY);

    public void StartIdleAnimation(Node node)
    {
        StopIdleAnimation();
        shaken = node;
        var strength = 1 + node.Session.Random.Range(-ShakeRandomVariation, ShakeRandomVariation);
        var began = Time.Now;
        activeTween.SetTweenToHold(Motion.Of(1, Ease.Linear, _ =>
        {
            var seconds = (float)(Time.Now - began);
            MoveTo(
                new Vector3(PositionShakeAmount.X * Swing(seconds / PositionShakeDurationX), PositionShakeAmount.Y * Swing(seconds / PositionShakeDurationY), 0) * strength,
                RotationShakeAmount * strength * Swing(seconds / RotationShakeDuration));
        }, node).Loop());
    }

    public void StopIdleAnimation()
    {
        activeTween.StopTween();
        MoveTo(default, 0);
    }

    // From one side, -0.5, to the other.
    private static float Swing(float times) => -0.5f * MathF.Cos(times * MathF.PI);

    private void MoveTo(Vector3 place, float angle)
    {
        if (shaken == null)
            return;
        shaken.Position += place - offset;
        shaken.Angle += angle - turned;
        (offset, turned) = (place, angle);
    }
}
