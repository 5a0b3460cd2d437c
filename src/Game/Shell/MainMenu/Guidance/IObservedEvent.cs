namespace Wumbles.Shell;

public enum ObservedInteractionType
{
    Custom = 0,
    Click = 1,
    Scroll = 2,
}

/// <summary>Something that children do on a screen, counted.</summary>
public interface IObservedEvent
{
    event Action<IObservedEvent> OnTrigger;

    string Name { get; }

    ObservedInteractionType InteractionType { get; }

    int TriggerCount { get; }

    /// <summary>Since the app's start, at the last trigger.</summary>
    float SessionPlaytimeMinutes { get; }

    bool IsPaused { get; set; }
}
