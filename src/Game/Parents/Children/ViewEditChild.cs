using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>One child's name, age and picture. Every change counts at once.</summary>
public sealed class ViewEditChild : BaseView
{
    private const float PULSATION_DURATION = 0.25f;
    private const float PULSATION_SCALE = 0.15f;
    private const float PULSATION_FREQUENCY = 8; // out and back
    private const string CONFIRMATION_WINDOW_TITLE = "Delete User";
    private const float EmptyShare = 0.43f; // who is missing must not be larger than those to choose from
    private const float GrowSeconds = 0.35f;

    private ProfileData? currentProfileData;
    private Sprite? defaultAvatarSprite;
    private Tween pulsationTween;
    private Tween growth;
    private bool isAgeKnown;

    /// <summary>Asks for the name, and then shows it.</summary>
    public required Label Title { get; init; }

    /// <summary>What is known already of a child without a name.</summary>
    public required Label Lead { get; init; }

    /// <summary>Around the large picture. Small while there is none.</summary>
    public required Node Friend { get; init; }

    public required UiImage FriendDisc { get; init; }

    /// <summary>The large picture.</summary>
    public required UiImage AvatarRenderer { get; init; }

    /// <summary>Answers to the name as long as no friend is chosen.</summary>
    public required FurlessFace FurlessFace { get; init; }

    /// <summary>The same where somebody is asked whether to delete the child.</summary>
    public required FurlessFace LostFace { get; init; }

    public required IReadOnlyList<AgeSelectionButton> SelectableAges { get; init; }

    public required IReadOnlyList<AvatarSelectionButton> SelectableAvatars { get; init; }

    public required TextField NameInput { get; init; }

    public required AnimatableButton DeleteButton { get; init; }

    /// <summary>Asks for the age, by name.</summary>
    public required Label AgeQuestion { get; init; }

    public required WarningWindow ConfirmationWindow { get; init; }

    public required ParticleSystem BackgroundParticles { get; init; }

    public required ParticleSystem AvatarParticles { get; init; }

    /// <summary>Was confirmed.</summary>
    public event Action<ProfileData>? OnDelete;

    public event Action<ProfileData>? OnEdit;

    public string ConfirmationWindowMessage =>
        $"Are you sure you want to delete the user <b>\"{(currentProfileData?.Name is { Length: > 0 } name ? Plain(name) : "Unknown User")}\"</b>?";

    /// <summary>Opened to add a child: there is nothing yet that could be deleted. Set it before the card is shown.</summary>
    public bool IsAdding
    {
        get;
        set
        {
            field = value;
            DeleteButton.Node.Active = !value;
        }
    }

