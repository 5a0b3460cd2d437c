namespace Activities.VuzaDadaraz;

/// <summary>A whole laundry day: washing, drying, sorting, and finding pairs.</summary>
public sealed class ActivityManager_VuzaDadaraz : MultiplePartsActivityController<ActivityData_VuzaDadaraz, ActivityPartBase<PartName_VuzaDadaraz>, PartName_VuzaDadaraz>
{
    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
    }
}
