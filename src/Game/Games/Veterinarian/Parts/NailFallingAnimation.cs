
namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The tip of a nail: up, then down, turning, and gone.</summary>
public sealed class NailFallingAnimation : Component
{
    private const float GravityEnableDelay = 0.2f;
    private const float LifeTime = 2;

    private Vector2 velocity;
    private float age = -1;

    public void PlayAnimation()
    {
        velocity = new(Session.Random.Range(-2f, 2), Session.Random.Range(2f, 4));
        age = 0;
    }

    protected override void OnStep()
    {
        if (age < 0)
            return;
        age += Time.Delta;
        if (age > GravityEnableDelay)
            velocity.Y += Physics.Gravity * Time.Delta;
        Node.WorldPosition += (velocity * Time.Delta).WithZ(0);
        Node.Angle -= velocity.X * 240 * Time.Delta;
        Get<SpriteRenderer>()!.Alpha = Math.Clamp(2 * (1 - age / LifeTime), 0, 1);
        if (age > GravityEnableDelay + LifeTime)
            Node.Active = false;
    }
}
