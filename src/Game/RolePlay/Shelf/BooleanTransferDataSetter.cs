/*
 * Hands on a fixed yes or no under its key, yes if left out.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class BooleanTransferDataSetter(string key, bool boolToSet = true) : DataTransferSetterBase<bool>(key)
{
    protected override bool GetData() => boolToSet;
}
