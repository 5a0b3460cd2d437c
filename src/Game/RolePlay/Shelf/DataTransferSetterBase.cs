/*
 * Stores under the key whatever GetData returns at the moment of SetData.
 */
namespace Zudadezadar.Gameplay.Shared;

public abstract class DataTransferSetterBase<T>(string key) : ITransferDataSetter where T : notnull
{
    public void SetData() => DataTransferService.Current.Set(key, GetData());

    protected abstract T GetData();
}
