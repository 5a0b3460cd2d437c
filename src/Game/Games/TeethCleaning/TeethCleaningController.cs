namespace Activities.TeethCleaning;

public enum TeethCleaningPartName
{
    Floss = 0,
    BacteriaTap = 1,
    BrushingTeeth = 2,
    TongueScrape = 3,
    Mouthwash = 4,
    InspectingTeeth = 5,
}

public sealed class TeethCleaningPartsController : BasePartsController<ActivityPartBase<TeethCleaningPartName>, TeethCleaningPartName>
{
    public CleaningProgressBar ProgressBar { get; set; } = null!;

    protected override void HandlePartCompleted(ActivityPartBase<TeethCleaningPartName> part)
    {
        ProgressBar.FillNext();
        base.HandlePartCompleted(part);
    }
}

/// <summary>Six steps to a shining smile. Nothing can be done wrong.</summary>
public sealed class TeethCleaningController : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<TeethCleaningPartName>, TeethCleaningPartName>
{
    private const string ToolPickedUpLabel = "Tool picked up";

    public Func<IEnumerator<Wait?>> Greeting { get; set; } = null!;

    public Func<IEnumerator<Wait?>> Farewell { get; set; } = null!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Session.Get<ActiveDraggablesHolder>().Started += ReportTool;
    }

    protected override void OnDisabled()
    {
        Session.Get<ActiveDraggablesHolder>().Started -= ReportTool;
        base.OnDisabled();
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Run(Begin());
    }

    protected override void EndActivitySuccess() => Run(End());

    private void ReportTool(Node tool) => TrackDropOffPoint(ToolPickedUpLabel);

    private IEnumerator<Wait?> Begin()
    {
        NarrationRequests.AnnounceActivity();
        yield return Wait.For(Greeting());
        PartsController.Begin();
    }

    private IEnumerator<Wait?> End()
    {
        yield return Wait.For(Farewell());
        base.EndActivitySuccess();
    }
}
