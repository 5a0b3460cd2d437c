/*
 * Puts attachments and skins on the figure of one skeleton renderer. The listed settings are
 * applied in order, at the start if AutoSet is on, or whenever SetInspectorAttachments is called.
 * Single attachments and skins can also be set from outside.
 */
namespace Zudadezadar;

/// <summary>Dresses a figure in pieces that can be changed later.</summary>
public sealed class SpineAttachmentsSetter : Component
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    /// <summary>As soon as the figure is there.</summary>
    public bool AutoSet { get; init; }

    public IReadOnlyList<SpineAttachmentSettings> SpineAttachmentSettings { get; init; } = [];

    public void SetInspectorAttachments()
    {
        foreach (var settings in SpineAttachmentSettings)
            SetAttachment(settings);
    }

    public void SetAttachment(SpineAttachmentSettings spineAttachmentSettings) => SkeletonAnimation.SetAttachment(spineAttachmentSettings);

    public void SetSkin(string skinName)
    {
        // An unknown name leaves the skin as it is and only logs a warning.
        if (SkeletonAnimation.Figure.FindSkin(skinName) is { } skin)
            SkeletonAnimation.Skeleton.SetSkin(skin);
        else
            ConsoleLogger.LogWarning($"Skin not found: {skinName}", this);
    }

    protected override void OnStarted()
    {
        if (AutoSet)
            SetInspectorAttachments();
    }
}
