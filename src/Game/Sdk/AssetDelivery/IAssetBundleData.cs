namespace Wumbles.Sdk;

/// <summary>One pack of content, and how this platform comes by it.</summary>
public interface IAssetBundleData : IDisposable
{
    /// <summary>Told whether it went well.</summary>
    event Action<bool>? OnLoad;

    void Init(string name);

    AssetBundle? LoadedBundle { get; }

    /// <summary>From 0 to 1.</summary>
    float DownloadProgress { get; }

    bool IsLoaded { get; }

    void Preload();

    void CheckIfAvailableLocally(Action<bool> callback);
}
