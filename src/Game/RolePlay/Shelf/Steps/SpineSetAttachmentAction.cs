/*
 * Passes each entry to the attachments setter in list order and completes in the same call, so the
 * pieces are exchanged before the next step begins.
 */
namespace Zudadezadar.Gameplay.Shared;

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
