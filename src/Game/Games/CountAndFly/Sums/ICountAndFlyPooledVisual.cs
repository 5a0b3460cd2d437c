namespace Activities.CountAndFly;

/// <summary>What one sum gives back and a later one gets.</summary>
public interface ICountAndFlyPooledVisual
{
    /// <summary>Who lends it, and as what.</summary>
    void SetFactory(CountAndFlyObjectFactory factory, EquationObjectType type);

    void ReturnToFactory();

    /// <summary>Nothing on it moves any more, and it holds nobody.</summary>
    void ResetObject();
}
