/*
 * Holds what the waiting seats and the vehicles of a sum share: the layers they draw in, and the
 * way back to the factory that lent them.
 */
namespace Activities.CountAndFly;

/// <summary>A number of a sum, shown by as many Wumbles.</summary>
public abstract class CountAndFlyInteractiveNumberBase : CountAndFlyWumbleAnimationHandlerBase, ICountAndFlyPooledVisual
{
    protected const int BackOrder = 2;
    protected const int BenchOrder = 10; // before the second row
    protected const int FrontOrder = 20;
    protected const int NumberOrder = 24;

    /// <summary>
    /// Set once, as the factory makes the part. ReturnObject calls ResetObject before the pool gets
    /// it.
    /// </summary>
    private (CountAndFlyObjectFactory Factory, EquationObjectType Type) owner;

    public required CountAndFlyEquationObject CountAndFlyEquationObject { get; init; }

    public void SetFactory(CountAndFlyObjectFactory factory, EquationObjectType type) => owner = (factory, type);

    public virtual void ReturnToFactory() => owner.Factory.ReturnObject(owner.Type, this);

    public void ResetObject()
    {
        ClearCarriedWumbles();
        CountAndFlyEquationObject.CancelTweens();
    }
}
