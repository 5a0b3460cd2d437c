namespace Activities.HappyScales;

/// <summary>First the kitchen scale shall show a number, then a balance shall be level.</summary>
public sealed class HappyScalesActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<ScaleType>, ScaleType>
{
    private const string DropOffPointItemPlacedDigitalLabelSuffix = " item placed on digital";
    private const string DropOffPointItemPlacedBalancingLabelSuffix = " item placed on balancing";

    private HappyScalesNarratorData? convertedNarratorData;
    private bool guidingFeedbackOnce;

    protected override void Initialize()
    {
        if (!TryConvertPartsController(out HappyScalesPartsController? scales))
        {
            LoadMainMap();
            return;
        }
        scales.AddTriggerActions(TrackItemPlacedDropOffPoints, PlayNarratorGuidingFeedback, IncrementMistakesCount);
        base.Initialize();
        NarratorPlayer.TryConvertNarratorData(out convertedNarratorData);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        (PartsController as HappyScalesPartsController)?.ShowFirstScale();
        NarrationRequests.AnnounceActivity(onComplete: PartsController.Begin); // the first scale has a word of its own
    }

    private void PlayNarratorGuidingFeedback(Direction heavierSide)
    {
        if (heavierSide == Direction.None || convertedNarratorData == null || NarratorPlayer.IsPlayingNarration || guidingFeedbackOnce)
            return;
        guidingFeedbackOnce = true;
        NarrationRequests.RequestNarration(heavierSide == Direction.Right
            ? convertedNarratorData.BalancingRightSideNegativeFeedback
            : convertedNarratorData.BalancingLeftSideNegativeFeedback);
    }

    private void IncrementMistakesCount() => (PartsController.CurrentSelectedPart as ItemWeighingPart)?.IncrementMistakesCount();

    private void TrackItemPlacedDropOffPoints(ScaleType scale, int count) =>
        TrackDropOffPoint(count + (scale == ScaleType.DigitalScale ? DropOffPointItemPlacedDigitalLabelSuffix : DropOffPointItemPlacedBalancingLabelSuffix));
}
