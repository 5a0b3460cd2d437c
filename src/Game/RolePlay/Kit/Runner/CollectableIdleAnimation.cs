namespace Zudadezadar.Gameplay.Shared;

/// <summary>Floats up and down, and breathes, so that one wants to have it.</summary>
public sealed class CollectableIdleAnimation : Component
{
    private readonly TweensHolder tweensHolder = new();
    private Vector3 startPos;
    private Vector3 startScale;

    public float MoveDistance { get; init; } = 0.25f;

    public float MoveDuration { get; init; } = 1.5f;

    public float ScaleAmount { get; init; } = 0.15f;

    public float ScaleDuration { get; init; } = 1.2f;

    protected override void OnEnabled()
    {
        (startPos, startScale) = (Node.Position, Node.Scale);
        tweensHolder.SetTweenToHold(Node.MoveYTo(startPos.Y + MoveDistance, MoveDuration, Ease.InOutSine).Adorn(Cycle.Yoyo));
        tweensHolder.SetTweenToHold(Node.ScaleTo(startScale * (1 + ScaleAmount), ScaleDuration, Ease.InOutSine).Adorn(Cycle.Yoyo));
    }

    protected override void OnDisabled()
    {
        tweensHolder.StopAllTweens();
        (Node.Position, Node.Scale) = (startPos, startScale);
    }
}
