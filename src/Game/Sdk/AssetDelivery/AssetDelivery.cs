using System.Runtime.CompilerServices;

namespace Wumbles.Sdk;

/// <summary>Packs of content by name, wherever this platform keeps them.</summary>
public static class AssetDelivery
{
    private sealed class Delivery
    {
        public IAssetDeliveryImplementation Implementation = new AssetBundleDataLoader<StreamingAssetsBundleData>();
        public bool LoggingEnabled;
    }

    private static Delivery Current => Session.Current.Get<Delivery>();

    public static IAssetDeliveryImplementation Implementation
    {
        get => Current.Implementation;
        set => Current.Implementation = value;
    }

    public static bool LoggingEnabled
    {
        get => Current.LoggingEnabled;
        set => Current.LoggingEnabled = value;
    }

    public static void PreloadAsset(string name, Action<bool>? onLoaded = null) => Logged(name).PreloadAsset(name, onLoaded);

    /// <param name="onLoaded">Receives nothing when it couldn't be loaded.</param>
    public static void GetAssetBundle(string name, Action<AssetBundle?> onLoaded) => Logged(name).GetAssetBundle(name, onLoaded);

    public static void UnloadAsset(string name) => Logged(name).UnloadAsset(name);

    public static bool IsLoading(string name) => Logged(name).IsLoading(name);

    /// <summary>From 0 to 1.</summary>
    public static float GetDownloadProgress(string name) => Logged(name).GetDownloadProgress(name);

    public static void CheckIfAvailableLocally(string name, Action<bool> callback) => Logged(name).CheckIfAvailableLocally(name, callback);

    public static bool Loaded(string name) => Logged(name).GetDownloadProgress(name) >= 1;

    private static IAssetDeliveryImplementation Logged(string name, [CallerMemberName] string operation = "")
    {
        if (LoggingEnabled)
            NobiLogger.Log($"AssetDelivery::{operation}, {name}");
        return Implementation;
    }
}
