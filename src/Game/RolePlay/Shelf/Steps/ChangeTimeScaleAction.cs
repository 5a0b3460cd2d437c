namespace Zudadezadar.Gameplay.Shared;

/// <summary>Slow motion, or a quick one, for some seconds of real time.</summary>
public sealed class ChangeTimeScaleAction : ActionBase
{
    private Routine? running;

    public float TimeScale { get; init; } = 1;

    public float Duration { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        running = Run(Change());
    }

    public override void StopAction()
    {
        base.StopAction();
        Restore();
    }

    // Left in the middle of it, the whole app would stay slow.
    protected override void OnDisabled() => Restore();

    private IEnumerator<Wait?> Change()
    {
        Time.Scale = TimeScale;
        yield return Wait.RealSeconds(Duration);
        Time.Scale = 1;
        running = null;
        ActionCompleted();
    }

    private void Restore()
    {
        if (running == null)
            return;
        running.Stop();
        running = null;
        Time.Scale = 1;
    }
}
