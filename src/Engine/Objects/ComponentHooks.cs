using System.Collections.Concurrent;
using System.Reflection;

namespace Wumbles.Engine;

/// <summary>Which hooks a component type really has, so that a thousand still things cost nothing in a step.</summary>
[Flags]
internal enum ComponentHooks
{
    None = 0,
    Step = 1,
    LateStep = 2,
    FixedStep = 4,
}

internal static class HookTable
{
    private static readonly ConcurrentDictionary<Type, ComponentHooks> known = new();

    public static ComponentHooks For(Type type) => known.GetOrAdd(type, static type =>
        Overridden(type, nameof(Component.OnStep), ComponentHooks.Step)
        | Overridden(type, nameof(Component.OnLateStep), ComponentHooks.LateStep)
        | Overridden(type, nameof(Component.OnFixedStep), ComponentHooks.FixedStep));

    private static ComponentHooks Overridden(Type type, string hook, ComponentHooks flag) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType == typeof(Component)
            ? ComponentHooks.None
            : flag;
}
