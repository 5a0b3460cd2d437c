namespace Zudadezadar.Gameplay.Shared;

/// <summary>Small children tap. With the tool beside it, a tap soaks what is under the finger as if the stream had stayed there for a moment.</summary>
public sealed class RinsesByTap : Component
{
    private const float SoaksFor = 0.5f;
    private const float Reach = 1.2f;

    public required IReadOnlyList<DetectParticleToolTarget> Targets { get; init; }

    protected override void OnCreated() => Get<DraggableObject>()!.OnTapped += Soak;

    private void Soak(Vector2 finger)
    {
        foreach (var target in Targets)
        {
            if (!target.IsCompleted && target.Node.ActiveInTree && Vector2.Distance(finger, target.Node.WorldPosition.XY()) < Reach)
                target.ParticleCollisionDetector.Soak(SoaksFor);
        }
    }
}
