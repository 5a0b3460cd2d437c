namespace Zudadezadar.Gameplay.Shared;

/// <summary>Makes something of a value that was handed on.</summary>
public abstract class DataTransferApplierBase<T>(string key)
{
    /// <summary>Off: it can be applied again.</summary>
    public bool RemoveDataAfterApplying { get; init; } = true;

    /// <returns>False if nothing was handed on.</returns>
    public bool ApplyData()
    {
        if (!new DataTransferGetter<T>(key) { RemoveDataAfterGetting = RemoveDataAfterApplying }.TryGetData(out var data))
            return false;
        ApplyData(data);
        return true;
    }

    protected abstract void ApplyData(T data);
}

/// <summary>Other pictures look as those did that were painted.</summary>
public sealed class DrawingDataTransferApplier(string key, params IReadOnlyList<Renderer> renderers) : DataTransferApplierBase<DrawingTransferData>(key)
{
    protected override void ApplyData(DrawingTransferData data) => data.ApplyData(renderers);
}

public sealed record DrawingTransferData(IReadOnlyList<DrawingRenderTexturesHolder> StoredPaint, IReadOnlyList<Node> Tools) : IContainGameObjects
{
    public IReadOnlyList<Node> GetGameObjects() => Tools;

    /// <summary>In the same order. Where there are more pictures than paint, the rest stays as it is.</summary>
    public void ApplyData(IReadOnlyList<Renderer> renderers)
    {
        foreach (var (picture, paint) in renderers.Zip(StoredPaint))
            new DrawingFunctionality { DrawingRenderer = picture, RenderTexturesHolder = paint, SetInitialTextureColor = false }.PrepareDrawing();
    }
}

/// <summary>What follows if something was handed on, and what if not.</summary>
public sealed class ConditionalActionsStarter
{
    public IReadOnlyList<ActionBase> StartActionsIfConditionMet { get; init; } = [];

    public IReadOnlyList<ActionBase> StartActionsIfConditionNotMet { get; init; } = [];

    public void ApplyCondition(bool result)
    {
        foreach (var action in result ? StartActionsIfConditionMet : StartActionsIfConditionNotMet)
        {
            if (action.IsActionReadyToBeStarted())
                action.StartAction();
        }
    }
}
