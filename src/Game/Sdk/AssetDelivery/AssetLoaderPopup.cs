namespace Wumbles.Sdk;

/// <summary>
/// Shows the loading of one pack over the whole screen, for a second at least so that it never only flashes up, and a
/// button to try again when it failed.
/// </summary>
public sealed class AssetLoaderPopup : Component
{
    private const float FAKE_LOAD_TIME = 1;

    private Node loadingParent = null!;
    private Node failedParent = null!;
    private UiImage progressBar = null!;
    private float loadTime = FAKE_LOAD_TIME;
    private string assetBundleName = "";
    private Action<AssetBundle?>? onLoaded;
    private bool loading;

    /// <param name="onLoaded">Called once the pack is there, at once without a pop-up if it already is.</param>
    public static void LoadBundle(string name, Action<AssetBundle?> onLoaded)
    {
        NobiLogger.Log("AssetLoaderPopup::LoadBundle");
        if (AssetDelivery.Loaded(name))
            AssetDelivery.GetAssetBundle(name, onLoaded);
        else
            Build(Session.Current.Scene, name, onLoaded);
    }

    public void OnTryAgainPressed() => Begin();

    protected override void OnCreated() => Begin();

    protected override void OnStep()
    {
        loadTime -= TimeUtils.capped_unscaled_delta_time;
        if (loading)
            progressBar.Fill = AssetDelivery.GetDownloadProgress(assetBundleName);
    }

    private static void Build(Node scene, string name, Action<AssetBundle?> onLoaded)
    {
        var canvas = scene.AddCanvas(nameof(AssetLoaderPopup), order: 900);
        canvas.AddUiFill("Sheet").Add(new UiImage { Color = Palette.Plum });
        var loadingFace = canvas.AddUiFill("Loading");
        loadingFace.AddUi("Text", new(1600, 200), at: new(0, 120)).Add(new Label { Text = "Loading", Size = 130, Weight = 140 });
        loadingFace.AddUi("Track", new(800, 48), at: new(0, -60)).Add(new UiImage { Radius = 24, Color = Color.White.WithAlpha(0.35f) });
        var bar = loadingFace.AddUi("Bar", new(800, 48), at: new(0, -60)).Add(new UiImage { Radius = 24, Fill = 0 });
        var failedFace = canvas.AddUiFill("Failed");
        failedFace.AddUi("Text", new(1600, 200), at: new(0, 180)).Add(new Label { Text = "That didn't work", Size = 110, Weight = 140 });
        var button = failedFace.AddUi("TryAgain", new(240, 240), at: new(0, -80));
        button.Add(new UiImage { Sprite = Art.Ui.ButtonRestart, KeepsProportions = true });
        var popup = canvas.Add(new AssetLoaderPopup
        {
            loadingParent = loadingFace,
            failedParent = failedFace,
            progressBar = bar,
            assetBundleName = name,
            onLoaded = onLoaded,
        });
        button.Add(new AnimatableButton()).OnClick += popup.OnTryAgainPressed;
    }

    private void Begin()
    {
        ShowFace(isLoading: true);
        loadTime = FAKE_LOAD_TIME;
        AssetDelivery.GetAssetBundle(assetBundleName, bundle =>
        {
            if (!this.Exists())
                return;
            loading = false;
            Run(Finish(bundle));
        });
    }

    private IEnumerator<Wait?> Finish(AssetBundle? bundle)
    {
        progressBar.Fill = bundle == null ? 0 : 1;
        while (loadTime > 0)
            yield return null;
        if (bundle == null)
        {
            ShowFace(isLoading: false);
            yield break;
        }
        onLoaded?.Invoke(bundle);
        Node.Destroy();
    }

    private void ShowFace(bool isLoading)
    {
        failedParent.Active = !isLoading;
        loadingParent.Active = isLoading;
        loading = isLoading;
    }
}
