/*
 * Gives user interface code one place to change a Wumble's skin, ears and attachments while the
 * base class plays its animations. Each request goes on to one of two optional setters, and only
 * after IsAssigned has confirmed it; without the setter the request is dropped with a message.
 */
namespace Wumbles.Characters;

/// <summary>A Wumble in a user interface.</summary>
public class WumbleUISpineController : UISpineAnimationsPlayer<WumbleSpineAnimationsMixType, WumbleSpineAnimationName>
{
    /// <summary>
    /// Can be set only while the controller is created, so a Wumble made without it can't change
    /// its skin or hide its ears through this class later.
    /// </summary>
    public WumbleUISpineSkinsSetter? SkinsSetter { get; init; }

    public WumbleUISpineAttachmentsSetter? AttachmentsSetter { get; init; }

    public void SetSkin(WumbleSkins skin)
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't set skin"))
            SkinsSetter.SetSkin(skin);
    }

    public void HideEars()
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't hide ears"))
            SkinsSetter.HideEars();
    }

    /// <inheritdoc cref="SpineAttachmentsSetterBase{TDataset, TGroupName}.SetAttachments(TGroupName, Sprite?, bool)"/>
    public void SetAttachments(WumbleAttachmentsGroupName groupName, Sprite? sprite = null, bool useSkinsCache = true)
    {
        if (IsAssigned(AttachmentsSetter, "Attachments Setter isn't assigned. Can't set attachments"))
            AttachmentsSetter.SetAttachments(groupName, sprite, useSkinsCache);
    }

    public void RemoveAttachments(WumbleAttachmentsGroupName groupName)
    {
        if (IsAssigned(AttachmentsSetter, "Attachments Setter isn't assigned. Can't remove attachments"))
            AttachmentsSetter.RemoveAttachments(groupName);
    }

    protected override EventSound? SoundOfEvent(string eventName) => WumbleAnimationsDataset.SoundOfEvent(eventName);
}
