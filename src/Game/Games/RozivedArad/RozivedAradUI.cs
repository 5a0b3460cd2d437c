namespace Activities.RozivedArad;

/// <summary>The button that leads to all letters.</summary>
public sealed class RozivedAradUI : Component
{
    private const float DefaultButtonsFadeDuration = 0.2f;

    public required AnimatableButton SelectionMenuButton { get; init; }

    public int SelectionClickCount { get; private set; }

    public event Action? OnSelectionMenuButtonClick;

    /// <summary>This game has neither levels nor a reason to start over: the letters take that place.</summary>
    public static RozivedAradUI Add(BaseActivityUI usual)
    {
        usual.RestartButton!.Node.Active = usual.LevelText!.Node.Active = false;
        usual.PlayFillSoundOnProgressUpdate = false; // each egg has its own
        var button = usual.Node.AddUi("Collection", new(128, 128), new(226, -82), new(0, 1));
        button.Add(new UiImage { Sprite = Art.Games.Shared.ButtonCollection });
        return usual.Node.Add(new RozivedAradUI { SelectionMenuButton = button.Add(new AnimatableButton()) });
    }

    public void SetSelectionButtonVisibility(bool active)
    {
        SelectionMenuButton.IsInteractive = active;
        if (active)
            SelectionMenuButton.Show(DefaultButtonsFadeDuration, ease: Ease.OutBack);
        else
            SelectionMenuButton.Hide(DefaultButtonsFadeDuration, Ease.OutSine);
    }

    protected override void OnEnabled() => SelectionMenuButton.AddTriggerAction(NotifyCollectionSelectionClick);

    protected override void OnDisabled() => SelectionMenuButton.RemoveTriggerAction(NotifyCollectionSelectionClick);

    private void NotifyCollectionSelectionClick()
    {
        SelectionClickCount++;
        SetSelectionButtonVisibility(false);
        OnSelectionMenuButtonClick?.Invoke();
    }
}
