namespace Activities.NumbersParty;

/// <summary>Gives new items what they need to move, if they are of its kind.</summary>
public interface IItemBehaviourInjector
{
    void TryInject(CatchItem item);
}
