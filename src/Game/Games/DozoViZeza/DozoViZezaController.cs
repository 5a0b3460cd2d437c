namespace Activities.DozoViZeza;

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
