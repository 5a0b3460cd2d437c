namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A place with a story: the frame of every place to play, the dark cover, and a script of stages that follow one another.
/// </summary>
public sealed class RolePlayScript
{
    private const float RemarkPause = 5;

    private readonly Node node;
    private readonly BaseActivityData data;
    private readonly MilestoneSkipButton skipButton;
    private Stage? latest;
    private double latestRemark = -RemarkPause;

    public RolePlayScript(Node scene, BaseActivityData data)
    {
        this.data = data;
        node = scene.Add("Script");
        skipButton = MilestoneSkipButton.Add(RolePlayFrame.Add(scene, data));
        TransitionScreen = TransitionScreenController.Add(scene);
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
}
