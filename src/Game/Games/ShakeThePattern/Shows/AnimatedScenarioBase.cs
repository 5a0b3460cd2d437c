/*
 * Keeps what the shows have in common: the type tag, the running flag and the two callbacks. A
 * caller first hands over the callbacks with TryInitialize, then starts the show, and a subclass
 * reports the end through TriggerFinish or TriggerFailure.
 */
namespace Activities.ShakeThePattern;

/// <summary>A short scene that rewards a success and then hands back to the game.</summary>
public abstract class AnimatedScenarioBase : Component, IAnimatedScenario
{
    private Action? onFinish;
    private Action? onFail;

    public AnimatedScenarioType ScenarioType { get; private set; } = AnimatedScenarioType.None;

    public bool IsAnimating { get; protected set; }

    public void SetScenarioType(AnimatedScenarioType type) => ScenarioType = type;

    /// <summary>
    /// A later call replaces both callbacks, and leaving out onFail clears the earlier one. Either
    /// may be null, in which case its trigger does nothing.
    /// </summary>
    public bool TryInitialize(Action? onFinish, Action? onFail = null)
    {
        this.onFinish = onFinish;
        this.onFail = onFail;
        return true;
    }

    /// <summary>The lead-in.</summary>
    public abstract void StartPreparationAnimations();

    public abstract void StartAnimatingScenario(Action? triggerParticlesAction = null);

    public virtual void ResetScenario()
    {
    }

    public void TriggerFinish() => onFinish?.Invoke();

    public void TriggerFailure() => onFail?.Invoke();
}
