namespace Activities.NumbersParty;

/// <summary>Wumbles come to a party in bubbles, balloons and piñatas, and are counted.</summary>
public sealed class NumbersPartyActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<NumbersPartyPartName>, NumbersPartyPartName>
{
    private const string DropOffPointItemCaughtLabelSuffix = "_item_caught";
    private const string DropOffPointNumberClickedLabel = "number_clicked";

    private Routine? welcome;

    protected override void Initialize()
    {
        if (PartsController is not NumbersPartyPartsController)
        {
            Log.Error($"Parts controller isn't of type {typeof(NumbersPartyPartsController).FullName}. Activity can't be initialized");
            LoadMainMap();
            return;
        }
        base.Initialize();
        foreach (var part in PartsController.ActivityParts.OfType<CountingPart>())
            part.AddTriggerActions(() => TrackDropOffPoint(DropOffPointNumberClickedLabel), HandleItemCaught);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
        welcome = Run(Welcome());
    }

    protected override void HandleAllPartsCompleted()
    {
        Frame.EndScreen?.Invite([.. PartsController.ActivityParts.OfType<CountingPart>().Last().Guests]);
        base.HandleAllPartsCompleted();
    }

    // The first part has a word of its own, asked for in the next step, which the welcome must not cut off.
    private IEnumerator<Wait?> Welcome()
    {
        yield return Wait.Seconds(Clock.StepSeconds * 2);
        while (NarratorPlayer.IsPlayingNarration)
            yield return null;
        NarrationRequests.AnnounceActivity();
    }

    private void HandleItemCaught(int count)
    {
        welcome?.Stop(); // it would drown the number
        TrackDropOffPoint(count + DropOffPointItemCaughtLabelSuffix);
    }
}
