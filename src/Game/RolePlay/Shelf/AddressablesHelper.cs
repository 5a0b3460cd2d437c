using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>How something went that took its time.</summary>
public readonly record struct AsyncResult<T>(bool Success, T? Result, string Error)
{
    public static AsyncResult<T> SuccessResult(T value) => new(true, value, "");

    public static AsyncResult<T> Failure(string error) => new(false, default, error);
}

/// <summary>Fetches parts of a scene that would be too much for its beginning.</summary>
public static class AddressablesHelper
{
    /// <summary>Builds it in the running scene, unseen, and answers when its pictures are there. If the scene ends, no answer comes.</summary>
    /// <param name="reference">By which the content is delivered.</param>
    /// <param name="template">Builds it below the given object.</param>
    public static void LoadAddressableAsync(string reference, Func<Node, Component> template, Action<AsyncResult<Node>> onCompleted)
    {
        var scene = Session.Current.Scene;
        AddressableAssetLoader.Load(reference, template, (isLoaded, loaded) =>
        {
            AddressableAssetLoader.Unload(loaded); // one copy is all that is made of it
            if (scene.IsDestroyed)
                return;
            if (isLoaded)
                WaitAndDo.Instance.Run(Build(scene.Add(reference), template, onCompleted));
            else
                onCompleted(Fail($"Failed to load addressable asset: {reference}"));
        });
    }

    public static void UnloadAddressable(Node? instance) => instance?.Destroy();

    private static IEnumerator<Wait?> Build(Node content, Func<Node, Component> template, Action<AsyncResult<Node>> onCompleted)
    {
        content.Active = false;
        string? trouble = null;
        try
        {
            template(content);
        }
        catch (Exception exception)
        {
            trouble = $"Exception occurred while loading addressable: {exception.Message}";
        }
        if (trouble != null)
        {
            content.Destroy();
            onCompleted(Fail(trouble));
            yield break;
        }
        while (content.Session.IsReadyToWake?.Invoke(content) == false)
            yield return null;
        onCompleted(AsyncResult<Node>.SuccessResult(content));
    }

    private static AsyncResult<Node> Fail(string error)
    {
        ConsoleLogger.LogError(error);
        return AsyncResult<Node>.Failure(error);
    }
}
