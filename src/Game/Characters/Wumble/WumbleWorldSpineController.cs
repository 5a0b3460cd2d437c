/*
 * Plays a Wumble's reactions in the world and passes changes of its looks on to two optional
 * setters. The virtual methods each tie an occasion in a game to one mix, and a derived class
 * overrides them to react differently. One-off reactions run through PlayThenIdle, which leads
 * back to the idle loop. Requests for skins and attachments first ask IsAssigned, and end there
 * with a message if the setter is missing.
 */
namespace Wumbles.Characters;

/// <summary>A Wumble in the world. Games derive their own to react in another way.</summary>
public class WumbleWorldSpineController : WorldSpineAnimationsPlayer<WumbleSpineAnimationsMixType, WumbleSpineAnimationName>, ISpineAnimationsPlayer
{
    public WumbleWorldSpineSkinsSetter? SkinsSetter { get; init; }

    public WumbleWorldSpineAttachmentsSetter? AttachmentsSetter { get; init; }

    /// <summary>
    /// Also the state that the one-off reactions return to, so an override changes what follows
    /// them too.
    /// </summary>
    public virtual void PlayRandomIdleMixAnimation() => PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);

    public virtual void PlayRandomPositiveReaction() => PlayThenIdle(WumbleSpineAnimationsMixType.DanceMix);

    /// <summary>
    /// Picks from BadChoice, which means Disapprove01 or Shrug.
    /// </summary>
    public virtual void PlayRandomNegativeReaction() => PlayThenIdle(WumbleSpineAnimationsMixType.BadChoice);

    /// <summary>
    /// Loops with no way back to idle: whoever starts it must start something else when the
    /// dragging ends.
    /// </summary>
    public virtual void PlayRandomDraggingAnimation() => PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);

    public virtual void PlayRandomWinAnimation() => PlayThenIdle(WumbleSpineAnimationsMixType.HappyMix);

    public void SetSkin(WumbleSkins skin)
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't set skin"))
            SkinsSetter.SetSkin(skin);
    }

    public void AddSkinToCurrentSkin(string skinPath)
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't add skin to current skin"))
            SkinsSetter.AddSkinToCurrentSkin(skinPath);
    }

    public void HideEars()
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't hide ears"))
            SkinsSetter.HideEars();
    }

    /// <summary>
    /// Called without arguments, it passes an empty array on, so no skin is excluded.
    /// </summary>
    public void SetRandomUniqueSkin(params WumbleSkins[] excludedSkins)
    {
        if (IsAssigned(SkinsSetter, "Skins Setter isn't assigned. Can't set random unique skin"))
            SkinsSetter.SetRandomUniqueSkin(excludedSkins);
    }

    /// <inheritdoc cref="SpineAttachmentsSetterBase{TDataset, TGroupName}.SetAttachments(TGroupName, Sprite?, bool)"/>
    public void SetAttachments(WumbleAttachmentsGroupName groupName, Sprite? sprite = null, bool useSkinsCache = true)
    {
        if (IsAssigned(AttachmentsSetter, "Attachments Setter isn't assigned. Can't set attachments"))
            AttachmentsSetter.SetAttachments(groupName, sprite, useSkinsCache);
    }

    /// <inheritdoc cref="SpineAttachmentsSetterBase{TDataset, TGroupName}.SetAttachments(TGroupName, IReadOnlyList{Sprite?}, bool)"/>
    public void SetAttachments(WumbleAttachmentsGroupName groupName, IReadOnlyList<Sprite?> sprites, bool useSkinsCache = true)
    {
        if (IsAssigned(AttachmentsSetter, "Attachments Setter isn't assigned. Can't set attachments"))
            AttachmentsSetter.SetAttachments(groupName, sprites, useSkinsCache);
    }

    public void RemoveAttachments(WumbleAttachmentsGroupName groupName)
    {
        if (IsAssigned(AttachmentsSetter, "Attachments Setter isn't assigned. Can't remove attachments"))
            AttachmentsSetter.RemoveAttachments(groupName);
    }

    protected override EventSound? SoundOfEvent(string eventName) => WumbleAnimationsDataset.SoundOfEvent(eventName);

    /// <summary>
    /// The lambda calls the virtual method at the time the callback runs, so a derived class gets
    /// its own idle. A win, for example, plays one clip of HappyMix unlooped, then loops a clip of
    /// IdleStandingMix.
    /// </summary>
    private void PlayThenIdle(WumbleSpineAnimationsMixType mix) => PlayRandomAnimation(mix, loop: false, () => PlayRandomIdleMixAnimation());
}
