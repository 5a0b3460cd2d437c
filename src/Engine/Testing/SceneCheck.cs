/*
 * Reads by reflection the public properties of the components at and below a node and returns one
 * sentence per fault, or an empty list. Faults picks the properties, Check reads each one and
 * Fault judges its values. Nothing is thrown for a fault.
 */
using System.Reflection;

namespace Wumbles.Engine.Testing;

/// <summary>Walks a built scene and finds what its builder forgot: empty references, missing drawings, sounds and clips.</summary>
public static class SceneCheck
{
    private static readonly NullabilityInfoContext nullability = new();

    public static IReadOnlyList<string> Faults(Node root)
    {
        List<string> faults = [];
        foreach (var component in root.AllBelow<Component>(inactiveToo: true))
        {
            foreach (var property in component.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
            {
                // Indexers need arguments, so they can't be read here. What Component itself
                // declares is skipped.
                if (property.GetIndexParameters().Length == 0 && property.CanRead && property.DeclaringType != typeof(Component))
                    Check(component, property, faults);
            }
        }
        return faults;
    }

    private static void Check(Component component, PropertyInfo property, List<string> faults)
    {
        object? value;
        try
        {
            value = property.GetValue(component);
        }
        catch (TargetInvocationException)
        {
            return; // only answers while the scene runs
        }
        // Null counts only where a setter exists and the type is declared non-nullable; a null
        // `int?` passes as a value type.
        if (value == null && property.CanWrite && !property.PropertyType.IsValueType && !MayBeEmpty(property))
            faults.Add($"{component}: {property.Name} is empty.");
        // A list of references is judged item by item. A `List<int>` is no `IEnumerable<object>`,
        // so it goes as one item, as null does, and matches nothing in Fault.
        foreach (var item in value is IEnumerable<object> list ? list : [value!])
        {
            if (Fault(item) is { } fault)
                faults.Add($"{component}: {property.Name} {fault}");
        }
    }

    private static string? Fault(object? value) => value switch
    {
        Sprite { Picture.IsMissing: true } sprite => $"shows the missing drawing '{sprite.Picture.Name}'.",
        SoundClip { IsMissing: true } clip => $"plays the missing sound '{clip.Name}'.",
        Node { IsDestroyed: true } node => $"points to '{node.Name}', which is gone.",
        _ => null,
    };

    private static bool MayBeEmpty(PropertyInfo property)
    {
        // Types without nullability annotations read as Unknown and so may be empty.
        lock (nullability) // it is not made for several threads
            return nullability.Create(property).ReadState != NullabilityState.NotNull;
    }
}
