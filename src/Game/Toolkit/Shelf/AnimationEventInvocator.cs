/*
 * Keeps one action for each key, the last one set; a key set to null does nothing, while an
 * unknown one logs a warning.
 */
namespace Utility;

/// <summary>Lets animation clips call code by a word.</summary>
public sealed class AnimationEventInvocator : Component
{
    private readonly Dictionary<string, Action?> actions = [];

    public void SetAction(string key, Action? action) => actions[key] = action;

    public void InvokeEvent(string key)
    {
        if (actions.TryGetValue(key, out var action))
            action?.Invoke();
        else
            Log.Warning($"No action found for key: {key}");
    }
}
