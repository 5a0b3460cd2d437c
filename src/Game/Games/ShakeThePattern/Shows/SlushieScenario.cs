namespace Activities.ShakeThePattern;

/// <summary>A little show as thanks for a drink. It comes together while the Wumble is still drinking.</summary>
public abstract class SlushieScenario : AnimatedScenarioBase
{
    protected const int BehindSand = -95;
    protected const int OnSand = -20;
    protected const int InFront = 10;

    /// <summary>From then on nothing hides the sand.</summary>
    protected const float BarGoneSeconds = 1;

    private bool isPerforming;
    private WumbleSpineAnimationName pastime = WumbleSpineAnimationName.HappyMix02;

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

    public void TouchGuest()
    {
        if (isPerforming) // before, its mouth is full
            AnswerGuest();
    }

    public override void StartPreparationAnimations()
    {
        IsAnimating = true;
        AudioController.Instance?.FadeBackgroundMusic(0);
        AudioController.TryPlayBackgroundAdditionalMusic(ActivitySoundtrack);
        Run(AnimateScenarioPreparation());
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

    private void HandleTouched(ShowToy toy) => ParticlesPlayer.PlayParticlesSimple(Burst with { Order = InFront + 2 }, toy.Get<Collider>()!.WorldBounds.Center.WithZ(0));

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

    private IEnumerator<Wait?> Perform(Action? triggerParticlesAction)
    {
        isPerforming = true;
        yield return Wait.For(Animate());
        isPerforming = false;
        if (!IsFinale)
            triggerParticlesAction?.Invoke();
        Close(); // also the last one: nothing of it may shine through the stage
        TriggerFinish();
        IsAnimating = false;
        AudioController.Instance?.FadeBackgroundAdditionalMusic(0);
        if (!IsFinale) // there the fanfare comes next
            AudioController.Instance?.FadeBackgroundMusic(1);
    }
}
