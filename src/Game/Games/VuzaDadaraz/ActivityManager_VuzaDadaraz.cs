namespace Activities.VuzaDadaraz;

public sealed class PartsController_VuzaDadaraz : BasePartsController<ActivityPartBase<PartName_VuzaDadaraz>, PartName_VuzaDadaraz>;

/// <summary>A whole laundry day: washing, drying, sorting, and finding pairs.</summary>
public sealed class ActivityManager_VuzaDadaraz : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<PartName_VuzaDadaraz>, PartName_VuzaDadaraz>
{
    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
    }
}
