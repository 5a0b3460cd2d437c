namespace Activities.NumbersParty;

/// <summary>The Wumble that comes to the party.</summary>
public sealed class CatchWumbleAnimator : WumbleNPCAnimator
{
    private bool isReacting;

    /// <summary>Played from the beginning; one of them is picked.</summary>
    public IReadOnlyList<WumbleSpineAnimationName> StartAnimations { get; init; } = [];

    /// <summary>Played when it is set free on its way.</summary>
    public IReadOnlyDictionary<Direction, WumbleSpineAnimationName> DirectionalStartAnimations { get; init; } = new Dictionary<Direction, WumbleSpineAnimationName>();

    /// <summary>Unseen until it stands on the ground.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public void StandOnGround()
    {
        PlayRandomIdleAnimation();
        NodeMotions.Between(Shadow, 0.15f, Ease.Linear, () => Shadow.Alpha, 1, alpha => Shadow.Alpha = alpha).Play();
    }

    public override void Initialize()
    {
        if (IsInitialized)
            return;
        base.Initialize();
        if (StartAnimations.Count > 0)
            SpineController.PlayAnimation(Session.Random.Pick(StartAnimations), loop: true);
    }

    public void TryPlayDirectionalStartAnimation(Direction direction)
    {
        if (DirectionalStartAnimations.TryGetValue(direction, out var animation))
            SpineController.PlayAnimation(animation, loop: true);
    }

    public void PlaySuccessAnimation()
    {
        if (isReacting)
            return;
        isReacting = true;
        PlayReaction(NPCResponseType.Success, onReactionFinished: () => isReacting = false);
    }

    public void PlayDraggingAnimation() => SpineController.PlayRandomDraggingAnimation();

    /// <summary>Greets, and goes on with what it did.</summary>
    public void Wave() => SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);

    public void Dance()
    {
        CurrentPlayingMix = WumbleSpineAnimationsMixType.DanceMix;
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.DanceMix, loop: true);
    }
}
