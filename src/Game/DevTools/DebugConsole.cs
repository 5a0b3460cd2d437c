using Wumbles.Sdk;

namespace Wumbles.DevTools;

/// <summary>The developers' hidden console. Closed and empty until it is built.</summary>
public static class DebugConsole
{
    private sealed class State
    {
        public Action? OnShow;
        public Action? OnHide;
    }

    public static bool console_open => false;

    public static event Action? OnShow
    {
        add => Session.Current.Get<State>().OnShow += value;
        remove => Session.Current.Get<State>().OnShow -= value;
    }

    public static event Action? OnHide
    {
        add => Session.Current.Get<State>().OnHide += value;
        remove => Session.Current.Get<State>().OnHide -= value;
    }

    /// <summary>The page of ads, if it is open, shows the latest answers.</summary>
    public static void RefreshAds()
    {
    }

    public static void AddSDKVersion(List<PackageVersion>? versions)
    {
    }
}
