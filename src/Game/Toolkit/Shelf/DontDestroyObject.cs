namespace Utility;

/// <summary>Keeps its object when the scene changes.</summary>
public sealed class DontDestroyObject : Component
{
    protected override void OnCreated() => Node.KeepAcrossScenes();
}
