/*
 * Gives all listed figures the same alpha without a fade, held between 0 and 1 so that 1.5 becomes
 * 1, and completes at once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same at once.</summary>
public sealed class SpineSetAlphaAction : ActionBase
{
    public required IReadOnlyList<SkeletonRenderer> SkeletonAnimations { get; init; }

    public float AlphaToSet { get; init; } = 1;

    public override void StartAction()
    {
        base.StartAction();
        foreach (var figure in SkeletonAnimations)
            figure.Alpha = Math.Clamp(AlphaToSet, 0, 1);
        ActionCompleted();
    }
}
