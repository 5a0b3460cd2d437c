/*
 * Runs routines: RunRoutine takes a routine's first stretch at once and lists it only if it is
 * still running afterwards. Listed ones advance in two separate passes, one for those that wait
 * for the step's end and one for the others, and each pass drops what has stopped.
 */
namespace Wumbles.Engine;

public sealed partial class Session
{
    private readonly List<Routine> routines = [];

    internal Routine RunRoutine(Component owner, IEnumerator<Wait?> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.IsEnabled || !owner.Node.ActiveInTree)
        {
            routine.Stop();
            return routine;
        }
        (owner.Routines ??= []).Add(routine);
        try
        {
            routine.Advance(Clock);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"routine of {owner}");
            routine.Stop();
        }
        if (routine.IsRunning)
            routines.Add(routine);
        return routine;
    }

    private void StepRoutines() => StepRoutines(false);

    private void StepRoutinesAtEnd() => StepRoutines(true);

    private void StepRoutines(bool atEnd)
    {
        // Routines started meanwhile had their first stretch already.
        var count = routines.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (routine.WaitsForEnd == atEnd)
                routine.Step(Clock);
            if (routine.IsRunning)
                routines[kept++] = routine;
        }
        // With A and C running and B stopped, kept is 2 of 3: one stale slot goes, and routines
        // added during the pass close up behind C.
        routines.RemoveRange(kept, count - kept);
    }
}
