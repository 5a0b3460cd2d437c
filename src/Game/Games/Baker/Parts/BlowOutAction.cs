/*
 * Counts down touches on the cake. Starting gathers the flames below it, and each touch takes the
 * nearest one off the list and announces it through Blown until enough are gone. The flames
 * themselves aren't changed here; that is left to whoever listens.
 */
namespace Zudadezadar.Gameplay.Baker;

/// <summary>A touch anywhere on the cake, and the nearest flame goes out. Nobody has to do it for more than a few.</summary>
public sealed class BlowOutAction : ChildsTurnAction
{
    private const int Enough = 6;

    private readonly List<Flame> burning = [];
    private int left;

    public required InteractionDetector Place { get; init; }

    /// <summary>All flames below it count.</summary>
    public required Node Cake { get; init; }

    public event Action<Flame>? Blown;

    public override IEnumerable<Chance> Chances => burning.Select(static flame => new Chance(flame.Node));

    public override void StartAction()
    {
        base.StartAction();
        burning.Clear();
        burning.AddRange(Cake.AllBelow<Flame>());
        // Of 9 flames, 6 have to go and 3 stay in the list unannounced; of 4, all have to. With
        // none the action completes as soon as it starts.
        left = Math.Min(Enough, burning.Count);
        Place.SetDetectionAllowed(left > 0);
        if (left == 0)
            ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        Place.SetDetectionAllowed(false);
    }

    protected override void OnCreated()
    {
        Place.SetDetectionAllowed(false);
        Place.OnTouchDown += (_, finger) => Blow(finger);
    }

    private void Blow(Vector2 finger)
    {
        if (!IsWorking || burning.MinBy(flame => Vector2.Distance(flame.Node.WorldPosition.XY(), finger)) is not { } nearest)
            return;
        // Taken off before the event, so the next touch finds another flame even while this one is
        // still going out.
        burning.Remove(nearest);
        Blown?.Invoke(nearest);
        NoteProgress();
        if (--left > 0)
            return;
        Place.SetDetectionAllowed(false);
        ActionCompleted();
    }
}
