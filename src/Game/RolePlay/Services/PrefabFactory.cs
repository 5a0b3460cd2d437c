namespace Zudadezadar;

/// <summary>All copies of one template.</summary>
/// <param name="productPrefab">Builds one below the given object.</param>
public class PrefabFactory(Func<Node, Component> productPrefab, Node parent)
{
    protected ObjectsPooler<Component> Pooler { get; } = new(productPrefab, parent);

    public virtual Component GetProduct()
    {
        var product = Pooler.GetObject();
        TryAddPrefabReferenceToProduct(product);
        return product;
    }

    public void MakePrefabFree(Component copy)
    {
        Pooler.MakeObjectFree(copy);
        copy.Node.SetParent(Pooler.SpawnedObjectsParent, keepWorld: false); // whoever had it may go
    }

    public Func<Node, Component> GetPrefab() => productPrefab;

    public int GetSpawnedProductsAmount() => Pooler.GetSpawnedObjectsAmount();

    public bool ContainsUnusedObject() => Pooler.NotUsedObjectsCount > 0;

    private void TryAddPrefabReferenceToProduct(Component product)
    {
        if (product.Get<PrefabReference>() == null)
            product.Node.Add(new PrefabReference { OriginalPrefab = productPrefab });
    }
}
