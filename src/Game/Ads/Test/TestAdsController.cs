namespace Wumbles.Ads;

/// <summary>Covers the game with a test ad, which says what it stands for and ends by one of two buttons.</summary>
public static class TestAdsController
{
    private sealed class State
    {
        public TestAdsReferences? testAdsReferences;
        public bool Panel;
        public Action<bool>? Closed;
    }

    private static State Now => Session.Current.Get<State>();

    public static bool showPanel
    {
        get => Now.Panel;
        set => Now.Panel = value;
    }

    /// <param name="close_callback">Told of each ad whether it counts as watched.</param>
    public static void SetCloseCallback(Action<bool> close_callback) => Now.Closed = close_callback;

    public static void ShowPanelAd() => showPanel = true;

    public static void HidePanelAd() => showPanel = false;

    public static void CloseAd(bool completed)
    {
        Remove();
        Now.Closed?.Invoke(completed);
    }

    public static void ShowAd(string ad_type, string ad_location)
    {
        Remove();
        var ad = Now.testAdsReferences = TestAdsReferences.Add();
        (ad.textAdLocationName.Text, ad.textAdTypeName.Text) = (ad_location, ad_type);
    }

    public static void Remove()
    {
        Now.testAdsReferences?.Node.Destroy();
        Now.testAdsReferences = null;
    }
}
