namespace Wumbles.Shell;

/// <summary>Points to a tab that the child has not opened yet: stars fly there. Gone for good after one visit.</summary>
public sealed class GuideToCategoryButton : AnimatableButton
{
    private const string SUGGESTION_KEY_PREFIX = "guided_";

    private bool isResting;

    private sealed class Listeners
    {
        public Action<GuideToCategoryButton>? OnGuideButtonClick;
    }

    public required ParticlesTrailController ParticlesTrailController { get; init; }

    /// <summary>Where the trail begins.</summary>
    public required Node ParticlesParent { get; init; }

    /// <summary>Where it flies: the button of the tab.</summary>
    public required Node TargetCategory { get; init; }

    public required BranchName TargetBranchName { get; init; }

    public static event Action<GuideToCategoryButton> OnGuideButtonClick
    {
        add => Session.Current.Get<Listeners>().OnGuideButtonClick += value;
        remove => Session.Current.Get<Listeners>().OnGuideButtonClick -= value;
    }

    public bool IsSuggestionAvailable
    {
        get => SavedData.GetIntOrDefault(Key(TargetBranchName)) == 0;
        set => SavedData.SetInt(Key(TargetBranchName), value ? 0 : 1);
    }

    public static void SetSuggestionUnavailableForBranch(BranchName branch) => SavedData.SetInt(Key(branch), 1);

    public void PlayGuideParticles() => ParticlesTrailController.SetTarget(ParticlesParent, TargetCategory);

    public void StopGuideParticles()
    {
        ParticlesTrailController.StopTrail();
        ParticlesTrailController.Particles?.Stop(clear: true); // they would hang in the air, coming from nowhere
    }

    // No ornament: who has a slow computer is shown the way, too. But a menu that is left open comes to rest.
    protected override void OnStep()
    {
        base.OnStep();
        if (Session.Ornaments.AreAsleep == isResting)
            return;
        isResting = !isResting;
        if (isResting)
            ParticlesTrailController.StopTrail();
        else
            PlayGuideParticles();
    }

    public override void Click()
    {
        base.Click();
        Session.Get<Listeners>().OnGuideButtonClick?.Invoke(this);
    }

    protected override void OnEnabled()
    {
        if (!IsSuggestionAvailable)
        {
            Node.Active = false;
            return;
        }
        base.OnEnabled();
        PlayGuideParticles();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopGuideParticles();
    }

    private static string Key(BranchName branch) => SUGGESTION_KEY_PREFIX + branch;
}
