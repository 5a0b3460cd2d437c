namespace Activities.DozoViZeza;

/// <summary>A hungry guest: it carries its full plate away with both paws, and eats at the feast.</summary>
public sealed class WumbleMealQueueAnimator : WumbleNPCAnimator
{
    public const float Height = 6.3f;
    public const float DelayBeforeExit = 0.5f; // meanwhile it lifts its plate

    private const float ExitWalkDuration = 1.45f;
    private const float ToTableSeconds = 1.3f;
    private const float StepSeconds = 0.48f; // of its walk
    private const float AtTable = 0.75f; // its size there
    private const float BehindTable = 1.3f; // below its seat
    private const float WumblesRevealTime = 0.75f;
    private const float ArmLength = 620;
    private const int PawsOrder = 2; // before the counter, and the fingers before the plate
    private const int SeatedOrder = -40;

    private static readonly Vector2 rim = new(2.5f, 0);

    public required CarriedPlate CarriedPlate { get; init; }

    /// <summary>For that plate.</summary>
    public required Node Paws { get; init; }

    public static WumbleMealQueueAnimator Add(Node queue, WumbleSkins skin, int order, CarriedPlate plate)
    {
        var controller = queue.AddWumble($"{skin}", skin, height: Height, order: order);
        var paws = BothPaws.Add(controller, plate.Node, rim, PawsOrder, ArmLength);
        paws.Active = false;
        var guest = controller.Node.Add(new WumbleMealQueueAnimator { SpineController = controller, CarriedPlate = plate, Paws = paws });
        KeepsCompany.Let(guest);
        return guest;
    }

    /// <summary>Out of the picture, with what it got.</summary>
    public IEnumerator<Wait?> BeginExitQueueSequence(Plate plate, float targetX)
    {
        yield return Wait.For(GrabPlate(plate));
        Node.MoveWorldTo(WorldPosition with { X = targetX }, ExitWalkDuration, Ease.InSine).Play();
        yield return Wait.Seconds(ExitWalkDuration);
        Paws.Active = CarriedPlate.Node.Active = Node.Active = false;
    }

    /// <summary>The last one has nobody behind it, and goes straight to its seat.</summary>
    public IEnumerator<Wait?> GoToTable(Plate plate, Vector3 seat, Node tablePlate)
    {
        tablePlate.Active = false; // until this one is in its place
        yield return Wait.For(GrabPlate(plate));
        Motion.Together(Node.MoveWorldTo(seat, ToTableSeconds, Ease.InOutSine), Node.ScaleTo(AtTable, ToTableSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(ToTableSeconds);
        PlayRandomIdleAnimation();
        Paws.Active = false;
        CarriedPlate.PutDown(tablePlate);
    }

    /// <summary>It comes up from behind the table, which hides it as long as it is small.</summary>
    public void PrepareForFeast(Vector3 seat, float delay)
    {
        (LocalPosition, LocalScale) = (seat - new Vector3(0, BehindTable, 0), new(AtTable * 0.55f));
        SpineController.SkeletonAnimation.Order = SeatedOrder;
        PutOnBib();
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Call(() =>
            {
                Node.Active = true;
                PlayRandomIdleAnimation();
            }),
            Motion.Together(Node.MoveYTo(seat.Y, WumblesRevealTime, Ease.OutBack), Node.ScaleTo(AtTable, WumblesRevealTime, Ease.OutBack))).Play();
    }

    public void PutOnBib() => SpineController.SetAttachments(WumbleAttachmentsGroupName.Apron, Art.Games.DozoViZeza.Bib);

    /// <summary>It eats, then it is glad for as long as one looks.</summary>
    public IEnumerator<Wait?> BeginFeast(Diner meal)
    {
        yield return Wait.For(meal.Eat());
        PlayReaction(NPCResponseType.Success, loopReaction: true);
    }

    private IEnumerator<Wait?> GrabPlate(Plate plate)
    {
        Paws.Active = true;
        CarriedPlate.LiftFrom(plate, Node, DelayBeforeExit);
        yield return Wait.Seconds(DelayBeforeExit);
        PlayWalkRightAnimation();
        CarriedPlate.Sway(StepSeconds);
    }
}
