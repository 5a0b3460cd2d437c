using MVC_PortraitNavigation.ParentalArea.Buttons;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>The children side by side or one below the other, three in sight, with a place for one more at the end. Arrows turn it like a carousel.</summary>
public sealed class ChildrenContainer : Component, IUsesPictures
{
    private const int MAX_VISIBLE_CHILDREN = 3;
    private const int MAX_SPAWNED_CHILDREN = 20;
    private const float SCROLL_DURATION_SECONDS = 0.3f;
    private const string Playing = "Playing now"; // whoever was changed last, which nobody can guess
    private const string Nameless = "No name yet";

    private readonly List<AnimatableButton> spawnedButtons = [];
    private readonly List<AnimatableButton> visibleButtons = [];

    /// <summary>A ring: the first comes in next on the right, the last on the left.</summary>
    private readonly List<AnimatableButton> invisibleButtons = [];

    private Tween scrollSequence;
    private Vector3 slot; // from one place to the next
    private bool isStack;
    private bool isInteractive = true;

    /// <summary>The frame of the three places. Its pivot is in the middle.</summary>
    public required Node SpawnParent { get; init; }

    public required AnimatableButton LeftButton { get; init; }

    public required AnimatableButton RightButton { get; init; }

    /// <summary>Builds one child's button, as large as a place; true for a row of its own. What a parent should know stands beside the name.</summary>
    public required Func<Node, bool, string, ProfileButton> ProfileButtonTemplate { get; init; }

    public required AddChildButton AddChildButton { get; init; }

    public required AvatarDataset AvatarDataset { get; init; }

    public bool ShowPencil { get; init; }

    /// <summary>One below the other, where the screen lies.</summary>
    public bool StacksWhenLying { get; init; }

    public Action<ProfileData>? OnChildSelected { get; set; }

    public Action? OnAddChildButtonClicked { get; set; }

    public void Initialize(ProfileDataWrapper wrapper, Action<ProfileData> onChildSelected, Action onAddChildButtonClicked)
    {
        UpdateData(wrapper);
        OnChildSelected = onChildSelected;
        OnAddChildButtonClicked = onAddChildButtonClicked;
    }

    protected override void OnEnabled()
    {
        Session.ScreenChanged += Rearrange;
        LeftButton.AddTriggerAction(ScrollRight);
        RightButton.AddTriggerAction(ScrollLeft);
        AddChildButton.AddTriggerAction(AddChild);
    }

