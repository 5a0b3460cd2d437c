using Shared;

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
    private readonly SharedAnalyticsEventKeyword keyword;
    private readonly MilestoneSkipButtonFinder skipButtonFinder;
    private readonly DataTransferGetter<(string Stage, int Seed)> place;
    private readonly int seed;
    private readonly string? openStage;
    private Stage? latest;
    private Milestone? running;
    private double latestRemark = -RemarkPause;

    /// <param name="transitionScreen">The place's own cover.</param>
    public RolePlayScript(Node scene, BaseActivityData data, TransitionScreenController? transitionScreen = null)
    {
        this.data = data;
        node = scene.Add("Script");
        var buttons = RolePlayFrame.Add(scene, data);
        skipButtonFinder = new(MilestoneSkipButton.Add(buttons));
        TransitionScreen = new(transitionScreen ?? TransitionScreenController.Add(scene));
        place = new($"{data.ActivityName} open stage");
        (openStage, seed) = place.TryGetData(out var left) ? left : (null, Session.Current.Random.Next());
        Session.Current.Random = new(seed);
        buttons.GetBelow<HomeButton>()!.OnClick += _ => KeepPlace();
        scene.GetBelow<RolePlayVisit>()!.Left += KeepPlace;
        // "Professions_Veterinarian" is reported as the veterinarian; places without a keyword aren't reported.
        if (Enum.TryParse(data.ActivityName.ToString().Split('_')[^1], out keyword))
        {
            foreach (var button in buttons.AllBelow<CustomButtonUI>().ToArray())
                button.Node.Add(new TrackButtonClick { Keyword = keyword, CategoryName = button.Node.Name });
        }
    }

    public TransitionScreenManager TransitionScreen { get; }

    /// <summary>Says one of these lines by the way, unless somebody speaks or has just done so.</summary>
    /// <returns>Whether it is said.</returns>
    public bool Remark(string line)
    {
        if (NarratorPlayer.IsAnyoneSpeaking || Time.Now < latestRemark + RemarkPause)
            return false;
        latestRemark = Time.Now;
        new VoiceoverFunctionality(data.ActivityName, line).Play();
        return true;
    }

    /// <summary>The first one begins by itself; each other one after the one before.</summary>
    public Stage AddMilestone(string name)
    {
        var milestone = AddMilestone(node, name, isFirst: latest == null);
        if (latest != null)
            latest.Milestone.NextMilestoneToStart = milestone;
        else
            milestone.MilestoneActionsParent.Add("Open").Add(new SharedTransitionScreenAction());
        milestone.Started += () => running = milestone;
        if (latest != null && name == openStage)
            BeginWith(milestone);
        return latest = Begin(milestone);
    }

    /// <summary>A stage of content that a <see cref="LoadAddressableAction"/> has fetched; a <see cref="StartLoadedMilestoneAction"/> begins it.</summary>
    /// <param name="content">All that was loaded.</param>
    public Stage AddLoadedMilestone(Node content, string name) => Begin(AddMilestone(content, name, isFirst: false));

    private Milestone AddMilestone(Node parent, string name, bool isFirst)
    {
        var stage = parent.Add(name);
        return stage.Add(new Milestone
        {
            MilestoneName = name,
            AutoStartMilestone = isFirst,
            MilestoneActionsParent = AddChain("Steps"),
            SkipMilestoneActionsParent = AddChain("If skipped"),
            SkipButtonFinder = skipButtonFinder,
            TransitionScreen = TransitionScreen,
        });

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
        var loadingScreen = new SharedTransitionScreenAction { ActionStartFunctionality = new() { StartNextActionOnComplete = false } };
        node.Add("Open").Add(loadingScreen);
        TransitionScreen.GetTransitionScreen().BeginBehind(loadingScreen);
    }

    private void KeepPlace()
    {
        // Who has nothing left to do but to watch the end has played it all.
        if (running is { } stage && (stage.IsNextMilestoneSet() || stage.Node.GetBelow<ChildsTurnAction>() != null))
            DataTransferService.Current.Set(place.Key, (stage.MilestoneName, seed));
    }

    private Stage Begin(Milestone milestone)
    {
        var stage = new Stage(milestone, data.ActivityName);
        return keyword == SharedAnalyticsEventKeyword.None
            ? stage
            : stage.Then(new AnalyticsTrackFunnelAction { Keyword = keyword, MilestoneName = milestone.MilestoneName, PartToTrack = "Started" });
    }
}
