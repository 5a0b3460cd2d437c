namespace Activities.DozoViZeza;

public sealed class DozoViZezaPartsController : BasePartsController<ActivityPartBase<DozoViZezaPartNames>, DozoViZezaPartNames>;

/// <summary>Hungry Wumbles queue up and wish, the child serves them, and in the end they feast.</summary>
public sealed class DozoViZezaController : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<DozoViZezaPartNames>, DozoViZezaPartNames>
{
    public Opening Opening { get; set; } = null!;

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity();
        Opening.Play(PartsController.Begin); // not the narrator, who greets only once
    }
}
