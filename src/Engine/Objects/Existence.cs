using System.Diagnostics.CodeAnalysis;

namespace Wumbles.Engine;

/// <summary>The one test for "is it still there": a destroyed thing reads as missing.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };

    /// <summary>For things that may be an object, a component or neither, such as a tween's owner.</summary>
    internal static bool IsGone(object? thing) => thing switch
    {
        Node node => node.IsDestroyed,
        Component component => component.IsDestroyed,
        _ => false,
    };
}
