namespace Wumbles.Sdk;

// Named as in the JSON in which they travel.

/// <summary>An event of the platform.</summary>
public sealed record NobiToolsEventData(string key, string value);

/// <summary>The answer to an operation on a protected value.</summary>
public sealed record NobiToolsAsyncData(string operation, string key, string? value)
{
    public const string EVENT_GET = "get";
    public const string EVENT_SET = "set";
    public const string EVENT_REMOVE = "remove";
}
