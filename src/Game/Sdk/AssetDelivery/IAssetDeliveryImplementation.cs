namespace Wumbles.Sdk;

public interface IAssetDeliveryImplementation
{
    void PreloadAsset(string name, Action<bool>? onLoaded);

    void GetAssetBundle(string name, Action<AssetBundle?>? onLoaded);

    void UnloadAsset(string name);

    bool IsLoading(string name);

    float GetDownloadProgress(string name);

    void CheckIfAvailableLocally(string name, Action<bool> callback);
}
