/*
 * Supplies the component given at construction as the data for the key.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class ScriptComponentTransferDataSetter(string key, Component scriptComponentToSet) : DataTransferSetterBase<Component>(key)
{
    protected override Component GetData() => scriptComponentToSet;
}
