namespace Zudadezadar.Gameplay.Baker;

/// <summary>The batter's surface, which turns with the whisk.</summary>
public sealed class WhiskAnimatableLayer : AnimatableLayer
{
    public float RotationSpeed { get; init; } = 90;

    protected override void OnStep()
    {
        if (IsAnimating)
            Node.Angle -= RotationSpeed * Time.Delta;
    }
}
