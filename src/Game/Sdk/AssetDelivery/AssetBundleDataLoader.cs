namespace Wumbles.Sdk;

/// <summary>Loads each pack once, however many ask for it. After a failure the next request tries again.</summary>
public sealed class AssetBundleDataLoader<T> : IAssetDeliveryImplementation where T : IAssetBundleData, new()
{
    private readonly Dictionary<string, T> bundles = [];

    public void PreloadAsset(string name, Action<bool>? onLoaded)
    {
        var isNew = !bundles.TryGetValue(name, out var bundle);
        if (isNew)
        {
            bundle = new();
            bundle.Init(name);
            bundles[name] = bundle;
        }
        else if (bundle!.IsLoaded)
        {
            onLoaded?.Invoke(true);
            return;
        }
        bundle.OnLoad += success =>
        {
            if (!success)
                UnloadAsset(name);
            onLoaded?.Invoke(success);
        };
        if (isNew)
            bundle.Preload();
    }

    public void GetAssetBundle(string name, Action<AssetBundle?>? onLoaded)
    {
        if (name.Length > 0)
            PreloadAsset(name, success => onLoaded?.Invoke(success ? bundles[name].LoadedBundle : null));
    }

    public void UnloadAsset(string name)
    {
        if (bundles.Remove(name, out var bundle))
            bundle.Dispose();
    }

    public bool IsLoading(string name) => bundles.TryGetValue(name, out var bundle) && !bundle.IsLoaded;

    public float GetDownloadProgress(string name) => bundles.TryGetValue(name, out var bundle) ? bundle.DownloadProgress : 0;

    public void CheckIfAvailableLocally(string name, Action<bool> callback)
    {
        if (bundles.TryGetValue(name, out var known))
        {
            callback(known.IsLoaded);
            return;
        }
        var bundle = new T();
        bundle.Init(name);
        bundle.CheckIfAvailableLocally(callback);
    }
}
