using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>A child's face and name.</summary>
public sealed class ProfileButton : AnimatableButton
{
    private ProfileData? assignedData;

    public required UiImage ProfileImage { get; init; }

    public required Label ProfileName { get; init; }

    public required FurlessFace FurlessFace { get; init; }

    /// <summary>Says that a tap changes the child.</summary>
    public required Node PencilIcon { get; init; }

    /// <summary>Around the one who plays.</summary>
    public required Node Ring { get; init; }

    /// <summary>At the one who plays, where a tap chooses.</summary>
    public required Node Tick { get; init; }

    public event Action<ProfileData>? OnSelect;

    public float ButtonWidth => Node.Rect!.Size.X;

    public void Initialize(Sprite? thumbnail, ProfileData data, bool showPencil, bool isSelected)
    {
        Node.Name = "ProfileButton_" + data.Name;
        ProfileImage.Sprite = thumbnail;
        FurlessFace.Show(data);
        assignedData = data;
        ProfileName.ShowName(data.Name);
        PencilIcon.Active = showPencil;
        Ring.Active = isSelected;
        Tick.Active = isSelected && !showPencil;
    }

    public override void Click()
    {
        base.Click();
        if (assignedData != null)
            OnSelect?.Invoke(assignedData);
    }
}
