/*
 * Starts one list of particle players when the thing is taken and stops another when it is let go.
 * A player that is only in the first list is not stopped here.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class DraggableObjectParticlesPlayer : DraggableObjectEventsListenerBase
{
    public IReadOnlyList<ParticlesPlayer> OnDragStartedParticlesToStart { get; init; } = [];

    /// <summary>What is in the air already flies on.</summary>
    public IReadOnlyList<ParticlesPlayer> OnDragEndedParticlesToStop { get; init; } = [];

    protected override void OnDragStarted()
    {
        foreach (var player in OnDragStartedParticlesToStart)
            player.Play();
    }

    protected override void OnDragEnded()
    {
        foreach (var player in OnDragEndedParticlesToStop)
            player.Stop();
    }
}
