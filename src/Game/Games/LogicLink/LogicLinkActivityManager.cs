using Wumbles.Analytics;

namespace Activities.LogicLink;

/// <summary>A tap on the remote control brings the first magnets; after the last ones the child has finished.</summary>
public sealed class LogicLinkActivityManager : MultiplePartsActivityController<LogicLinkActivityData, LinkingPart, LogicLinkPartName>
{
    private const string DropOffMagnetsConnectedLabelSuffix = "magnets_connected";

    private const float SmallRobot = 350;
    private const float LargeRobot = 440; // where there are only two

    /// <summary>On both sides of the Wumble, on the stage of the end.</summary>
    private static readonly Vector2[] robotPlaces = [new(-390, 30), new(390, 30), new(-620, 60), new(620, 60)];

    private LinkBackground background = null!;
    private LinkWumble wumble = null!;

    /// <summary>While the scene is built: the theme and the child's level are known by then.</summary>
    public void AddWorkshop(Node scene)
    {
        var theme = LinkThemeData.Get(ActivityData!.ThemeName);
        background = LinkBackground.Add(scene, theme);
        wumble = LinkWumble.Add(scene, theme);
        Frame.EndScreen!.Invite(theme.WumbleSkin);
        var parts = (LogicLinkPartsController)PartsController;
        parts.OnMagnetConnected = HandleMagnetConnected;
        parts.InitializeParts(theme, (LogicLinkDifficultyData)ChosenDifficulty!, wumble, background.StopWheels, StartWumblePushScenario);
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
    }

    protected override void HandleAllPartsCompleted()
    {
        background.StopWheels(); // it would hum on through the praise
        base.HandleAllPartsCompleted();
    }

    /// <summary>The last ones celebrate, too.</summary>
    private void InviteRobots(IReadOnlyList<Magnet> magnets)
    {
        for (var i = 0; i < magnets.Count; i++)
        {
            var place = Frame.EndScreen!.Stage!.AddUi("Robot", Vector2.Zero, at: robotPlaces[i]);
            MagnetRobot.AddFigure(place, magnets[i].RobotSkin, magnets[i].Icons.Found, magnets.Count > 2 ? SmallRobot : LargeRobot).PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Happy, loop: true);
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

    private void HandleMagnetConnected(int partIndex, int magnetsConnectedCount)
    {
        TrackDropOffPoint($"{partIndex + 1}_part_{magnetsConnectedCount}_{DropOffMagnetsConnectedLabelSuffix}");
    }
}
