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

/// <summary>Takes the flag off a figure's pole if none of them was chosen.</summary>
public sealed class EmptyFlagSkinSetter : RestoredPartsHelperBase
{
    public required DataTransferApplyGameObjectStatesAction LoadFlagAction { get; init; }

    public required SpineAttachmentsSetter SpineAttachmentsSetter { get; init; }

    public required SpineAttachmentSettings EmptySpineAttachmentSettings { get; init; }

    protected override DataTransferApplyGameObjectStatesAction LoadAction => LoadFlagAction;

    protected override void PartsLoaded()
    {
        if (LoadFlagAction.GameObjects.All(static flag => !flag.Active))
            SpineAttachmentsSetter.SetAttachment(EmptySpineAttachmentSettings);
    }
}

/// <summary>Puts the chosen tyres onto their bones, and hides those that the car had before.</summary>
public sealed class TireSetterHelper : RestoredPartsHelperBase
{
    public required DataTransferApplyGameObjectStatesAction LoadTireAction { get; init; }

    public IReadOnlyList<Node> TiresToDeactivate { get; init; } = [];

    protected override DataTransferApplyGameObjectStatesAction LoadAction => LoadTireAction;

    protected override void PartsLoaded()
    {
        foreach (var follower in LoadTireAction.GameObjects.Where(static tyre => tyre.Active).SelectMany(static tyre => tyre.AllBelow<BoneFollower>()))
        {
            follower.IsEnabled = true;
            follower.Follow();
        }
        foreach (var tyre in TiresToDeactivate)
            tyre.Active = false;
    }
}
