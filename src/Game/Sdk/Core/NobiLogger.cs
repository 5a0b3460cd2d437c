namespace Wumbles.Sdk;

/// <summary>Every message of the services goes through here. May be called from any thread.</summary>
public static class NobiLogger
{
    public static void Log(object? message, string tag = "", Node? context = null) => Engine.Log.Info(Text(message, tag, context));

    public static void LogWarning(object? message, string tag = "", Node? context = null) => Engine.Log.Warning(Text(message, tag, context));

    public static void LogError(object? message, string tag = "", Node? context = null) => Engine.Log.Error(Text(message, tag, context));

    public static void LogException(Exception exception, Node? context = null) => Engine.Log.Exception(exception, context?.Path ?? "");

    private static string Text(object? message, string tag, Node? context) =>
        (tag.Length > 0 ? $"{tag}: " : "") + message + (context == null ? "" : $" ({context.Path})");
}
