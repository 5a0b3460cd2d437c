namespace Wumbles.Sdk;

/// <summary>Links that lead into the app. Whatever receives them from the system hands them over here.</summary>
public static class AppLinks
{
    private sealed class State
    {
        public string LaunchUrl = "";
        public Action<string>? Activated;
    }

    /// <summary>A link was followed while the app runs.</summary>
    public static event Action<string>? Activated
    {
        add => Session.Current.Get<State>().Activated += value;
        remove => Session.Current.Get<State>().Activated -= value;
    }

    /// <summary>The newest link that nobody has followed yet, or empty. At first it is the one that started the app.</summary>
    public static string LaunchUrl
    {
        get => Session.Current.Get<State>().LaunchUrl;
        set => Session.Current.Get<State>().LaunchUrl = value;
    }

    public static void Follow(string url)
    {
        var state = Session.Current.Get<State>();
        state.LaunchUrl = url; // until somebody is there, as while the logo shows
        state.Activated?.Invoke(url);
    }
}
