/*
 * Turns the hits of the minigame into progress for a bar. Add hangs the provider on the game's
 * object and then builds the bar from it. The start of the minigame sets the progress to 0, and
 * Count raises it from there, hit by hit, until the goal is reached.
 */
namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>For each hit something flies into the bar, which moves when it arrives.</summary>
public sealed class HittingProgressBarInfoProvider : ProgressBarInfoProviderBase<HittingMinigameManager>
{
    private ProgressBarManager? progressBarManager;

    /// <summary>Left out, the bar moves at once.</summary>
    public ObjectToProgressBarAnimator? ObjectToProgressBarAnimator { get; init; }

    /// <summary>With its bar.</summary>
    /// <param name="energy">What flies into it.</param>
    public static void Add(Node scene, HittingMinigameManager game, Sprite energy)
    {
        var provider = game.Node.Add(new HittingProgressBarInfoProvider { MinigameManager = game, ObjectToProgressBarAnimator = new() { ObjectPrefab = energy } });
        provider.progressBarManager = ProgressBarManager.Add(scene, provider);
        scene.Add(new LaterPictures { Sprites = [energy] });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MinigameManager.OnObjectHit += Count;
    }

    protected override void HandleMinigameStarted()
    {
        base.HandleMinigameStarted();
        ProgressUpdated(0);
    }

    private void Count(ObjectToHit thing)
    {
        // Hits past the goal are dropped: with 5 to hit, the fifth gives 1, but a sixth would give
        // 1.2.
        if (MinigameManager.DetectedHitsAmount > MinigameManager.TimesToHit)
            return;
        // Worked out now and not on arrival, so energy sent by hit 3 of 5 brings 0.6 even if a
        // fourth falls meanwhile.
        var progress = MinigameManager.DetectedHitsAmount / (float)MinigameManager.TimesToHit;
        if (ObjectToProgressBarAnimator is { } animator && progressBarManager?.SpawnedProgressBar is { } bar)
            animator.SpawnEnergy(ChildsTurnAction.Middle(thing.Node), bar.Star, () => ProgressUpdated(progress));
        else
            ProgressUpdated(progress);
    }
}
