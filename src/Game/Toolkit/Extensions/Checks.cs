/*
 * Guards that list helpers call before they change anything, so a bad argument leaves the list as
 * it was.
 */
namespace Utility;

/// <summary>Argument checks with the texts that callers know.</summary>
internal static class Checks
{
    public static void NotMissing(object? _list)
    {
        if (_list == null)
            throw new ArgumentNullException(nameof(_list), "List cannot be null.");
    }

    public static void NotNegative(int _count)
    {
        // Zero passes: AddMany then adds nothing.
        if (_count < 0)
            throw new ArgumentOutOfRangeException(nameof(_count), "Count cannot be negative.");
    }
}
