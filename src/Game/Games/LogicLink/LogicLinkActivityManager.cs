/*
 * Ties the workshop, the Wumble and the parts controller together. AddWorkshop builds them and
 * hands the parts controller its callbacks; once initialization continues, the activity is
 * announced and the Wumble brings the remote control. Its click or timeout calls StartParts, which
 * begins the rounds. The wheels are started with a part and for the push, and stopped by the parts
 * controller's callback or at the end.
 */
using Wumbles.Analytics;

namespace Activities.LogicLink;

/// <summary>A tap on the remote control brings the first magnets; after the last ones the child has finished.</summary>
public sealed class LogicLinkActivityManager : MultiplePartsActivityController<LogicLinkActivityData, LinkingPart, LogicLinkPartName>
{
    private const string DropOffMagnetsConnectedLabelSuffix = "magnets_connected";

    private LinkBackground background = null!;
    private LinkWumble wumble = null!;

    /// <summary>While the scene is built: the theme and the child's level are known by then.</summary>
    public void AddWorkshop(Node scene)
    {
        // ActivityData, ChosenDifficulty and the end screen must all be set by now, as they are
        // used without a check for null.
        var theme = LinkThemesDataset.All[ActivityData!.ThemeName];
        background = LinkBackground.Add(scene, theme);
        wumble = LinkWumble.Add(scene, theme);
        Frame.EndScreen!.Invite(theme.WumbleSkin);
        var parts = (LogicLinkPartsController)PartsController;
        parts.OnMagnetConnected = TrackMagnetConnectedDropOff;
        // The parts controller gets two actions in place of the background: one to stop the
        // wheels, one to have the robots pushed out.
        parts.InitializeParts(theme, (LogicLinkDifficultyData)ChosenDifficulty!, wumble, background.StopWheels, StartWumblePushScenario);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity();
        // No part begins before this scenario calls back, after a click or at the latest when its
        // time is up.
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

    private void StartParts(bool isRemoteClicked)
    {
        PartsController.Begin();
        AnalyticsTracker.TrackRemoteClicked(ActivityData!.ActivityName, isRemoteClicked);
    }

    /// <summary>
    /// The belt has to run again before the Wumble pushes, as the wheels may have been stopped.
    /// </summary>
    private void StartWumblePushScenario()
    {
        background.StartWheels();
        wumble.StartPushScenario();
    }

    /// <summary>
    /// Parts are counted from 1 in the label: index 0 with two connected magnets gives
    /// "1_part_2_magnets_connected".
    /// </summary>
    private void TrackMagnetConnectedDropOff(int partIndex, int magnetsConnectedCount) =>
        TrackDropOffPoint($"{partIndex + 1}_part_{magnetsConnectedCount}_{DropOffMagnetsConnectedLabelSuffix}");
}
