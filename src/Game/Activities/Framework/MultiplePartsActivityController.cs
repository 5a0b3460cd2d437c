using System.Diagnostics.CodeAnalysis;
using Wumbles.Analytics;

namespace Activities;

/// <summary>A game that is a chain of parts, each announced once, each moving the progress bar on.</summary>
public abstract class MultiplePartsActivityController<TBaseActivityData, TActivityPartBase, TPartNameEnum> : BaseActivityController<TBaseActivityData>
    where TBaseActivityData : BaseActivityData
    where TActivityPartBase : ActivityPartBase<TPartNameEnum>
    where TPartNameEnum : struct, Enum
{
    private const string StartedLabelSuffix = "_Started";
    private const string CompletedLabelSuffix = "_Completed";

    /// <summary>Outlives the scene: after a restart nothing is explained again. Each game has its own, as its types differ.</summary>
    private sealed class Introductions
    {
        public HashSet<int>? Played;
    }

    private float shownProgress;

    public required BasePartsController<TActivityPartBase, TPartNameEnum> PartsController { get; init; }

    /// <summary>Each part counts its own.</summary>
    protected sealed override int MistakesCount => PartsController.GetCurrentAllPartsMistakesCount();

    protected override void Initialize()
    {
        base.Initialize();
        PartsController.Initialize(HandlePartStarted, HandlePartCompleted, HandleAllPartsCompleted, ActivityData, CurrentDifficultyData);
        foreach (var part in PartsController.ActivityParts)
            part.OnProgress += ShowProgress;
        Session.Get<Introductions>().Played ??= [];
    }

    /// <summary>For games that explain their parts on every visit.</summary>
    protected void ForceInitPartIntroductionsList() => Session.Get<Introductions>().Played = [];

    protected virtual void HandlePartStarted(TPartNameEnum partName, int partIndex)
    {
        TrackDropOffPoint(partName + StartedLabelSuffix);
        var topic = PartsController.ActivityParts[partIndex].Topic ?? partIndex;
        NarratorPlayer.Part = topic;
        if (Session.Get<Introductions>().Played?.Add(topic) == true)
            DelayedActionsManager.DelayedCall(() => NarrationRequests.AnnouncePart(topic, HandlePartAnnounced), 1);
    }

    /// <summary>The part's announcement has ended.</summary>
    protected virtual void HandlePartAnnounced()
    {
    }

    protected virtual void HandlePartCompleted(TPartNameEnum partName, int partIndex)
    {
        TrackCurrentPartMistakes();
        TrackDropOffPoint(partName + CompletedLabelSuffix);
        ShowProgress();
    }

    private void ShowProgress()
    {
        var parts = PartsController.ActivityParts;
        var progress = parts.Average(static part => part.IsCompleted ? 1 : part.Progress);
        if (progress <= shownProgress)
            return; // the bar never goes back
        shownProgress = progress;
        UpdateProgress(progress);
    }

    protected virtual void HandleAllPartsCompleted() => EndActivitySuccess();

    protected override void EndVisit()
    {
        TrackCurrentPartMistakes();
        base.EndVisit();
        Session.Get<Introductions>().Played = null;
    }

    protected override void HandleRestartButtonClicked()
    {
        TrackCurrentPartMistakes();
        base.HandleRestartButtonClicked();
    }

    /// <summary>Between parts and after the last there is nothing to tell.</summary>
    protected void TrackCurrentPartMistakes()
    {
        if (PartsController.CurrentSelectedPart is { } part)
            AnalyticsTracker.TrackActivityPartMistakes(ActivityData!.ActivityName, part.PartType.ToString(), CurrentDifficultyData!.DifficultyRating, part.MistakesCount);
    }

    protected bool TryConvertPartsController<T>([NotNullWhen(true)] out T? controller) where T : BasePartsController<TActivityPartBase, TPartNameEnum> =>
        Conversion.TryConvert(PartsController, "Invalid parts controller type", out controller);
}
