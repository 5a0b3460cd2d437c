namespace Activities.HappyScales;

/// <summary>A thing that lives: it looks about, kicks in the air and is glad.</summary>
public sealed class WeighSpineItem : WeighItem
{
    private const float IdleTime = 5;

    private float idleTime = IdleTime;

    public required ISpineAnimationsPlayer AnimationsPlayer { get; init; }

    private bool IsBusy => !IsIdle || IsPhysicsEnabled;

    public override void EnableItem(Vector2 spot)
    {
        base.EnableItem(spot);
        AnimationsPlayer.PlayRandomIdleMixAnimation();
    }

    public override void PlayWinAnimation()
    {
        AnimationsPlayer.PlayRandomWinAnimation();
        ResetIdleTime();
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        AnimationsPlayer.PlayRandomDraggingAnimation();
    }

    protected override void OnLanded()
    {
        base.OnLanded();
        AnimationsPlayer.PlayRandomPositiveReaction();
        ResetIdleTime();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (IsBusy)
            return;
        idleTime -= Time.Delta;
        if (idleTime > 0)
            return;
        AnimationsPlayer.PlayRandomIdleMixAnimation();
        ResetIdleTime();
    }

    private void ResetIdleTime() => idleTime = IdleTime;
}
