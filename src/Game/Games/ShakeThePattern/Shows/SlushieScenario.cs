namespace Activities.ShakeThePattern;

/// <summary>A little show as thanks for a drink. It comes together while the Wumble is still drinking.</summary>
public abstract class SlushieScenario : AnimatedScenarioBase
{
    protected const int BehindSand = -95;
    protected const int OnSand = -20;
    protected const int InFront = 10;

    /// <summary>From then on nothing hides the sand.</summary>
    protected const float BarGoneSeconds = 1.3f;

    protected static readonly Vector3 Middle = BeachThings.At(760, 560);

    /// <summary>Who drinks, and then takes part.</summary>
    public SlushieWumbleNpcAnimator? SlushieWumbleAnimator { get; set; }

    /// <summary>The last one of a visit: what has come stays for the celebration.</summary>
    public bool IsFinale { get; set; }

    /// <summary>Its tune takes over from the bar's.</summary>
    public required SoundClip? ActivitySoundtrack { get; init; }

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

    /// <summary>Everything goes, while the Wumble runs off.</summary>
    protected abstract void Close();

    protected static Node Hidden(Node thing)
    {
        thing.Active = false;
        return thing;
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
    protected float Play(WumbleSpineAnimationName name, bool loop = false) => SlushieWumbleAnimator!.Play(name, loop);

    protected override void OnDisabled()
    {
        if (IsAnimating)
            AudioController.Instance?.FadeBackgroundAdditionalMusic(0);
    }

    private IEnumerator<Wait?> Perform(Action? triggerParticlesAction)
    {
        yield return Wait.For(Animate());
        if (!IsFinale)
        {
            triggerParticlesAction?.Invoke();
            Close();
        }
        TriggerFinish();
        IsAnimating = false;
        AudioController.Instance?.FadeBackgroundAdditionalMusic(0);
        AudioController.Instance?.FadeBackgroundMusic(1);
    }
}
