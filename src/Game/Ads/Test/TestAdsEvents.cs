namespace Wumbles.Ads;

/// <summary>What the buttons of a test ad do.</summary>
public static class TestAdsEvents
{
    public static void CloseCompleted() => TestAdsController.CloseAd(true);

    public static void CloseNotCompleted() => TestAdsController.CloseAd(false);
}
