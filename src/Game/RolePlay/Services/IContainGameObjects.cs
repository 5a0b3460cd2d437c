namespace Zudadezadar.Gameplay.Shared;

/// <summary>A value of which objects are a part.</summary>
public interface IContainGameObjects
{
    IReadOnlyList<Node> GetGameObjects();
}
