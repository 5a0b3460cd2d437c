using Wumbles.Ads;

namespace Wumbles.Playground;

/// <summary>The app's own cards: the panel beside a game at once, the large one after three seconds.</summary>
internal static class HouseAdsScene
{
    public static void Build(Node scene)
    {
        CastScene.Build(scene);
        scene.Add(new Shower());
    }

    private sealed class Shower : Component
    {
        protected override void OnStarted() => Run(Show());

        private IEnumerator<Wait?> Show()
        {
            var ads = NobiAds.instance ?? Session.Kept.Add("NobiAds").Wake().Add(new NobiAds());
            ads.InitNativeBridge();
            ads.Init();
            ads.ShowPanel(true);
            yield return Wait.Seconds(3);
            ads.ShowInterstitial();
        }
    }
}
