namespace Activities.CountAndFly;

/// <summary>What one sum gives back and a later one gets.</summary>
public interface ICountAndFlyPooledVisual
{
    /// <summary>Nothing on it moves any more, and it holds nobody.</summary>
    void ResetObject();
}
