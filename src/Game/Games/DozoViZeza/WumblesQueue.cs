/*
 * Lines the guests up from the counter backwards and moves the line on when one has been served.
 * Add creates the guests, each with a pair of paws for the plate, and OnCreated puts them into the
 * waiting queue in the same order. ShiftQueue takes out the first, lets it lift the plate and walk
 * off, and meanwhile StepUp sends each of the others one place forward. Guests, paws, skins and
 * places share one index, with 0 at the counter.
 */
namespace Activities.DozoViZeza;

/// <summary>The hungry Wumbles, from the counter back into the garden.</summary>
public sealed class WumblesQueue : Component
{
    private const float Height = 6.3f;
    private const float LiftSeconds = 0.5f;
    private const float ExitSeconds = 2;
    private const float LookAfterSeconds = 0.8f;
    private const float ShiftSeconds = 1.15f;
    private const float StepSeconds = 0.48f; // of its walk
    private const int FrontOrder = -20;
    private const int PawsOrder = 2; // before the counter, and the fingers before the plate

    private static readonly Vector2 rim = new(2.5f, 0);

    /// <summary>
    /// There are seven places, so a count above 7 would run past the end.
    /// </summary>
    private static readonly (Vector3 Foot, float Scale)[] places =
    [
        (At(1016, 808), 0.92f), (At(712, 764), 0.65f), (At(492, 713), 0.53f), (At(316, 680), 0.44f), (At(176, 657), 0.38f), (At(80, 643), 0.34f), (At(0, 650), 0.3f),
    ];

    private readonly Queue<WumbleNPCAnimator> waiting = new();

    public required IReadOnlyList<WumbleNPCAnimator> SpawnedWumbles { get; init; }

    /// <summary>Of each guest, for its plate.</summary>
    public required IReadOnlyList<Node> Paws { get; init; }

    public required IReadOnlyList<WumbleSkins> Skins { get; init; }

    /// <summary>
    /// Changes as soon as ShiftQueue has taken out the one before, while the next is still on its
    /// way.
    /// </summary>
    public WumbleNPCAnimator? CurrentActiveWumble => waiting.TryPeek(out var first) ? first : null;

    public static WumblesQueue Add(Node scene, int count, Plate plate)
    {
        var node = scene.Add("Queue");
        // Each skin is taken once at most, so no two guests look alike.
        var skins = Enum.GetValues<WumbleSkins>().ToList().Shuffled().Take(count).ToArray();
        var wumbles = new WumbleNPCAnimator[count];
        var paws = new Node[count];
        for (var i = 0; i < count; i++)
        {
            wumbles[i] = node.AddWumbleNpc($"{skins[i]}", skins[i], places[i].Foot, Height, FrontOrder - i);
            wumbles[i].Node.Scale = new(places[i].Scale);
            KeepsCompany.Let(wumbles[i]);
            paws[i] = BothPaws.Add(wumbles[i], plate.Node, rim, PawsOrder, longest: 620);
            paws[i].Active = false;
        }
        return node.Add(new WumblesQueue { SpawnedWumbles = wumbles, Paws = paws, Skins = skins });
    }

    /// <summary>The one who was served carries its plate out of the picture, and the others step up.</summary>
    public IEnumerator<Wait?> ShiftQueue(Plate plate)
    {
        var served = waiting.Dequeue();
        // The queue is already one shorter, which gives the index of the one just taken out: with
        // 5 guests the first leaves 4 waiting, and 5 - 4 - 1 = 0.
        var paws = Paws[SpawnedWumbles.Count - waiting.Count - 1];
        paws.Active = true;
        plate.LiftTo(served.Node, LiftSeconds);
        yield return Wait.Seconds(LiftSeconds);
        foreach (var wumble in waiting)
            wumble.BeginFollowingWithBone(plate.Node);
        served.PlayWalkRightAnimation();
        plate.Sway(StepSeconds);
        var hasLeft = false;
        served.Node.MoveWorldTo(served.Node.WorldPosition with { X = Session.MainCamera!.Outside(Direction.Right, Height) }, ExitSeconds, Ease.InSine).Play(() => hasLeft = true);
        // The others set off while the served one is still walking: they arrive after 0.8 + 1.15 =
        // 1.95 seconds, just before its 2 seconds are over.
        yield return Wait.Seconds(LookAfterSeconds);
        StepUp();
        yield return Wait.Until(() => hasLeft);
        // Hidden and not destroyed, so the lists keep their length, on which the index of the paws
        // rests.
        paws.Active = served.Node.Active = false;
    }

    protected override void OnCreated()
    {
        foreach (var wumble in SpawnedWumbles)
            waiting.Enqueue(wumble);
    }

    private void StepUp()
    {
        var place = 0;
        foreach (var wumble in waiting)
        {
            // Kept for each guest by itself, because the callback runs later, when place has
            // already counted on to the end.
            var isFirst = place == 0;
            var (foot, scale) = places[place++];
            wumble.StopFollowingWithBone();
            wumble.PlayWalkRightAnimation();
            Motion.Together(wumble.Node.MoveWorldTo(foot, ShiftSeconds, Ease.InOutSine), wumble.Node.ScaleTo(scale, ShiftSeconds, Ease.InOutSine)).Play(() =>
            {
                if (isFirst)
                    wumble.MeetThePlayer();
                else
                    wumble.PlayRandomIdleAnimation();
            });
        }
    }

    /// <summary>
    /// From picture points, with y downwards, to the scene, with y upwards and 100 points to a
    /// unit: (960, 540) is the middle, and (1016, 808) becomes (0.56, -2.68).
    /// </summary>
    private static Vector3 At(float x, float y) => new(x / 100 - 9.6f, 5.4f - y / 100, 0);
}
