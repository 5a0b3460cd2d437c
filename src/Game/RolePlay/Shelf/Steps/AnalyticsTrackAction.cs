using Shared;

namespace Zudadezadar.Gameplay.Shared;

public enum TrackingType
{
    TrackEvent = 0,

    /// <summary>Only the first time that any child gets there.</summary>
    TrackEventOnce = 1,
}

/// <summary>Reports that the script has got here.</summary>
public sealed class AnalyticsTrackAction : ActionBase
{
    public TrackingType TrackingType { get; init; }

    public required SharedAnalyticsEventKeyword AnalyticsEventKeyword { get; init; }

    public required string Category { get; init; }

    public string? Action { get; init; }

    public string? Label { get; init; }

    public double Value { get; init; }

    /// <summary>Under which it is remembered that it was sent.</summary>
    public string SaveKey { get; init; } = "";

    public override void StartAction()
    {
        base.StartAction();
        if (TrackingType == TrackingType.TrackEvent)
            global::Shared.Services.Analytics?.TrackEvent(AnalyticsEventKeyword, Category, Action, Label, Value);
        else if (SaveKey.Length > 0)
            global::Shared.Services.Analytics?.TrackEventOnce(SaveKey, AnalyticsEventKeyword, Category, Action, Label, Value);
        else
            ConsoleLogger.LogWarning($"AnalyticsTrackAction: Save Key is not defined for Track Event Once on {Node.Name}");
        ActionCompleted();
    }
}
