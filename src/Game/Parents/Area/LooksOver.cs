namespace Wumbles.Parents;

/// <summary>Comes up from behind the paper whenever its card is shown.</summary>
public sealed class LooksOver : Component
{
    private const float Seconds = 0.45f;

    private float restHeight;
    private Tween tween;

    /// <summary>As far as it ducks.</summary>
    public required float Depth { get; init; }

    protected override void OnCreated() => restHeight = Node.Y;

    protected override void OnEnabled()
    {
        Node.Y = restHeight - Depth;
        Node.MoveYTo(restHeight, Seconds, Ease.OutBack).Play(ref tween);
    }
}
