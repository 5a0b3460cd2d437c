namespace Zudadezadar.Gameplay.Shared;

/// <summary>Floats up and down, and breathes, so that one wants to have it.</summary>
public sealed class CollectableIdleAnimation : Component
{
    private readonly TweensHolder tweensHolder = new();
    private Vector3 startScale;
    private float risen;

    public float MoveDistance { get; init; } = 0.25f;

    public float MoveDuration { get; init; } = 1.5f;

    public float ScaleAmount { get; init; } = 0.15f;

    public float ScaleDuration { get; init; } = 1.2f;

    protected override void OnEnabled()
    {
        startScale = Node.Scale;
        tweensHolder.SetTweenToHold(Motion.Of(MoveDuration, Ease.InOutSine, t => RiseTo(t * MoveDistance), this).Adorn(Cycle.Yoyo));
        tweensHolder.SetTweenToHold(Node.ScaleTo(startScale * (1 + ScaleAmount), ScaleDuration, Ease.InOutSine).Adorn(Cycle.Yoyo));
    }

    protected override void OnDisabled()
    {
        tweensHolder.StopAllTweens();
        RiseTo(0);
        Node.Scale = startScale;
    }

    // From wherever it is by now: it is put on its lane only after it was switched on.
    private void RiseTo(float height)
    {
        Node.Y += height - risen;
        risen = height;
    }
}
