/*
 * Starting this action sets every listed pusher to allow pushing, then reports completion within
 * the same call, so it never spans a frame.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>From then on the wind takes leaves along.</summary>
public sealed class ActivateLeafsParticlesCollisionPusherAction : ActionBase
{
    public required IReadOnlyList<LeafParticleCollisionPusher> PushersToActivate { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var pusher in PushersToActivate)
            pusher.SetIsPushingAllowed();
        ActionCompleted();
    }
}
