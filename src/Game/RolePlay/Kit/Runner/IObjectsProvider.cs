namespace Zudadezadar.Gameplay.Shared;

/// <summary>Has things on the road that others keep away from.</summary>
public interface IObjectsProvider
{
    IReadOnlyList<Node> ActiveObjects { get; }
}
