namespace Activities.VadoZurez;

/// <summary>One character each round. When all of a theme are alive, the visit is over.</summary>
public sealed class VadoZurezActivityManager : MultiplePartsActivityController<VadoZurezActivityData, VadoZurezPartBase, VadoZurezPartName>
{
    private VadoZurezNarratorData Lines => (VadoZurezNarratorData)AudioData.NarratorData!;

    private VadoZurezCharactersTracker Tracker => Session.Get<VadoZurezCharactersTracker>();

    protected override void Initialize()
    {
        base.Initialize();
        if (Tracker.IsFirstRound)
            ForceInitPartIntroductionsList();
        ((VadoZurezPartsController)PartsController).OnTrackDropOffPoint += TrackDropOffPoint;
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
    }

    protected override void HandlePartAnnounced()
    {
        var isCollecting = PartsController.CurrentPartName == VadoZurezPartName.Collecting;
        NarrationRequests.AnnounceMazeCharacter(ActivityData!.ThemeName, pluralSound: isCollecting, onComplete: () => NarrationRequests.RequestNarration(isCollecting ? Lines.PartsClip : Lines.ComeToLifeClip));
    }

    protected override void LeaveActivity()
    {
        if (HasEnded && Tracker.FinishThisSession)
            LoadMainMap();
        else
            base.LeaveActivity();
    }

    protected override void LoadMainMap()
    {
        Tracker.ResetSession();
        base.LoadMainMap();
    }
}
