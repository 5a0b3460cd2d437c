namespace Zudadezadar.Gameplay.Shared;

/// <summary>A component that others find by its interface, through the <see cref="ServiceLocator"/>. A second one removes itself.</summary>
public abstract class ServiceBase<T> : Component where T : class
{
    private bool isRegisteredAsService;

    /// <summary>It goes on when the scene changes.</summary>
    public virtual bool DontDestroyOnLoad => false;

    protected override void OnCreated()
    {
        if (this is not T service)
        {
            ConsoleLogger.LogError($"{Node.Name} does not implement {typeof(T).Name}!", this);
            return;
        }
        if (!ServiceLocator.Register(service))
        {
            ConsoleLogger.LogWarning($"Service of type {typeof(T).Name} is already registered. Destroying duplicate instance.");
            Node.DestroyNow();
            return;
        }
        isRegisteredAsService = true;
        if (DontDestroyOnLoad)
            Node.KeepAcrossScenes();
        Initialize();
    }

    protected override void OnDestroyed()
    {
        if (isRegisteredAsService)
            ServiceLocator.Unregister<T>();
    }

    /// <summary>Once, as soon as others can find it.</summary>
    protected abstract void Initialize();
}
