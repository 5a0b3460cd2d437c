namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The tip of a nail: up, then down with a twist to one side, turning, and gone.</summary>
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
        var wasRising = age <= GravityEnableDelay;
        age += Time.Delta;
        if (age > GravityEnableDelay)
            velocity += new Vector2(wasRising ? Session.Random.Range(-1.5f, 1.5f) : 0, Physics.Gravity * Time.Delta);
        Node.WorldPosition += (velocity * Time.Delta).WithZ(0);
        Node.Angle -= velocity.X * 240 * Time.Delta;
        Get<SpriteRenderer>()!.Alpha = Math.Clamp(2 * (1 - age / LifeTime), 0, 1);
        if (age > GravityEnableDelay + LifeTime)
            Node.Active = false;
    }
}
