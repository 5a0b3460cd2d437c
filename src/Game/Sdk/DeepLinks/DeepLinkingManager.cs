using System.Globalization;
using System.Reflection;
using Utility;
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>
/// Calls the method that a link names, on a controller given to it. Only links that the configuration enables are
/// followed; all others are ignored without a word. The first one stays for good.
/// </summary>
public sealed class DeepLinkingManager : Singleton<DeepLinkingManager>
{
    private const BindingFlags OwnMethods = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private sealed record Route(object Controller, MethodInfo Method, string Path);

    private readonly HashSet<object> controllerInstances = [];
    private readonly Dictionary<(string Scheme, string Authority), List<Route>> routes = [];
    private DeepLinkData[] enabledLinks = [];

    public static DeepLinkingManager? instance => Instance;

    public DeepLinkConfigObject? deep_link_config { get; init; }

    public IReadOnlyList<object> controllers { get; init; } = [];

    protected override void ValidAwake()
    {
        SDKDebug.InitDebugService(SDKDebug.ServiceName.DeepLinking);
        enabledLinks = [.. (deep_link_config?.platform_deep_link_data ?? [])
            .Where(data => data.enabled && data.platform == PlatformUtils.GetCurrentPlatformName())
            .SelectMany(data => data.deep_links)
            .Where(link => link.enabled)];
        foreach (var controller in controllers)
            RegisterController(controller);
        Node.KeepAcrossScenes();
        AppLinks.Activated += OnDeepLinkActivated;
        if (AppLinks.LaunchUrl.Length > 0)
            OnDeepLinkActivated(AppLinks.LaunchUrl);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        AppLinks.Activated -= OnDeepLinkActivated;
    }

    public void RegisterController(object? controller)
    {
        if (controller == null)
        {
            Report("Error! Cannot register a null controller");
            return;
        }
        var type = controller.GetType();
        if (!controllerInstances.Add(controller))
        {
            Report($"Warning! Deep link controller of type '{type}' already registered");
            return;
        }
        if (type.GetCustomAttribute<DLControllerAttribute>() is not { } address)
        {
            Report($"Error! Cannot register controller. Class '{type}' is missing {nameof(DLControllerAttribute)}");
            return;
        }
        foreach (var method in type.GetMethods(OwnMethods))
        {
            if (method.GetCustomAttribute<DLRouteAttribute>() is not { } route)
                continue;
            var key = (address.scheme, address.authority);
            if (!routes.TryGetValue(key, out var list))
                routes[key] = list = [];
            list.Add(new(controller, method, route.route.Trim('/')));
        }
    }

    public void OnDeepLinkActivated(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var link)
            || !Array.Exists(enabledLinks, enabled => enabled.Matches(link))
            || !routes.TryGetValue((link.Scheme, link.Authority), out var list)
            || list.Find(route => route.Path == link.AbsolutePath.Trim('/')) is not { } found
            || link.ParseQueryString() is not { } query)
        {
            return;
        }
        found.Method.Invoke(found.Controller, [.. found.Method.GetParameters().Select(parameter => Argument(parameter, query))]);
    }

    private static object? Argument(ParameterInfo parameter, IReadOnlyDictionary<string, string> query)
    {
        if (!query.TryGetValue(parameter.Name!, out var text))
            return null;
        try
        {
            return Convert(Uri.UnescapeDataString(text), parameter.ParameterType);
        }
        catch (Exception exception) when (exception is FormatException or InvalidCastException or OverflowException or ArgumentException)
        {
            Report($"Error! Provided parameter {parameter.Name} cannot be converted to {parameter.ParameterType}. \nFull message: {exception.Message}");
            return null;
        }
    }

    private static object? Convert(string text, Type type)
    {
        if (type.IsEnum)
            return Enum.Parse(type, text);
        if (!type.IsArray)
            return System.Convert.ChangeType(text, type, CultureInfo.CurrentCulture);
        var pieces = text.Split(';');
        var element = type.GetElementType()!;
        var array = Array.CreateInstance(element, pieces.Length);
        for (var i = 0; i < pieces.Length; i++)
            array.SetValue(Convert(pieces[i], element), i);
        return array;
    }

    private static void Report(string message) => SDKDebug.Log(SDKDebug.ServiceName.DeepLinking, "[DeepLinking] " + message);
}
