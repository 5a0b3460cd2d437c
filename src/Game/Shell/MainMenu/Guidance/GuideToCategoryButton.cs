namespace Wumbles.Shell;

/// <summary>
/// Points to a tab that the child has not opened yet: now and then a swarm of stars flies there. Gone for good after one
/// visit.
/// </summary>
public sealed class GuideToCategoryButton : AnimatableButton
{
    private const string SUGGESTION_KEY_PREFIX = "guided_";

    private const float ShortestRest = 7; // seconds between two flights; each time longer, as not everyone wants to follow
    private const float LongestRest = 60;

    private double nextFlight;
    private float rest;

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

    /// <summary>Below the bar, where a list that scrolls may have carried it away.</summary>
    private bool IsInSight => Node.Rect!.OnScreen.Center.Y < TargetCategory.Rect!.OnScreen.Y;

    public void PlayGuideParticles()
    {
        ParticlesTrailController.SetTarget(ParticlesParent, TargetCategory);
        nextFlight = Time.Now + rest;
        rest = MathF.Min(rest * 1.5f, LongestRest);
    }

    public void StopGuideParticles()
    {
        ParticlesTrailController.StopTrail();
        ParticlesTrailController.Particles?.Stop(clear: true); // they would hang in the air, coming from nowhere
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (!IsInSight)
            StopGuideParticles();
        else if (Time.Now >= nextFlight)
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
        rest = ShortestRest;
        nextFlight = Time.Now + 1.5f; // by then the menu has come into view
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopGuideParticles();
    }

    private static string Key(BranchName branch) => SUGGESTION_KEY_PREFIX + branch;
}
