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

/// <summary>Knows what the steps share: the mouth, the glass through which one sees it, the tools, and whose teeth they are.</summary>
public sealed class TeethCleaningPartsController : BasePartsController<TeethCleaningPartBase, TeethCleaningPartName>
{
    public required ActivityPartsMouth Mouth { get; init; }

    public required ToolsController ToolsController { get; init; }

    public required MagnifyingGlass MagnifyingGlass { get; init; }

    public required WumbleTeethCleaningAnimator Wumble { get; init; }

    public required CleaningProgressBar ProgressBar { get; init; }

    public TeethCleaningDifficultyData Level => (TeethCleaningDifficultyData)DifficultyData!;

    public void Add(TeethCleaningPartBase part)
    {
        ActivityParts.Add(Node.Add(part));
        ProgressBar.InitializeSlot(part.Icons.NotFilled, part.Icons.Filled);
    }

    /// <summary>The glass comes for what is small, and goes for a step in the bathroom.</summary>
    public IEnumerator<Wait?> ChangeMouthState(MouthState state)
    {
        if (state != MouthState.None)
            Mouth.ChangeMouthState(state);
        if (MagnifyingGlass.IsAppeared == (state != MouthState.None))
            yield break;
        if (state != MouthState.None)
        {
            Wumble.ShutEyes();
            yield return Wait.For(MagnifyingGlass.Appear(state));
            yield break;
        }
        if (Mouth.CurrentMouthState == MouthState.ShowingTongue)
            Wumble.ShowTongue();
        yield return Wait.For(MagnifyingGlass.Disappear());
        Wumble.OpenEyes();
    }

    /// <summary>The glass goes, and there is the whole Wumble with its clean teeth.</summary>
    public IEnumerator<Wait?> FinishTeethInspection()
    {
        ProgressBar.Show(); // the end's stage would hide the last step
        yield return Wait.For(MagnifyingGlass.Disappear());
        Wumble.OpenEyes();
        Wumble.PlayGoodbyeAnimation(Wumble.PlayRandomIdleAnimation);
        Wumble.ShowTeeth();
        yield return Wait.Seconds(2);
    }

    protected override void HandlePartCompleted(ActivityPartBase<TeethCleaningPartName> part)
    {
        ProgressBar.Show();
        base.HandlePartCompleted(part);
    }
}
