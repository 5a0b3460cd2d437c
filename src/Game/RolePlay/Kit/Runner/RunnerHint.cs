namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// For roads that run on by themselves: there, getting on doesn't mean that the child has done something. Whoever touches nothing
/// for a while is told once more what to do, and sees a hand that presses on what can be held and drives along with it.
/// </summary>
public static class RunnerHint
{
    private const float PressSeconds = 2.2f;

    public static void Add(RunnerMinigameManagerBase game, Action remind, Node target)
    {
        var hint = game.Node.Add(new IdleHint { Remind = remind, Show = () => HintHandManager.HintHold(target, PressSeconds), EachTouchCounts = true });
        hint.IsEnabled = false;
        game.OnMinigameStarted += () => hint.IsEnabled = true;
        game.OnMinigameStopped += () => hint.IsEnabled = false;
    }
}
