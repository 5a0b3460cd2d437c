using static Zudadezadar.Gameplay.Shared.Props;

namespace Activities.DozoViZeza;

/// <summary>The hungry Wumbles, from the counter back into the garden.</summary>
public sealed class QueueController : Component
{
    private const float Height = 6.3f;
    private const float DelayBeforeExit = 0.5f;
    private const float ExitWalkDuration = 1.45f;
    private const float PlateAfterSeconds = 0.25f; // it comes down where the one before has stood
    private const float StepUpAfterSeconds = 0.5f;
    private const float ToTableSeconds = 1.3f;
    private const float QueueShiftDuration = 1.15f;
    private const float StepSeconds = 0.48f; // of its walk
    private const int FrontOrder = -20;
    private const int PawsOrder = 2; // before the counter, and the fingers before the plate

    private static readonly Vector2 rim = new(2.5f, 0);

    private static readonly (Vector3 Foot, float Scale)[] places =
    [
        (At(1016, 808), 0.92f), (At(712, 764), 0.65f), (At(492, 713), 0.53f), (At(316, 680), 0.44f), (At(176, 657), 0.38f), (At(80, 643), 0.34f), (At(0, 650), 0.3f),
    ];

    private readonly Queue<WumbleNPCAnimator> waiting = new();
    private bool isSteppingUp;

    public required IReadOnlyList<WumbleNPCAnimator> SpawnedWumbles { get; init; }

    public required CarriedPlate Carried { get; init; }

    /// <summary>Of each guest, for its plate.</summary>
    public required IReadOnlyList<Node> Paws { get; init; }

    public required IReadOnlyList<WumbleSkins> Skins { get; init; }

    /// <summary>The one at the counter, unless it is still on its way.</summary>
    public WumbleNPCAnimator? CurrentActiveWumble => !isSteppingUp && waiting.TryPeek(out var first) ? first : null;

    public static QueueController Add(Node scene, int count)
    {
        var carried = CarriedPlate.Add(scene);
        var node = scene.Add("Queue");
        var skins = WumbleLooks.Deal(count).ToArray();
        var wumbles = new WumbleNPCAnimator[count];
        var paws = new Node[count];
        for (var i = 0; i < count; i++)
        {
            wumbles[i] = node.AddWumbleNpc($"{skins[i]}", skins[i], places[i].Foot, Height, FrontOrder - i);
            wumbles[i].Node.Scale = new(places[i].Scale);
            KeepsCompany.Let(wumbles[i]);
            paws[i] = BothPaws.Add(wumbles[i], carried.Node, rim, PawsOrder, longest: 620);
            paws[i].Active = false;
        }
        return node.Add(new QueueController { Carried = carried, SpawnedWumbles = wumbles, Paws = paws, Skins = skins });
    }

    /// <summary>
    /// The one who was served carries its plate away, and the others step up to a fresh one. Over when it is out of the
    /// picture, and the next one is about to wish.
    /// </summary>
    public IEnumerator<Wait?> ShiftQueue(Plate plate)
    {
        var (served, paws) = TakePlate(plate);
        yield return Wait.Seconds(DelayBeforeExit);
        served.PlayWalkRightAnimation();
        Carried.Sway(StepSeconds);
        served.Node.MoveWorldTo(served.Node.WorldPosition with { X = Session.MainCamera!.Outside(Direction.Right, Height) }, ExitWalkDuration, Ease.InSine)
            .Play(() => paws.Active = Carried.Node.Active = served.Node.Active = false);
        yield return Wait.Seconds(PlateAfterSeconds);
        plate.DropDownToInitPos();
        yield return Wait.Seconds(StepUpAfterSeconds);
        StepUp();
        yield return Wait.Until(() => !served.Node.Active && !isSteppingUp); // the next one's thought would hide its face
    }

    /// <summary>The last one has nobody behind it, and goes to its seat with what it got.</summary>
    public IEnumerator<Wait?> GoToTable(Plate plate, Vector3 seat, float scale, Node tablePlate)
    {
        tablePlate.Active = false; // until this one is in its place
        var (served, paws) = TakePlate(plate);
        yield return Wait.Seconds(DelayBeforeExit);
        served.PlayWalkRightAnimation();
        Carried.Sway(StepSeconds);
        Motion.Together(served.Node.MoveWorldTo(seat, ToTableSeconds, Ease.InOutSine), served.Node.ScaleTo(scale, ToTableSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(ToTableSeconds);
        served.PlayRandomIdleAnimation();
        paws.Active = false;
        Carried.PutDown(tablePlate);
        yield return Wait.Until(() => !Carried.Node.Active);
    }

    protected override void OnCreated()
    {
        foreach (var wumble in SpawnedWumbles)
            waiting.Enqueue(wumble);
    }

    private (WumbleNPCAnimator Guest, Node Paws) TakePlate(Plate plate)
    {
        var guest = waiting.Dequeue();
        var paws = Paws[SpawnedWumbles.Count - waiting.Count - 1];
        paws.Active = true;
        Carried.LiftFrom(plate, guest.Node, DelayBeforeExit);
        foreach (var wumble in waiting)
            wumble.BeginFollowingWithBone(Carried.Node);
        return (guest, paws);
    }

    private void StepUp()
    {
        var place = 0;
        isSteppingUp = true;
        foreach (var wumble in waiting)
        {
            var isFirst = place == 0;
            var (foot, scale) = places[place++];
            wumble.StopFollowingWithBone();
            wumble.PlayWalkRightAnimation();
            Motion.Together(wumble.Node.MoveWorldTo(foot, QueueShiftDuration, Ease.InOutSine), wumble.Node.ScaleTo(scale, QueueShiftDuration, Ease.InOutSine)).Play(() =>
            {
                if (!isFirst)
                {
                    wumble.PlayRandomIdleAnimation();
                    return;
                }
                isSteppingUp = false;
                wumble.MeetThePlayer();
            });
        }
    }
}
