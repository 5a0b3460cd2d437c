namespace Wumbles.Engine;

/// <summary>Scenes that can be opened by name.</summary>
public interface ISceneSource
{
    IEnumerable<string> Names { get; }

    /// <summary>What adds everything to the scene's root.</summary>
    Action<Node> Build(string name);
}
