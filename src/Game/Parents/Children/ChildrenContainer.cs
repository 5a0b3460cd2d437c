using MVC_PortraitNavigation.ParentalArea.Buttons;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>The children side by side, three in sight, with a place for one more at the end. Arrows turn it like a carousel.</summary>
public sealed class ChildrenContainer : Component, IUsesPictures
{
    private const int MAX_VISIBLE_CHILDREN = 3;
    private const int MAX_SPAWNED_CHILDREN = 20;
    private const float SCROLL_DURATION_SECONDS = 0.3f;

    private readonly List<AnimatableButton> spawnedButtons = [];
    private readonly List<AnimatableButton> visibleButtons = [];

    /// <summary>A ring: the first comes in next on the right, the last on the left.</summary>
    private readonly List<AnimatableButton> invisibleButtons = [];

    private Tween scrollSequence;
    private float slotWidth;
    private bool isInteractive = true;

    /// <summary>The frame of the three places. Its pivot is in the middle.</summary>
    public required Node SpawnParent { get; init; }

    public required AnimatableButton LeftButton { get; init; }

    public required AnimatableButton RightButton { get; init; }

    /// <summary>Builds one child's button, as wide as a place.</summary>
    public required Func<Node, ProfileButton> ProfileButtonTemplate { get; init; }

    public required AnimatableButton AddChildButton { get; init; }

    public required AvatarDataset AvatarDataset { get; init; }

    public bool ShowPencil { get; init; }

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
        LeftButton.AddTriggerAction(ScrollRight);
        RightButton.AddTriggerAction(ScrollLeft);
        AddChildButton.AddTriggerAction(AddChild);
    }

    protected override void OnDisabled()
    {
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
        slotWidth = SpawnParent.Rect!.Size.X / MAX_VISIBLE_CHILDREN;
        if (wrapper.IsInitialProfileModified)
        {
            foreach (var profile in wrapper.List)
                spawnedButtons.Add(MakeButton(profile, profile.ID == wrapper.SelectedProfileID));
        }
        var children = spawnedButtons.Count;
        AddChildButton.Node.Active = children < MAX_SPAWNED_CHILDREN;
        if (AddChildButton.Node.Active)
            spawnedButtons.Add(AddChildButton);
        var middle = (Math.Min(spawnedButtons.Count, MAX_VISIBLE_CHILDREN) - 1) / 2f;
        for (var i = 0; i < spawnedButtons.Count; i++)
        {
            var button = spawnedButtons[i];
            var isVisible = i < MAX_VISIBLE_CHILDREN;
            button.Node.Position = new((i - middle) * slotWidth, 0, 0);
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

    /// <summary>One more comes in on the right.</summary>
    public void ScrollLeft()
    {
        if (invisibleButtons.Count == 0 || scrollSequence.IsRunning)
            return;
        var (revealed, hidden) = (invisibleButtons[0], visibleButtons[0]);
        invisibleButtons.RemoveAt(0);
        revealed.Node.X = visibleButtons[^1].Node.X + slotWidth;
        visibleButtons.Add(revealed);
        Scroll(revealed, hidden, -slotWidth, () =>
        {
            invisibleButtons.Add(hidden);
            visibleButtons.RemoveAt(0);
        });
    }

    /// <summary>One more comes in on the left.</summary>
    public void ScrollRight()
    {
        if (invisibleButtons.Count == 0 || scrollSequence.IsRunning)
            return;
        var (revealed, hidden) = (invisibleButtons[^1], visibleButtons[^1]);
        invisibleButtons.RemoveAt(invisibleButtons.Count - 1);
        revealed.Node.X = visibleButtons[0].Node.X - slotWidth;
        visibleButtons.Insert(0, revealed);
        Scroll(revealed, hidden, slotWidth, () =>
        {
            invisibleButtons.Insert(0, hidden);
            visibleButtons.RemoveAt(visibleButtons.Count - 1);
        });
    }

    private void Scroll(AnimatableButton revealed, AnimatableButton hidden, float way, Action onDone)
    {
        hidden.IsInteractive = false;
        revealed.Node.Active = true;
        scrollSequence = Motion.Together([
            hidden.Node.ScaleTo(0, SCROLL_DURATION_SECONDS, Ease.OutSine),
            revealed.Node.ScaleTo(1, SCROLL_DURATION_SECONDS, Ease.OutSine),
            .. visibleButtons.Select(button => button.Node.MoveXTo(button.Node.X + way, SCROLL_DURATION_SECONDS, Ease.OutSine)),
        ]).Play(() =>
        {
            revealed.IsInteractive = isInteractive;
            onDone();
        });
    }

    private ProfileButton MakeButton(ProfileData profile, bool isSelected)
    {
        var button = ProfileButtonTemplate(SpawnParent);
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
