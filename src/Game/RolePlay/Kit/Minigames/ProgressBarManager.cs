namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows the bar while there is something to tell, and lets it follow.</summary>
public sealed class ProgressBarManager : Component
{
    public required IProgressBarInfoProvider InfoProvider { get; init; }

    /// <summary>There as soon as the scene is awake, so that its pictures don't come late.</summary>
    public ProgressBar? SpawnedProgressBar { get; private set; }

    /// <param name="scene">Framed as a place, or there is no canvas for the bar.</param>
    public static ProgressBarManager Add(Node scene, IProgressBarInfoProvider infoProvider) =>
        scene.Add("ProgressBarManager").Add(new ProgressBarManager { InfoProvider = infoProvider });

    protected override void OnCreated()
    {
        if (!new ProgressBarSpawner(ProgressBar.Add).TrySpawnProgressBar(out var bar, this))
            return;
        SpawnedProgressBar = bar;
        InfoProvider.OnProgressUpdated += bar.SetProgress;
        InfoProvider.OnMinigameWorkingStateChanged += Show;
        if (InfoProvider.IsStarted())
            Show(true);
    }

    private void Show(bool isWorking)
    {
        if (isWorking)
            SpawnedProgressBar!.Appear();
        else
            SpawnedProgressBar!.Hide();
    }
}
