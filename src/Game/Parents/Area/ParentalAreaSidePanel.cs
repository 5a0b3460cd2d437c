/*
 * Slides the children's panel in from the left and out again, while the child's button and the
 * door for grown-ups make room for it. OnStarted notes the places of rest, to which closing
 * returns. TryOpenPanel and TryClosePanel do the moving, and isOpened turns a repeated call into
 * nothing. Picking a face selects that child and closes the panel; adding a child closes it too
 * and goes on through the gate to ParentalAreaManager.
 */
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;
using Subscription.ParentalGate;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Controllers;

/// <summary>The children's own panel: slides over the menu, and one tap on a face lets that child play.</summary>
public sealed class ParentalAreaSidePanel : Component
{
    private const float MOVE_DURATION_SECONDS = 0.42f;
    private const float HIDDEN_PADDING = 0.1f;
    private const float FadeSeconds = 0.45f;
    private const float OpenPosition = -100; // its edge must not show when it swings past its place
    /// <summary>
    /// Lies 40 further to the left than the usual place, and is used as soon as the left notch has
    /// any size.
    /// </summary>
    private const float OpenPositionBesideNotch = -140;

    private float initialYourChildButtonPosition;
    private float initialParentsAreaButtonPosition;
    private float hiddenSidePanelPosition;
    private bool isOpened;
    private Tween buttonsSequence;
    private Tween panelTween;

    public required YourChildButton YourChildButton { get; init; }

    public required AnimatableButton ParentsAreaButtonScene { get; init; }

    public required ParentalAreaManager ParentalAreaManager { get; init; }

    public required BackgroundOverlay BackgroundOverlay { get; init; }

    public required UiRect SidePanelRectTransform { get; init; }

    public required ChildrenContainer ChildrenContainer { get; init; }

    public required AnimatableButton CloseButton { get; init; }

    /// <summary>Leads to the gate.</summary>
    public required AnimatableButton ParentsArea { get; init; }

    protected override void OnEnabled()
    {
        BackgroundOverlay.AddTriggerAction(TryClosePanel);
        CloseButton.AddTriggerAction(TryClosePanel);
        // Here the button only closes the panel; it is also one of the manager's doors, and that
        // action opens the gate.
        ParentsArea.AddTriggerAction(TryClosePanel);
        YourChildButton.AddTriggerAction(TryOpenPanel);
    }

    protected override void OnDisabled()
    {
        BackgroundOverlay.RemoveTriggerAction(TryClosePanel);
        CloseButton.RemoveTriggerAction(TryClosePanel);
        ParentsArea.RemoveTriggerAction(TryClosePanel);
        YourChildButton.RemoveTriggerAction(TryOpenPanel);
    }

    protected override void OnStarted()
    {
        YourChildButton.UpdateButtonInfo(ProfileDataController.CurrentSelectedProfile);
        // A panel 1110 wide hides at -1110: its pivot is on its left edge, so it then ends where
        // the window begins.
        hiddenSidePanelPosition = -SidePanelRectTransform.Size.X;
        BackgroundOverlay.IsRaycastTarget = false;
        // Taken before anything has moved. Noted while the buttons were pushed aside, these places
        // would keep them there after closing.
        initialYourChildButtonPosition = YourChildButton.Node.Rect!.Offset.X;
        initialParentsAreaButtonPosition = ParentsAreaButtonScene.Node.Rect!.Offset.X;
        ChildrenContainer.Initialize(ProfileDataController.ProfileDataWrapper!, SelectCharacter, HandleNewProfileClick);
    }

    public void TryOpenPanel()
    {
        if (isOpened)
            return;
        isOpened = true;
        Session.Input.IgnoreSecondTap();
        SidePanelRectTransform.Node.Active = true;
        BackgroundOverlay.EnableOverlay(FadeSeconds);
        UpdateSidePanelChildrenData();
        // A tenth of this node's width: on 1920 it is 192, so a button 350 wide goes to an offset
        // of 542.
        var padding = HIDDEN_PADDING * Node.Rect!.Size.X;
        MoveButtons(WidthOf(YourChildButton) + padding, WidthOf(ParentsAreaButtonScene) + padding); // out of the bar, to its right
        // Ends a slide out that may still be running, together with its DisableSidePanel, which
        // would switch off the panel just opened.
        panelTween.Stop();
        panelTween = MoveToAnchoredTargetX(SidePanelRectTransform, SafeAreaHelper.LeftNotchSize() > 0 ? OpenPositionBesideNotch : OpenPosition).Play();
    }

    public void TryClosePanel()
    {
        if (!isOpened)
            return;
        isOpened = false;
        Session.Input.IgnoreSecondTap();
        BackgroundOverlay.DisableOverlay(FadeSeconds);
        MoveButtons(initialYourChildButtonPosition, initialParentsAreaButtonPosition);
        panelTween.Stop();
        // The node is switched off when the slide has ended; done at once, the panel would vanish
        // at the tap.
        panelTween = MoveToAnchoredTargetX(SidePanelRectTransform, hiddenSidePanelPosition).Play(DisableSidePanel);
    }

    public void SelectCharacter(ProfileData profile)
    {
        ProfileDataController.CurrentSelectedProfile = profile;
        TryClosePanel();
    }

    public void HandleNewProfileClick()
    {
        TryClosePanel();
        // The cards are built before the popup is shown, so that AddNewProfile finds them ready.
        // If the gate isn't passed, the panel is closed and no profile is added.
        ParentalAreaManager.Prepare();
        ParentalGateManager.ShowPopup(success =>
        {
            if (success)
                ParentalAreaManager.AddNewProfile();
        });
    }

    public void UpdateSidePanelChildrenData() => ChildrenContainer.UpdateData(ProfileDataController.ProfileDataWrapper!);

    public void DisableSidePanel() => SidePanelRectTransform.Node.Active = false;

    private void MoveButtons(float child, float parents)
    {
        // Stopped first, or after a quick change of mind two motions would pull at the same
        // offsets.
        buttonsSequence.Stop();
        buttonsSequence = Motion.Together(
            MoveToAnchoredTargetX(YourChildButton.Node.Rect!, child),
            MoveToAnchoredTargetX(ParentsAreaButtonScene.Node.Rect!, parents)).Play();
    }

    /// <summary>
    /// Starts from the offset of the moment, so a slide that is reversed halfway goes on from
    /// there. Y is left as it is.
    /// </summary>
    private static Motion MoveToAnchoredTargetX(UiRect target, float x) =>
        NodeMotions.Between(target.Node, MOVE_DURATION_SECONDS, Ease.InOutBack, () => target.Offset.X, x, value => target.Offset = target.Offset with { X = value });

    /// <summary>
    /// A button that can't tell its width counts as 0 and moves to the padding alone.
    /// </summary>
    private static float WidthOf(AnimatableButton button) => button.TryGetWidth(out var width) ? width : 0;
}
