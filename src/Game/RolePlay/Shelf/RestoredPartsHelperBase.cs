namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Does something once, when parts of a car are back that an earlier scene has handed on.</summary>
public abstract class RestoredPartsHelperBase : Component
{
    protected abstract DataTransferApplyGameObjectStatesAction LoadAction { get; }

    protected override void OnStarted() => LoadAction.OnActionCompleted += Loaded;

    protected abstract void PartsLoaded();

    private void Loaded(ActionBase action)
    {
        LoadAction.OnActionCompleted -= Loaded;
        PartsLoaded();
    }
}
