/*
 * Takes the instance from the session's slot, else one that Find returns, else builds it on a new
 * node.
 */
namespace Utility;

/// <summary>A <see cref="Singleton{T}"/> that is made when first asked for.</summary>
public abstract class MonoSingleton<T> : Singleton<T> where T : MonoSingleton<T>, new()
{
    public static new T Instance
    {
        get
        {
            // The base getter gives null for a destroyed instance, so the next access replaces it.
            if (Singleton<T>.Instance is { } instance)
                return instance;
            var session = Session.Current;
            if (session.Find<T>() is { } found)
                return Singleton<T>.Instance = found;
            var node = session.Scene.Add(typeof(T).Name);
            node.Wake();
            return Singleton<T>.Instance = node.Add(new T());
        }
    }
}
