namespace Activities.TeethCleaning;

/// <summary>Six steps to a shining smile. Nothing can be done wrong.</summary>
public sealed class TeethCleaningController : MultiplePartsActivityController<BaseActivityData, TeethCleaningPartBase, TeethCleaningPartName>
{
    private const string DropOffPointToolPickedLabel = "Tool picked up";

    public required IntroSequence IntroSequence { get; init; }

    public required ToolsController ToolsController { get; init; }

    public required WumbleTeethCleaningAnimator WumbleAnimator { get; init; }

    protected override void Initialize()
    {
        base.Initialize();
        ToolsController.OnToolBeginDragging += () => TrackDropOffPoint(DropOffPointToolPickedLabel);
        IntroSequence.Initialize();
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity();
        IntroSequence.BeginSequence(GreetThePlayer);
    }

    private void GreetThePlayer() => WumbleAnimator.MeetThePlayer(onMeetingFinished: () =>
    {
        KeepsCompany.Let(WumbleAnimator); // not before, as a laugh would cut off the greeting
        Run(BeginParts());
    });

    private IEnumerator<Wait?> BeginParts()
    {
        if (CurrentLevel == 1)
            yield return Wait.For(ToolsController.IntroduceTools());
        PartsController.Begin();
    }
}
