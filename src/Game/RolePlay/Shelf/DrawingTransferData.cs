namespace Zudadezadar.Gameplay.Shared;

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
