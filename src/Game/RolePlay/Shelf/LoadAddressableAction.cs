using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

public enum LoadingStatus
{
    NotStarted = 0,
    InProgress = 1,
    Success = 2,
    Failed = 3,
}

/// <summary>
/// Fetches a large part of a scene when the script gets there, and shows it once its pictures are ready. It stays until this step
/// is stopped or started again, or an <see cref="UnloadAddressableAction"/> releases it.
/// </summary>
public sealed class LoadAddressableAction : ActionBase
{
    private LoadedTemplate<Component>? template;
    private Node? content;
    private Routine? showing;
    private int latestStart;

    /// <summary>By which the content is delivered.</summary>
    public required string AssetReference { get; init; }

    /// <summary>Builds it below the given object.</summary>
    public required Func<Node, Component> Template { get; init; }

    public LoadingStatus LoadingStatus { get; private set; }

    public Node? LoadedAddressableObject => LoadingStatus == LoadingStatus.Success ? content : null;

    public override bool IsActionCompleteOnStartAllowed => true;

    public event Action<LoadingStatus>? OnLoadingStatusChanged;

    public override void StartAction()
    {
        base.StartAction();
        Release();
        SetStatus(LoadingStatus.InProgress);
        var start = latestStart;
        AddressableAssetLoader.Load(AssetReference, Template, (isLoaded, loaded) =>
        {
            if (start != latestStart)
                AddressableAssetLoader.Unload(loaded); // stopped meanwhile, or started again
            else if (isLoaded)
                showing = Run(Show(loaded!));
            else
                End(LoadingStatus.Failed);
        });
    }

    public override void StopAction()
    {
        base.StopAction();
        Release();
    }

    /// <returns>False if nothing was loaded.</returns>
    public bool Release()
    {
        var isLoaded = LoadedAddressableObject != null;
        latestStart++;
        showing?.Stop();
        AddressableAssetLoader.Unload(template);
        content?.Destroy();
        (template, content) = (null, null);
        if (LoadingStatus != LoadingStatus.NotStarted)
            SetStatus(LoadingStatus.NotStarted);
        return isLoaded;
    }

    protected override void OnDestroyed() => Release();

    private IEnumerator<Wait?> Show(LoadedTemplate<Component> loaded)
    {
        template = loaded;
        content = Session.Scene.Add(AssetReference);
        content.Active = false;
        try
        {
            loaded.Make(content);
        }
        catch (Exception exception)
        {
            ConsoleLogger.LogError($"Exception occurred while loading addressable: {exception.Message}", this);
            End(LoadingStatus.Failed);
            yield break;
        }
        while (Session.IsReadyToWake?.Invoke(content) == false)
            yield return null;
        content.Active = true;
        End(LoadingStatus.Success);
    }

    private void End(LoadingStatus status)
    {
        SetStatus(status);
        if (IsWorking)
            ActionCompleted();
    }

    private void SetStatus(LoadingStatus status)
    {
        LoadingStatus = status;
        OnLoadingStatusChanged?.Invoke(status);
    }
}