    protected override void OnDisabled()
    {
        Session.ScreenChanged -= Rearrange;
        LeftButton.RemoveTriggerAction(ScrollRight);
        RightButton.RemoveTriggerAction(ScrollLeft);
        AddChildButton.RemoveTriggerAction(AddChild);
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var child in ProfileDataController.ProfileDataWrapper?.List ?? [])
            needs.Add(AvatarDataset.GetAvatarSprite(child.AvatarType), 0.5f);
    }

    public void EnableInteractivity() => SetInteractive(true);

    public void DisableInteractivity() => SetInteractive(false);

    /// <summary>Shows these children. Before anybody has described the first one, there is only the place to add one.</summary>
    public void UpdateData(ProfileDataWrapper wrapper)
    {
        scrollSequence.Stop(); // its end would put removed buttons back
        foreach (var button in spawnedButtons)
        {
            if (button != AddChildButton)
                button.Node.DestroyNow();
        }
        spawnedButtons.Clear();
        isStack = StacksWhenLying && !Session.Screen.IsPortrait;
        var size = SpawnParent.Rect!.Size;
        size[isStack ? 1 : 0] /= MAX_VISIBLE_CHILDREN;
        slot = isStack ? new(0, -size.Y, 0) : new(size.X, 0, 0);
        AddChildButton.Node.Rect!.SetSize(size.X, size.Y);
        LeftButton.Node.Angle = RightButton.Node.Angle = isStack ? -90 : 0;
        AddChildButton.Ask(isFirst: !wrapper.IsInitialProfileModified);
        if (wrapper.IsInitialProfileModified)
        {
            foreach (var profile in wrapper.List)
                spawnedButtons.Add(MakeButton(profile, profile.ID == wrapper.SelectedProfileID, wrapper.List.Count));
        }
        var children = spawnedButtons.Count;
        AddChildButton.Node.Active = children < MAX_SPAWNED_CHILDREN;
        if (AddChildButton.Node.Active)
            spawnedButtons.Add(AddChildButton);
        var middle = ((isStack ? MAX_VISIBLE_CHILDREN : Math.Min(spawnedButtons.Count, MAX_VISIBLE_CHILDREN)) - 1) / 2f;
        for (var i = 0; i < spawnedButtons.Count; i++)
        {
            var button = spawnedButtons[i];
            var isVisible = i < MAX_VISIBLE_CHILDREN;
            button.Node.Position = (i - middle) * slot;
            button.Node.Scale = isVisible ? Vector3.One : Vector3.Zero;
            button.Node.Active = isVisible;
        }
        visibleButtons.Clear();
        visibleButtons.AddRange(spawnedButtons.Take(MAX_VISIBLE_CHILDREN));
        invisibleButtons.Clear();
        invisibleButtons.AddRange(spawnedButtons.Skip(MAX_VISIBLE_CHILDREN));
        LeftButton.Node.Active = RightButton.Node.Active = children >= MAX_VISIBLE_CHILDREN;
        SetInteractive(isInteractive); // one that was scrolled out is switched off
    }

    private void Rearrange()
    {
        if (StacksWhenLying && isStack == Session.Screen.IsPortrait)
            UpdateData(ProfileDataController.ProfileDataWrapper!);
    }

    /// <summary>One more comes in on the right, or below.</summary>
    public void ScrollLeft()
    {
        if (invisibleButtons.Count == 0 || scrollSequence.IsRunning)
            return;
        var (revealed, hidden) = (invisibleButtons[0], visibleButtons[0]);
        invisibleButtons.RemoveAt(0);
        revealed.Node.Position = visibleButtons[^1].Node.Position + slot;
        visibleButtons.Add(revealed);
        Scroll(RightButton, revealed, hidden, -slot, () =>
        {
            invisibleButtons.Add(hidden);
            visibleButtons.RemoveAt(0);
        });
    }

    /// <summary>One more comes in on the left, or above.</summary>
    public void ScrollRight()
    {
        if (invisibleButtons.Count == 0 || scrollSequence.IsRunning)
            return;
        var (revealed, hidden) = (invisibleButtons[^1], visibleButtons[^1]);
        invisibleButtons.RemoveAt(invisibleButtons.Count - 1);
        revealed.Node.Position = visibleButtons[0].Node.Position - slot;
        visibleButtons.Insert(0, revealed);
        Scroll(LeftButton, revealed, hidden, slot, () =>
        {
            invisibleButtons.Insert(0, hidden);
            visibleButtons.RemoveAt(visibleButtons.Count - 1);
        });
    }

    private void Scroll(AnimatableButton arrow, AnimatableButton revealed, AnimatableButton hidden, Vector3 way, Action onDone)
    {
        Session.Input.IgnoreSecondTap(except: arrow.Node);
        hidden.IsInteractive = false;
        revealed.Node.Active = true;
        scrollSequence = Motion.Together([
            hidden.Node.ScaleTo(0, SCROLL_DURATION_SECONDS, Ease.OutSine),
            revealed.Node.ScaleTo(1, SCROLL_DURATION_SECONDS, Ease.OutSine),
            .. visibleButtons.Select(button => button.Node.MoveTo(button.Node.Position + way, SCROLL_DURATION_SECONDS, Ease.OutSine)),
        ]).Play(() =>
        {
            revealed.IsInteractive = isInteractive;
            onDone();
        });
    }

    private ProfileButton MakeButton(ProfileData profile, bool isSelected, int children)
    {
        var button = ProfileButtonTemplate(SpawnParent, isStack, isSelected && children > 1 ? Playing : profile.Name == ProfileData.DEFAULT_NAME ? Nameless : "");
        button.Initialize(AvatarDataset.GetAvatarSprite(profile.AvatarType), profile, ShowPencil, isSelected);
        button.OnSelect += child => OnChildSelected?.Invoke(child);
        return button;
    }

    private void SetInteractive(bool interactive)
    {
        isInteractive = interactive;
        foreach (var button in spawnedButtons)
            button.IsInteractive = interactive;
        LeftButton.IsInteractive = RightButton.IsInteractive = AddChildButton.IsInteractive = interactive;
    }

    private void AddChild() => OnAddChildButtonClicked?.Invoke();
}
