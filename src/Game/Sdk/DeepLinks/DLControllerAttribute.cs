namespace Wumbles.Sdk;

/// <summary>This class takes links such as "applink://authority/...".</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DLControllerAttribute(string? authority) : Attribute
{
    public const string DefaultScheme = "wumbles";

    /// <summary>In small letters, as links are compared.</summary>
    public string scheme { get; set; } = DefaultScheme;

    public string authority { get; } = authority ?? "";
}

/// <summary>This method takes links with this path. The values of the query become its arguments, by name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DLRouteAttribute(string? route = null) : Attribute
{
    public string route { get; } = route ?? "";
}
