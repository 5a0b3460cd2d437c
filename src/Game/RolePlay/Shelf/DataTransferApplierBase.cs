namespace Zudadezadar.Gameplay.Shared;

/// <summary>Makes something of a value that was handed on.</summary>
public abstract class DataTransferApplierBase<T>(string key)
{
    /// <summary>Off: it can be applied again.</summary>
    public bool RemoveDataAfterApplying { get; init; } = true;

    /// <returns>False if nothing was handed on.</returns>
    public bool ApplyData()
    {
        if (!new DataTransferGetter<T>(key) { RemoveDataAfterGetting = RemoveDataAfterApplying }.TryGetData(out var data))
            return false;
        ApplyData(data);
        return true;
    }

    protected abstract void ApplyData(T data);
}
