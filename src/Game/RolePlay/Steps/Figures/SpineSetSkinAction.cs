/*
 * Sets the skin SkinName on the renderer's skeleton and completes in the same call; nothing here
 * puts the former skin back.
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
        SkeletonAnimation.Skeleton.SetSkin(SkinName);
        ActionCompleted();
    }
}
