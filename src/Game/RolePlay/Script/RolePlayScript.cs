namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A place with a story: the frame of every place to play, the dark cover, and a script of stages that follow one another. A child
/// that goes home in the middle finds the story there again, as long as the app runs: the stage that was open begins anew, and
/// those before it are brought in order as if they had been skipped. What chance has chosen, such as the guest, is the same again.
/// </summary>
public sealed class RolePlayScript
{
    private const float RemarkPause = 5;

    private readonly Node node;
    private readonly BaseActivityData data;
    private readonly MilestoneSkipButton skipButton;
    private readonly string placeKey;
    private readonly int seed;
    private readonly string? openStage;
    private Stage? latest;
    private Milestone? running;
    private double latestRemark = -RemarkPause;

    public RolePlayScript(Node scene, BaseActivityData data)
    {
        this.data = data;
        node = scene.Add("Script");
        var buttons = RolePlayFrame.Add(scene, data);
        skipButton = MilestoneSkipButton.Add(buttons);
        TransitionScreen = TransitionScreenController.Add(scene);
        placeKey = $"{data.ActivityName} open stage";
        (openStage, seed) = DataTransferService.Current.TryGetAndRemove(placeKey, out (string, int) left) ? left : (null, Session.Current.Random.Next());
        Session.Current.Random = new(seed);
        buttons.GetBelow<HomeButton>()!.OnButtonClick += _ => KeepPlace();
    }

    public TransitionScreenController TransitionScreen { get; }

    /// <summary>Says one of these lines by the way, unless somebody speaks or has just done so.</summary>
    public void Remark(string line)
    {
        if (NarratorPlayer.IsAnyoneSpeaking || Time.Now < latestRemark + RemarkPause)
            return;
        latestRemark = Time.Now;
        NarrationRequests.RequestNarration(BaseNarratorData.Line(data.ActivityName, line));
    }

    /// <summary>The first one begins by itself; each other one after the one before.</summary>
    public Stage AddMilestone(string name)
    {
        var stage = node.Add(name);
        var milestone = stage.Add(new Milestone
        {
            MilestoneName = name,
            AutoStartMilestone = latest == null,
            MilestoneActionsParent = AddChain("Steps"),
            SkipMilestoneActionsParent = AddChain("If skipped"),
            SkipButton = skipButton,
            TransitionScreen = TransitionScreen,
        });
        if (latest != null)
            latest.Milestone.NextMilestoneToStart = milestone;
        else
            stage.Get<Milestone>()!.MilestoneActionsParent.Add("Open").Add(new SharedTransitionScreenAction());
        milestone.Started += () => running = milestone;
        if (latest != null && name == openStage)
            BeginWith(milestone);
        latest = new(milestone, data.ActivityName);
        // "Professions_Veterinarian" is reported as the veterinarian; places without a keyword aren't reported.
        if (Enum.TryParse(data.ActivityName.ToString().Split('_')[^1], out global::Shared.SharedAnalyticsEventKeyword keyword))
            latest.Then(new AnalyticsTrackFunnelAction { Keyword = keyword, MilestoneName = name, PartToTrack = "Started" });
        return latest;

        Node AddChain(string chain)
        {
            var head = stage.Add(chain);
            head.Add(new FirstActionStarter());
            return head;
        }
    }

    private void BeginWith(Milestone open)
    {
        foreach (var earlier in node.AllBelow<Milestone>())
            earlier.IsPlayed = earlier != open;
        var loadingScreen = new SharedTransitionScreenAction { Next = new() { StartNextActionOnComplete = false } };
        node.Add("Open").Add(loadingScreen);
        TransitionScreen.BeginBehind(loadingScreen);
    }

    private void KeepPlace()
    {
        // Who has nothing left to do but to watch the end has played it all.
        if (running is { } stage && (stage.NextMilestoneToStart != null || stage.Node.GetBelow<ChildsTurnAction>() != null))
            DataTransferService.Current.Set(placeKey, (stage.MilestoneName, seed));
    }
}
