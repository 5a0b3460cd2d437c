namespace Wumbles.Sdk;

/// <summary>Loads each pack once, however many ask for it. After a failure the next request tries again.</summary>
public sealed class AssetBundleDataLoader<T> : IAssetDeliveryImplementation where T : IAssetBundleData, new()
{
    private readonly Dictionary<string, T> bundles = [];

    public void PreloadAsset(string name, Action<bool>? onLoaded) => Load(name, bundle => onLoaded?.Invoke(bundle != null));

    public void GetAssetBundle(string name, Action<AssetBundle?>? onLoaded)
    {
        if (name.Length > 0)
            Load(name, bundle => onLoaded?.Invoke(bundle));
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

    private void Load(string name, Action<AssetBundle?> onLoaded)
    {
        if (bundles.TryGetValue(name, out var known))
        {
            if (known.IsLoaded)
                onLoaded(known.LoadedBundle);
            else
                known.OnLoad += _ => onLoaded(known.LoadedBundle);
            return;
        }
        var bundle = bundles[name] = new();
        bundle.Init(name);
        bundle.OnLoad += success =>
        {
            if (!success)
                UnloadAsset(name); // before anyone hears of it, as they may try again at once
            onLoaded(bundle.LoadedBundle);
        };
        bundle.Preload();
    }
}
