/*
 * Wraps the buttons and scroll views of a screen in ObservedInteractions and passes their triggers
 * to observers. The three lists are the source, and ConvertButtonsToObservable turns them into the
 * collected interactions, at creation and again after CollectButtonsInScene. BeginObserving
 * reaches only the interactions collected at that moment, so collect first and observe afterwards.
 */
namespace Wumbles.Shell;

/// <summary>Watches what is used on a screen, for those who want to know which things children find.</summary>
public sealed class EventSpectator : Component
{
    private readonly List<ObservedInteraction> collectedObservables = [];
    private Action<IObservedEvent>? observer;

    public List<AnimatableButton> AnimatableButtons { get; init; } = [];

    public List<UiButton> UiButtons { get; init; } = [];

    public List<ScrollView> ScrollRects { get; init; } = [];

    public IReadOnlyList<IObservedEvent> CollectedObservables => collectedObservables;

    protected override void OnCreated() => ConvertButtonsToObservable();

    public void ConvertButtonsToObservable()
    {
        // Has to come before Clear, as afterwards the old interactions can no longer be reached
        // from here and would go on counting.
        PauseObserving(); // the old ones still hang on their buttons
        collectedObservables.Clear();
        collectedObservables.AddRange(AnimatableButtons.Select(button => new ObservedInteraction(button)));
        collectedObservables.AddRange(UiButtons.Select(button => new ObservedInteraction(button)));
        collectedObservables.AddRange(ScrollRects.Select(view => new ObservedInteraction(view)));
    }

    /// <summary>Everything in the scene, hidden things too.</summary>
    public void CollectButtonsInScene()
    {
        Collect(AnimatableButtons);
        Collect(UiButtons);
        Collect(ScrollRects);
        ConvertButtonsToObservable();
        Log.Info($"Collected {AnimatableButtons.Count} animatableButtons, {UiButtons.Count} uiButtons, {ScrollRects.Count} scrollRects in the scene.");
    }

    private void Collect<T>(List<T> list) where T : class
    {
        // Refills the same list instance, so whoever holds it sees the new content.
        list.Clear();
        list.AddRange(Session.Scene.AllBelow<T>(inactiveToo: true));
    }

    public void BeginObserving(Action<IObservedEvent> onEventObserved)
    {
        observer += onEventObserved;
        foreach (var interaction in collectedObservables)
            interaction.OnTrigger += onEventObserved;
    }

    public void PauseObserving()
    {
        // A paused interaction keeps its listeners and its count; its Trigger just returns early.
        foreach (var interaction in collectedObservables)
            interaction.IsPaused = true;
    }

    /// <summary>Nobody hears of what happens from now on.</summary>
    public void StopObserving()
    {
        // Observer holds the callbacks joined in the order they were added. After A and then B on
        // the same interactions, this takes off both at once.
        foreach (var interaction in collectedObservables)
            interaction.OnTrigger -= observer;
        observer = null;
    }
}
