/*
 * Counts the taps on each egg and completes when all have reached TapsToOpen. The counts are set
 * up once on creation; starting and stopping only switch detection, so they outlast a stop.
 */
namespace Zudadezadar.Gameplay.Baker;

/// <summary>Knock, knock, open: done when each egg has had its taps.</summary>
public sealed class CrackAction : ChildsTurnAction
{
    public const int TapsToOpen = 3;

    /// <summary>
    /// OnCreated gives it a key for each egg. Chances and Tap look eggs up without checking, so it
    /// has to run before them.
    /// </summary>
    private readonly Dictionary<InteractionDetector, int> taps = [];

    public required IReadOnlyList<InteractionDetector> Eggs { get; init; }

    /// <summary>With the number of its taps so far.</summary>
    public event Action<Node, int>? Tapped;

    // Whoever has begun with an egg goes on with it.
    public override IEnumerable<Chance> Chances => Eggs.Where(egg => taps[egg] < TapsToOpen).OrderByDescending(egg => taps[egg]).Take(1).Select(static egg => new Chance(egg.Node));

    public override void StartAction()
    {
        base.StartAction();
        foreach (var egg in Eggs)
            egg.SetDetectionAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var egg in Eggs)
            egg.SetDetectionAllowed(false);
    }

    protected override void OnCreated()
    {
        foreach (var egg in Eggs)
        {
            taps[egg] = 0;
            egg.SetDetectionAllowed(false);
            egg.OnTouchDown += (_, _) => Tap(egg);
        }
    }

    private void Tap(InteractionDetector egg)
    {
        // StartAction allows detection for opened eggs too, so a full count is refused here as
        // well.
        if (!IsWorking || taps[egg] == TapsToOpen)
            return;
        taps[egg]++;
        if (taps[egg] == TapsToOpen)
            egg.SetDetectionAllowed(false);
        // Listeners hear 1, 2 and 3 for an egg, and the last tap of all before the action
        // completes.
        Tapped?.Invoke(egg.Node, taps[egg]);
        NoteProgress();
        if (taps.Values.All(static count => count == TapsToOpen))
            ActionCompleted();
    }
}
