using System.Diagnostics.CodeAnalysis;

namespace Activities;

/// <summary>The framework knows a game's things by their base only; this is how the game gets its own kind back.</summary>
internal static class Conversion
{
    public static bool TryConvert<T>(object? thing, string error, [NotNullWhen(true)] out T? converted) where T : class
    {
        converted = thing as T;
        if (converted == null)
            Log.Error(error);
        return converted != null;
    }
}
