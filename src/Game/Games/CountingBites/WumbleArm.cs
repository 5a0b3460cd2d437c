/*
 * Plays one grab at a time: the paw goes out to a piece, brings it to the hand-over point and
 * slides home. Initialize has to run first, as it stores the shoulder's resting place and makes
 * the arm available. Reach then sets the start and runs BeginGrabbingSequence, which starts a Move
 * for each stage and waits as long as it lasts. IsAvailable stays false until the paw is hidden
 * again.
 */
namespace Activities.CountingBites;

/// <summary>Reaches for a piece, pulls it in and lets the Wumble eat it.</summary>
public sealed class WumbleArm : Component
{
    private const float TotalGrabDuration = 1.1f;
    private const float ReachDurationPercentage = 0.5f;
    private const float ReturnDurationPercentage = 0.4f;
    private const float PawReturnDurationPercentage = 0.1f;
    private const float ShoulderOffsetFromFood = 0.5f;
    private const float HandStartOffsetFromShoulder = 0.25f;

    private Ingredient? targetedObject;
    private Action? onConsumed;
    private Vector3 targetObjectPos;
    private Vector3 initShoulderPos;

    public required PawControlBone PawControlBone { get; init; }

    /// <summary>From the shoulder to where it hands the food over.</summary>
    public Vector3 HandOver { get; init; } = new(1.6f, 0.2f, 0);

    /// <summary>The side on which its shoulder is.</summary>
    public Direction Direction { get; init; } = Direction.Left;

    /// <summary>
    /// By default 0.55 s out, 0.44 s back and 0.11 s for the empty paw, 1.1 s together. Setting one
    /// doesn't shorten the others.
    /// </summary>
    public float ReachDuration { get; init; } = TotalGrabDuration * ReachDurationPercentage;

    public float ReturnDuration { get; init; } = TotalGrabDuration * ReturnDurationPercentage;

    public float PawReappearDuration { get; init; } = TotalGrabDuration * PawReturnDurationPercentage;

    public bool IsAvailable { get; private set; }

    public void Initialize()
    {
        initShoulderPos = Node.WorldPosition;
        PawControlBone.MoveBoneTo(initShoulderPos);
        IsAvailable = true;
    }

    /// <summary>
    /// While the arm is busy, or before Initialize, nothing happens and onConsumed is not called.
    /// </summary>
    public void Reach(Ingredient ingredient, Action onConsumed)
    {
        if (!IsAvailable)
            return;
        IsAvailable = false;
        targetedObject = ingredient;
        targetObjectPos = ingredient.Node.WorldPosition;
        this.onConsumed = onConsumed;
        ingredient.BeCarried();
        SetShoulderPos();
        SetPawPos();
        Run(BeginGrabbingSequence());
    }

    /// <summary>
    /// Keeps the shoulder at least 0.5 outside the piece, so the arm doesn't reach backwards. On
    /// the left, resting at -5, a piece at -5.2 moves it to -5.7; one at -3 leaves it.
    /// </summary>
    private void SetShoulderPos()
    {
        var x = Direction == Direction.Right
            ? MathF.Max(initShoulderPos.X, targetObjectPos.X + ShoulderOffsetFromFood)
            : MathF.Min(initShoulderPos.X, targetObjectPos.X - ShoulderOffsetFromFood);
        Node.WorldPosition = initShoulderPos with { X = x };
    }

    /// <summary>
    /// Added to where the paw is, so it counts on the last grab having brought it home.
    /// </summary>
    private void SetPawPos() =>
        PawControlBone.MoveBoneTo(PawControlBone.Paw + new Vector3(Direction == Direction.Left ? -HandStartOffsetFromShoulder : HandStartOffsetFromShoulder, 0, 0));

    private IEnumerator<Wait?> BeginGrabbingSequence()
    {
        PawControlBone.IsSeen = true;
        ReachTheTarget();
        yield return Yielder.WaitForSeconds(ReachDuration);
        PullTheTarget();
        yield return Yielder.WaitForSeconds(ReturnDuration);
        ConfirmItemConsumed();
        ReturnPawToInitialPosition();
        yield return Yielder.WaitForSeconds(PawReappearDuration);
        PawControlBone.IsSeen = false;
        IsAvailable = true;
    }

    private void ReachTheTarget()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/arm-reach"));
        Move(targetObjectPos, Node.WorldPosition, ReachDuration);
    }

    private void PullTheTarget()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/arm-return"));
        Move(initShoulderPos + HandOver, initShoulderPos, ReturnDuration, carries: true);
    }

    /// <summary>
    /// The callback comes before the piece is destroyed, so it can still read it.
    /// </summary>
    private void ConfirmItemConsumed()
    {
        onConsumed?.Invoke();
        targetedObject?.Node.Destroy();
        targetedObject = null;
    }

    private void ReturnPawToInitialPosition() => Move(initShoulderPos, initShoulderPos, PawReappearDuration);

    private void Move(Vector3 pawTo, Vector3 shoulderTo, float seconds, bool carries = false)
    {
        // Read once, so a stage sets off from where the last one left paw and shoulder.
        var paw = PawControlBone.Paw;
        var shoulder = Node.WorldPosition;
        Motion.Of(seconds, Ease.OutCubic, t =>
        {
            PawControlBone.MoveBoneTo(Vector3.Lerp(paw, pawTo, t));
            Node.WorldPosition = Vector3.Lerp(shoulder, shoulderTo, t);
            // Comes after the paw has moved, or the piece would trail one step behind.
            if (carries && targetedObject.Exists())
                targetedObject.Node.WorldPosition = PawControlBone.Paw;
        }, Node).Play();
    }
}
