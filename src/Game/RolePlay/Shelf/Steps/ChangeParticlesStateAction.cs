namespace Zudadezadar.Gameplay.Shared;

public enum ParticlesState
{
    StopParticles = 0,
    PlayParticles = 1,
}

/// <summary>Begins or ends effects that stand in the scene. Those in the air fly on.</summary>
public sealed class ChangeParticlesStateAction : ActionBase
{
    public required ParticlesState ParticlesState { get; init; }

    public required IReadOnlyList<ParticlesPlayer> Particles { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var player in Particles)
        {
            if (ParticlesState == ParticlesState.PlayParticles)
                player.Play();
            else
                player.Stop();
        }
        ActionCompleted();
    }
}
