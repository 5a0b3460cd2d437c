namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A rocket comes down from beyond the screen, stretched with speed, gets flat on the ground, and hops once.</summary>
public sealed class RocketLandingAnimation : PlayerAnimationFunctionality
{
    private const float LandingDuration = 1.4f;
    private const float OvershootDistance = 0.6f;
    private const float StretchY = 1.2f;
    private const float SquashY = 0.6f;
    private const float SquashDuration = 0.12f;
    private const float RecoverDuration = 0.18f;
    private const float HoverHeight = 0.4f;
    private const float HoverDuration = 0.2f;
    private const float FallHeight = 12;

    private readonly Node rocket;
    private readonly Vector3 size;
    private readonly Vector3 landingPoint;

    /// <param name="rocket">It stands where it shall land.</param>
    public RocketLandingAnimation(Node rocket) => (this.rocket, size, landingPoint) = (rocket, rocket.Scale, rocket.Position);

    /// <summary>It has landed.</summary>
    public override void StopAnimation()
    {
        base.StopAnimation();
        (rocket.Scale, rocket.Position) = (size, landingPoint);
    }

    protected override Motion MakeMotion()
    {
        rocket.Position = landingPoint + new Vector3(0, FallHeight, 0);
        rocket.Scale = size * new Vector3(1, StretchY, 1);
        AudioController.TryPlaySound(SoundClip.Find("sounds/Astronaut/Landing"));
        return Motion.Sequence(
            rocket.MoveYTo(landingPoint.Y - OvershootDistance, LandingDuration, Ease.InQuad),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Clouds, rocket.WorldPosition)),
            rocket.ScaleTo(size * new Vector3(1.15f, SquashY, 1), SquashDuration, Ease.OutQuad),
            rocket.MoveYTo(landingPoint.Y + HoverHeight, HoverDuration, Ease.OutQuad),
            Motion.Together(rocket.MoveYTo(landingPoint.Y, HoverDuration, Ease.InQuad), rocket.ScaleTo(size, RecoverDuration, Ease.OutBack)));
    }

    /// <summary>To both sides of a rocket that comes or goes.</summary>
    public static ParticleTemplate Clouds => new(Effects.Dust.Effect with
    {
        Burst = 26,
        Life = (0.8f, 1.8f),
        Speed = (2, 7),
        Direction = (-8, 188),
        Drag = 2.5f,
        Size = (0.7f, 1.5f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.8f)),
    });
}
