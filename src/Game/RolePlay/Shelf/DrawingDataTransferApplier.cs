namespace Zudadezadar.Gameplay.Shared;

/// <summary>Other pictures look as those did that were painted.</summary>
public sealed class DrawingDataTransferApplier(string key, params IReadOnlyList<Renderer> renderers) : DataTransferApplierBase<DrawingTransferData>(key)
{
    protected override void ApplyData(DrawingTransferData data) => data.ApplyData(renderers);
}
