/*
 * Supplies the given node itself, not its state, under the key.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class GameObjectTransferDataSetter(string key, Node gameObjectToSet) : DataTransferSetterBase<Node>(key)
{
    protected override Node GetData() => gameObjectToSet;
}
