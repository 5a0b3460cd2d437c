using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Makes a place's bar, once.</summary>
/// <param name="progressBarPrefab">Builds it on the part of the canvas that it is given.</param>
public sealed class ProgressBarSpawner(Func<Node, ProgressBar> progressBarPrefab)
{
    private ProgressBar? spawnedProgressBar;

    public static bool TryGetProgressBarParent([NotNullWhen(true)] out Node? parent) => (parent = UIBranchCanvas.SaveAreaContentParent) != null;

    public bool TrySpawnProgressBar([NotNullWhen(true)] out ProgressBar? progressBar, Component requester)
    {
        if (spawnedProgressBar == null && TryGetProgressBarParent(out var parent))
            spawnedProgressBar = progressBarPrefab(parent);
        else if (spawnedProgressBar == null)
            ConsoleLogger.LogWarning($"{requester.GetType().Name}: ProgressBar parent is not found!", requester);
        return (progressBar = spawnedProgressBar) != null;
    }
}
