/*
 * Hooks itself to a button, a scroll view or a custom source and counts each use. Every
 * constructor calls Reset and Init and connects Trigger, which raises OnTrigger with count and
 * playtime already updated. The hook on the source is not taken back by this class, so IsPaused is
 * what silences an interaction that is no longer wanted.
 */
namespace Wumbles.Shell;

/// <summary>Counts the uses of one button or scroll view.</summary>
public sealed class ObservedInteraction : IObservedEvent
{
    private const string DEFAULT_NAME = "Interaction";

    private AnimatableButton? animatableButton;
    private Component? genericComponent;

    public ObservedInteraction(AnimatableButton button)
    {
        // Reset clears the component fields, so it must run before they are set, and Init after,
        // because it reads name and place from them.
        Reset();
        animatableButton = button;
        button.AddTriggerAction(Trigger);
        InteractionType = ObservedInteractionType.Click;
        Init();
    }

    public ObservedInteraction(UiButton button)
    {
        Reset();
        genericComponent = button;
        button.Clicked += Trigger;
        InteractionType = ObservedInteractionType.Click;
        Init();
    }

    /// <summary>Every change of its place counts.</summary>
    public ObservedInteraction(ScrollView view)
    {
        Reset();
        genericComponent = view;
        view.Changed += _ => Trigger();
        InteractionType = ObservedInteractionType.Scroll;
        Init();
    }

    /// <param name="connect">Gets what it shall call at each use.</param>
    public ObservedInteraction(string name, ObservedInteractionType type, Action<Action> connect)
    {
        Reset();
        // Init would name it Interaction_Custom, as nothing is observed and the type is still 0;
        // the given name is therefore set after it.
        Init();
        (Name, InteractionType) = (name, type);
        connect(Trigger);
    }

    public event Action<IObservedEvent>? OnTrigger;

    public string Name { get; private set; } = DEFAULT_NAME;

    public ObservedInteractionType InteractionType { get; private set; }

    public int TriggerCount { get; private set; }

    public float SessionPlaytimeMinutes { get; private set; }

    public float TotalPlaytimeMinutes { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>From (0, 0), lower left, to (1, 1); (-1, -1) for what has no place.</summary>
    public Vector2 PositionOnScreen { get; private set; }

    private Component? Observed => animatableButton ?? genericComponent;

    /// <summary>
    /// Does not unhook from the source: uses after a Reset are counted again from 0.
    /// </summary>
    public void Reset()
    {
        animatableButton = null;
        genericComponent = null;
        IsPaused = false;
        Name = DEFAULT_NAME;
        TriggerCount = 0;
        SessionPlaytimeMinutes = 0;
        PositionOnScreen = -Vector2.One;
    }

    public void Init()
    {
        Name = CacheNameFromComponent();
        UpdatePositionOnScreen();
        UpdatePlaytime();
    }

    public void Trigger()
    {
        // Uses during a pause are lost, not made up for later.
        if (IsPaused)
            return;
        TriggerCount++;
        UpdatePlaytime();
        OnTrigger?.Invoke(this);
    }

    /// <summary>
    /// Seconds to minutes with one decimal: 100 s / 6 = 16.67, rounded to 17, gives 1.7. Halves go
    /// to the even number, so 15 s gives 0.2.
    /// </summary>
    public void UpdatePlaytime() => SessionPlaytimeMinutes = (float)(Math.Round(Session.Current.Clock.Real / 6) / 10);

    public string CacheNameFromComponent()
    {
        // The first text that isn't empty wins: the button's own, then a label on the node, then
        // the node's name.
        if (animatableButton is { ButtonText.Length: > 0 })
            return animatableButton.ButtonText;
        if (genericComponent?.Node.Get<Label>() is { Text.Length: > 0 } label)
            return label.Text;
        return Observed?.Node.Name ?? $"{DEFAULT_NAME}_{InteractionType}";
    }

    public void UpdatePositionOnScreen()
    {
        // Without a component the (-1, -1) from Reset stays.
        if (Observed is not { } thing)
            return;
        // Things with a Rect know their place on the screen; others are projected by the main
        // camera, and without one the place is (0, 0). On a screen of 1920 by 1080, (960, 270)
        // becomes (0.5, 0.25).
        var place = thing.Node.Rect is { } frame ? frame.OnScreen.Center : thing.Session.MainCamera?.WorldToScreen(thing.Node.WorldPosition) ?? default;
        PositionOnScreen = place / new Vector2(ScreenExtensions.Width, ScreenExtensions.Height);
    }
}
