namespace Zudadezadar.Gameplay.Shared;

/// <summary>The section's way to the log. Who is given as context, an object or a component, is named in the line.</summary>
public static class ConsoleLogger
{
    /// <summary>What steps tell about themselves for their builders.</summary>
    public static bool CanShowDebugLog() => true;

    public static void Log(string message, object? context = null) => Wumbles.Engine.Log.Info(Describe(message, context));

    public static void LogWarning(string message, object? context = null) => Wumbles.Engine.Log.Warning(Describe(message, context));

    public static void LogError(string message, object? context = null) =>
        Wumbles.Engine.Log.Error(context == null ? message : $"{message}. Error source: {context}");

    private static string Describe(string message, object? context) => context == null ? message : $"{message} ({context})";
}
