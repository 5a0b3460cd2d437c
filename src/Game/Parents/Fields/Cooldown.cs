namespace Wumbles.Parents;

/// <summary>Keeps a form from being sent twice by two quick taps.</summary>
internal sealed class Cooldown(float seconds)
{
    private DateTimeOffset last = DateTimeOffset.MinValue;

    private static DateTimeOffset Now => Session.Current.Clock.Calendar().ToUniversalTime();

    public bool IsOver
    {
        get
        {
            var left = last.AddSeconds(seconds) - Now;
            if (left <= TimeSpan.Zero || left.TotalSeconds > seconds) // the clock was put back
                return true;
            Log.Info(FormattableString.Invariant($"Error: cooldown left: {left.TotalSeconds:F2} seconds."));
            return false;
        }
    }

    public void Begin() => last = Now;
}
