namespace Utility;

/// <summary>
/// Movements by name: the scene says how each one looks, and whoever plays them needn't know. The names are constants of the class that
/// plays them.
/// </summary>
public sealed class Animator
{
    private readonly HashSet<string> whatIsSo = [];

    public IReadOnlyDictionary<string, Action> Triggers { get; init; } = new Dictionary<string, Action>();

    /// <summary>What begins and ends. Told only when it changes; at first none is so.</summary>
    public IReadOnlyDictionary<string, Action<bool>> Bools { get; init; } = new Dictionary<string, Action<bool>>();

    public void SetTrigger(string name) => Find(Triggers, name)();

    public void SetBool(string name, bool value)
    {
        var show = Find(Bools, name);
        if (value ? whatIsSo.Add(name) : whatIsSo.Remove(name))
            show(value);
    }

    private static T Find<T>(IReadOnlyDictionary<string, T> movements, string name) =>
        movements.TryGetValue(name, out var movement) ? movement : throw new KeyNotFoundException($"Nothing moves by the name '{name}', only by {string.Join(", ", movements.Keys)}.");
}
