using Wumbles.Analytics;

namespace Activities.LogicLink;

/// <summary>A tap on the remote control brings the first magnets; after the last ones the child has finished.</summary>
public sealed class LogicLinkActivityManager : MultiplePartsActivityController<LogicLinkActivityData, LinkingPart, LogicLinkPartName>
{
    private const string DropOffMagnetsConnectedLabelSuffix = "magnets_connected";

    private const float StageSeconds = 1.2f; // until all stand there
    private const float StageVolume = 0.4f; // below the praise

    private LinkBackground background = null!;
    private LinkWumble wumble = null!;
    private RobotGallery gallery = null!;
    private RobotActor[] guests = [];

    /// <summary>While the scene is built: the theme and the child's level are known by then.</summary>
    public void AddWorkshop(Node scene)
    {
        var theme = LinkThemesDataset.All[ActivityData!.ThemeName];
        background = LinkBackground.Add(scene, theme);
        wumble = LinkWumble.Add(scene, theme);
        Frame.EndScreen!.Invite(theme.WumbleSkin);
        var parts = (LogicLinkPartsController)PartsController;
        parts.OnMagnetConnected = TrackMagnetConnectedDropOff;
        parts.InitializeParts(theme, (LogicLinkDifficultyData)ChosenDifficulty!, wumble, background.StopWheels, StartWumblePushScenario);
        gallery = RobotGallery.Add(scene, parts.ActivityParts.SkipLast(1));
        InviteRobots(parts.ActivityParts[^1].Magnets);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity();
        wumble.StartRemoteScenario(StartParts);
    }

    protected override void HandlePartStarted(LogicLinkPartName partName, int partIndex)
    {
        base.HandlePartStarted(partName, partIndex);
        background.StartWheels();
        if (partIndex > 0)
            gallery.Welcome(partIndex - 1);
    }

    protected override void HandleAllPartsCompleted()
    {
        background.StopWheels(); // it would hum on through the praise
        base.HandleAllPartsCompleted();
        Run(ActInTurn());
    }

    /// <summary>The last ones celebrate, too.</summary>
    private void InviteRobots(IReadOnlyList<Magnet> magnets)
    {
        guests =
        [
            .. magnets.Zip(Frame.EndScreen!.MakeRoom(magnets.Count, width: 290, scale: 1), static (magnet, place) =>
            {
                var figure = MagnetRobot.AddFigure(place, magnet.RobotSkin, magnet.Icons.Found, height: 4);
                figure.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Happy, loop: true);
                return MagnetRobot.AddActor(figure, magnet.Icons);
            }),
        ];
    }

    private IEnumerator<Wait?> ActInTurn()
    {
        yield return Wait.Seconds(StageSeconds);
        foreach (var guest in guests)
        {
            guest.Play(StageVolume);
            yield return Wait.Seconds(PictureAct.Seconds);
        }
    }

    private void StartParts(bool isRemoteClicked)
    {
        PartsController.Begin();
        AnalyticsTracker.TrackRemoteClicked(ActivityData!.ActivityName, isRemoteClicked);
    }

    private void StartWumblePushScenario()
    {
        background.StartWheels();
        wumble.StartPushScenario();
    }

    private void TrackMagnetConnectedDropOff(int partIndex, int magnetsConnectedCount)
    {
        gallery.Cheer();
        TrackDropOffPoint($"{partIndex + 1}_part_{magnetsConnectedCount}_{DropOffMagnetsConnectedLabelSuffix}");
    }
}
