/*
 * Adds bulk pushes and pops to Stack, and reads that return a fallback where the stack is empty. A
 * null stack raises ArgumentNullException, except in ContainsSafe, which answers false.
 */
namespace Utility;

/// <summary>Stack operations that put up with an empty stack.</summary>
public static class StackExtensions
{
    public static void PushMany<T>(this Stack<T> stack, IEnumerable<T> items)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        ArgumentNullException.ThrowIfNull(items, "_items");
        // The last item ends on top: after 1, 2, 3 the next pop gives 3.
        foreach (var item in items)
            stack.Push(item);
    }

    public static void PushMany<T>(this Stack<T> stack, T item, int count)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        Checks.NotNegative(count);
        // Zero pushes nothing; an object of a reference type is pushed as the same instance each
        // time.
        for (var i = 0; i < count; i++)
            stack.Push(item);
    }

    /// <summary>As many as there are, the former top first.</summary>
    public static List<T> PopMany<T>(this Stack<T> stack, int count)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        Checks.NotNegative(count);
        List<T> popped = [];
        // The count is tested before TryPop, so nothing beyond it is taken: asking for 5 from a
        // stack of 3 returns 3 and empties it.
        while (popped.Count < count && stack.TryPop(out var item))
            popped.Add(item);
        return popped;
    }

    public static T PopOrDefault<T>(this Stack<T> stack, T defaultValue)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        // A stored null comes back as null; defaultValue stands only for an empty stack.
        return stack.TryPop(out var item) ? item : defaultValue;
    }

    public static T PeekOrDefault<T>(this Stack<T> stack, T defaultValue)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        return stack.TryPeek(out var item) ? item : defaultValue;
    }

    public static bool ContainsSafe<T>(this Stack<T>? stack, T value) => stack?.Contains(value) ?? false;

    public static void SafeClear<T>(this Stack<T> stack)
    {
        ArgumentNullException.ThrowIfNull(stack, "_stack");
        stack.Clear();
    }
}
