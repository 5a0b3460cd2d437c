namespace Activities.ShakeThePattern;

/// <summary>A little show as thanks for a drink. It comes together while the Wumble is still drinking.</summary>
public abstract class SlushieScenario : AnimatedScenarioBase
{
    protected const int BehindSand = -95;
    protected const int OnSand = -20;
    protected const int InFront = 10;

    /// <summary>From then on nothing hides the sand.</summary>
    protected const float BarGoneSeconds = 1;

    private const int TouchesForEnd = 3;
    private const float FewestSeconds = 2.5f; // whoever played on while the Wumble drank sees something, too
    private const float MostSeconds = 12;
    private const float UntouchedSeconds = 4;
    private const float PlayingSeconds = 2.5f; // since the last touch
    private const float TapMoment = 0.35f; // of the hand's tap
    private const float AfterTapSeconds = 4.5f; // for whoever wants to try it now

    private int touches;
    private bool isPerforming;
    private WumbleSpineAnimationName pastime = WumbleSpineAnimationName.HappyMix02;
    private Routine? invitation;
    private IHintHandController? hand;

    public const float CloseSeconds = 0.5f;

    protected static readonly Vector3 Middle = Props.At(760, 560);

    /// <summary>Who drinks, and then takes part.</summary>
    public SlushieWumbleNpcAnimator? SlushieWumbleAnimator { get; set; }

    /// <summary>What it has drunk, from the bottom up.</summary>
    public IReadOnlyList<SlushieSpriteParticlePair> Drink { get; set; } = [];

    /// <summary>The last one of a visit: the guest stays for the celebration.</summary>
    public bool IsFinale { get; set; }

    /// <summary>Its tune takes over from the bar's.</summary>
    public required SoundClip? ActivitySoundtrack { get; init; }

    /// <summary>What answers a finger best, once it is there.</summary>
    protected abstract Node? Attraction { get; }

    public void TouchGuest()
    {
        if (!isPerforming)
            return; // its mouth is full
        touches++;
        AnswerGuest();
    }

    public override void StartPreparationAnimations()
    {
        IsAnimating = true;
        AudioController.Instance?.FadeBackgroundMusic(0);
        AudioController.TryPlayBackgroundAdditionalMusic(ActivitySoundtrack);
        Run(AnimateScenarioPreparation());
        invitation = Run(Invite());
    }

    public override void StartAnimatingScenario(Action? triggerParticlesAction = null) => Run(Perform(triggerParticlesAction));

    protected abstract IEnumerator<Wait?> AnimateScenarioPreparation();

    protected abstract IEnumerator<Wait?> Animate();

    /// <summary>Tickled, it holds its belly.</summary>
    protected virtual void AnswerGuest() => Answer(WumbleSpineAnimationName.HappyMix02);

    /// <summary>The guest joins in, and plays on.</summary>
    protected void Answer(WumbleSpineAnimationName name) => SlushieWumbleAnimator!.Answer(name, then: pastime);

    /// <summary>Everything goes, while the Wumble runs off.</summary>
    protected abstract void Close();

    protected static Node Hidden(Node thing)
    {
        thing.Active = false;
        return thing;
    }

    /// <summary>Makes it answer a finger.</summary>
    protected static Node Toy(Node thing, Vector2 size, Vector2 middle = default, Action? answer = null)
    {
        thing.Add(new BoxCollider { Size = size, Offset = middle });
        thing.Add(new ShowToy { Answer = answer, ClickSound = GenericSoundName.None });
        return thing;
    }

    private void HandleTouched(ShowToy toy)
    {
        touches++;
        ParticlesPlayer.PlayParticlesSimple(Burst with { Order = InFront + 2 }, toy.Get<Collider>()!.WorldBounds.Center.WithZ(0));
    }

    /// <summary>What flies up where a finger was.</summary>
    protected virtual ParticleTemplate Burst => Effects.Sparkle;

    protected override void OnCreated()
    {
        foreach (var toy in Node.AllBelow<ShowToy>(inactiveToo: true))
            toy.OnTouched += HandleTouched;
    }

    protected static void Appear(IReadOnlyList<Node> things, float between)
    {
        for (var i = 0; i < things.Count; i++)
        {
            things[i].Active = true;
            things[i].Pop(i * between);
        }
    }

    /// <returns>Its length in seconds.</returns>
    protected float Play(WumbleSpineAnimationName name, bool loop = false)
    {
        if (loop)
            pastime = name;
        return SlushieWumbleAnimator!.Play(name, loop);
    }

    protected override void OnDisabled()
    {
        if (IsAnimating)
            AudioController.Instance?.FadeBackgroundAdditionalMusic(0);
    }

    /// <summary>Who only watches is shown once what a finger can do here, and sees it happen.</summary>
    private IEnumerator<Wait?> Invite()
    {
        while (Attraction == null)
            yield return null;
        for (var seconds = 0f; seconds < UntouchedSeconds; seconds += Time.Delta)
        {
            if (Session.Input.Touches.Count > 0)
                yield break;
            yield return null;
        }
        if (Attraction is not { } attraction)
            yield break;
        hand = HintHandManager.HintTap(attraction, times: 1, onComplete: HideHand);
        yield return Wait.Seconds(TapMoment);
        if (touches == 0)
            attraction.Get<ShowToy>()!.Perform();
        for (var seconds = 0f; seconds < AfterTapSeconds; seconds += Time.Delta)
        {
            if (Session.Input.Touches.Count > 0)
                HideHand();
            yield return null;
        }
    }

    private void HideHand()
    {
        hand?.StopAndHide();
        hand = null;
    }

    private IEnumerator<Wait?> Perform(Action? triggerParticlesAction)
    {
        isPerforming = true;
        var show = Run(Animate());
        for (var seconds = 0f; seconds < MostSeconds && (IsPlaying() || (show.IsRunning || invitation!.IsRunning) && (touches < TouchesForEnd || seconds < FewestSeconds)); seconds += Time.Delta)
            yield return null;
        show.Stop();
        invitation!.Stop();
        HideHand();
        isPerforming = false;
        if (!IsFinale)
            triggerParticlesAction?.Invoke();
        Close(); // also the last one: nothing of it may shine through the stage
        TriggerFinish();
        IsAnimating = false;
        AudioController.Instance?.FadeBackgroundAdditionalMusic(0);
        AudioController.Instance?.FadeBackgroundMusic(1);

        // Else the next tap would hit a machine that has just come back.
        bool IsPlaying() => Session.Input.IdleSeconds < PlayingSeconds;
    }
}
