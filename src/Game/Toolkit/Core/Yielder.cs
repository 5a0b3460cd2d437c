namespace Utility;

/// <summary>Shared waits, so that a routine that waits often makes no garbage.</summary>
public static class Yielder
{
    private sealed class Cache
    {
        public readonly Dictionary<float, Wait> TimeInterval = new(100);
    }

    public static Wait EndOfFrame => Wait.EndOfStep;

    public static Wait WaitForSeconds(float seconds)
    {
        var waits = Session.Current.Get<Cache>().TimeInterval;
        if (!waits.TryGetValue(seconds, out var wait))
            waits.Add(seconds, wait = Wait.Seconds(seconds));
        return wait;
    }
}
