namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Lets the car's body rock under a weight, until two thirds of the time have passed.</summary>
public sealed class DressupCarShake : Component
{
    private const float MaxRotation = 10;
    private const float Duration = 0.5f;
    private const float OscillationFrequency = 4; // half swings
    private const float Dip = 0.12f;

    private Vector3 rest;
    private Tween tween;

    public void PutWeightOnRear() => StartShake(1);

    public void PutWeightOnFront() => StartShake(-1);

    public void PutWeightOnCenter() => StartShake(0);

    /// <param name="direction">1 for the rear, -1 for the front, 0 for both.</param>
    public void StartShake(float direction) => Motion.Of(Duration, Ease.Linear, t =>
    {
        var swing = Math.Clamp(1 - 1.5f * t, 0, 1) * MathF.Sin(OscillationFrequency * t * MathF.PI);
        Node.Angle = direction * swing * MaxRotation;
        Node.Position = rest - new Vector3(0, Dip * swing, 0); // the springs give way wherever it lands
    }, Node).Play(ref tween);

    protected override void OnCreated() => rest = Node.Position;
}
