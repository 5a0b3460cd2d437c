/*
 * Turns each PartSettings entry into a hidden CountingPart and stretches the time between parts.
 * CreateParts runs once, after PartSettings was set, and fills ActivityParts in the order of the
 * settings. Later the overrides step into the base class's course: they hold back the completion
 * of a part and the end of the activity through one shared delay routine.
 */
namespace Activities.NumbersParty;

/// <summary>Makes the parts from their settings and leaves a breath between them.</summary>
public sealed class NumbersPartyPartsController : BasePartsController<ActivityPartBase<NumbersPartyPartName>, NumbersPartyPartName>
{
    private const float PartCompleteDelaySeconds = 1;
    private const float EndDelaySeconds = 2;
    /// <summary>
    /// The least number of ways offered to a part, even for a smaller number: 2 still gets three to
    /// choose from, 5 gets five.
    /// </summary>
    private const int RopesOfTheirOwn = 3; // who comes then hangs below another

    private Routine? delayRoutine;

    /// <summary>
    /// Must be set before CreateParts; while it is empty, no parts are made.
    /// </summary>
    public IReadOnlyList<PartSettings> PartSettings { get; set; } = [];

    public required ItemBehaviourDataContainer ItemBehaviourDataContainer { get; init; }

    /// <summary>Builds an empty part below the given object.</summary>
    public required Func<Node, CountingPart> CountingPartPrefab { get; init; }

    public required CountThemeDataset CountThemeDataset { get; init; }

    /// <summary>Who may come.</summary>
    public required IReadOnlyList<WumbleSkins> Skins { get; init; }

    /// <summary>Once, while the scene is built: so all pictures are ready when it opens.</summary>
    public void CreateParts()
    {
        // Comes first because the ways handed out below need their start positions.
        ItemBehaviourDataContainer.OffsetTransformPositionsByAspectRatio();
        foreach (var settings in PartSettings)
        {
            // A number without a numeral is logged and its part left out; a theme that is null
            // leaves it out too, without a message here.
            if (!CountThemeDataset.TryGetCountNumberPrefab(settings.Number, out var numeral))
                Log.Error($"CountNumber prefab for number {settings.Number} wasn't found in CountThemeDataset");
            else if (CountThemeDataset.GetThemeData(settings.Theme) is { } theme)
                CreatePart(numeral, theme, settings);
        }
    }

    protected override void HandlePartStarted(ActivityPartBase<NumbersPartyPartName> part)
    {
        // Set before the base class starts the part, so that it already holds when the part
        // completes.
        if (IsLastPart)
            part.DisablePartObjectOnComplete = false; // the last guests stay for the end
        base.HandlePartStarted(part);
    }

    protected override void HandlePartCompleted(ActivityPartBase<NumbersPartyPartName> part) =>
        StartDelay(() => base.HandlePartCompleted(part), PartCompleteDelaySeconds);

    protected override bool TryStartNextPart()
    {
        // With no part left, false is returned at once, and the base method runs only two seconds
        // later, its result unused.
        if (CanStartNextPart)
            return base.TryStartNextPart();
        StartDelay(() => base.TryStartNextPart(), EndDelaySeconds); // the praise comes with the end screen
        return false;
    }

    /// <summary>
    /// Each part gets injectors of its own, so ways used up in one part are free again in the next.
    /// Take keeps the front of the list, so the order of the ways decides which ones small numbers
    /// use.
    /// </summary>
    private void CreatePart(Func<Node, CountNumber> numeral, CountThemeData theme, PartSettings settings)
    {
        var part = CountingPartPrefab(Node);
        part.CreatePartObjects(
            numeral,
            theme,
            (int)settings.Number,
            [new FloatingItemInjector(ItemBehaviourDataContainer.FloatingMovementCurves), new MovingItemInjector(ItemBehaviourDataContainer.GetAllMovingItemData().Take(Math.Max(RopesOfTheirOwn, (int)settings.Number)))],
            [.. Skins],
            guest => TryHintAtPosition(guest),
            number => TryHintAtPosition(number, static hand => hand.ComesFromLeft = true)); // from there it lies on no guest
        // Stays off until its turn, since all parts are built below the same node.
        part.PartObjectEnabled = false;
        ActivityParts.Add(part);
    }

    /// <summary>
    /// Only one delay is pending at a time: a new one stops the old, whose action then does not
    /// run.
    /// </summary>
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

    private void TryHintAtPosition(Node thing, Action<IHintHandController>? onReady = null)
    {
        // The hand helps in the first part only; from index 1 on, requests are dropped.
        if (CurrentPartIndex <= 0)
            HintHandManager.HintTap(thing, -1, onReady);
    }
}
