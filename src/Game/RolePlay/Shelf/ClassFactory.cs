namespace Zudadezadar;

/// <summary>Plain objects of one type, whichever that is.</summary>
public abstract class BaseClassFactory;

public sealed class ClassFactory<T> : BaseClassFactory where T : class, new()
{
    private readonly ClassPooler<T> pooler = new();

    public T GetProduct() => pooler.GetClass();

    public void MakeClassFree(T obj) => pooler.MakeClassFree(obj);
}
