namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a <see cref="ProgressBar"/> shows.</summary>
public interface IProgressBarInfoProvider
{
    /// <summary>True: it has begun. False: it is over.</summary>
    event Action<bool>? OnMinigameWorkingStateChanged;

    /// <summary>The finished share.</summary>
    event Action<float>? OnProgressUpdated;

    bool IsStarted();
}
