namespace Zudadezadar.Gameplay.Shared;

/// <summary>What is painted on these pictures, and the tools that did it.</summary>
public sealed class DrawingDataTransferSetter(string key, IReadOnlyList<DrawingFunctionality> drawings, params IReadOnlyList<Node> tools) : DataTransferSetterBase<DrawingTransferData>(key)
{
    protected override DrawingTransferData GetData() => new([.. drawings.Select(static drawing => drawing.RenderTexturesHolder)], tools);
}
