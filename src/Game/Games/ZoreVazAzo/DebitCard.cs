/*
 * Moves the payment card in two acts, which CheckoutTransitionController calls in this order.
 * StartAnimateCard brings it from the payer to the counter and reports when it has turned;
 * SlipIntoTerminal takes the same node to the terminal and lets it slide down. Both set position,
 * scale and angle anew, so the second doesn't build on where the first left them.
 */
namespace Activities.ZoreVazAzo;

/// <summary>Whoever pays puts it on the counter; then it goes into the terminal.</summary>
public sealed class DebitCard : Component
{
    private const float MoveDurationSeconds = 0.6f;
    private const float RotateDurationSeconds = 0.3f;
    private const float SlipSeconds = 0.7f;
    private const float TargetZAngle = 12;
    private const float ScaleMultiplier = 0.9f;
    private const float PulseSeconds = 0.15f;
    private const float SizeOnCounter = 0.52f; // no wider than a face
    private const float SlipHeight = 4;

    private static readonly Vector3 inPaw = new(-1.7f, 2.5f, 0); // from its owner's feet
    private static readonly Vector3 targetLocation = new(5, -2.9f, 0); // before the bag
    private static readonly Vector3 inTerminal = new(6.5f, 3.42f, 0);

    public required SpriteRenderer CardSprite { get; init; }

    public required WumbleNPCAnimator Payer { get; init; }

    public static DebitCard Add(Node scene, WumbleNPCAnimator payer)
    {
        var node = scene.Add("Card");
        var sprite = node.Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.PaymentCard, Order = 80 });
        node.Active = false;
        return node.Add(new DebitCard { CardSprite = sprite, Payer = payer });
    }

    public void StartAnimateCard(Action onAnimationFinished)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/AppearSound"));
        Node.Active = true;
        (Node.Position, Node.Scale, Node.Angle) = (Payer.WorldPosition + inPaw, Vector3.Zero, -TargetZAngle);
        Payer.PointAt(Node);
        // It grows in half the time of the move, and has its full size before it arrives.
        Node.ScaleTo(SizeOnCounter, MoveDurationSeconds / 2, Ease.OutQuad).Play();
        MoveToTargetPosition(targetLocation, MoveDurationSeconds, () =>
        {
            // Pulse and turn start together on landing, but only the end of the turn is reported,
            // 0.9 seconds after the start.
            PulseScale();
            RotateToTargetZAngle(onAnimationFinished);
        });
    }

    /// <summary>From above, behind the terminal's front, which wakes up.</summary>
    public void SlipIntoTerminal()
    {
        SetTransitionZPosition();
        (Node.Position, Node.Scale, Node.Angle) = (inTerminal + new Vector3(0.2f, SlipHeight, 0), Vector3.One, -TargetZAngle / 2);
        // It comes from (6.7, 7.42) down to (6.5, 3.42).
        MoveToTargetPosition(inTerminal, SlipSeconds);
    }

    private void MoveToTargetPosition(Vector3 targetPosition, float seconds, Action? onMoveCompleted = null) =>
        Node.MoveTo(targetPosition, seconds, Ease.OutBack).Play(onMoveCompleted);

    /// <summary>
    /// It arrives at -12 and ends at 12, so it swings through 24.
    /// </summary>
    private void RotateToTargetZAngle(Action onRotateCompleted) => Node.TurnTo(TargetZAngle, RotateDurationSeconds, Ease.OutQuart).Play(onRotateCompleted);

    private void PulseScale() => Node.ScaleTo(SizeOnCounter * ScaleMultiplier, PulseSeconds, Ease.OutSine).Play(0, 2, Cycle.Yoyo);

    /// <summary>
    /// Changes the drawing order, not the position. The 80 it has on the counter would leave it
    /// behind the terminal's background at 100 and pattern at 101.
    /// </summary>
    private void SetTransitionZPosition() => CardSprite.Order = 104;
}
