namespace Activities.VadoZurez;

/// <summary>One character each round. When all of a theme are alive, the visit is over.</summary>
public sealed class VadoZurezActivityManager : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<VadoZurezPartName>, VadoZurezPartName>
{
    private const string ItemCollectedLabelSuffix = " item collected";
    private const string ItemAssembledLabelSuffix = " item assembled";

    public MazeThemeData Theme { get; set; } = null!;

    public MazeCharacterName Character { get; set; }

    public CollectingPart Collecting { get; set; } = null!;

    public AssemblyPart Assembly { get; set; } = null!;

    private VadoZurezNarratorData Lines => (VadoZurezNarratorData)AudioData.NarratorData!;

    private VadoZurezCharactersTracker Tracker => Session.Get<VadoZurezCharactersTracker>();

    protected override void Initialize()
    {
        base.Initialize();
        if (!Tracker.WasExplained(Theme))
            ForceInitPartIntroductionsList();
        Collecting.OnCollected = count => TrackDropOffPoint(count + ItemCollectedLabelSuffix);
        Collecting.OnObjectsMissing = () => NarrationRequests.RequestNarration(Session.Random.Pick(Lines.ObjectsNotCollected));
        Collecting.OnHesitating = () => NarrationRequests.RequestNarration(Session.Random.Pick(Lines.WayReminders));
        Collecting.OnAllCollected = () => NarrationRequests.RequestNarration(Session.Random.Pick(Lines.AllCollected), forcePlay: true);
        Assembly.OnAssembled = count => TrackDropOffPoint(count + ItemAssembledLabelSuffix);
        Assembly.OnHesitating = () => NarrationRequests.RequestNarration(Session.Random.Pick(Lines.ShapesReminders));
        Assembly.OnAlive = () =>
        {
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityData!.ActivityName, $"{Character}"), forcePlay: true);
        };
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        PartsController.Begin();
    }

    protected override void HandlePartAnnounced()
    {
        var isCollecting = PartsController.CurrentPartName == VadoZurezPartName.Collecting;
        NarrationRequests.AnnounceMazeCharacter(Theme.ThemeName, pluralSound: isCollecting, onComplete: () => NarrationRequests.RequestNarration(isCollecting ? Lines.PartsClip : Lines.ComeToLifeClip));
    }

    protected override void HandleAllPartsCompleted()
    {
        Tracker.AddCompletedCharacterName(Character);
        Assembly.Character.ShowAgain(Frame.EndScreen!.MakeRoom(1, 460, 0.75f)[0]);
        base.HandleAllPartsCompleted();
    }

    protected override void LeaveActivity()
    {
        if (HasEnded && Tracker.HasFinished(Theme))
            LoadMainMap();
        else
            base.LeaveActivity();
    }

    protected override void LoadMainMap()
    {
        Tracker.ResetSession(Theme);
        base.LoadMainMap();
    }
}
