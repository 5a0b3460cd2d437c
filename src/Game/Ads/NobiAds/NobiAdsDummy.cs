namespace Wumbles.Ads;

/// <summary>For a platform without ads: nothing loads, and nothing is told.</summary>
public sealed class NobiAdsDummy : INativeBridge
{
    public void Connect(Action<NobiAdsEvent.EventId, string> tell)
    {
    }

    public void Call(string method, object? argument = null)
    {
    }

    public void ShowPanel(bool animated, AdOffset offset)
    {
    }

    public IReadOnlyList<string> GetFilters() => [];

    public string GetTargetAdCampaign() => "";

    public string GetConversionModelJson() => "";
}
