/*
 * Gives all links one handler and keeps them closed to touch until EnableLinks. The first touch
 * that counts stores the activity's name in the session, reports the time spent on the map and
 * opens the activity. At the next visit Initializer asks for the position of that name and starts
 * the camera there.
 */
using Wumbles.Analytics;
using Wumbles.Engine.Testing;
using Wumbles.Shell;

namespace MainMap;

/// <summary>Knows all links of the map and opens the activity that the child chooses.</summary>
public sealed class MainMapLinksController : Component, IOffersTouches
{
    /// <summary>Outlives the map, so that a child who comes back finds it at the place where it left.</summary>
    private sealed class Memory
    {
        public string? LastPlayedActivity;
    }

    /// <summary>
    /// Set by the first touch that counts and not cleared here, so one map opens one activity.
    /// </summary>
    private bool isLoadInProgress;
    private double startTime;

    public required IReadOnlyList<LinkedActivities> Links { get; init; }

    public required SkillIconsDataset SkillIconsDataset { get; init; }

    private IEnumerable<ActivityLink> AllLinks => Links.SelectMany(group => group.Links);

    /// <summary>0 at the first visit.</summary>
    public float GetLastPlayedActivityPositionX
    {
        get
        {
            if (Session.Get<Memory>().LastPlayedActivity is not { } name)
                return 0;
            // Compared as text, because only the name is stored. The place is where the link's
            // segment lies at that moment, so it has to be read before the ring is laid out anew.
            if (AllLinks.FirstOrDefault(link => link.LinkedActivity.ActivityName.ToString() == name) is { } link)
                return link.Node.WorldPosition.X;
            Log.Error($"Last played activity - {name} not found.");
            return 0;
        }
    }

    public void Initialize()
    {
        startTime = Time.Now;
        foreach (var link in AllLinks)
        {
            link.Initialize(SkillIconsDataset, HandleLinkClicked);
            link.IsInteractive = false;
        }
    }

    public void EnableLinks()
    {
        foreach (var link in AllLinks)
            link.IsInteractive = true;
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        // Nothing is offered during the intro, while all links are closed, nor once an activity is
        // opening.
        if (isLoadInProgress || !AllLinks.Any(link => link.IsInteractive))
            return;
        touches.AddRange(AllLinks.Select(link => RobotTouch.Tap(link.Node)));
        touches.Add(RobotTouch.Drag(new(1500, 900), new(400, 900), "the landscape"));
        touches.Add(RobotTouch.Drag(new(400, 900), new(1500, 900), "the landscape"));
    }

    private void HandleLinkClicked(ActivityLink link)
    {
        // A second tap would otherwise overwrite the remembered name and count the time twice.
        if (isLoadInProgress)
            return;
        Session.Get<Memory>().LastPlayedActivity = link.LinkedActivity.ActivityName.ToString();
        TrackTimeSpentInMainMap();
        LoadTargetActivity(link.LinkedActivity);
    }

    /// <summary>
    /// In whole seconds, cut off: 12.9 counts as 12.
    /// </summary>
    private void TrackTimeSpentInMainMap() =>
        AnalyticsTrackerPersistentData.AddTimeSpentInScene(Scenes.MainMenu, Math.Abs((int)(Time.Now - startTime)));

    private void LoadTargetActivity(BaseActivityData data)
    {
        isLoadInProgress = true;
        ActivityEntrance.Open(data, ActivityCatalogue.BranchOf(data.ActivityName), data.ActivityIcon);
    }
}