    public ProfileData? CurrentEditingProfile
    {
        get => currentProfileData;
        set
        {
            currentProfileData = value;
            if (value == null)
                return;
            NameInput.SetQuietly(value.Name);
            isAgeKnown = value.Age >= 0;
            ShowName(value);
            ShowAvatar(value);
            ShowAge(value);
            growth.Complete();
        }
    }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        defaultAvatarSprite = AvatarRenderer.Sprite;
        NameInput.Prompt = ProfileData.DEFAULT_NAME;
        NameInput.EndsForm = false;
        foreach (var button in SelectableAges.Concat<SelectableButton>(SelectableAvatars))
            button.SetToggleAction(HandleButtonSelected);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        NameInput.Changed += UpdatePlayerName;
        NameInput.Ended += ShowStoredName;
        DeleteButton.AddTriggerAction(ShowChildDeletionConfirmationWindow);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        NameInput.Changed -= UpdatePlayerName;
        NameInput.Ended -= ShowStoredName;
        DeleteButton.RemoveTriggerAction(ShowChildDeletionConfirmationWindow);
        LostFace.Face.Active = false; // the window asks about accounts too
    }

    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        SetInteractive(true);
    }

    public override void DisableInteractivity()
    {
        base.DisableInteractivity();
        SetInteractive(false);
    }

    /// <summary>Done: back to where the parent came from.</summary>
    public override void TriggerActionForward() => TriggerActionBack();

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        BackgroundParticles.Play();
        if (currentProfileData?.Name == ProfileData.DEFAULT_NAME)
            NameInput.Focus(); // the card asks for a name, and many type it at once
    }

    protected override void HandleViewLostFocus()
    {
        BackgroundParticles.Stop();
        base.HandleViewLostFocus();
    }

    private void HandleButtonSelected(SelectableButton button)
    {
        if (currentProfileData is not { } profile)
            return;
        if (button is AvatarSelectionButton avatar)
        {
            UpdatePlayerAvatar(avatar);
            ShowAvatar(profile);
        }
        else if (button is AgeSelectionButton age)
        {
            profile.Age = age.Age;
            ShowAge(profile);
        }
        OnEdit?.Invoke(profile);
    }

    private void UpdatePlayerAvatar(AvatarSelectionButton button)
    {
        if (button.AvatarSprite == null)
        {
            Log.Warning("Avatar button or sprite is null.");
            return;
        }
        AvatarParticles.Play();
        pulsationTween.Complete();
        pulsationTween = AvatarRenderer.Node.PunchScale(new(PULSATION_SCALE), PULSATION_DURATION, PULSATION_FREQUENCY).Play();
        currentProfileData!.AvatarType = button.AvatarType;
    }

    private void UpdatePlayerName(string newName)
    {
        if (currentProfileData is not { } profile)
            return;
        if (string.IsNullOrWhiteSpace(newName))
        {
            Log.Warning("Player name cannot be empty.");
            return;
        }
        profile.Name = newName;
        ShowName(profile);
        OnEdit?.Invoke(profile);
    }

    // What was typed last may have been blank, or without capitals.
    private void ShowStoredName(string typed)
    {
        if (currentProfileData != null)
            NameInput.SetQuietly(currentProfileData.Name);
    }

    /// <summary>Whether a long name needs two lines depends on the title's width, which changes with the window.</summary>
    public void FitName()
    {
        if (currentProfileData is { } profile)
            ShowName(profile);
    }

    private void ShowName(ProfileData profile)
    {
        var isNameless = profile.Name == ProfileData.DEFAULT_NAME;
        AgeQuestion.Text = isNameless ? "How old is your child?" : $"How old is {profile.Name}?";
        Title.ShowName(isNameless ? "What is\ntheir name?" : profile.Name);
        ShowLead(profile);
        ShowFurless(profile);
        DeleteButton.ButtonText = isNameless ? "Delete this profile" : $"Delete {profile.Name}'s profile";
    }

    private void ShowLead(ProfileData profile)
    {
        var isBlank = profile.Name == ProfileData.DEFAULT_NAME && profile.AvatarType == AvatarType.None;
        Lead.Text = !isBlank ? "" : isAgeKnown ? "We know their age already." : "Then they can play.";
        ForwardButton!.ButtonText = isBlank ? "Later" : "Done";
    }

    private void ShowFurless(ProfileData profile)
    {
        FurlessFace.Show(profile);
        FurlessFace.Face.Active &= profile.Name != ProfileData.DEFAULT_NAME;
    }

    private void ShowAvatar(ProfileData profile)
    {
        var isEmpty = profile.AvatarType == AvatarType.None;
        FriendDisc.IsEnabled = !isEmpty;
        ShowFurless(profile);
        growth.Stop();
        growth = Friend.ScaleTo(isEmpty ? EmptyShare : 1, GrowSeconds, Ease.OutBack).Play();
        ShowLead(profile);
        AvatarRenderer.Sprite = defaultAvatarSprite;
        foreach (var button in SelectableAvatars)
        {
            button.IsSelected = button.AvatarType == profile.AvatarType;
            if (button.IsSelected)
                AvatarRenderer.Sprite = button.AvatarSprite;
        }
    }

    private void ShowAge(ProfileData profile)
    {
        foreach (var button in SelectableAges)
            button.IsSelected = button.Age == profile.Age;
    }

    private void ShowChildDeletionConfirmationWindow()
    {
        if (currentProfileData is not { } child)
            return;
        LostFace.Show(child);
        ConfirmationWindow.ShowMessage(CONFIRMATION_WINDOW_TITLE, ConfirmationWindowMessage, Loss(child), AvatarRenderer.Sprite, "Delete", () => OnDelete?.Invoke(child));
    }

    // Of two with one name, the picture and the age tell which one is meant.
    private static string Loss(ProfileData child)
    {
        var hasNamesake = ProfileDataController.ProfileDataWrapper!.List.Exists(other => other.ID != child.ID && other.Name == child.Name);
        return hasNamesake && child.Age > 0 ? $"{child.Name} is {child.Age}. All progress will be lost." : $"{child.Name}'s progress will be lost.";
    }

    private void SetInteractive(bool interactive)
    {
        DeleteButton.IsInteractive = interactive;
        NameInput.IsInteractable = interactive;
        foreach (var button in SelectableAges.Concat<SelectableButton>(SelectableAvatars))
            button.IsInteractive = interactive;
    }

    // The window's text may hold tags; a name that looks like one must not act as one.
    private static string Plain(string name) => name.Replace('<', ' ').Replace('>', ' ');
}
