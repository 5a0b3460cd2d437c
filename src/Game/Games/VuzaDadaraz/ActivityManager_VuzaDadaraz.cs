namespace Activities.VuzaDadaraz;

/// <summary>A whole laundry day: washing, drying, sorting, and finding pairs.</summary>
public sealed class ActivityManager_VuzaDadaraz : MultiplePartsActivityController<ActivityData_VuzaDadaraz, ActivityPartBase<PartName_VuzaDadaraz>, PartName_VuzaDadaraz>
{
    /// <summary>So long the Wumble goes on cheering.</summary>
    public const float FinishActivityDelay = 1;

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
    }

    protected override void HandleAllPartsCompleted() => Motion.Pause(FinishActivityDelay).Play(EndActivitySuccess);
}
