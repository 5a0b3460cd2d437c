namespace Zudadezadar.Gameplay.Shared;

/// <summary>Bursts that go with a step.</summary>
public sealed class ActionEffectsPlayersHolder : ActionFunctionalityHolderBase
{
    public IReadOnlyList<ParticlesPlayer> OnActionStartedEffectsPlayers { get; init; } = [];

    public IReadOnlyList<ParticlesPlayer> OnActionCompletedEffectsPlayers { get; init; } = [];

    public override void PlayOnActionStarted() => Play(OnActionStartedEffectsPlayers);

    public override void PlayOnActionCompleted() => Play(OnActionCompletedEffectsPlayers);

    private static void Play(IReadOnlyList<ParticlesPlayer> players)
    {
        foreach (var player in players)
            player.Play();
    }
}
