/*
 * Joins tag, message and node path into one text and passes it to the engine's log at the level of
 * the method called.
 */
using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>Every message of the services goes through here. May be called from any thread.</summary>
public static class NobiLogger
{
    private sealed class Slot
    {
        /// <summary>
        /// Load reports a bad file through LogError, so the logging methods must not read this
        /// config: they would ask for the slot while it is being made.
        /// </summary>
        public readonly LogConfig Config = LogConfig.Load();
    }

    public static LogConfig LogConfig => Session.Current.Get<Slot>().Config;

    public static void Log(object? message, string tag = "", Node? context = null) => Engine.Log.Info(Text(message, tag, context));

    public static void LogWarning(object? message, string tag = "", Node? context = null) => Engine.Log.Warning(Text(message, tag, context));

    public static void LogError(object? message, string tag = "", Node? context = null) => Engine.Log.Error(Text(message, tag, context));

    public static void LogException(Exception exception, Node? context = null) => Engine.Log.Exception(exception, context?.Path ?? "");

    public static void LogFormat(LogConfig.LogType type, string format, params object?[] args)
    {
        // Literal braces in the format must be doubled, or this throws FormatException.
        var message = string.Format(CultureInfo.InvariantCulture, format, args);
        // The most severe flag wins: Warning | Error (6) logs an error.
        if ((type & (LogConfig.LogType.Error | LogConfig.LogType.Exception)) != 0)
            LogError(message);
        else if (type.HasFlag(LogConfig.LogType.Warning))
            LogWarning(message);
        else
            Log(message);
    }

    private static string Text(object? message, string tag, Node? context) =>
        (tag.Length > 0 ? $"{tag}: " : "") + message + (context == null ? "" : $" ({context.Path})");
}
