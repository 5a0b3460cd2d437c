using System.Text.Json;

namespace Wumbles.Sdk;

/// <summary>
/// The kinds of messages that somebody wants to see. The logger writes all of them; whoever shows them may ask here.
/// </summary>
public sealed class LogConfig
{
    [Flags]
    public enum LogType
    {
        Info = 1,
        Warning = 2,
        Error = 4,
        Format = 8,
        Exception = 16,
    }

    public LogType selectedlogType { get; set; } = LogType.Info | LogType.Warning | LogType.Error | LogType.Format | LogType.Exception;

    public bool IsLogTypeEnabled(LogType type) => selectedlogType.HasFlag(type);

    /// <summary>From "config/LogConfig.json" in the content folder, which may be missing.</summary>
    internal static LogConfig Load()
    {
        var path = Path.Combine(Session.Current.Options.ContentFolder, "config", "LogConfig.json");
        try
        {
            return File.Exists(path) ? SdkJson.Read<LogConfig>(File.ReadAllText(path)) ?? new() : new();
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError($"{path} can't be used, so all messages are wanted: {exception.Message}");
            return new();
        }
    }
}
