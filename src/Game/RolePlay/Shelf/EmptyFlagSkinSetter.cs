/*
 * Puts the empty attachment on the figure after the flags are loaded, if each flag object is
 * switched off.
 */
namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Takes the flag off a figure's pole if none of them was chosen.</summary>
public sealed class EmptyFlagSkinSetter : RestoredPartsHelperBase
{
    public required DataTransferApplyGameObjectStatesAction LoadFlagAction { get; init; }

    public required SpineAttachmentsSetter SpineAttachmentsSetter { get; init; }

    public required SpineAttachmentSettings EmptySpineAttachmentSettings { get; init; }

    protected override DataTransferApplyGameObjectStatesAction LoadAction => LoadFlagAction;

    protected override void PartsLoaded()
    {
        // All is true for an empty list too, so without any flag objects the empty attachment is
        // set as well.
        if (LoadFlagAction.GameObjects.All(static flag => !flag.Active))
            SpineAttachmentsSetter.SetAttachment(EmptySpineAttachmentSettings);
    }
}
