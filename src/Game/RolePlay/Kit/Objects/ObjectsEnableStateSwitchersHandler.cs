namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches for a step, which may hide when the scene begins what the step will show.</summary>
public sealed class ObjectsEnableStateSwitchersHandler(params IReadOnlyList<ObjectsEnableStateSwitcher> enableStateSwitchers)
{
    public bool StartHidden { get; init; }

    public void Apply()
    {
        foreach (var switcher in enableStateSwitchers)
            switcher.Apply();
    }

    public void SceneStarted()
    {
        for (var i = 0; i < enableStateSwitchers.Count && StartHidden; i++)
            enableStateSwitchers[i].DisableEnabledObjects();
    }
}
