/*
 * Places the back, forth and collection buttons of the tracing game on the usual canvas and turns
 * their clicks into counts and events. Add builds the nodes and the component, and OnCreated ties
 * the clicks to the counters and events. Callers decide when the arrows and the collection button
 * show, hide and take input. ShowWord hands a finished word to WordController, whose card flies to
 * the collection button, and TakeCard answers its arrival there.
 */
namespace Activities.Tracing;

/// <summary>The buttons that this game adds to the usual ones: back and forth, and the collection.</summary>
public sealed class TracingUI : Component
{
    private const float DefaultButtonsFadeDuration = 0.2f;
    /// <summary>
    /// Distance of an arrow from its side edge: the left one uses it as it is, the right one with a
    /// minus, since each is anchored to its own side.
    /// </summary>
    private const float ArrowPlace = 112;

    public required AnimatableButton NextCollectionButton { get; init; }

    public required AnimatableButton PreviousCollectionButton { get; init; }

    public required AnimatableButton SelectionMenuButton { get; init; }

    public required AnimatableWordController WordController { get; init; }

    public event Action? OnNextCollectionButtonClick;

    public event Action? OnPreviousCollectionButtonClick;

    public event Action? OnSelectionMenuButtonClick;

    /// <summary>
    /// Both arrows add to it, and before their event goes out, so a listener already reads the
    /// count with this click in it.
    /// </summary>
    public int ArrowClickCount { get; private set; }

    public int SelectionClickCount { get; private set; }

    /// <summary>This game has neither levels nor a reason to start over, and goes on for ever: the collection takes that place.</summary>
    public static TracingUI Add(BaseActivityUI usual, Node scene, Sprite selectionButtonSprite, SoundClip? wordLike)
    {
        // All three must exist on the usual UI: a missing restart button, level text or progress
        // bar would throw here.
        usual.RestartButton!.Node.Active = usual.LevelText!.Node.Active = usual.ProgressBarObject!.Active = false;
        usual.Node.Add(new LaterPictures { Sprites = [Art.Ui.ButtonForth] });
        // Kept in a local because the word controller needs the same node as the goal of its
        // cards.
        var collection = AddButton(usual.Node, "Collection", selectionButtonSprite, 128, new(226, -82), new(0, 1));
        return usual.Node.Add(new TracingUI
        {
            SelectionMenuButton = collection,
            PreviousCollectionButton = AddButton(usual.Node, "Previous", Art.Ui.ButtonBack, 140, new(ArrowPlace, -20), new(0, 0.5f)),
            NextCollectionButton = AddButton(usual.Node, "Next", Art.Ui.ButtonNext, 140, new(-ArrowPlace, -20), new(1, 0.5f)),
            WordController = AnimatableWordController.Add(scene, collection.Node, wordLike),
        });
    }

    public void ShowArrowButtons()
    {
        SetArrowButtonsInteractive(true);
        NextCollectionButton.Show(DefaultButtonsFadeDuration, ease: Ease.OutBack);
        PreviousCollectionButton.Show(DefaultButtonsFadeDuration, ease: Ease.OutBack);
    }

    public void HideArrowButtons(float duration = DefaultButtonsFadeDuration)
    {
        // Input stops before the fade begins, whatever its duration, and not when it ends.
        SetArrowButtonsInteractive(false);
        NextCollectionButton.Hide(duration, Ease.OutSine);
        PreviousCollectionButton.Hide(duration, Ease.OutSine);
    }

    public void SetArrowButtonsInteractive(bool interactive) => NextCollectionButton.IsInteractive = PreviousCollectionButton.IsInteractive = interactive;

    /// <summary>Green says "go on". While there is something to trace it looks like the way back: pressed, it would take the strokes along.</summary>
    public void SetNextArrowInviting(bool isInviting) =>
        NextCollectionButton.Node.Get<UiImage>()!.Sprite = isInviting ? Art.Ui.ButtonNext : Art.Ui.ButtonForth;

    /// <param name="onWordGone">Its card has flown into the collection.</param>
    public void ShowWord(TracingWordData wordData, LetterName letter, Action onWordGone, Action onVisualsComplete) =>
        WordController.AnimateWord(wordData, letter, (Action)TakeCard + onWordGone, onVisualsComplete);

    public void HideCollectionCompletionWord() => WordController.HideWord();

    public void SetCollectionSelectionButtonVisibility(bool active)
    {
        SelectionMenuButton.IsInteractive = active;
        if (active)
            SelectionMenuButton.Show(DefaultButtonsFadeDuration, ease: Ease.OutBack);
        else
            SelectionMenuButton.Hide(DefaultButtonsFadeDuration, Ease.OutSine);
    }

    protected override void OnCreated()
    {
        NextCollectionButton.OnClick += () =>
        {
            ArrowClickCount++;
            OnNextCollectionButtonClick?.Invoke();
        };
        PreviousCollectionButton.OnClick += () =>
        {
            ArrowClickCount++;
            OnPreviousCollectionButtonClick?.Invoke();
        };
        SelectionMenuButton.OnClick += () =>
        {
            SelectionClickCount++;
            // The button goes before the listeners are told, and nothing in here brings it back:
            // whoever handles the event has to call SetCollectionSelectionButtonVisibility(true)
            // afterwards.
            SetCollectionSelectionButtonVisibility(false);
            OnSelectionMenuButtonClick?.Invoke();
        };
    }

    /// <summary>The card has flown into the collection.</summary>
    private void TakeCard()
    {
        // ShowWord puts this method ahead of onWordGone in one delegate, so the pulse and the
        // sparkle start before the caller's own step.
        SelectionMenuButton.Pulsate(1.2f, 2, DefaultButtonsFadeDuration);
        // The button must lie below a Canvas, for the sparkles are given that canvas's node.
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle.OnCanvas(), SelectionMenuButton.Node.WorldPosition, SelectionMenuButton.Node.GetAbove<Canvas>()!.Node);
    }

    private static AnimatableButton AddButton(Node canvas, string name, Sprite picture, float size, Vector2 at, Vector2 anchor)
    {
        var button = canvas.AddUi(name, new(size), at, anchor);
        button.Add(new UiImage { Sprite = picture });
        return button.Add(new AnimatableButton());
    }
}
