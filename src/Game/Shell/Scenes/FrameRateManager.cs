namespace Wumbles.Shell;

/// <summary>
/// How often the screen may change, and how often it shall. The desktop's window keeps to the game's sixty steps a second
/// by itself; one with another pace would tell the first and follow the rest.
/// </summary>
public sealed class DisplayRate
{
    /// <summary>Times a second; 0 when the screen doesn't say.</summary>
    public double Refresh { get; set; }

    public int Target { get; set; } = FrameRateManager.DEFAULT_FRAME_RATE;

    /// <summary>Pictures wait for the screen, whatever the target is.</summary>
    public bool WaitsForScreen { get; set; } = true;
}

/// <summary>Menus are as smooth as the screen allows; games keep to a steady pace.</summary>
public static class FrameRateManager
{
    public const int DEFAULT_FRAME_RATE = 60;

    public static void SetAdaptiveFrameRate()
    {
        var rate = Session.Current.Get<DisplayRate>();
        rate.WaitsForScreen = false;
        rate.Target = rate.Refresh > 0 ? (int)Math.Round(rate.Refresh) : DEFAULT_FRAME_RATE;
    }

    public static void SetDefaultFrameRate() => Session.Current.Get<DisplayRate>().Target = DEFAULT_FRAME_RATE;
}
