namespace Wumbles.Engine;

/// <summary>
/// What a routine waits for; null is the next step. Waits hold no state of their own, so one object can serve many.
/// </summary>
public abstract class Wait
{
    /// <summary>After everything of this step, before things are destroyed.</summary>
    public static readonly Wait EndOfStep = new EndOfStepWait();

    /// <summary>Game seconds.</summary>
    public static Wait Seconds(float seconds) => new SecondsWait(seconds, false);

    /// <summary>Seconds that pass even while the game's time stands still.</summary>
    public static Wait RealSeconds(float seconds) => new SecondsWait(seconds, true);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    /// <summary>Runs another routine as a part of this one.</summary>
    public static Wait For(IEnumerator<Wait?> part) => new PartWait(part);

    /// <summary>Until what is started here says that it is done.</summary>
    public static Wait Call(Action<Action> start)
    {
        return For(Part());

        IEnumerator<Wait?> Part()
        {
            var done = false;
            start(() => done = true);
            while (!done)
                yield return null;
        }
    }

    internal sealed class EndOfStepWait : Wait;

    internal sealed class SecondsWait(float seconds, bool real) : Wait
    {
        public readonly float Length = seconds;
        public readonly bool Real = real;
    }

    internal sealed class ConditionWait(Func<bool> condition) : Wait
    {
        public readonly Func<bool> Condition = condition;
    }

    internal sealed class PartWait(IEnumerator<Wait?> part) : Wait
    {
        public readonly IEnumerator<Wait?> Part = part;
    }
}
