namespace Wumbles.Ads;

/// <summary>The app's ads. Off until a network is built in.</summary>
public static class AdServices
{
    public const int STATE_DISABLED = 0;
    public const int STATE_LOADING_CONFIG = 1;
    public const int STATE_WAITING_FOR_PRIVACY_SETTINGS = 2;
    public const int STATE_ENABLED = 3;
    public const int STATE_SHOWING_AD = 4;

    private sealed class State
    {
        public int Value;
    }

    public static int state
    {
        get => Session.Current.Get<State>().Value;
        set => Session.Current.Get<State>().Value = value;
    }

    public static int total_shown => 0;

    public static void InvokeImpressionEvent()
    {
    }

    public static void Init()
    {
    }

    public static void Update()
    {
    }

    public static void OnApllicationPause(bool paused)
    {
    }
}
