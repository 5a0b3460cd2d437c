/*
 * Keeps a menu button's name, avatar sprite and face in step with the selected profile. While
 * enabled it listens to ProfileDataController's selection event, whose handler UpdateButtonInfo
 * refreshes all three; OnEnabled itself only subscribes and does not call it.
 */
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>Shows in the menu who plays.</summary>
public sealed class YourChildButton : AnimatableButton
{
    public required Label NameText { get; init; }

    public required UiImage AvatarImage { get; init; }

    public required FurlessFace FurlessFace { get; init; }

    public required AvatarDataset AvatarDataset { get; init; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ProfileDataController.OnCurrentSelectedProfileChanged += UpdateButtonInfo;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ProfileDataController.OnCurrentSelectedProfileChanged -= UpdateButtonInfo;
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        needs.Add(AvatarDataset.GetAvatarSprite(ProfileDataController.CurrentSelectedProfile.AvatarType));
    }

    public void UpdateButtonInfo(ProfileData? profile)
    {
        if (profile == null)
        {
            Log.Error("ChildData is null, cannot update button info");
            return;
        }
        NameText.ShowName(profile.Name);
        AvatarImage.Sprite = AvatarDataset.GetAvatarSprite(profile.AvatarType);
        FurlessFace.Show(profile);
        // Has to follow Show, as it only narrows what that left: a face that is off stays off, and
        // one that is on goes off while the profile has the default name.
        FurlessFace.Face.Active &= profile.Name != ProfileData.DEFAULT_NAME;
    }
}
