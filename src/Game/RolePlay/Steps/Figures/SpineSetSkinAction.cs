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

/// <summary>Lets a figure wear more.</summary>
public sealed class SpineAddSkinAction : ActionBase
{
    /// <summary>One that doesn't begin by itself.</summary>
    public required SpineSkinAdder SkinAdder { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SkinAdder.SetSkins();
        ActionCompleted();
    }
}

/// <summary>Exchanges single pieces of a figure.</summary>
public sealed class SpineSetAttachmentAction : ActionBase
{
    public required SpineAttachmentsSetter SpineAttachmentsSetter { get; init; }

    public required IReadOnlyList<SpineAttachmentSettings> SpineAttachmentSettings { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var settings in SpineAttachmentSettings)
            SpineAttachmentsSetter.SetAttachment(settings);
        ActionCompleted();
    }
}
