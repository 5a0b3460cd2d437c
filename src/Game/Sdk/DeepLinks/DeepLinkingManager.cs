/*
 * Turns a followed link into a method call by reflection. ValidAwake collects the enabled links,
 * maps the assigned controllers and then listens to AppLinks; RegisterController can add more at
 * any time. The attribute on a controller's class gives scheme and authority, those on its methods
 * give the paths, and together they fill the route table. OnDeepLinkActivated takes a link through
 * the enabled list, the table and the conversion of its query, and stops at the first that has no
 * answer.
 */
using System.Globalization;
using System.Reflection;
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>
/// Calls the method that a link names, on a controller given to it. Only links that the configuration enables are
/// followed; all others are ignored without a word. The first one stays for good.
/// </summary>
public sealed class DeepLinkingManager : Singleton<DeepLinkingManager>
{
    /// <summary>
    /// Private methods can be routes too, but static ones and those declared in a base class are
    /// not found.
    /// </summary>
    private const BindingFlags METHOD_BINDING_FLAGS = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private sealed record RouteMethodInstance(object class_instance, MethodInfo method, DLRouteAttribute route_attribute)
    {
        public bool Takes(Uri link) => route_attribute.route.Trim('/') == link.AbsolutePath.Trim('/');
    }

    private readonly HashSet<object> deep_link_controller_instances = [];
    private readonly Dictionary<(string Scheme, string Authority), List<RouteMethodInstance>> controller_routes = [];
    private HashSet<DeepLinkData> enabled_deep_links = [];

    public static DeepLinkingManager? instance => Instance;

    public DeepLinkConfigObject? deep_link_config { get; init; }

    public IReadOnlyList<object> controllers { get; init; } = [];

    public string current_platform { get; } = PlatformUtils.GetCurrentPlatformName();

    protected override void ValidAwake()
    {
        SDKDebug.InitDebugService(SDKDebug.ServiceName.DeepLinking);
        enabled_deep_links = GetEnabledDeepLinks();
        RegisterAssignedControllers();
        Node.KeepAcrossScenes();
        // Comes last because it may follow a waiting link at once, which needs the enabled links
        // and the routes.
        RegisterDeepLinkCallbacks();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The event belongs to the session and outlives this object, which would otherwise still
        // be called.
        AppLinks.Activated -= OnDeepLinkActivated;
    }

    /// <summary>Those that the configuration enables on this platform.</summary>
    public HashSet<DeepLinkData> GetEnabledDeepLinks() => [.. (deep_link_config?.platform_deep_link_data ?? [])
        .Where(data => data.enabled && data.platform == current_platform)
        .SelectMany(data => data.deep_links)
        .Where(link => link.enabled)];

    public void RegisterController(object? controller)
    {
        if (controller == null)
            Report("Error! Cannot register a null controller");
        else if (deep_link_controller_instances.Add(controller))
            MapController(controller);
        else
            Report($"Warning! Deep link controller of type '{controller.GetType()}' already registered");
    }

    public bool IsUriActive(Uri link) => enabled_deep_links.Any(enabled => enabled.Matches(link));

    public void OnDeepLinkActivated(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var link)
            || !IsUriActive(link)
            || !controller_routes.TryGetValue((link.Scheme, link.Authority), out var routes)
            || routes.Find(route => route.Takes(link)) is not { } found
            || GetMethodParameters(found.method, link) is not { } arguments)
        {
            return;
        }
        // What the method throws comes out wrapped in a TargetInvocationException.
        found.method.Invoke(found.class_instance, arguments);
    }

    private void RegisterAssignedControllers()
    {
        foreach (var controller in controllers)
            RegisterController(controller);
    }

    private void RegisterDeepLinkCallbacks()
    {
        AppLinks.Activated += OnDeepLinkActivated;
        // A link that came before the subscription raised no event here, so it is fetched.
        if (AppLinks.LaunchUrl.Length > 0)
            OnDeepLinkActivated(AppLinks.LaunchUrl);
    }

    private void MapController(object controller)
    {
        if (controller.GetType().GetCustomAttribute<DLControllerAttribute>() is { } address)
            MapControllerMethods(controller, address);
        else
            Report($"Error! Cannot register controller. Class '{controller.GetType()}' is missing {nameof(DLControllerAttribute)}");
    }

    private void MapControllerMethods(object controller, DLControllerAttribute address)
    {
        foreach (var method in controller.GetType().GetMethods(METHOD_BINDING_FLAGS))
        {
            if (method.GetCustomAttribute<DLRouteAttribute>() is not { } route)
                continue;
            var key = (address.scheme, address.authority);
            // Controllers with the same address share a list, and the first one registered wins a
            // path that both take.
            if (!controller_routes.TryGetValue(key, out var routes))
                controller_routes[key] = routes = [];
            routes.Add(new(controller, method, route));
        }
    }

    /// <returns>Null when the link names a value twice.</returns>
    private static object?[]? GetMethodParameters(MethodInfo method, Uri link) =>
        link.ParseQueryString() is { } query ? [.. method.GetParameters().Select(parameter => Argument(parameter, query))] : null;

    private static object? Argument(ParameterInfo parameter, IReadOnlyDictionary<string, string> query)
    {
        // For a value type Invoke turns null into its default, such as 0 for an int; a default
        // written in the method's signature isn't used.
        if (!query.TryGetValue(parameter.Name!, out var text))
            return null;
        try
        {
            // Unescaped before an array is split, so "%3B" separates items just as ";" does.
            return ConvertParameter(Uri.UnescapeDataString(text), parameter.ParameterType);
        }
        catch (Exception exception) when (exception is FormatException or InvalidCastException or OverflowException or ArgumentException)
        {
            Report($"Error! Provided parameter {parameter.Name} cannot be converted to {parameter.ParameterType}. \nFull message: {exception.Message}");
            return null;
        }
    }

    private static object? ConvertParameter(string text, Type type)
    {
        // The name must match in case; digits are taken as the number.
        if (type.IsEnum)
            return Enum.Parse(type, text);
        // "1;2" for an int[] gives two numbers. ChangeType can't make an int?, so such a parameter
        // is reported and gets null.
        return type.IsArray ? ConvertParameters(text.Split(';'), type) : Convert.ChangeType(text, type, CultureInfo.CurrentCulture);
    }

    /// <summary>
    /// One bad item throws up to Argument, which makes the whole array null.
    /// </summary>
    private static Array ConvertParameters(string[] texts, Type arrayType)
    {
        var array = Array.CreateInstanceFromArrayType(arrayType, texts.Length);
        for (var i = 0; i < texts.Length; i++)
            array.SetValue(ConvertParameter(texts[i], arrayType.GetElementType()!), i);
        return array;
    }

    private static void Report(string message) => SDKDebug.Log(SDKDebug.ServiceName.DeepLinking, "[DeepLinking] " + message);
}
