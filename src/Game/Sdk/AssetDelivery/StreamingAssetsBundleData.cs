namespace Wumbles.Sdk;

/// <summary>A pack that comes with the app, so it is there at once or never.</summary>
public sealed class StreamingAssetsBundleData : IAssetBundleData
{
    private string bundlePath = "";

    public event Action<bool>? OnLoad;

    public AssetBundle? LoadedBundle { get; private set; }

    public bool IsLoaded => LoadedBundle != null;

    public float DownloadProgress => IsLoaded ? 1 : 0;

    public void Init(string name) => bundlePath = AssetBundle.PathOf(name);

    public void Preload()
    {
        LoadedBundle = AssetBundle.Load(bundlePath);
        OnLoad?.Invoke(IsLoaded);
    }

    public void CheckIfAvailableLocally(Action<bool> callback) => callback(AssetBundle.Exists(bundlePath));

    public void Dispose()
    {
        LoadedBundle?.Dispose();
        LoadedBundle = null;
    }
}
