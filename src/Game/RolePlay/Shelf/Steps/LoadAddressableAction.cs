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
    private AsyncResult<Node> lastOperationResult;
    private int latestStart;

    /// <summary>By which the content is delivered.</summary>
    public required string AssetReference { get; init; }

    /// <summary>Builds it below the given object.</summary>
    public required Func<Node, Component> Template { get; init; }

    public LoadingStatus LoadingStatus { get; private set; }

    public Node? LoadedAddressableObject => lastOperationResult.Result;

    public override bool IsActionCompleteOnStartAllowed => true;

    public event Action<LoadingStatus>? OnLoadingStatusChanged;

    public override void StartAction()
    {
        base.StartAction();
        Release();
        SetStatus(LoadingStatus.InProgress);
        var start = latestStart;
        AddressablesHelper.LoadAddressableAsync(AssetReference, Template, result =>
        {
            if (start == latestStart)
                Take(result);
            else
                AddressablesHelper.UnloadAddressable(result.Result); // stopped meanwhile, or started again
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
        AddressablesHelper.UnloadAddressable(LoadedAddressableObject);
        lastOperationResult = default;
        if (LoadingStatus != LoadingStatus.NotStarted)
            SetStatus(LoadingStatus.NotStarted);
        return isLoaded;
    }

    protected override void OnDestroyed() => Release();

    private void Take(AsyncResult<Node> result)
    {
        lastOperationResult = result;
        if (result.Result is { } content)
            content.Active = true;
        SetStatus(result.Success ? LoadingStatus.Success : LoadingStatus.Failed);
        if (IsWorking)
            ActionCompleted();
    }

    private void SetStatus(LoadingStatus status)
    {
        LoadingStatus = status;
        OnLoadingStatusChanged?.Invoke(status);
    }
}
