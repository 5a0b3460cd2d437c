/*
 * Keeps one object per type in a dictionary that belongs to the current session, so the same call
 * can answer differently once another session is current. Register fills it, TryGet reads it, and
 * Get builds on TryGet but throws where that returns false. The key is the type argument as
 * written at the call: what was registered under an interface is not found by its class.
 */
using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Services by the interface that they are asked for.</summary>
public static class ServiceLocator
{
    private sealed class Registered
    {
        public readonly Dictionary<Type, object> Services = [];
    }

    private static Dictionary<Type, object> services => Session.Current.Get<Registered>().Services;

    /// <returns>False if there is one already: the first one stays.</returns>
    public static bool Register<T>(T? service) where T : class
    {
        if (service == null)
        {
            ConsoleLogger.LogWarning($"Cannot register service of type {typeof(T).Name} because the instance is null.");
            return false;
        }
        // TryAdd leaves an existing entry alone, so replacing a service takes Unregister first.
        if (services.TryAdd(typeof(T), service))
            return true;
        ConsoleLogger.LogWarning($"Service of type {typeof(T).Name} is already registered. Registration failed.");
        return false;
    }

    public static void Unregister<T>() where T : class => services.Remove(typeof(T));

    public static bool IsRegistered<T>() where T : class => services.ContainsKey(typeof(T));

    public static bool TryGet<T>([NotNullWhen(true)] out T? service) where T : class
    {
        service = services.GetValueOrDefault(typeof(T)) as T;
        return service != null;
    }

    public static T Get<T>() where T : class =>
        TryGet<T>(out var service) ? service : throw new InvalidOperationException($"Service {typeof(T).Name} not registered!");

    public static void Reset() => services.Clear();
}
