/*
 * Lets a game hand over callbacks, then start, watch and reset any show alike.
 */
namespace Activities.ShakeThePattern;

public interface IAnimatedScenario
{
    bool TryInitialize(Action? onFinish, Action? onFail);

    void StartAnimatingScenario(Action? triggerParticlesAction = null);

    void ResetScenario();

    bool IsAnimating { get; }
}
