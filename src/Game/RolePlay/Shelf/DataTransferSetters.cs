/*
 * Each setter holds a key and knows how to get one kind of value; SetData asks for that value only
 * when called and stores it in the current DataTransferService. A later stage reads it under the
 * same key, and as the same type.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on a value that is worked out when its moment comes.</summary>
public interface ITransferDataSetter
{
    void SetData();
}

public abstract class DataTransferSetterBase<T>(string key) : ITransferDataSetter where T : notnull
{
    public void SetData() => DataTransferService.Current.Set(key, GetData());

    protected abstract T GetData();
}

public sealed class BooleanTransferDataSetter(string key, bool boolToSet = true) : DataTransferSetterBase<bool>(key)
{
    protected override bool GetData() => boolToSet;
}

public sealed class GameObjectTransferDataSetter(string key, Node gameObjectToSet) : DataTransferSetterBase<Node>(key)
{
    protected override Node GetData() => gameObjectToSet;
}

public sealed class ScriptComponentTransferDataSetter(string key, Component scriptComponentToSet) : DataTransferSetterBase<Component>(key)
{
    protected override Component GetData() => scriptComponentToSet;
}

/// <summary>Which of these objects are on.</summary>
public sealed class GameObjectsStateDataTransferSetter(string key, params IReadOnlyList<Node> gameObjectsStatesToSet) : DataTransferSetterBase<bool[]>(key)
{
    /// <summary>
    /// A new array in the order of the list: objects that are on, off, on give true, false, true.
    /// Switching them afterwards doesn't change it, and the reader must list its objects in the
    /// same order.
    /// </summary>
    protected override bool[] GetData() => [.. gameObjectsStatesToSet.Select(static thing => thing.Active)];
}

/// <summary>What is painted on these pictures, and the tools that did it.</summary>
public sealed class DrawingDataTransferSetter(string key, IReadOnlyList<DrawingFunctionality> drawings, params IReadOnlyList<Node> tools) : DataTransferSetterBase<DrawingTransferData>(key)
{
    /// <summary>
    /// Passes on the texture holders themselves, not copies of the paint. Their order decides which
    /// picture gets which paint later.
    /// </summary>
    protected override DrawingTransferData GetData() => new([.. drawings.Select(static drawing => drawing.RenderTexturesHolder)], tools);
}
