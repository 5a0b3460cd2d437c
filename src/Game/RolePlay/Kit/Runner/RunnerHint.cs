namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// For roads that run on by themselves: there, getting on doesn't mean that the child has done something. Whoever touches nothing
/// for a while is told once more what to do. A hand would stay behind.
/// </summary>
public static class RunnerHint
{
    public static void Add(RunnerMinigameManager game, Action remind)
    {
        var hint = game.Node.Add(new IdleHint { Remind = remind });
        hint.IsEnabled = false;
        game.OnMinigameStarted += () => hint.IsEnabled = true;
        game.OnMinigameStopped += () => hint.IsEnabled = false;
    }
}
