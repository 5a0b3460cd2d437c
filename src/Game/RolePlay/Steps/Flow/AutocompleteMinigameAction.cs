namespace Zudadezadar.Gameplay.Shared;

/// <summary>For those who skip a small game: the scene looks as if it had been played.</summary>
public sealed class AutocompleteMinigameAction : ActionBase
{
    public required MinigameManagerBase MinigameManager { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        MinigameManager.AutocompleteMinigame();
        ActionCompleted();
    }
}
