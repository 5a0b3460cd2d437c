using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>Shows in the menu who plays.</summary>
public sealed class YourChildButton : AnimatableButton
{
    private const float WIDTH_MAX = 350;
    private const float FONT_SIZE_SCALE_FACTOR = 1.2f;

    private float initWidth;
    private float maxSize;

    /// <summary>Grows with long names.</summary>
    public required UiRect NameBackgroundRect { get; init; }

    public required Label NameText { get; init; }

    public required UiImage AvatarImage { get; init; }

    public required AvatarDataset AvatarDataset { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        initWidth = NameBackgroundRect.Size.X;
        maxSize = NameText.Size;
    }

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
        NameBackgroundRect.SetSize(initWidth, NameBackgroundRect.Size.Y); // how far this name shrinks, not the last one
        NameText.Text = profile.Name;
        if (NameText.ShownSize < maxSize)
            NameBackgroundRect.SetSize(MathF.Min(initWidth * (1 + FONT_SIZE_SCALE_FACTOR * (1 - NameText.ShownSize / maxSize)), WIDTH_MAX), NameBackgroundRect.Size.Y);
        AvatarImage.Sprite = AvatarDataset.GetAvatarSprite(profile.AvatarType);
    }
}
