using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>
/// Hands out copies of templates and takes them back, so that what comes and goes all the time is built only once. A template is a
/// static method or a delegate that is kept: a lambda that captures something would be a new one each time.
/// </summary>
public sealed class MainFactory : Singleton<MainFactory>
{
    private readonly List<PrefabFactory> prefabFactories = [];
    private readonly List<BaseClassFactory> classFactories = [];

    /// <summary>Copies that nobody has asked for in a while go. It holds for templates that are new from then on.</summary>
    public bool AutoClearNotUsedPrefabs { get; set; }

    /// <summary>Above copies for the screen: the frame of the place's buttons, unless another was set.</summary>
    public Node? FactoryParentUI
    {
        get => field.Exists() ? field : UIBranchCanvas.SaveAreaContentParent;
        set;
    }

    public T GetPrefabProduct<T>(Func<Node, T> template) where T : Component => GetProduct(template, uiProduct: false);

    public T GetPrefabProductUI<T>(Func<Node, T> template) where T : Component
    {
        if (FactoryParentUI == null)
            ConsoleLogger.LogError("Main factory: UI parent not found!");
        return GetProduct(template, uiProduct: true);
    }

    /// <returns>False if there are so many already and all are in use.</returns>
    public bool TryGetPrefabProduct<T>(Func<Node, T> template, int maxProductsAmount, [NotNullWhen(true)] out T? product) where T : Component
    {
        var isAllowed = GetSpawnedPrefabProductsAmount(template) < maxProductsAmount || IsFactoryContainsUnusedObject(template);
        product = isAllowed ? GetPrefabProduct(template) : null;
        return isAllowed;
    }

    /// <summary>It is hidden until somebody asks for one again.</summary>
    public void MakePrefabProductFree(Component product)
    {
        if (GetOriginalPrefabFromProduct(product) is not { } template)
            ConsoleLogger.LogError($"Main factory: prefab reference not found {product.Node.Name}");
        else if (TryGetPrefabFactory(template, out var factory))
            factory.MakePrefabFree(product);
    }

    public int GetSpawnedPrefabProductsAmount(Func<Node, Component> template) =>
        TryGetPrefabFactory(template, out var factory) ? factory.GetSpawnedProductsAmount() : 0;

    public bool IsFactoryContainsUnusedObject(Func<Node, Component> template) =>
        TryGetPrefabFactory(template, out var factory) && factory.ContainsUnusedObject();

    public bool TryGetPrefabFactory(Func<Node, Component> template, [NotNullWhen(true)] out PrefabFactory? factory)
    {
        factory = null;
        for (var i = 0; i < prefabFactories.Count && factory == null; i++)
        {
            if (prefabFactories[i].GetPrefab().Equals(template))
                factory = prefabFactories[i];
        }
        return factory != null;
    }

    public static Func<Node, Component>? GetOriginalPrefabFromProduct(Component copy) => copy.Get<PrefabReference>()?.OriginalPrefab;

    /// <summary>The same for plain objects, which have no template.</summary>
    public T GetClassProduct<T>() where T : class, new()
    {
        var factory = classFactories.OfType<ClassFactory<T>>().FirstOrDefault() ?? CreateFactoryForClass<T>();
        return factory.GetProduct();
    }

    public void MakeClassProductFree<T>(T obj) where T : class, new() => classFactories.OfType<ClassFactory<T>>().FirstOrDefault()?.MakeClassFree(obj);

    protected override void OnDestroyed()
    {
        PrepareFactoriesForDestruction();
        base.OnDestroyed();
    }

    private void PrepareFactoriesForDestruction()
    {
        foreach (var factory in prefabFactories.OfType<AutoClearPrefabFactory>())
            factory.PrepareForDestruction();
    }

    private T GetProduct<T>(Func<Node, T> template, bool uiProduct) where T : Component
    {
        if (!TryGetPrefabFactory(template, out var factory))
            factory = CreateFactoryForPrefab(template, uiProduct);
        return (T)factory.GetProduct();
    }

    private PrefabFactory CreateFactoryForPrefab(Func<Node, Component> template, bool uiProducts)
    {
        var parent = uiProducts ? (FactoryParentUI ?? Node).AddUiFill("Copies") : Node.Add("Copies");
        parent.Wake();
        PrefabFactory factory = AutoClearNotUsedPrefabs ? new AutoClearPrefabFactory(template, parent) : new(template, parent);
        (factory as AutoClearPrefabFactory)?.StartClearDetection();
        prefabFactories.Add(factory);
        return factory;
    }

    private ClassFactory<T> CreateFactoryForClass<T>() where T : class, new()
    {
        var factory = new ClassFactory<T>();
        classFactories.Add(factory);
        return factory;
    }
}
