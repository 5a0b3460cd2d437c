namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Lets the car's body rock under a weight, until two thirds of the time have passed.</summary>
public sealed class DressupCarShake : Component
{
    private const float MaxRotation = 10;
    private const float Duration = 0.5f;
    private const float Swings = 4; // half ones
    private const float Dip = 0.12f;

    private Vector3 rest;
    private Tween tween;

    public void PutWeight(WeightDistribution where)
    {
        var direction = where switch { WeightDistribution.Rear => 1, WeightDistribution.Front => -1, _ => 0 };
        Motion.Of(Duration, Ease.Linear, t =>
        {
            var swing = Math.Clamp(1 - 1.5f * t, 0, 1) * MathF.Sin(Swings * t * MathF.PI);
            Node.Angle = direction * swing * MaxRotation;
            Node.Position = rest - new Vector3(0, Dip * swing, 0); // the springs give way wherever it lands
        }, Node).Play(ref tween);
    }

    protected override void OnCreated() => rest = Node.Position;
}
