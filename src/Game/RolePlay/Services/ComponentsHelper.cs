namespace Zudadezadar.Gameplay.Shared;

public static class ComponentsHelper
{
    /// <summary>The one on this object, or a new one.</summary>
    public static T PrepareComponent<T>(Node sceneObject) where T : Component, new() => sceneObject.GetOrAdd<T>();
}
