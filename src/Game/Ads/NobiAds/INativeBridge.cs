namespace Wumbles.Ads;

/// <summary>The platform's side of the ads. Everything returns at once; what comes of it is told later.</summary>
public interface INativeBridge
{
    /// <summary>Where it tells things, on the game's thread.</summary>
    void Connect(Action<NobiAdsEvent.EventId, string> tell);

    /// <param name="method">As the platform names it, such as "loadInterstitial" or "setCacheIdleTimeout".</param>
    void Call(string method, object? argument = null);

    void ShowPanel(bool animated, AdOffset offset);

    IReadOnlyList<string> GetFilters();

    string GetTargetAdCampaign();

    string GetConversionModelJson();
}
