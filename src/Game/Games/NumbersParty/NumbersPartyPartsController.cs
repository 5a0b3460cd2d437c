namespace Activities.NumbersParty;

/// <summary>Makes the parts from their settings and leaves a breath between them.</summary>
public sealed class NumbersPartyPartsController : BasePartsController<ActivityPartBase<NumbersPartyPartName>, NumbersPartyPartName>
{
    private const float PartCompleteDelaySeconds = 1;
    private const float EndDelaySeconds = 2;
    private const float FullNumberHintSeconds = 1.4f; // time to follow it, and it is its third touch under which the numeral bursts by itself
    private const int RopesOfTheirOwn = 3; // who comes then hangs below another

    private Routine? delayRoutine;

    public IReadOnlyList<PartSettings> PartSettings { get; set; } = [];

    public required ItemBehaviourDataContainer ItemBehaviourDataContainer { get; init; }

    /// <summary>Builds an empty part below the given object.</summary>
    public required Func<Node, CountingPart> CountingPartPrefab { get; init; }

    public required CountThemeDataset CountThemeDataset { get; init; }

    /// <summary>Asked before the last part.</summary>
    public required PartyQuestion Question { get; init; }

    /// <summary>Who hasn't come yet. Nobody comes twice, as all stay.</summary>
    public required List<WumbleSkins> Skins { get; init; }

    /// <summary>Once, while the scene is built: so all pictures are ready when it opens.</summary>
    public void CreateParts()
    {
        ItemBehaviourDataContainer.OffsetTransformPositionsByAspectRatio();
        foreach (var settings in PartSettings)
        {
            if (!CountThemeDataset.TryGetCountNumberPrefab(settings.Number, out var numeral))
                Log.Error($"CountNumber prefab for number {settings.Number} wasn't found in CountThemeDataset");
            else if (CountThemeDataset.GetThemeData(settings.Theme) is { } theme)
                CreatePart(numeral, theme, settings);
        }
        if (ActivityParts.LastOrDefault() is CountingPart last)
            last.Question = Question;
    }

    protected override void HandlePartStarted(ActivityPartBase<NumbersPartyPartName> part)
    {
        if (IsLastPart)
            part.DisablePartObjectOnComplete = false; // the last guests stay for the end
        base.HandlePartStarted(part);
    }

    protected override void HandlePartCompleted(ActivityPartBase<NumbersPartyPartName> part) =>
        StartDelay(() => base.HandlePartCompleted(part), PartCompleteDelaySeconds);

    protected override bool TryStartNextPart()
    {
        if (CanStartNextPart)
            return base.TryStartNextPart();
        StartDelay(() => base.TryStartNextPart(), EndDelaySeconds); // the praise comes with the end screen
        return false;
    }

    private void CreatePart(Func<Node, CountNumber> numeral, CountThemeData theme, PartSettings settings)
    {
        var part = CountingPartPrefab(Node);
        part.JoinsRow = settings.JoinsRow;
        part.CreatePartObjects(
            numeral,
            theme,
            (int)settings.Number,
            [new FloatingItemInjector(ItemBehaviourDataContainer.FloatingMovementCurves), new MovingItemInjector(ItemBehaviourDataContainer.GetAllMovingItemData().Take(Math.Max(RopesOfTheirOwn, (int)settings.Number)))],
            Skins,
            TryHintAtPosition,
            HintFullNumber);
        part.PartObjectEnabled = false;
        ActivityParts.Add(part);
    }

    private void StartDelay(Action finished, float seconds)
    {
        delayRoutine?.Stop();
        delayRoutine = Run(Delay(finished, seconds));
    }

    private static IEnumerator<Wait?> Delay(Action finished, float seconds)
    {
        yield return Wait.Seconds(seconds);
        finished();
    }

    // Not at once: all dance around it. From the left the hand lies on no guest.
    private void HintFullNumber(Node number)
    {
        if (CurrentPartIndex <= 0)
            Run(Delay(() => HintHandManager.HintTap(number, -1, static hand => hand.ComesFromLeft = true), FullNumberHintSeconds));
    }

    private void TryHintAtPosition(Node thing)
    {
        if (CurrentPartIndex <= 0)
            HintHandManager.HintTap(thing, -1);
    }
}
