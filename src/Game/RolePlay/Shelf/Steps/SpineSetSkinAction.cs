/*
 * Looks up a skin by name in the figure's data and sets it on the skeleton, then completes at
 * once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Dresses a figure anew.</summary>
public sealed class SpineSetSkinAction : ActionBase
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string SkinName { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        // An unknown name leaves the skin as it is.
        if (SkeletonAnimation.Figure.FindSkin(SkinName) is { } skin)
            SkeletonAnimation.Skeleton.SetSkin(skin);
        else
            ConsoleLogger.LogWarning($"Skin not found: {SkinName}", this);
        ActionCompleted();
    }
}
