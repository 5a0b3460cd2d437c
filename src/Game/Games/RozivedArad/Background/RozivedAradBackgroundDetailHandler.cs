namespace Activities.RozivedArad;

/// <summary>A detail of the scenery that is there in rainbow mode only.</summary>
public sealed class RozivedAradBackgroundDetailHandler : Component
{
    private const float Seconds = 0.4f;

    private bool isActive;
    private float height;
    private Tween change;

    public required SpriteRenderer RainbowDetail { get; init; }

    /// <summary>How far it comes up, in world units.</summary>
    public float Rise { get; init; }

    public void UpdateCurrentMode(RozivedAradGameMode newMode)
    {
        if (newMode == RozivedAradGameMode.RainbowMode == isActive)
            return;
        isActive = !isActive;
        if (isActive)
            Activate();
        else
            Deactivate();
    }

    public void Activate()
    {
        var detail = RainbowDetail.Node;
        detail.Active = true;
        detail.Y = height - Rise;
        Motion.Together(RainbowDetail.FadeTo(1, Seconds, Ease.OutSine), detail.MoveYTo(height, 2 * Seconds, Ease.OutBounce)).Play(ref change);
    }

    public void Deactivate() => RainbowDetail.FadeTo(0, Seconds, Ease.InSine).Play(ref change, () => RainbowDetail.Node.Active = false);

    protected override void OnCreated()
    {
        height = RainbowDetail.Node.Y;
        RainbowDetail.Alpha = 0;
        RainbowDetail.Node.Active = false;
    }
}
