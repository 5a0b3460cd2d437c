namespace Wumbles.Ads;

/// <summary>An ad of a network, loaded ahead. Several places may show it.</summary>
public sealed class AdData
{
    public const int STATE_EMPTY = 0;
    public const int STATE_LOADING = 1;
    public const int STATE_LOADED = 2;

    public const string TYPE_INTERSTITIAL = "interstitial";
    public const string TYPE_INTERSTITIAL_VIDEO = "interstitial_video";
    public const string TYPE_STATIC = "static";
    public const string TYPE_VIDEO = "video";
    public const string TYPE_BANNER = "banner";
    public const string TYPE_MORE_APPS = "more_apps";
    public const string TYPE_PANEL = "panel";
    public const string TYPE_PLAYABLE = "playable";
    public const string TYPE_IN_GAME = "in_game";

    private const int DEFAULT_TIMEOUT_LENGHT = 3;
    private const int LoadTimeout = 10;

    private double load_start;

    public required string type { get; init; }
    public int ad_network_id { get; init; }
    public string key { get; init; } = "";
    public string key_no_comp { get; init; } = "";

    /// <summary>The place that it was last given to.</summary>
    public AdLocation? ad_location { get; set; }

    public AdService? ad_service { get; private set; }
    public int state { get; private set; }

    /// <summary>The network has a copy: as good as loaded.</summary>
    public bool is_ad_cached { get; private set; }

    /// <summary>Seconds until it is loaded again, or until loading has taken too long.</summary>
    public double preload_timeout { get; set; }

    /// <summary>Milliseconds.</summary>
    public int load_time { get; private set; }

    /// <inheritdoc cref="load_time"/>
    public int LoadTimeInMS => load_time;

    /// <summary>Negative for no limit.</summary>
    public int max_attempts { get; private set; } = -1;

    /// <summary>Failures in a row, -1 after a success.</summary>
    public int attempt { get; private set; }

    public bool IsReady => state == STATE_LOADED || is_ad_cached;

    public void SetAdService(AdService service)
    {
        ad_service = service;
        SetMaxAttempts();
    }

    /// <summary>As its network allows them.</summary>
    public void SetMaxAttempts()
    {
        if (ad_service is not { } service)
            return;
        max_attempts = type switch
        {
            TYPE_INTERSTITIAL => service.max_interstitial_attempts,
            TYPE_INTERSTITIAL_VIDEO => service.max_interstitial_video_attempts,
            TYPE_VIDEO => service.max_rewarded_video_attempts,
            TYPE_PANEL => service.max_panel_attempts,
            TYPE_BANNER => service.max_banner_attempts,
            TYPE_IN_GAME => service.max_in_game_attempts,
            _ => max_attempts,
        };
    }

    public void UpdateAdLocation(AdLocation location) => ad_location = location;

    public void SetStartedLoading()
    {
        state = STATE_LOADING;
        preload_timeout = LoadTimeout;
        load_start = Time.UnscaledNow;
    }

    public void SetLoaded()
    {
        state = STATE_LOADED;
        attempt = -1;
        MeasureLoading();
    }

    public void SetCached() => is_ad_cached = true;

    /// <summary>Shown, or failed to load: after a success the next load follows at once, otherwise later each time.</summary>
    public void SetEmpty()
    {
        state = STATE_EMPTY;
        attempt++;
        preload_timeout = GetTimeoutLenght(attempt);
        MeasureLoading();
    }

    public void SetFailedToLoad() => SetEmpty();

    /// <returns>Seconds.</returns>
    public static int GetTimeoutLenght(int iteration) =>
        iteration <= 0 ? 0 : DEFAULT_TIMEOUT_LENGHT << Math.Min(iteration - 1, 20);

    public bool CanLoadAd() => max_attempts < 0 || attempt < max_attempts;

    private void MeasureLoading() => load_time = (int)((Time.UnscaledNow - load_start) * 1000);
}
