namespace Utility;

/// <summary>Lets a body fall faster or slower than the others; switched off, it does not fall at all.</summary>
public sealed class CustomGravity : Component
{
    private Body? rb;

    public float GravityScale { get; set; } = 1;

    protected override void OnEnabled()
    {
        rb = Node.GetOrAdd<Body>();
        rb.HasGravity = false;
    }

    protected override void OnFixedStep() => rb!.Accelerate(new(0, Physics.Gravity * GravityScale));
}
