namespace Wumbles.Shell;

/// <summary>A template that was fetched.</summary>
/// <param name="Make">Builds a copy below the given object.</param>
public sealed record LoadedTemplate<T>(string Key, Func<Node, T> Make) where T : Component;

/// <summary>Data that can be fetched by its key.</summary>
public interface ILoadableData;

/// <summary>Fetches templates and data by key. The answer comes exactly once, in a later step.</summary>
public static class AddressableAssetLoader
{
    private sealed class Handles
    {
        public readonly HashSet<object> Loaded = [];
    }

    private static HashSet<object> Loaded => Session.Current.Get<Handles>().Loaded;

    public static void Load<T>(string? key, Action<bool, LoadedTemplate<T>?> onLoadFinished) where T : Component
    {
        var found = LoadableList.Templates.GetValueOrDefault(key ?? "");
        Load(key, typeof(T), found == null ? null : () => found is Func<Node, T> make ? new LoadedTemplate<T>(key!, make) : null, onLoadFinished);
    }

    /// <summary>For data that are no component.</summary>
    public static void Load<T>(string? key, Action<bool, T?> onLoadFinished) where T : class, ILoadableData =>
        Load(key, typeof(T), LoadableList.Data.GetValueOrDefault(key ?? "") is { } make ? () => make() as T : null, onLoadFinished);

    /// <param name="make">For a template that belongs to one game alone, and so isn't in the <see cref="LoadableList"/>.</param>
    public static void Load<T>(string? key, Func<Node, T>? make, Action<bool, LoadedTemplate<T>?> onLoadFinished) where T : Component =>
        Load(key, typeof(T), make == null ? null : () => new LoadedTemplate<T>(key!, make), onLoadFinished);

    private static void Load<T>(string? key, Type kind, Func<T?>? make, Action<bool, T?> onLoadFinished) where T : class
    {
        if (string.IsNullOrEmpty(key))
        {
            Log.Error("AddressableAssetLoader: Addressable key is null or empty");
            onLoadFinished(false, null);
            return;
        }
        WaitFor(key, state =>
        {
            var loaded = state == DeliveryState.Failed ? null : make?.Invoke();
            if (loaded != null)
                Loaded.Add(loaded);
            else if (state == DeliveryState.Failed || make == null)
                Log.Error($"AddressableAssetLoader: Failed to load locations for key '{key}'. Status: {state}, Result Count: 0");
            else
                Log.Error($"AddressableAssetLoader: What '{key}' leads to is no {kind.Name}.");
            onLoadFinished(loaded != null, loaded);
        });
    }

    public static void Unload(object? loaded)
    {
        if (loaded != null && !Loaded.Remove(loaded))
            Log.Warning($"AddressableAssetLoader: Untracked release requested for {loaded}. Attempting direct release.");
    }

    public static void UnloadAll() => Loaded.Clear();

    // Not a delayed call: those end with their scene, and what was asked for at the start would never come.
    private static void WaitFor(string key, Action<DeliveryState> answer) => Session.Current.Post(() =>
    {
        var state = Session.Current.Get<ContentDelivery>().StateOf(key);
        if (state == DeliveryState.Loading)
            WaitFor(key, answer);
        else
            answer(state);
    });
}
