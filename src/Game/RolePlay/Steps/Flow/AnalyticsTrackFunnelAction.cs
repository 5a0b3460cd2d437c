using Shared;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Reports how far children get.</summary>
public sealed class AnalyticsTrackFunnelAction : ActionBase
{
    private const string FunnelName = "Funnel";

    public required SharedAnalyticsEventKeyword Keyword { get; init; }

    public required string MilestoneName { get; init; }

    public required string PartToTrack { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        global::Shared.Services.Analytics?.TrackEvent(Keyword, FunnelName, MilestoneName, PartToTrack);
        ActionCompleted();
    }
}
